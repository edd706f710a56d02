/*
 * Lays out the dialog: background picture, four reward slots, main button and close button.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseDialog } from "../../core/BaseDialog";
import { BaseItem } from "../../item/BaseItem";

/**
 * Slots start hidden, and RealNameAlert shows and moves as many as there are rewards. The four
 * places here stand 114 apart, which equals SLOT + GAP there, so a full row keeps them.
 */
const slot = { type: BaseItem, y: 704, visible: false } as const;

export class RealNameUI extends layout(BaseDialog, { width: 720, height: 1280 }, [
  { type: "Image", var: "bgImg", skin: "real_name/image_smrz_bg.png", y: 257, width: 720, height: 690 },
  { ...slot, var: "item1", x: 220 },
  { ...slot, var: "item2", x: 334 },
  { ...slot, var: "item3", x: 448 },
  { ...slot, var: "item4", x: 562 },
  {
    type: "Button",
    var: "getBtn",
    skin: "common/btn_tongyong_6.png",
    x: 349,
    y: 837,
    width: 190,
    height: 70,
    label: "我要领取",
    langCode: 831001,
    labelSize: 28,
    labelBold: true,
    labelColors: "#382b25",
  },
  { type: "Image", var: "closeBtn", skin: "common/btn_0yg_close.png", x: 642, y: 329, width: 56, height: 56 },
]) {}
