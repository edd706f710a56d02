/*
 * Lays out the draw page, which serves several kinds of pool with one set of parts. Around the
 * cards stand round links to other pages, each with its own red dot; below them come the parts for
 * certain pools and the two draw buttons with their costs. Some parts share the same place, so the
 * page that extends this layout decides which of them are visible. Small builders make the links
 * and badges, and their const type parameters keep each name as a literal type.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton, jadeButton } from "../../common/ui/dialogParts";
import { panelGround, redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { BaseItem } from "../../item/BaseItem";
import { pageTitle } from "../../ride/ui/pageParts";
import { DrawCard } from "../DrawCard";

/**
 * The base of the page's texts; an entry that spreads it must put its own size or colour after the
 * spread.
 */
const text = { type: "Text", fontSize: 20, color: "#ffffff", stroke: 3, strokeColor: "#0a1416" } as const;
/**
 * As wide as the box of a link, so the words are centred under the picture, which has 8 on both
 * sides (8 + 76 + 8 = 92).
 */
const sideText = { ...text, y: 74, width: 92, align: "center", bold: true } as const;
/**
 * The icon of a price; each use adds its own x, as there is one under either draw button.
 */
const cost = { type: "Image", width: 36, height: 36, y: 1082 } as const;
/**
 * Starts 2 lower than the icon and is 4 less high, so both have their middle at y 1100 (1082 + 18
 * and 1084 + 16).
 */
const costText = { type: "Text", y: 1084, width: 150, height: 32, fontSize: 22, valign: "middle", bold: true } as const;

/** A round button with its name, at the edge of the page. */
const link = <const V extends string, const D extends string>(
  name: V,
  dot: D,
  skin: string,
  words: string,
  x: number,
  y: number,
) =>
  ({
    type: "Box",
    var: name,
    x,
    y,
    width: 92,
    height: 100,
    mouseEnabled: true,
    child: [
      { type: "Image", skin: `draw/btn_xunfang_${skin}.png`, x: 8, width: 76, height: 76 },
      { ...sideText, text: words },
      { ...redDot, var: dot, x: 62, y: -2 },
    ],
  }) as const;

/** A privilege that can be bought, in colour once it has been. */
const badge = <const V extends string>(name: V, skin: string, i: number) =>
  ({
    type: "Image",
    var: name,
    skin: `draw/icon_xunfang_${skin}.png`,
    x: i * 84,
    width: 76,
    height: 76,
    mouseEnabled: true,
  }) as const;

/**
 * Two pairs of parts overlap and would cover each other if shown together: tarBtn and spaceBtn
 * both stand at 18, 218, and itemNextReward lies across skBox. Inside skBox the same holds for
 * nowBox and selectImg, which is a text here. The list of cards fits three columns, 3 * 132 + 2 *
 * 24 = 444 of 448, and two rows, 2 * 186 + 14 = 386 of 400. The three badges start at 0, 84 and
 * 168 and end at 244, the width of their box, so a fourth needs more room.
 */
