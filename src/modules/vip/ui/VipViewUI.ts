/*
 * Lays out the page of a level series from top to bottom: a header with badge and progress, a
 * stage for the gift's picture or model, and a panel with its items and buttons. Entries spread
 * the constants below and then override single keys, so the order of keys matters. Some entries
 * share a spot, such as priceTex with maxBox, and receiveBtn with hasRecive, goBottomBtn and
 * tipsText; shown together they would cover one another.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton, jadeButton } from "../../common/ui/dialogParts";
import { BaseView } from "../../core/BaseView";
import { BaseItem } from "../../item/BaseItem";

/**
 * Backs both the header and the panel under the stage; x 30 with a width of 660 leaves 30 on the
 * right of 720 too.
 */
const ground = { type: "Image", skin: "common/img_common_tongyonghd.png", sizeGrid: "24,24,24,24", x: 30 } as const;
/**
 * Defaults for labels: showTxt gets size 26 and progressShow 20 because their own fontSize comes
 * after the spread.
 */
const text = { type: "Text", height: 34, valign: "middle", fontSize: 24, color: "#b8bfc9" } as const;
/**
 * The outline keeps words readable over the stage picture.
 */
const onPicture = { stroke: 3, strokeColor: "#14100c" } as const;
/**
 * The empty bar and progressUp share this place, and the fill is listed second so that it lies on
 * top.
 */
const track = { type: "Image", sizeGrid: "8,12,8,12", x: 184, y: 200, height: 24 } as const;
/**
 * Both arrows stand 48 from an edge: the right one ends at 616 + 56 = 672 of 720.
 */
const arrow = { type: "Image", y: 540, width: 56, height: 72 } as const;
/**
 * Bar, fill and progressShow take this one width, which keeps the text centred on the bar. The bar
 * ends at 184 + 311 = 495, just left of goBtn at 512.
 */
export const TRACK = 311;
/**
 * The frame is placed 4 outside this on each side, at 32, 276 and 656 by 564, so it follows when
 * the stage moves. The gift pictures and modelBox have positions of their own and do not.
 */
const STAGE = { x: 36, y: 280, width: 648, height: 556 } as const;

/** The player's level, and the gift of one level at a time; both series of levels look the same. */
export class VipViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { type: "Image", skin: "common/bg_common_beijing.png", width: 720, height: 1280, mouseEnabled: true },
  { type: "Text", var: "titleTxt", bold: true },
  { ...ground, y: 136, width: 660, height: 130 },
  { type: "Image", var: "badgeImg", x: 46, y: 170, width: 130, height: 48 },
  { type: "FontClip", var: "levelNum", y: 183, scaleX: 0.62, scaleY: 0.62 },
  { ...track, skin: "common/pro_common_jindubg.png", width: TRACK },
  { ...track, var: "progressUp", skin: "common/pro_common_jindu.png", width: TRACK },
  {
    ...text,
    var: "progressShow",
    x: 184,
    y: 195,
    width: TRACK,
    align: "center",
    fontSize: 20,
    color: "#ffffff",
    stroke: 3,
  },
  { type: "HTMLDivElement", var: "priceTex", x: 184, y: 156, width: 330, height: 34 },
  { ...text, var: "maxBox", text: "已达最高等级", x: 184, y: 156, width: 330, color: "#ffd592" },
  { ...goldButton, var: "goBtn", label: "前往充值", x: 512, y: 166, width: 162, height: 66, labelSize: 24 },
  {
    type: "CheckBox",
    var: "checkHideVip",
    skin: "common/checkbox_common.png",
    stateNum: 2,
    width: 32,
    height: 32,
    label: "隐藏我的SVIP",
    labelSize: 20,
    labelColors: "#b8bfc9",
    x: 184,
    y: 230,
  },
  { type: "Image", var: "stageImg", skin: "vip/bg_vip_stage.jpg", ...STAGE },
  {
    type: "Image",
    skin: "common/frame_claim_banner.png",
    sizeGrid: "24,24,24,24",
    x: STAGE.x - 4,
    y: STAGE.y - 4,
    width: STAGE.width + 8,
    height: STAGE.height + 8,
  },
  { type: "Box", var: "modelBox", x: 0, y: 0, width: 720, height: 1280, mouseEnabled: false },
  { type: "Image", var: "levelGiftIcon", x: 230, y: 430, width: 260, height: 260 },
  { type: "Image", var: "levelGiftName", x: 180, y: 292, width: 360, height: 56 },
  {
    type: "Box",
    var: "m_imgIncreaseBg",
    x: 210,
    y: 776,
    child: [
      { type: "Image", skin: "common/img_odds_heidi.png", width: 300, height: 40, alpha: 0.7 },
      { ...text, ...onPicture, var: "increaseNum", y: 3, width: 300, align: "center", color: "#2be45c" },
    ],
  },
  {
    ...text,
    ...onPicture,
    var: "allLink",
    text: "查看全部特权",
    x: 500,
    y: 782,
    width: 170,
    align: "right",
    color: "#ffd592",
    underline: true,
    mouseEnabled: true,
  },
  {
    type: "Box",
    var: "meiRiBox",
    x: 572,
    y: 358,
    width: 96,
    height: 110,
    mouseEnabled: true,
    child: [
      { type: "Image", skin: "vip/icon_vip_meiri.png", width: 96, height: 80 },
      { ...text, ...onPicture, text: "每日奖励", x: -12, y: 80, width: 120, align: "center", fontSize: 20 },
      { type: "Image", var: "dayDotImg", skin: "common/icon_common_hongdian.png", x: 78, y: -4 },
    ],
  },
  { ...arrow, var: "leftBtn", skin: "common/btn_common_zuo.png", x: 48 },
  { ...arrow, var: "rightBtn", skin: "common/btn_common_you.png", x: 616 },
  { ...ground, y: 852, width: 660, height: 270 },
  { ...text, var: "showTxt", x: 30, y: 864, width: 660, align: "center", fontSize: 26, color: "#ffd592" },
  { type: "List", var: "list_reward", y: 908, height: 110, repeatY: 1, spaceX: 17, hScrollBarSkin: "", cell: BaseItem },
  { ...goldButton, var: "receiveBtn", label: "领取", x: 260, y: 1036 },
  { type: "Image", var: "imgRp", skin: "common/icon_common_hongdian.png", x: 444, y: 1030 },
  { type: "Image", var: "hasRecive", skin: "common/img_common_yilingqu.png", x: 297, y: 1026, width: 126, height: 92 },
  { ...jadeButton, var: "goBottomBtn", label: "前往提升", x: 260, y: 1036 },
  { ...text, var: "tipsText", x: 30, y: 1054, width: 660, align: "center", color: "#2be45c" },
]) {}
