/*
 * Lays out the sparring page: the countdown and ranking at the top, the run in the middle, and the
 * wins in total with their boxes at the bottom. The middle has two faces in the same place,
 * readyBox before a run and fightingBox during one. The second starts hidden, and code using this
 * view has to switch the two together, since their buttons cover the same spot.
 */
import { layout } from "../../../../engine/layout/layout";
import { goldButton, jadeButton } from "../../../common/ui/dialogParts";
import { panelGround, redDot } from "../../../common/ui/panelParts";
import { BaseView } from "../../../core/BaseView";

/**
 * Entries spread this first and then override what differs, so a key placed before the spread
 * would be lost.
 */
const text = {
  type: "Text",
  align: "center",
  fontSize: 24,
  color: "#ffffff",
  stroke: 3,
  strokeColor: "#1c1310",
} as const;
/**
 * Used for pictures that answer clicks; plain decoration is written as a bare image without
 * mouseEnabled.
 */
const image = { type: "Image", mouseEnabled: true } as const;
/**
 * Shared by ENTER_BTN and MATCH_BTN, so the main button stays where it is when the page changes
 * its face. The red dots at 456, 716 and the controls on either side are placed by hand around it
 * and must follow if it moves.
 */
const main = { ...goldButton, x: 250, y: 726, width: 220, height: 80 } as const;
const lamp = { type: "Image", y: 540, width: 110, height: 130 } as const;
/**
 * These numbers also end the vars LIGHT1_IMG to LIGHT3_IMG, so they count from one.
 */
const LAMPS = [1, 2, 3] as const;
/**
 * The lamps start at 155, 305 and 455; with a width of 110 the last ends at 565, which centres the
 * row on the 720 wide page.
 */
const lampAt = (i: number): number => 155 + (i - 1) * 150;

/**
 * Each lamp is drawn twice at one place: a fixed picture first, then the one with a var above it,
 * so hiding LIGHT2_IMG uncovers the picture beneath. rankBtn and btnRank are two different
 * buttons, easily confused. In the scroll panel, BOX1 has the size of one reward box, 142 by 150,
 * and ends at 164, just above the progress track at 172. The bar is 16 high inside a track of 24,
 * four pixels from its top and bottom.
 */
export class MarriageSparringViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, skin: "qingyuan/bg_qingyuan_qiecuo.jpg" },
  { type: "Text", var: "titleTxt", text: "情缘切磋", bold: true },
  { ...image, var: "tipsBtn", skin: "common/btn_common_wenhao.png", x: 30, y: 48, width: 48, height: 48 },
  { ...text, text: "距离重置", x: 40, y: 120, width: 200, align: "left", fontSize: 20, color: "#b8bfc9" },
  { ...text, var: "TIME_TXT", x: 40, y: 148, width: 300, align: "left", color: "#2be45c" },
  { ...image, var: "rankBtn", skin: "qingyuan/btn_qingyuan_paihang.png", x: 596, y: 112, width: 92, height: 104 },
  { ...text, var: "labRank", x: 380, y: 126, width: 204, align: "right", color: "#ffd592" },
  { ...jadeButton, var: "btnRank", label: "查看榜单", x: 454, y: 162, width: 130, height: 50, labelSize: 20 },
  {
    type: "Box",
    var: "readyBox",
    width: 720,
    mouseThrough: true,
    child: [
      { ...text, text: "携手伴侣，共赴一战", y: 566, width: 720, fontSize: 34, bold: true, color: "#ffe9b8" },
      { ...text, text: "三盏命灯燃尽之前，赢下更多胜场", y: 620, width: 720, fontSize: 22 },
      { type: "Image", var: "ticketImg", x: 286, y: 666, width: 50, height: 50 },
      { ...text, var: "ticketTxt", x: 342, y: 678, width: 70, align: "left" },
      { ...image, var: "ADD_TICKET_IMG", skin: "common/btn_common_jia.png", x: 412, y: 672, width: 38, height: 38 },
      { ...main, var: "ENTER_BTN", label: "开启一轮" },
      { ...redDot, var: "rpReady", x: 456, y: 716 },
    ],
  },
  {
    type: "Box",
    var: "fightingBox",
    width: 720,
    mouseThrough: true,
    visible: false,
    child: [
      { ...text, text: "本轮胜场", x: 210, y: 476, width: 150, fontSize: 26, align: "right" },
      {
        ...text,
        var: "CURRENT_SUCCESS_VAL_TXT",
        x: 376,
        y: 468,
        width: 150,
        align: "left",
        fontSize: 38,
        bold: true,
        color: "#ffd592",
      },
      ...LAMPS.map((i) => ({ ...lamp, skin: "qingyuan/icon_qingyuan_mingdeng1.png", x: lampAt(i) }) as const),
      ...LAMPS.map(
        (i) => ({ ...lamp, var: `LIGHT${i}_IMG`, skin: "qingyuan/icon_qingyuan_mingdeng.png", x: lampAt(i) }) as const,
      ),
      { ...main, var: "MATCH_BTN", label: "开始匹配" },
      { ...redDot, var: "rpFight", x: 456, y: 716 },
      {
        type: "CheckBox",
        var: "AUTO_FIGHT_BTN",
        skin: "common/checkbox_common.png",
        stateNum: 2,
        label: "自动切磋",
        x: 500,
        y: 748,
        width: 36,
        height: 36,
        labelSize: 22,
        labelColors: "#ffffff",
      },
      { ...image, var: "aiBtn", skin: "qingyuan/btn_qingyuan_zhizun.png", x: 148, y: 728, width: 76, height: 76 },
    ],
  },
  {
    type: "Image",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    x: 30,
    y: 852,
    width: 660,
    height: 272,
  },
  { ...text, text: "累计胜场", x: 60, y: 868, width: 110, align: "left", color: "#b8bfc9" },
  {
    ...text,
    var: "SUCCESS_VAL_TXT",
    x: 176,
    y: 864,
    width: 120,
    align: "left",
    fontSize: 30,
    bold: true,
    color: "#ffd592",
  },
  {
    type: "Panel",
    var: "scrollPnl",
    x: 48,
    y: 912,
    width: 624,
    height: 200,
    hScrollBarSkin: "",
    child: [
      { type: "Box", var: "BOX1", y: 14, width: 142, height: 150 },
      {
        type: "Image",
        var: "progressBarBG",
        skin: "common/pro_common_jindubg.png",
        sizeGrid: "0,12,0,12",
        y: 172,
        width: 500,
        height: 24,
      },
      {
        type: "Image",
        var: "progressBar",
        skin: "common/pro_common_jindu.png",
        sizeGrid: "0,10,0,10",
        y: 176,
        width: 500,
        height: 16,
      },
    ],
  },
]) {}
