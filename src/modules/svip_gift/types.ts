interface PackType {
  readonly type: number;
  readonly panelId: number;
  readonly funcId: number;
  /** The activity with which the sale ends, where it isn't that of the packs themselves. */
  readonly endsWith?: number;
}

const WAVES = 90070;

/** The types of packs, each with a window and a function of its own. A new one takes a line here and its rows. */
export const types: readonly PackType[] = [
  { type: 2, panelId: 701, funcId: 902130 },
  { type: 10, panelId: 902131, funcId: 902131 },
  { type: 86299, panelId: 902132, funcId: 86299 },
  { type: 86302, panelId: 902133, funcId: 86302 },
  { type: 86293, panelId: 902134, funcId: 86293 },
  { type: 8, panelId: 902135, funcId: 902135 },
  { type: 86297, panelId: 902136, funcId: 86297 },
  { type: 86298, panelId: 902137, funcId: 86298, endsWith: WAVES },
  { type: 3, panelId: 902138, funcId: 902138 },
  { type: 4, panelId: 902139, funcId: 902139 },
];

/** Looks that are raised star by star, and the rings of the gauntlet, one after the other. */
export const [LOOKS, RINGS] = [3, 4] as const;

export const typeOfPanel = (panelId: number): PackType | undefined => types.find((one) => one.panelId === panelId);
