/** What is known of a purchase that the player's level allows each day. */
export type PrivilegeRow = readonly [type: number, bought: number, mapId: number];

export const vipFacts = {
  /** The level that is paid for, shown as SVIP. */
  vipLevel: (): number => 0,
  getPrivilegeInfoById: (_type: number): PrivilegeRow | null => null,
  /** Whether a word beside a copy's attempts says that more can be had, and which. */
  checkCanBuyTime: (_type: number, _mapId: number): readonly [isShown: boolean, text: string] => [false, ""],
};
