import type { Sprite } from "../../engine/display/Sprite";

declare module "../../base/GameEvents" {
  interface GameEvents {
    /** The buttons at the upper left are folded or unfolded, or take another number of lines. */
    ACTION_LEFTTOP_SHOW_ALL_BTN: [isShowAll: boolean, lineNum: number];
    /** Entries have moved; new functions fly to where they are now. */
    ACTION_PREVIEW_RESIZE_UI: [];
    ON_ACTIVITY_DAILYREWARD: [];
    /** A task takes the whole screen, or gives it back. */
    TASK_HIDEMAINUI: [];
    PET_BOTTOM_CLICK: [button: Sprite];
    pet_func_show: [icon: Sprite];
    THE_CARNIVAL_UPDATE: [];
    RIGHT_TOP_RANK_SHOW: [];
  }

  interface RedPoints {
    [name: `LoginRewardRp${number}`]: boolean;
    ttAdd: boolean;
    ttOpen: boolean;
    // The main screen shows these for features that light them.
    activityAllItemRP: boolean;
    entry390RP: boolean;
    entry81000RP: boolean;
    fightTalismanBuyRP: boolean;
    moneyCatBuyRP: boolean;
    moneyCatRP: boolean;
    guanghuanPrivilegeRp: boolean;
    jiazuGameGuessRp: boolean;
    passcheck_huoyueRP: boolean;
    passcheck_levelRP: boolean;
    passcheck_ticketRP: boolean;
    redBagFactionRp: boolean;
    redBagRp: boolean;
    teamBattleRP: boolean;
    vipNewRP: boolean;
    vipRP: boolean;
  }
}
