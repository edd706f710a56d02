/** The wave challenge: the activity, its copy and its ranking. */
export const WAVES = 90070;
export const WAVES_MAP = 2601;
export const WAVES_SCENE = 65;
export const WAVES_RANK = 90080;
export const LAST_WAVE = 100;

/** Global parameters. */
export const P = {
  sweepRewards: 370003,
  sweeps: 370005,
  /** Jumps of who is further than his best, and of who isn't: [delay ms, levels, ...]. */
  jumpsAhead: 370006,
  jumps: 370007,
} as const;

/** The privileges that add something inside. */
export const [MONTH_CARD, MONTH_CARD_OFFER, SUPREME, HALO] = [40, 424, 218, 431] as const;

/** The systems whose skins can be put on duty, in the order of their slots. */
export const skinFuncIdList = [
  [30, "神武", "shenwu"],
  [175, "时装", "shizhuang"],
  [13, "座驾", "zuoqi"],
  [33, "背饰", "beishi"],
  [178, "天眼", "tianyan"],
  [321, "纹身", "wenshen"],
].map(([funcId, name, icon]) => ({
  funcId: funcId as number,
  name: name as string,
  jumpWindowId: 2710117,
  icon: `player/icon_zd_${icon}.png`,
}));
export type SkinFunc = (typeof skinFuncIdList)[number];

/** How far a parameter lets one jump who is done with a wave within the delay. */
export const jumpsOf = (list: readonly number[]): (readonly [ms: number, levels: number])[] =>
  list.flatMap((ms, i) => (i % 2 === 0 ? [[ms, list[i + 1] ?? 0] as const] : []));
