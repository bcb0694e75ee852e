/** What is still to be built, by the name that it will have. */
export const standIns = {
  screens: new Set<string>(),
  modals: new Set<string>(),
  services: new Set<string>(),
};

export function registerStandIn(kind: keyof typeof standIns, name: string) {
  standIns[kind].add(name);
  return `${name.replace(/(Screen|Modal)$/, '').replace(/([a-z])([A-Z])/g, '$1 $2')}: not built yet`;
}
