/*
 * Lays out a boss cell with its level and follow mark above, its state across the picture and its
 * name below.
 */
import { layout } from "../../../engine/layout/layout";
import type { FieldBoss } from "../../config/bossTables";
import { ItemRender } from "../../core/ItemRender";

/**
 * The constant assertion keeps "Text" a literal type instead of a plain string.
 */
const text = { type: "Text", width: 132, height: 26, align: "center", valign: "middle", fontSize: 18 } as const;
const outline = { stroke: 3, strokeColor: "#0a1416" } as const;

/**
 * Keys after the spreads win: lvTxt is 60 wide and aligned left, not 132 and centred. nameTxt
 * leaves out the outline, as it stands below the picture.
 */
export class ShijieBossInfoItemUI extends layout(ItemRender<FieldBoss>, { width: 132, height: 138 }, [
  { type: "Image", skin: "zongzi/frame_zongzi_touxiang.png", x: 10, width: 112, height: 112 },
  { type: "Image", var: "headImg", x: 16, y: 6, width: 100, height: 100 },
  {
    type: "Image",
    var: "selectedImg",
    skin: "zongzi/frame_zongzi_xuanzhong.png",
    x: 4,
    y: -6,
    width: 124,
    height: 124,
    visible: false,
  },
  { ...text, ...outline, var: "lvTxt", x: 12, y: 4, width: 60, align: "left", bold: true, color: "#ffffff" },
  { type: "Image", var: "followImg", skin: "zongzi/icon_zongzi_guanzhu.png", x: 84, y: 4, width: 34, height: 34 },
  { ...text, ...outline, var: "stateTxt", y: 80, bold: true, fontSize: 20, color: "#ef432c" },
  { ...text, var: "nameTxt", y: 112, fontSize: 20, color: "#ffffff" },
]) {}
