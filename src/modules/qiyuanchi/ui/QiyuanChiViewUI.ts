/*
 * Lays out the views of the pool: the frame with its two page tabs, the page of payments, the page
 * of chances, and the two parts repeated inside them, a tier and a grade. The code that fills them
 * finds the parts by their var names, so a renamed var has to be renamed there too. Shared parts
 * are spread first and the keys behind them override what they bring.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { pageTab, panelGround } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { ItemRender } from "../../core/ItemRender";
import { BaseItem } from "../../item/BaseItem";
import { actionFrame, pageTitle } from "../../ride/ui/pageParts";

/**
 * The common look of the labels. Whatever an entry names after the spread wins: the price of a
 * tier keeps the stroke and the bold type but takes fontSize 20 instead of 22.
 */
const text = {
  type: "Text",
  align: "center",
  fontSize: 22,
  bold: true,
  color: "#ffffff",
  stroke: 3,
  strokeColor: "#0a1416",
} as const;

/**
 * The box for the pages runs from 176 to 1126 and is 720 by 950, the same size as the two page
 * views, so a page put at its origin fits exactly.
 */
export class QiyuanChiViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, skin: "qiyuanchi/bg_qiyuanchi.png" },
  { ...pageTitle, text: "祈愿池" },
  { ...pageTab, var: "chargeBtn", label: "累充展示", x: 200, y: 112 },
  { ...pageTab, var: "infoBtn", label: "概率公示", x: 367, y: 112 },
  { type: "Box", var: "pageBox", y: 176, width: 720, height: 950 },
]) {}

/** A tier of payments. */
export class QiyuanTierUI extends layout(ItemRender, { width: 138, height: 160 }, [
  { type: "Image", var: "_selest", skin: "shangyehua/btn_shangyehua_xfkh.png", width: 134, height: 156 },
  { type: "Image", var: "_pic", x: 25, y: 16, width: 84, height: 84 },
  { ...text, var: "_recharge_num", y: 114, width: 134, fontSize: 20 },
]) {}

/**
 * The lower frame reaches from 590 to 940. The row of tiers inside it ends at 612 + 160 = 772,
 * ahead of the price line at 790 and the button at 840; a taller row would run into them.
 */
export class QiYuanChiChargeViewUI extends layout(BaseView, { width: 720, height: 950 }, [
  { ...text, var: "titleTxt", x: 160, y: 10, width: 400, fontSize: 32, color: "#ffd592" },
  { type: "Box", var: "_modelbox", x: 360, y: 430, width: 1, height: 1 },
  { type: "Image", var: "_gg_img_1", x: 30, y: 70, width: 300, height: 60 },
  { type: "Image", var: "_gg_img_2", x: 390, y: 70, width: 300, height: 60 },
  { type: "Box", var: "_itemdi", x: 590, y: 420, width: 100, height: 100, child: [{ type: BaseItem, var: "reward" }] },
  { ...text, var: "_price", x: 570, y: 540, width: 140, color: "#ffd592" },
  { ...actionFrame, y: 590, height: 350 },
  { type: "Box", var: "_list", x: 36, y: 612, width: 648, height: 160 },
  { ...text, var: "m_price", x: 60, y: 790, width: 600, color: "#2be45c" },
  { ...goldButton, var: "_charge", label: "前往充值", x: 260, y: 840 },
]) {}

/** A grade of prizes: its chance, and below it what it holds. */
export class QiyuanGradeUI extends layout(BaseView, { width: 640, height: 160 }, [
  { type: "Image", skin: "common/tips_common_bg3.png", sizeGrid: "12,12,12,12", width: 640, height: 44 },
  { ...text, var: "nameTxt", x: 16, y: 10, width: 300, align: "left", color: "#ffd592" },
  { ...text, var: "oddsTxt", x: 424, y: 10, width: 200, align: "right" },
]) {}

/**
 * The panel is as wide as a grade, 640, and leaves 20 free inside the frame above and below: 30 to
 * 920 within 10 to 940.
 */
export class QiYuanChiInfoViewUI extends layout(BaseView, { width: 720, height: 950 }, [
  { ...actionFrame, y: 10, height: 930 },
  { type: "Panel", var: "m_panel", x: 40, y: 30, width: 640, height: 890, vScrollBarSkin: "" },
]) {}
