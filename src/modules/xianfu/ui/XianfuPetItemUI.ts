/*
 * Lays out one row of the pet list: the picture with a lock over it, name, trips and state in the
 * middle, a progress bar below them and a button on the right. The row receives a PetData, and the
 * parts that depend on it are reached by their vars.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { redDot } from "../../common/ui/panelParts";
import { ItemRender } from "../../core/ItemRender";
import type { PetData } from "../pets";

/**
 * Bold is left out here and added label by label, since the line for the trips goes without it.
 */
const text = { type: "Text", stroke: 3, strokeColor: "#0a1416", mouseEnabled: false } as const;

/**
 * The fill wayImg is as wide as its background, so 210 stands for a full bar. The red dot is a
 * child of the button and therefore moves and hides with it. The height of 214 lets four rows with
 * gaps of 8 take 880 of the 896 that the list in XianfuShengjiViewUI offers.
 */
export class XianfuPetItemUI extends layout(ItemRender<PetData>, { width: 664, height: 214 }, [
  { type: "Image", var: "bgImg", skin: "pankou/img_pk_shouyuan.png", width: 664, height: 214 },
  { type: "Image", var: "petImg", x: 24, y: 14, width: 170, height: 190, mouseEnabled: true },
  { type: "Image", var: "lockImg", skin: "item/icon_common_suo.png", x: 82, y: 84, width: 56, height: 56 },
  { ...text, var: "nameTxt", x: 222, y: 24, width: 220, bold: true, fontSize: 30, color: "#ffd592" },
  { ...text, var: "tripsTxt", x: 222, y: 68, width: 230, fontSize: 22, color: "#b8bfc9" },
  { ...text, var: "stateTxt", x: 222, y: 108, width: 230, bold: true, fontSize: 24, color: "#ffffff" },
  {
    type: "Box",
    var: "wayBox",
    x: 222,
    y: 150,
    child: [
      {
        type: "Image",
        skin: "common/pro_common_jindubg.png",
        sizeGrid: "10,14,10,14",
        width: 210,
        height: 24,
      },
      {
        type: "Image",
        var: "wayImg",
        skin: "common/pro_common_jindu.png",
        sizeGrid: "10,14,10,14",
        width: 210,
        height: 24,
      },
      { ...text, var: "leftTxt", y: -1, width: 210, align: "center", bold: true, fontSize: 20, color: "#ffffff" },
    ],
  },
  {
    ...goldButton,
    var: "goBtn",
    x: 462,
    y: 72,
    width: 176,
    height: 70,
    child: [{ ...redDot, var: "dotImg", x: 158, y: -8 }],
  },
]) {}
