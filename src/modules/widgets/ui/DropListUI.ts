/*
 * Lays out a drop-down: a face with the selected text and an arrow, and under it a list that
 * starts hidden. The list box begins at 48, which leaves a gap of 4 below the face.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";

/**
 * Shared by the view, its face and the list rows. The list is 264 high, so six rows of 44 show at
 * once; another row height changes that count.
 */
const ROW = { width: 200, height: 44 } as const;
const text = {
  type: "Text",
  ...ROW,
  align: "center",
  valign: "middle",
  fontSize: 22,
  color: "#ffffff",
} as const;

/**
 * The arrow turns about its own middle, because its pivot is half its size.
 */
export class DropListUI extends layout(BaseView, ROW, [
  {
    type: "Image",
    var: "selectImg",
    skin: "common/tips_common_bg3.png",
    ...ROW,
    mouseEnabled: true,
    child: [
      { ...text, var: "selectTex", width: 170 },
      {
        type: "Image",
        skin: "common/btn_common_jiantou.png",
        x: 176,
        y: 22,
        width: 24,
        height: 24,
        pivotX: 12,
        pivotY: 12,
        rotation: 90,
      },
    ],
  },
  {
    type: "Box",
    var: "listBox",
    y: 48,
    visible: false,
    child: [
      {
        type: "Image",
        skin: "common/tips_common_bg.png",
        sizeGrid: "85,50,53,50",
        width: 200,
        height: 288,
        mouseEnabled: true,
      },
      {
        type: "List",
        var: "list",
        y: 12,
        width: 200,
        height: 264,
        repeatX: 1,
        vScrollBarSkin: "",
        selectEnable: true,
        child: [{ type: "Box", name: "render", ...ROW, child: [{ ...text, name: "label" }] }],
      },
    ],
  },
]) {}
