/** The screens, modals and services that are still to be built, by the name that their component will have. */
export const standIns = new Set<string>();

export function registerStandIn(name: string) {
  standIns.add(name);
  return `${name.replace(/(Screen|Modal)$/, '').replace(/([a-z])([A-Z])/g, '$1 $2')}: not built yet`;
}
