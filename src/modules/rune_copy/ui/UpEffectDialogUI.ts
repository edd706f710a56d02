/*
 * Lays out a dialog 321 wide and 984 high: a box over the whole area for an effect, a head widget
 * in the middle, and under it a row made of a picture, a number and another picture. The row is an
 * HBox centred on the dialog, so the number stands between its two pictures. There is no behaviour
 * here, only named parts for other code to fill.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseDialog } from "../../core/BaseDialog";
import { CompHead } from "../../widgets/CompHead";

export class UpEffectDialogUI extends layout(BaseDialog, { width: 321, height: 984 }, [
  { type: "Box", var: "effectBox", width: 321, height: 984, centerX: 0, centerY: 0 },
  {
    type: "Box",
    y: 400,
    width: 321,
    height: 240,
    centerX: 0,
    child: [
      { type: CompHead, var: "compHead", x: 104, y: 0 },
      {
        type: "HBox",
        var: "lvBox",
        y: 140,
        height: 60,
        space: 8,
        align: "middle",
        centerX: 0,
        child: [
          { type: "Image", skin: "common/zi_shengli_di.png", width: 60, height: 60 },
          { type: "FontClip", var: "lvNum", skin: "common/zi_shengli_shuzi.png", sheet: "0123456789" },
          { type: "Image", skin: "common/zi_shengli_ceng.png", width: 60, height: 60 },
        ],
      },
    ],
  },
  {
    type: "Text",
    var: "closeTex",
    text: "点击空白区域关闭",
    y: 940,
    width: 321,
    align: "center",
    fontSize: 22,
    color: "#b8bfc9",
  },
]) {}
