/*
 * Lays out the small parts from which the refining page is built: a line for an attribute, a slot
 * for a pill and a cell for a companion. They hold no logic; the members named by `var` are filled
 * from outside.
 */
import { layout } from "../../../engine/layout/layout";
import { redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { BaseItem } from "../../item/BaseItem";

/**
 * The height equals that of a `RefineAttr`, so its three texts share one middle line.
 */
const text = { type: "Text", height: 32, valign: "middle", fontSize: 24 } as const;

/** An attribute, and what the next level adds to it. */
export class RefineAttr extends layout(BaseView, { width: 314, height: 32 }, [
  { ...text, var: "nameTxt", width: 90, color: "#b8bfc9" },
  { ...text, var: "cur", x: 92, width: 110, color: "#ffffff" },
  { ...text, var: "add", x: 204, width: 110, color: "#2be45c" },
]) {}

/** A kind of pill, and how many of them a pet has eaten. */
export class PillSlot extends layout(BaseView, { width: 104, height: 140, mouseEnabled: true }, [
  { type: BaseItem, var: "item", x: 8, scaleX: 0.88, scaleY: 0.88 },
  {
    type: "Image",
    var: "chosenImg",
    skin: "common/frame_common_xianzhong.png",
    sizeGrid: "20,20,20,20",
    x: 4,
    y: -4,
    width: 96,
    height: 96,
  },
  { ...text, var: "levelTxt", y: 96, width: 104, align: "center", fontSize: 20, color: "#ffd592" },
  { ...redDot, var: "rp", x: 78, y: -8 },
]) {}

/**
 * Shared by the cell, its background and its mask, so that both images keep covering the whole
 * cell when the size changes.
 */
const whole = { width: 156, height: 216 } as const;

/**
 * The order of the children matters: `maskImg` comes after the picture and the name and so dims
 * them, while `rp` comes last and stays bright above the mask.
 */
export class SkinCell extends layout(BaseView, { ...whole, mouseEnabled: true }, [
  { type: "Image", var: "qualityImg", ...whole },
  { type: "Image", var: "icon", x: 8, y: 6, width: 140, height: 204 },
  { type: "Image", var: "gradeImg", x: 4, y: 4, width: 64, height: 32 },
  {
    type: "Text",
    var: "nameTxt",
    y: 182,
    width: 156,
    align: "center",
    fontSize: 22,
    bold: true,
    stroke: 3,
    strokeColor: "#14100c",
  },
  { type: "Image", var: "maskImg", skin: "common/mask_dl_zhezhao.png", sizeGrid: "1,1,1,1", ...whole, visible: false },
  { ...redDot, var: "rp", x: 132, y: -2 },
]) {}
