export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    RUN_XUNBAO_REPLY: [];
    SEVER_BROADCAST_LIST: [];
    SELF_BROADCAST_LIST: [];
    UPDATE_XUNBAOUI: [];
    DIAL_UPDATE: [];
  }

  interface RedPoints {
    [name: `treasureRp${number}`]: boolean;
  }
}
