/*
 * Lays out the award dialog, while RedBagAwardDialog fills in the skins, texts and label left open
 * here. Names given as var become fields of the class, so a renamed var breaks the code that uses
 * it.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { BaseItem } from "../../item/BaseItem";

/**
 * Spread first in an entry, so what follows can override it.
 */
const text = { type: "Text", align: "center", color: "#ffe9b8", stroke: 3, strokeColor: "#4a1010" } as const;

/**
 * titleTex is 40 wide at size 34, so two full-width characters don't fit side by side and the
 * wrapped title runs downwards. wordTex is placed within its bubble, 22 below the bubble's top.
 */
export class RedBagAwardDialogUI extends layout(BaseDialog, { width: 560, height: 760 }, [
  { type: "Image", var: "bgImg", width: 560, height: 760, mouseEnabled: true },
  { type: "Image", var: "plateImg", x: 30, y: 60, width: 70, height: 230 },
  {
    ...text,
    var: "titleTex",
    x: 45,
    y: 82,
    width: 40,
    height: 190,
    wordWrap: true,
    leading: 6,
    fontSize: 34,
    bold: true,
  },
  { type: "Image", var: "headImg", x: 190, y: 90, width: 180, height: 180 },
  {
    type: "Image",
    skin: "shangyehua/img_syh_liaotian.png",
    x: 360,
    y: 40,
    width: 180,
    height: 90,
    child: [
      {
        type: "Text",
        var: "wordTex",
        y: 22,
        width: 180,
        align: "center",
        fontSize: 20,
        bold: true,
        color: "#382b25",
      },
    ],
  },
  { type: "HTMLDivElement", var: "textHtml", x: 50, y: 300, width: 460, height: 80 },
  { ...text, var: "leftTex", y: 398, width: 560, fontSize: 24 },
  { type: BaseItem, var: "item", x: 230, y: 456 },
  { ...goldButton, var: "sureBtn", x: 180, y: 626 },
]) {}
