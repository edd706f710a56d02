import type { WornPart } from "./messages";

declare module "../../base/GameEvents" {
  interface GameEvents {
    LOGIN_SUCCESS: [];
    /** A new day of the server. */
    SERVER_DAY_CHANGE: [];
    LOGIN_REWARD2_UPDATE: [];
    PLAYER_BASE_ATTR_UPDATE: [];
    PLAYER_TOTAL_ATTR_UPDATE: [];
    PLAYER_UPDATE_LEVEL: [];
    /** The stage of rebirth. */
    PLAYER_BORN_LEV: [];
    PLAYER_UPDATE_EXP: [];
    PLAYER_UPDATE_MONEY: [];
    PLAYER_UPDATE_ZQ: [];
    PLAYER_UPDATE_XINGMANG: [];
    PLAYER_UPDATE_HONOR: [];
    PLAYER_UPDATE_FIGHT: [];
    PLAYER_UPDATE_PK_MODE: [];
    PLAYER_UPDATE_NAME: [];
    PLAYER_UPDATE_OCC: [];
    UPDATE_ITEM_SCORE: [score: readonly [key: number, value: number, source: number]];
    PLAYER_EQUIPS_INITED: [];
    PLAYER_WEAR_EQUIP: [...WornPart];
    /** After all parts of a change. */
    PLAYER_WEAR_EQUIPS: [];
    PLAYER_TARGET_CHANGE: [];
    /** The spirit companion's energy, and when it leaves the player's body. */
    PLAYER_TONGLING_ENERGY_UPDATE: [];
    PLAYER_TONGLING_EndTime_UPDATE: [];
  }

  interface RedPoints {
    equipPartRP: boolean;
  }
}
