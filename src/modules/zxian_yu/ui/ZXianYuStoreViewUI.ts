/*
 * Lays out the store page and one tile of its goods. The names under var are those by which
 * ZXianYuStorePanel and its item class reach the parts, so renaming one means changing both sides.
 * Entries written after a spread override the shared ones, which is why the spread stands first.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { panelGround } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { ItemRender } from "../../core/ItemRender";
import { BaseItem } from "../../item/BaseItem";
import { actionFrame, pageTitle } from "../../ride/ui/pageParts";
import type { PavilionGoods } from "../../store/messages";

/**
 * Shared by the texts of tile and page; most of them override the alignment, size or color they
 * need otherwise.
 */
const text = {
  type: "Text",
  align: "center",
  fontSize: 22,
  color: "#ffffff",
  stroke: 3,
  strokeColor: "#0a1416",
} as const;

/**
 * The button is centred, 140 wide with 28 free on either side of a 196 wide tile. The sold mark
 * starts hidden until setData has seen the goods' state.
 */
export class ZXianYuStoreItemUI extends layout(ItemRender<PavilionGoods>, { width: 196, height: 260 }, [
  { type: "Image", skin: "common/tips_common_bg3.png", sizeGrid: "12,12,12,12", width: 196, height: 260 },
  { ...text, var: "nameTxt", y: 14, width: 196, bold: true },
  { type: BaseItem, var: "item", x: 58, y: 52, scaleX: 0.8, scaleY: 0.8 },
  { type: "Image", var: "jadeImg", x: 52, y: 146, width: 34, height: 34 },
  { ...text, var: "priceTxt", x: 90, y: 150, width: 80, align: "left", bold: true, color: "#ffd592" },
  { ...goldButton, var: "buyBtn", label: "购买", x: 28, y: 190, width: 140, height: 56, labelSize: 24 },
  {
    type: "Image",
    var: "soldImg",
    skin: "common/txt_common_ygm.png",
    x: 42,
    y: 62,
    width: 111,
    height: 56,
    visible: false,
  },
]) {}

/**
 * listBox is empty here and gets its list from the panel. It spans 196 to 1006 in height and so
 * stays inside the frame, which runs from 170 to 1020; countdown, price and renewal button stand
 * below.
 */
export class ZXianYuStoreViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, skin: "zxian_yu/bg_xianyu_ge.png" },
  { ...pageTitle, text: "珍宝阁" },
  { type: "Image", var: "heldImg", x: 36, y: 116, width: 40, height: 40 },
  { ...text, var: "heldTxt", x: 82, y: 122, width: 160, align: "left", fontSize: 26, bold: true },
  { ...actionFrame, y: 170, height: 850 },
  { type: "Box", var: "listBox", x: 50, y: 196, width: 620, height: 810 },
  { ...text, var: "timeUpdateText", x: 40, y: 1050, width: 340, align: "left", color: "#2be45c" },
  { type: "Image", skin: "common/icon_tongyong_2.png", x: 390, y: 1046, width: 36, height: 36 },
  { ...text, var: "moneyText", x: 430, y: 1052, width: 60, align: "left", bold: true },
  { ...goldButton, var: "updateBtn", label: "刷新", x: 500, y: 1030, width: 180, height: 70 },
]) {}
