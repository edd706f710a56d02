export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    /** All sects have come anew. */
    SIX_DAO_EQUIP_POS_REPLY: [];
    SIX_DAO_EQUIP_POS_NODE_UPDATE: [];
    /** A piece has been put on or taken off. */
    SIX_DAO_EQUIP_POS_OPERATION_SUCCESS: [];
    SIX_DAO_REWARD_REPLY: [];
    SIX_DAO_EQUIP_COMPOSE_SUCCESS: [];
    SIX_DAO_CHANGE_SUCCESS: [];
    /** Another sect is chosen to turn into, or to be turned. */
    SIX_DAO_CHANGE_KARMA_SUCCESS: [];
    /** The elixirs have come from the server or one of them has been taken. */
    SIX_DAO_REFINE_REPLY: [];
    /** An elixir is chosen: lines show what its next level would add. */
    SIX_DAO_REFINE_LIST_SELECT: [type: number];
  }

  interface RedPoints {
    SixSectsFaXiangRP: boolean;
    SixSectsJinJieRP: boolean;
    SixSectsJueBingRP: boolean;
    SixSectsUnlockRP: boolean;
    SixSectsXiuLianRP: boolean;
  }
}
