/*
 * Declares the battle windows and the scenes they belong to. Each window entry pairs an id with
 * its kind, a loader and the atlases it needs; the loader imports the view's module only when
 * called. The scenes table then refers to windows by id, so an id used there needs an entry above.
 * Windows missing from that table, such as the boss list 900915, are opened by other code.
 */
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import main from "../main/feature";
import { ZhandouCtrl } from "./ZhandouCtrl";

/**
 * The base set: each window here loads at least these two.
 */
const ATLASES = ["res/atlas/common.atlas", "res/atlas/zhujiemian.atlas"];
const WITH_HEADS = [...ATLASES, "res/atlas/top.atlas"];
/**
 * The window TOGETHER needs heads and items, so it adds the item atlas to WITH_HEADS itself.
 */
const WITH_ITEMS = [...ATLASES, "res/atlas/item.atlas"];

/**
 * This id and the next are written out again in ZhandouModel and ZhandouCtrl, which reckon with
 * these windows being open; change them together.
 */
const BOSSES = 1278;
const RANKING = 1293;
const RIVALS = 900922;
/**
 * Ids get a name here when the scenes table uses them too; the others stand as plain numbers in
 * their entries.
 */
const [SETTINGS, SKIPS, STOP] = [8003, 126100, 900918];
const REALM_CLOCK = 900917;
const [TOGETHER, JOIN_AWARDS] = [900921, 900920];

/** What stands around the world while players fight over bosses. */
export default {
  after: [main],
  controllers: [() => ZhandouCtrl.instance],
  windows: [
    [BOSSES, PANEL, () => import("./ZDBossInfoView"), ATLASES, 0, 0],
    [RANKING, PANEL, () => import("./ZDHurtInfoView"), ATLASES, 0, 0],
    [SETTINGS, PANEL, () => import("./ZDSettingView"), ATLASES, 0, 0],
    [8002, DIALOG, () => import("./ZDSettingDialog"), ATLASES, 0, 0],
    [SKIPS, PANEL, () => import("./ZDJumpGratherView"), ATLASES, 0, 0],
    [900914, PANEL, () => import("./BelongPanel"), [...ATLASES, "res/atlas/jiumenliansai.atlas"], 0, 0],
    [900915, DIALOG, () => import("./ZDBossListPanel"), ATLASES, 0, 0],
    [900916, PANEL, () => import("./ZDBossOwnerWidget"), WITH_HEADS, 0, 0],
    [REALM_CLOCK, PANEL, () => import("./ZDChangeBossWidget"), ATLASES, 0, 0],
    [STOP, PANEL, () => import("./ZDStopFightWidget"), ATLASES, 0, 0],
    [900919, DIALOG, () => import("./ZDInfoAlert"), ATLASES, 0, 0],
    [JOIN_AWARDS, PANEL, () => import("./ZDCanyujiangliWidget"), WITH_ITEMS, 0, 0],
    [TOGETHER, PANEL, () => import("./ZDShijieZongziView"), [...WITH_HEADS, "res/atlas/item.atlas"], 0, 0],
    [RIVALS, PANEL, () => import("./ZDChaoxueZongziView"), ATLASES, 0, 0],
  ],
  scenes: {
    4: { windows: [TOGETHER, RANKING] },
    10: { windows: [TOGETHER, RANKING, JOIN_AWARDS] },
    12: { windows: [BOSSES, SETTINGS, STOP, SKIPS] },
    44: { windows: [BOSSES, SETTINGS, STOP] },
    21: { windows: [BOSSES, REALM_CLOCK, STOP] },
    31: { windows: [BOSSES, RIVALS, SETTINGS, STOP] },
  },
} satisfies Feature;
