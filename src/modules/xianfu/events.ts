export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    /** The level, what is held, or what has been done for the next level. */
    XIANFU_SHENGJI_UPDATE: [];
    XIANFU_BUILD_UPDATE: [];
    XIANFU_SKILL_UPDATE: [];
    XIANFU_PET_UPDATE: [];
    XIANFU_TASK_UPDATE: [];
    XIANFU_WIND_WATER_UPTATE: [];
    HAND_BOOK_UPDATE: [];
    /** Something has happened on the estate, or is over. */
    XIANFU_EVENT_UPDATE: [];
    /** There is a reminder that wasn't there before. */
    XIANFU_ALL_RP_EVENT: [];
    /** The player has chosen a part of the estate, and it is shown. */
    SELECT_XIANFU_AREA: [];
    XIANFU_AREA_UPTATE: [];
  }

  interface RedPoints {
    xianfuArticleRP_0: boolean;
    xianfuArticleRP_1: boolean;
    xianfuArticleRP_2: boolean;
    xianfuBaiCaoPu: boolean;
    xianfuZaoShenGuo: boolean;
    xianfuZhiYaoTai: boolean;
    xianfuMengChongWu: boolean;
    xianfuBlueHandBookRP: boolean;
    xianfuVioletHandBookRP: boolean;
    xianfuOrangeHandBookRP: boolean;
    xianfuRedHandBookRP: boolean;
    xianfuEventRP: boolean;
    xianfuShengjiOnlyRP: boolean;
    xianfuShengjiRP: boolean;
    xianfuTaskRP: boolean;
  }
}
