/*
 * Lays out one donation card: its name and count, two item slots, an icon slot, the cost line and
 * the button that donates.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { BaseItem } from "../../item/BaseItem";
import { ground, heading, label, value } from "./guildParts";

/**
 * Shared by both item slots, which add just var and x. The red dot further down is a child of the
 * button, so its x 172 and y -8 count from the button's corner and it moves along with it; the
 * count likewise sits in numBox, so hiding that box hides the text.
 */
const item = { type: BaseItem, y: 62, scaleX: 0.8, scaleY: 0.8 } as const;

/** One way to give something to the guild. */
export class JiazuJuanxianBoxUI extends layout(BaseView, { width: 314, height: 286 }, [
  { ...ground, width: 314, height: 286 },
  { ...heading, var: "txtName1", x: 18, y: 16, width: 180 },
  {
    type: "Box",
    var: "numBox",
    x: 196,
    y: 18,
    width: 100,
    height: 30,
    child: [{ ...label, var: "txtNum1", width: 100, align: "right", fontSize: 22 }],
  },
  { ...item, var: "bt_box11", x: 24 },
  { ...item, var: "bt_box12", x: 112 },
  {
    type: "Image",
    var: "costBg",
    skin: "common/img_common_heidi.png",
    x: 208,
    y: 62,
    width: 84,
    height: 84,
    mouseEnabled: true,
  },
  { type: "Image", var: "img_iconbox1", x: 212, y: 66, width: 76, height: 76, mouseEnabled: true },
  { type: "Image", var: "img_xhiconbox1", x: 60, y: 158, width: 40, height: 40 },
  { ...value, var: "txt_xhnumbox1", x: 106, y: 166, width: 190 },
  {
    ...goldButton,
    var: "btn",
    label: "捐献",
    x: 62,
    y: 206,
    width: 190,
    height: 66,
    child: [{ ...redDot, var: "red", x: 172, y: -8 }],
  },
]) {}
