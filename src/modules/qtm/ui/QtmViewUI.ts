/*
 * Stacks three layers in a 720 by 1280 dialog. Children are drawn in order, so the map lies
 * lowest, the bar with the level text and the leave button stands over it, and the curtain covers
 * both. While the curtain is visible it also takes the mouse. It reaches from -220 to 1500, past
 * both ends of the 1280 high view.
 */
import { layout } from "../../../engine/layout/layout";
import { cinnabarButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";

/**
 * Spread first into each text, so that fields written after it win. `as const` keeps "Text" a
 * literal type.
 */
const text = { type: "Text", mouseEnabled: false, stroke: 3, strokeColor: "#0a1416" } as const;

/** The level fills the screen; over it stands what it is called and how it is played. */
export class QtmViewUI extends layout(BaseDialog, { width: 720, height: 1280 }, [
  { type: "Box", var: "mapLayer", width: 720, height: 1280 },
  {
    type: "Box",
    var: "gamePopup",
    y: 24,
    width: 720,
    height: 110,
    mouseThrough: true,
    child: [
      {
        type: "Image",
        skin: "common/img_common_tongyonghd.png",
        sizeGrid: "24,24,24,24",
        x: 20,
        width: 680,
        height: 104,
        alpha: 0.9,
      },
      { ...text, var: "levelTxt", x: 48, y: 16, width: 460, fontSize: 30, bold: true, color: "#ffe9b8" },
      {
        ...text,
        text: "数字够大就能打赢并收为己有，拖动可看远处",
        x: 48,
        y: 62,
        width: 480,
        fontSize: 22,
        color: "#b8bfc9",
      },
      { ...cinnabarButton, var: "backBtn", label: "离开", x: 544, y: 20, width: 136, height: 62, labelSize: 26 },
    ],
  },
  {
    type: "Image",
    var: "curtainImg",
    skin: "common/bg_common_beijing.png",
    y: -220,
    width: 720,
    height: 1720,
    mouseEnabled: true,
    child: [{ ...text, text: "青铜门正在开启……", y: 840, width: 720, align: "center", fontSize: 30, color: "#ffe9b8" }],
  },
]) {}
