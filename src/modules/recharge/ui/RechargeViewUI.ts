import { layout } from "../../../engine/layout/layout";
import { jadeButton } from "../../common/ui/dialogParts";
import { BaseView } from "../../core/BaseView";
import { NOTHING_CHARGED } from "../localStore";
import { RechargeItem } from "../RechargeItem";

const ground = { type: "Image", skin: "common/img_common_tongyonghd.png", sizeGrid: "24,24,24,24" } as const;
const text = { type: "Text", height: 34, valign: "middle", fontSize: 24, color: "#b8bfc9" } as const;
export const TRACK = 333;

/** The store: how far the next level is, and the offers. */
export class RechargeViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { type: "Image", skin: "common/bg_common_beijing.png", width: 720, height: 1280, mouseEnabled: true },
  { type: "Text", var: "titleTxt", text: "充值", bold: true },
  { type: "Image", var: "closeBtn", skin: "common/btn_tongyong_guanbi.png", width: 56, height: 56 },
  { ...text, text: NOTHING_CHARGED, y: 128, width: 720, align: "center", color: "#2be45c" },
  { ...ground, var: "vipBg", x: 30, y: 172, width: 660, height: 128 },
  { ...text, var: "vipLevel", x: 52, y: 192, width: 130, fontSize: 30, bold: true, color: "#ffd592" },
  { ...jadeButton, var: "vipBtn", label: "查看SVIP", x: 532, y: 200, width: 140, height: 66, labelSize: 24 },
  {
    type: "Image",
    skin: "common/pro_common_jindubg.png",
    sizeGrid: "8,12,8,12",
    x: 186,
    y: 198,
    width: TRACK,
    height: 24,
  },
  {
    type: "Image",
    var: "proImg",
    skin: "common/pro_common_jindu.png",
    sizeGrid: "8,12,8,12",
    x: 186,
    y: 198,
    width: TRACK,
    height: 24,
  },
  {
    ...text,
    var: "vipExpTxt",
    x: 186,
    y: 193,
    width: TRACK,
    align: "center",
    fontSize: 20,
    color: "#ffffff",
    stroke: 3,
  },
  {
    type: "Box",
    var: "tipBox",
    x: 52,
    y: 244,
    child: [{ type: "HTMLDivElement", var: "needMoneyTxt", width: 470, height: 34 }],
  },
  {
    ...text,
    var: "ticketTxt",
    text: "金券商城",
    x: 532,
    y: 264,
    width: 140,
    align: "center",
    fontSize: 20,
    color: "#ffd592",
    underline: true,
    mouseEnabled: true,
  },
  { ...ground, x: 30, y: 316, width: 660, height: 900 },
  {
    type: "List",
    var: "list",
    x: 46,
    y: 334,
    width: 628,
    height: 864,
    repeatX: 2,
    spaceX: 12,
    spaceY: 14,
    vScrollBarSkin: "",
    cell: RechargeItem,
  },
]) {}
