export const GameItemHeight = 92;
export const CollapsedPlayHeight = 41;
export const PollOptionHeight = 44;
/** A collectible card at scale 1. */
export const CardWidth = 228;
export const CardHeight = 300;
export const DaySelectorHeight = 40;
export const DaySelectorWidth = 68;
/** A day that carries a detail line. */
export const DaySelectorWidthLarge = 84;
export const InteractionButtonSize = 32;
export const InteractionSize = 18;
/** Kept clear on both sides of an interaction row, which takes it back by its margins. */
export const InteractionBufferSize = 7;
export const DirectoryWidth = 240;
/** In pixels of the picture. */
export const UserBannerSize = Object.freeze({ Width: 800, Height: 320 });
/** The badge of a player's team, over the player's picture. */
export const PlayerTeamIconSize = 22;
/** Lets the team's badge overhang the corner of the picture. */
export const PlayersTeamIndent = -3;
