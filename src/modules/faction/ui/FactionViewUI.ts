/*
 * Lays out the main page of the clan: a head with name, power, offices and notice, a row of seven
 * entrances, and a scrolling list of further functions below. The entrances come from one helper,
 * while their red dots are separate nodes on the page that repeat the same arithmetic.
 */
import { layout } from "../../../engine/layout/layout";
import { panelGround, redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { CompPower } from "../../widgets/CompPower";
import { FactionFuncEnterItem } from "../FactionFuncEnterItem";
import { body, ground, heading, outlined, strong } from "./parts";

/**
 * Both edit buttons spread this. nameBtn gets just a y here, noticeBtn an x as well.
 */
const pen = { type: "Image", skin: "faction/btn_xm_bianji.png", width: 40, height: 40, mouseEnabled: true } as const;
/**
 * Holds the y and width that the two office names share; fuCaptainTxt narrows the width to 210 in
 * order to stay on the page.
 */
const office = { ...strong, ...outlined, y: 262, width: 250 } as const;

/** What the clan offers its members, in a row below its head. */
const [FIRST_X, STEP, ICON] = [30, 95, 76];
/**
 * Builds one entrance from its place, counted from 0: place 4 stands at x 30 + 95 * 4 = 410. The
 * const type parameter keeps the name a literal type, so that var is typed as that very name. The
 * label is 92 wide, 8 more than the icon on both sides, which leaves 3 between neighbours at a
 * step of 95.
 */
const way = <const V extends string>(place: number, name: V, icon: string, label: string) =>
  ({
    type: "Box",
    var: name,
    x: FIRST_X + STEP * place,
    y: 424,
    width: ICON,
    height: 108,
    mouseEnabled: true,
    child: [
      { type: "Image", skin: `jiumen/${icon}.png`, width: ICON, height: ICON },
      { ...body, ...outlined, text: label, x: -8, y: 74, width: ICON + 16, align: "center", color: "#fff3d6" },
    ],
  }) as const;

/**
 * The red dots are siblings of the entrances and not their children, so an entrance that moves to
 * another place needs its dot's factor changed too. For place 6 the dot stands at 30 + 6 * 95 + 76
 * - 14 = 662. mallBtn, at place 3, has no dot.
 */
export class FactionViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, skin: "jiumen/bg_jiumen_xiehui.jpg" },
  { type: "Text", var: "titleTxt", text: "九门", bold: true },
  { ...ground, x: 20, y: 116, width: 680, height: 290 },
  { ...heading, ...outlined, var: "nameTxt", x: 46, y: 134, fontSize: 30, height: 40 },
  { ...pen, var: "nameBtn", y: 134 },
  { type: CompPower, var: "power", x: 490, y: 136, scaleX: 0.72, scaleY: 0.72 },
  { ...body, text: "九龙总督", x: 46, y: 264, width: 110, color: "#ffd592" },
  { ...office, var: "captainTxt", x: 152 },
  { ...body, text: "副总督", x: 392, y: 264, width: 90, color: "#ffd592" },
  { ...office, var: "fuCaptainTxt", x: 474, width: 210 },
  { type: "Image", skin: "common/img_common_heidi.png", x: 36, y: 304, width: 648, height: 88 },
  { ...body, var: "noticeTxt", x: 50, y: 308, width: 570, height: 80, wordWrap: true, leading: 4 },
  { ...pen, var: "noticeBtn", x: 634, y: 328 },
  { ...body, var: "postTxt", x: 46, y: 186, width: 280, fontSize: 24 },
  { ...body, var: "contributionTxt", x: 46, y: 220, width: 320, fontSize: 24 },
  way(0, "memberBtn", "icon_jiumen_chengyuan", "成员"),
  way(1, "skillBtn", "icon_jiumen_jineng", "技能"),
  way(2, "wealBtn", "icon_jiumen_fuli", "福利"),
  way(3, "mallBtn", "icon_jiumen_shangcheng", "商城"),
  way(4, "mineBtn", "icon_jiumen_baozang", "宝藏"),
  way(5, "helpBtn", "icon_jiumen_xiezhu", "协助"),
  way(6, "taskBtn", "icon_jiumen_zhuxian", "诛仙"),
  { ...redDot, var: "memberRP", x: FIRST_X + ICON - 14, y: 416 },
  { ...redDot, var: "skillRP", x: FIRST_X + STEP + ICON - 14, y: 416 },
  { ...redDot, var: "wealRP", x: FIRST_X + 2 * STEP + ICON - 14, y: 416 },
  { ...redDot, var: "mineRP", x: FIRST_X + 4 * STEP + ICON - 14, y: 416 },
  { ...redDot, var: "helpRP", x: FIRST_X + 5 * STEP + ICON - 14, y: 416 },
  { ...redDot, var: "taskRP", x: FIRST_X + 6 * STEP + ICON - 14, y: 416 },
  {
    type: "List",
    var: "list",
    x: 24,
    y: 548,
    width: 672,
    height: 588,
    repeatX: 1,
    spaceY: 5,
    vScrollBarSkin: "",
    cell: FactionFuncEnterItem,
  },
]) {}
