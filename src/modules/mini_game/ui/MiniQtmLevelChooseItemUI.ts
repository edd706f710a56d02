/*
 * Lays out one step of the level column: the number on the left, name and state on a plate, and
 * the button or the lock on the right. MiniQtmLevelChooseItem sets skins, words and visibility for
 * each state. The chosen frame comes after the plate and before the words, so it lies on the one
 * without covering the other, and it reaches 4 beyond the plate on every side.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";

/**
 * Words take no mouse events, which leaves clicks to the step that listens for them.
 */
const text = { type: "Text", mouseEnabled: false, stroke: 3, strokeColor: "#0a1416" } as const;

/** A level on its way: the number stands on the bar, the plate beside it says what waits there. */
export class MiniQtmLevelChooseItemUI extends layout(ItemRender, { width: 620, height: 104, mouseEnabled: true }, [
  { type: "Image", var: "numberImg", skin: "mini_game/img_guanka0.png", width: 84, height: 84, y: 8 },
  { ...text, var: "numberTxt", y: 30, width: 84, align: "center", fontSize: 32, bold: true, color: "#fff3d6" },
  {
    type: "Image",
    var: "plateImg",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    x: 100,
    y: 4,
    width: 520,
    height: 92,
  },
  {
    type: "Image",
    var: "chosenImg",
    skin: "mini_game/img_guanka_xuanzhong.png",
    sizeGrid: "20,20,20,20",
    x: 96,
    width: 528,
    height: 100,
    visible: false,
  },
  { ...text, var: "nameTxt", x: 130, y: 18, width: 300, fontSize: 28, bold: true, color: "#ffe9b8" },
  { ...text, var: "stateTxt", x: 130, y: 56, width: 300, fontSize: 22, color: "#b8bfc9" },
  { type: "Image", var: "passedImg", skin: "mini_game/img_guanka_tongguan.png", x: 500, y: 10, width: 96, height: 80 },
  {
    type: "Button",
    var: "playBtn",
    skin: "common/btn_common_huang.png",
    x: 462,
    y: 22,
    width: 138,
    height: 56,
    labelSize: 26,
    labelBold: true,
    labelColors: "#382b25",
    label: "挑战",
  },
  { type: "Image", var: "lockImg", skin: "common/icon_common_suo.png", x: 532, y: 22, width: 48, height: 56 },
]) {}
