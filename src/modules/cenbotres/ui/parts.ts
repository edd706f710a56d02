/*
 * Lays out the two small parts that repeat in the event's window: a milestone and a day. Both
 * begin with their marks for special states hidden, and the classes built on them switch these on.
 * In the milestone, the pieces are centred on 55, half its width of 110; the panel uses the same
 * width to space the milestones.
 */
import { layout } from "../../../engine/layout/layout";
import { redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { ItemRender } from "../../core/ItemRender";
import { BaseItem } from "../../item/BaseItem";

const text = {
  type: "Text",
  align: "center",
  fontSize: 20,
  bold: true,
  color: "#ffffff",
  stroke: 3,
  strokeColor: "#14100c",
} as const;

/** What a number of points brings. */
export class BoxCenboTresPointUI extends layout(BaseView, { width: 110, height: 124 }, [
  {
    type: "Image",
    var: "box_bigbg",
    skin: "shangyehua/img_syh_dajiang.png",
    x: 27,
    y: -26,
    width: 56,
    height: 28,
    visible: false,
  },
  { type: BaseItem, var: "ui_baseitem", x: 25, scaleX: 0.6, scaleY: 0.6 },
  {
    type: "Image",
    var: "img_yiwancheng",
    skin: "common/img_common_yilingqu.png",
    x: 20,
    y: 12,
    width: 70,
    height: 40,
    visible: false,
  },
  { ...redDot, var: "img_rp", x: 72, y: -8 },
  { type: "Image", var: "img_prgsatat1", skin: "shangyehua/img_syh_jindu0.png", x: 41, y: 68, width: 28, height: 28 },
  { ...text, var: "txt_prgnum1", y: 98, width: 110, color: "#ffd592" },
]) {}

/**
 * `img_sel1` frames the whole tile and shows only while the day is selected. The background skin
 * here is the one for an open day; the item swaps it for a locked one.
 */
export class CenbotresDateItemUI extends layout(ItemRender<number>, { width: 104, height: 92 }, [
  { type: "Image", var: "img_bg", skin: "shangyehua/btn_syh_yeqianhuang.png", width: 100, height: 84 },
  {
    type: "Image",
    var: "img_sel1",
    skin: "common/frame_common_xianzhong.png",
    sizeGrid: "20,20,20,20",
    width: 100,
    height: 84,
    visible: false,
  },
  { ...text, var: "lb_day", y: 16, width: 100, fontSize: 22 },
  { ...text, var: "lb_num", y: 48, width: 100 },
  { ...redDot, var: "img_dot", x: 80, y: -6 },
]) {}
