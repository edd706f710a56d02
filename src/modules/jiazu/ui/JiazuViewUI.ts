/*
 * Lays out the guild's main page: emblem, name and description above four large pictures that lead
 * to its parts, with a red dot on each. A smaller fifth picture below them starts hidden.
 */
import { layout } from "../../../engine/layout/layout";
import { panelGround, redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { emblem, heading, outlined } from "./guildParts";

/**
 * The pictures are plain images, so mouseEnabled is set to let them take taps.
 */
const way = { type: "Image", width: 310, height: 300, mouseEnabled: true } as const;
/**
 * Corners of the two by two grid: 310 px pictures leave 20 px between columns, 300 px ones 16 px
 * between rows.
 */
const [LEFT, RIGHT, TOP, LOW] = [40, 370, 466, 782];
/**
 * Placed at x + 286 and y - 6, a 32 px dot reaches 8 px past the picture's right edge.
 */
const dot = { ...redDot, width: 32, height: 32 } as const;

export class JiazuViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, skin: "jiazu/bg_jiazu.jpg" },
  { type: "Text", var: "titleTxt", text: "帮会", bold: true },
  ...emblem(270, 110, 180),
  { ...heading, ...outlined, var: "nameTxt", x: 60, y: 300, width: 600, align: "center", fontSize: 32 },
  { type: "HTMLDivElement", var: "txtDescNvshen", x: 60, y: 350, width: 600, height: 90, mouseEnabled: false },
  { ...way, var: "img_dating", skin: "jiazu/btn_jiazu_dating.png", x: LEFT, y: TOP },
  { ...dot, var: "img_red_dating", x: LEFT + 286, y: TOP - 6 },
  { ...way, var: "img_zhenyao", skin: "jiazu/btn_jiazu_weilie.png", x: RIGHT, y: TOP },
  { ...dot, var: "img_red_hunt", x: RIGHT + 286, y: TOP - 6 },
  { ...way, var: "img_gongfeng", skin: "jiazu/btn_jiazu_gongfeng.png", x: LEFT, y: LOW },
  { ...dot, var: "red_gongfeng", x: LEFT + 286, y: LOW - 6 },
  { ...way, var: "img_juanxian", skin: "jiazu/btn_jiazu_juanxian.png", x: RIGHT, y: LOW },
  { ...dot, var: "red_juanxian", x: RIGHT + 286, y: LOW - 6 },
  {
    ...way,
    var: "img_zouzi",
    skin: "jiazu/btn_jiazu_zouzi.png",
    x: 270,
    y: 1090,
    width: 180,
    height: 44,
    visible: false,
  },
]) {}
