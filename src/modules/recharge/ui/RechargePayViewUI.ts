/*
 * Lays out the ticket shop: the level strip, two panels with the player's tickets, free and bound,
 * and the list of offers below.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";
import { ClaimList } from "../../widgets/ClaimList";
import { CommonVip } from "../CommonVip";

/**
 * Both panels are 324 wide; the second starts at 366, 12 after the end of the first.
 */
const ground = { type: "Image", skin: "common/img_common_tongyonghd.png", sizeGrid: "24,24,24,24", y: 264 } as const;
/**
 * From 280 with a height of 40 the texts are centred on 300, like the panels and the ticket
 * pictures, so these heights and positions have to change together.
 */
const text = { type: "Text", height: 40, valign: "middle", y: 280, fontSize: 24, color: "#b8bfc9" } as const;

export class RechargePayViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { type: "Image", skin: "common/bg_common_beijing.png", width: 720, height: 1280, mouseEnabled: true },
  { type: "Text", var: "titleTxt", text: "金券商城", bold: true },
  { type: "Image", var: "closeBtn", skin: "common/btn_tongyong_guanbi.png", width: 56, height: 56 },
  { type: CommonVip, var: "vipCom", x: 30, y: 136 },
  { ...ground, x: 30, width: 324, height: 72 },
  { ...ground, x: 366, width: 324, height: 72 },
  { type: "Image", var: "img1", x: 44, y: 278, width: 44, height: 44 },
  { ...text, var: "name1", text: "我的金券", x: 96 },
  { ...text, var: "num1", x: 210, width: 130, align: "right", color: "#ffffff" },
  { type: "Image", var: "img2", x: 380, y: 278, width: 44, height: 44 },
  { ...text, var: "name2", text: "我的绑定金券", x: 432 },
  { ...text, var: "num2", x: 590, width: 86, align: "right", color: "#ffffff" },
  { type: ClaimList, var: "list", x: 30, y: 352, width: 660, height: 860 },
]) {}
