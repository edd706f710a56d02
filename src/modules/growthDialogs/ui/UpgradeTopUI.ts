/*
 * Lays out a 608 by 194 header purely as data: a framed 110-pixel icon on the left, then name,
 * power and star box starting at x 164, exposed by var for code to fill.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";
import { powerNumber, topGround, topLabel, topName } from "../../itemTip/ui/tipNodes";

export class UpgradeTopUI extends layout(BaseView, { width: 608, height: 194 }, [
  topGround,
  {
    type: "Image",
    var: "frameImg",
    x: 30,
    y: 42,
    width: 110,
    height: 110,
    child: [{ type: "Image", var: "iconImg", width: 110, height: 110 }],
  },
  { ...topName, var: "nameTxt", x: 164, y: 40 },
  { ...topLabel, text: "战力", x: 164, y: 104 },
  { ...powerNumber, var: "powerTxt", x: 222, y: 100 },
  { type: "Box", var: "starBox", x: 164, y: 142, width: 400, height: 32 },
]) {}
