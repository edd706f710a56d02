import type { PointLike } from "../../engine/display/Sprite";

declare module "../../base/GameEvents" {
  interface GameEvents {
    RUN_XUNBAO_REPLY: [];
    SEVER_BROADCAST_LIST: [];
    SELF_BROADCAST_LIST: [];
    UPDATE_XUNBAOUI: [];
    DIAL_UPDATE: [];
    TIME_LEFT: [];
    /** Things that have been found fly to the bag, from a point of the stage. */
    XUNBAO_EFFECT: [found: readonly number[] | number, from: PointLike, height: number];
    TreasureTaskUpdate: [];
  }

  interface RedPoints {
    [name: `treasureRp${number}`]: boolean;
    treasureRpTask: boolean;
    lilian_xunbaoRp: boolean;
  }
}
