/*
 * Lays out the gift window as data: background, banner, countdown, two tabs with red dots, and the
 * claim list. Entries with a `var` give the derived view a handle to the node, and vertical
 * positions are computed from the banner, so moving it moves the tabs and the list along.
 */
import { layout } from "../../../engine/layout/layout";
import { pageTab, redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { ClaimList } from "../../widgets/ClaimList";

const [WIDTH, LEFT] = [660, 30];
const [BANNER_Y, BANNER] = [136, 160];
const TABS_Y = BANNER_Y + BANNER + 14;
/**
 * The banner gives 136 + 160 + 14 = 310 for the tabs and 382 for the list. The list's height, 1126
 * - 382 = 744, keeps its lower edge at 1126 wherever it starts.
 */
const LIST_Y = TABS_Y + 72;
const text = { type: "Text", height: 34, valign: "middle", fontSize: 22, stroke: 3, strokeColor: "#14100c" } as const;
/**
 * The day and the week picture share this spot, so they overlap unless only one is visible.
 */
const heading = { type: "Image", x: 54, y: BANNER_Y + 26, width: 300, height: 60 } as const;

export class SyhDailyWeekGiftViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { type: "Image", skin: "common/bg_common_beijing.png", width: 720, height: 1280, mouseEnabled: true },
  { type: "Text", var: "titleTxt", text: "日常礼包", langCode: 989001, bold: true },
  { type: "Image", skin: "libao/banner_lb_meirlibao.png", x: LEFT, y: BANNER_Y, width: WIDTH, height: BANNER },
  {
    type: "Image",
    skin: "common/frame_claim_banner.png",
    sizeGrid: "24,24,24,24",
    x: LEFT - 4,
    y: BANNER_Y - 4,
    width: WIDTH + 8,
    height: BANNER + 8,
  },
  { ...heading, var: "day", skin: "libao/img_lb_meirilibao.png" },
  { ...heading, var: "week", skin: "libao/img_lb_meizhoulibao.png" },
  { ...text, text: "商店刷新倒计时：", langCode: 989002, x: 54, y: BANNER_Y + 112, width: 190, color: "#ffe9b8" },
  { ...text, var: "time_counter_down_TXT", text: "00:00:00", x: 244, y: BANNER_Y + 112, width: 260, color: "#2be45c" },
  {
    ...pageTab,
    var: "daily_BTN",
    label: "每日礼包",
    x: 196,
    y: TABS_Y,
    child: [{ ...redDot, var: "redDotDay", x: 134, y: -8 }],
  },
  {
    ...pageTab,
    var: "week_BTN",
    label: "每周礼包",
    x: 371,
    y: TABS_Y,
    child: [{ ...redDot, var: "redDotWeek", x: 134, y: -8 }],
  },
  { type: ClaimList, var: "list", x: LEFT, y: LIST_Y, width: WIDTH, height: 1126 - LIST_Y },
]) {}