export class DrawViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  panelGround,
  { ...pageTitle, var: "titleName" },
  // The best of the ranking.
  {
    type: "Box",
    var: "rankBox",
    x: 20,
    y: 112,
    width: 300,
    height: 92,
    child: [
      { type: "Image", skin: "common/tips_common_bg3.png", sizeGrid: "12,12,12,12", width: 290, height: 88 },
      { type: "Image", var: "roleIcon", x: 12, y: 8, width: 72, height: 72 },
      { type: "Image", var: "shotIcon", x: 8, y: 4, width: 80, height: 80 },
      { ...text, text: "寻访榜首", x: 98, y: 14, color: "#ffd592" },
      { ...text, var: "roleName", x: 98, y: 46, width: 180, fontSize: 22, bold: true },
    ],
  },
  link("probBtn", "probRp", "gailv", "概率", 610, 108),
  link("rankBtn", "dotimg_ph", "paihang", "排行", 610, 218),
  link("boxBtn", "boxRp", "shangdian", "商店", 610, 328),
  link("zmBtn", "tequanRp", "tequan", "特权", 610, 438),
  {
    type: "Box",
    var: "badgesBox",
    x: 338,
    y: 118,
    width: 244,
    height: 76,
    child: [badge("yelImg", "zixiao", 0), badge("redImg", "chixia", 1), badge("golImg", "liujin", 2)],
  },
  link("tarBtn", "giftRP", "haoli", "好礼", 18, 218),
  link("spaceBtn", "lbRp", "zengli", "通灵好礼", 18, 218),
  link("collectBtn", "limitRp", "xianding", "限定", 18, 328),
  {
    type: "List",
    var: "cards",
    x: 136,
    y: 234,
    width: 448,
    height: 400,
    repeatX: 3,
    spaceX: 24,
    spaceY: 14,
    cell: DrawCard,
  },
  // What only draws for spirits have.
  {
    type: "Box",
    var: "skBox",
    y: 660,
    width: 720,
    height: 150,
    child: [
      { ...text, var: "poolName", x: 40, y: 8, width: 300, fontSize: 26, bold: true, color: "#ffd592" },
      { ...text, var: "txtTSpaceCd", x: 40, y: 48, width: 300, color: "#2be45c" },
      { ...jadeButton, var: "chooseBtn", label: "时光穿越", x: 40, y: 82, width: 180, height: 60, labelSize: 24 },
      { ...jadeButton, var: "btnBox", label: "自选奖励", x: 236, y: 82, width: 180, height: 60, labelSize: 24 },
      {
        type: "Box",
        var: "nowBox",
        x: 500,
        y: 6,
        width: 180,
        height: 136,
        child: [{ type: BaseItem, var: "item1", x: 40, y: 30 }],
      },
      { ...text, var: "selectImg", text: "选择想要的UP奖励", x: 450, y: 70, width: 240, align: "center" },
    ],
  },
  {
    type: "Box",
    var: "itemNextReward",
    x: 260,
    y: 676,
    width: 200,
    height: 140,
    child: [
      { type: BaseItem, var: "nextItem", x: 50 },
      { ...text, var: "txtNextReward", y: 108, width: 200, align: "center", fontSize: 22, color: "#ffd592" },
    ],
  },
  { ...text, var: "awardTex", x: 40, y: 850, width: 640, align: "center", fontSize: 22 },
  {
    ...text,
    var: "awardBtn",
    x: 260,
    y: 886,
    width: 200,
    align: "center",
    fontSize: 22,
    underline: true,
    color: "#2be45c",
    mouseEnabled: true,
  },
  {
    type: "Box",
    var: "btnBaiLian",
    x: 500,
    y: 944,
    width: 180,
    height: 40,
    mouseEnabled: true,
    child: [
      { type: "Image", var: "changeBtn", skin: "common/icon_dl_gou01.png", width: 36, height: 36 },
      { ...text, text: "百连寻访", x: 44, y: 6, fontSize: 22 },
    ],
  },
  {
    ...goldButton,
    var: "drawBtn",
    label: "寻访一次",
    x: 110,
    y: 996,
    child: [{ ...redDot, var: "drawRed", x: 180, y: -8 }],
  },
  {
    ...goldButton,
    var: "drawsBtn",
    label: "寻访十次",
    x: 410,
    y: 996,
    child: [
      { ...redDot, var: "drawsRed", x: 180, y: -8 },
      {
        ...text,
        var: "disBox",
        text: "九折",
        x: -20,
        y: -12,
        width: 60,
        align: "center",
        bold: true,
        color: "#ff9c78",
      },
    ],
  },
  { ...cost, var: "icon1", x: 150 },
  { ...costText, var: "tex1", x: 190 },
  { ...cost, var: "icon2", x: 450 },
  { ...costText, var: "tex2", x: 490 },
]) {}
