/** Numbers of the guild in the table of global parameters. */
export const P = {
  foundingCost: 66001,
  huntPrice: 66003,
  hunts: 66004,
  huntsForSale: 66005,
  huntValues: 66012,
  foundingVip: 66017,
  renamingCost: 66018,
} as const;

/** Founds a guild without any other price. */
export const FOUNDING_TOKEN = 14050003;
export const [RENAMING_PAPER, DONATION_TOKEN] = [18641801, 18641802] as const;
/** Kinds of rewards in `family_reward`. */
export const [FOR_LEVEL, FOR_DONATIONS] = [1, 2] as const;
/** Where guilds hunt. */
export const [HUNT_MAP, HUNT_SCENE] = [2383, 181] as const;
export const HUNT = 85040;
/** The light of a guild's seat: each grants all members so much life. */
export const [HALO, HALO_LIFE] = [22100001, 200] as const;
/** So many more hunts a member can be given each day. */
export const GIFTS_TAKEN = 3;
