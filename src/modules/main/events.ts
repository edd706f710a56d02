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
}
