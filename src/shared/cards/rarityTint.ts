const Opacities = { ground: '33', tab: '77', border: 'BB' };

/** A rarity's colour, thinned for one of its uses. Without a colour there is no tint. */
export const rarityTint = (color: string | null | undefined, use: keyof typeof Opacities) =>
  color ? color + Opacities[use] : undefined;
