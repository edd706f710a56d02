import { VipModel } from "./VipModel";

/** What is known of a purchase that the player's level allows each day. */
export type PrivilegeRow = readonly [type: number, bought: number, mapId: number];

export const vipFacts = {
  /** The level that is paid for, shown as SVIP. */
  vipLevel: (): number => VipModel.instance.vipLevel,
  getPrivilegeInfoById: (type: number): PrivilegeRow | null => VipModel.instance.getPrivilegeInfoById(type),
  /** Whether a word beside a copy's attempts says that more can be had, and which. */
  checkCanBuyTime: (type: number, _mapId: number): readonly [isShown: boolean, text: string, left: number] =>
    VipModel.instance.checkCanBuyTime(type),
};
