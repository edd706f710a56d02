/*
 * Adds this feature's event names and red-point flags to the shared GameEvents module by
 * declaration merging, with no runtime code. Each tuple lists an event's arguments, so `[]` means
 * that it carries none.
 */
import type { PointLike } from "../../engine/display/Sprite";

declare module "../../base/GameEvents" {
  interface GameEvents {
    ROTARYTABLE_SOARING_UPDATE: [];
    ROTARYTABLE_SOARING_RUNREPLY: [];
    ROTARYTABLE_SOARING_OPENRECORD: [];
    ROTARYTABLE_SOARING_BROADCAST_LIST: [];
    ROTARYTABLE_JIUZHOU_UPDATE: [];
    ROTARYTABLE_JIUZHOU_RUNREPLY: [];
    ROTARYTABLE_JIUZHOU_OPENRECORD: [];
    ROTARYTABLE_JIUZHOU_BROADCAST_LIST: [];
    ROTARYTABLE_JIUZHOU_UPDATE_JACKPOT: [];
    /** What has been won flies to the bag. */
    ROTARYTABLE_JIUZHOU_EFFECT: [prize: readonly [itemId: number, from: PointLike, height: number]];
  }

  interface RedPoints {
    soaringTableRP: boolean;
    jackpotTableRP: boolean;
  }
}
