/*
 * Registers the alert dialogs with the core by window id. Each entry pairs an id with a loader and
 * the atlases listed for that window; the loader is a dynamic import, so a dialog's module is
 * fetched when the loader is called and not together with this table. Ids 551 and 1024 load the
 * same class. The ids are also the keys of `AlertParams`, so an id that is to be opened through
 * `openAlert` has to stand in both places.
 */
import type { Feature } from "../core/Feature";
import { DIALOG } from "../core/WindowConfig";

/**
 * A plain string, so a window that needs one atlas passes it as it is, while longer sets are
 * arrays.
 */
const COMMON = "res/atlas/common.atlas";
const ITEMS = [COMMON, "res/atlas/item.atlas"];
/**
 * Spreads `ITEMS`, so whatever is added there reaches the banners too. Window 900829 writes out
 * its own list instead, as its rows show players and not items.
 */
const BANNER = [...ITEMS, "res/atlas/jiesuan.atlas"];

/** The dialogs that features open with something of their own; `openAlert` says what each one takes. */
export default {
  windows: [
    [59, DIALOG, () => import("./VipTimesAlert"), COMMON, 0, 0],
    [315, DIALOG, () => import("./DrawResult"), BANNER, 0, 0],
    [550, DIALOG, () => import("./CommonBattleLogAlert"), COMMON, 0, 0],
    [551, DIALOG, () => import("./CommonRewardPrewAlert"), ITEMS, 0, 0],
    [553, DIALOG, () => import("./CommonRewardChooseAlert"), ITEMS, 0, 0],
    [1024, DIALOG, () => import("./CommonRewardPrewAlert"), ITEMS, 0, 0],
    [3862, DIALOG, () => import("./CommonPackRechargeAlert"), ITEMS, 0, 0],
    [900807, DIALOG, () => import("./SmeltSuccessAlert"), BANNER, 0, 0],
    [900808, DIALOG, () => import("./PropAlert"), [...ITEMS, "res/atlas/tips.atlas"], 0, 0],
    [900811, DIALOG, () => import("./AppActivityDialog"), [...ITEMS, "res/atlas/zhuanduanhuodong.atlas"], 0, 0],
    [900812, DIALOG, () => import("./ToAppDialog"), ITEMS, 0, 0],
    [900813, DIALOG, () => import("./CustomerDialog"), COMMON, 0, 0],
    [900815, DIALOG, () => import("./CommonRewardsShow"), BANNER, 0, 0],
    [900816, DIALOG, () => import("./CommonRewardsShowBottom"), BANNER, 0, 0],
    [900817, DIALOG, () => import("./SetInputWordAlert"), [COMMON, "res/atlas/shequ.atlas"], 0, 0],
    [900818, DIALOG, () => import("./CommonSaodangAlert"), ITEMS, 0, 0],
    [900819, DIALOG, () => import("./BoxAwardAlert"), ITEMS, 0, 0],
    [900824, DIALOG, () => import("./OneYuanAlert"), [COMMON, "res/atlas/shangyehua.atlas"], 0, 0],
    [900820, DIALOG, () => import("./HonorAwardAlert"), [COMMON, "res/atlas/ladder.atlas"], 0, 0],
    [900827, DIALOG, () => import("./CommonItemsAlert"), ITEMS, 0, 0],
    [900828, DIALOG, () => import("./GotItemAlert"), ITEMS, 0, 0],
    [
      900829,
      DIALOG,
      () => import("./CommonBattleRankAlert"),
      [COMMON, "res/atlas/jiesuan.atlas", "res/atlas/zujian.atlas"],
      0,
      0,
    ],
    [900830, DIALOG, () => import("./CommonHuoDeRewardAlert"), ITEMS, 0, 0],
    [902209, DIALOG, () => import("./OddsAlert"), ITEMS, 0, 0],
  ],
} satisfies Feature;
