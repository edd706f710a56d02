/*
 * Builds the victory panel from the shared result frame, whose column it fills with a level part,
 * a line of HTML, a reward part and an extra box. The big picture and the buttons stay outside
 * that column, so the column's height doesn't move them. Parts that not each victory needs start
 * hidden.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton, jadeButton } from "../../common/ui/dialogParts";
import { CompTitleItem } from "../comp/CompTitleItem";
import { LeavingResult } from "../LeavingResult";
import { resultEntry, resultFrame } from "./resultFrame";

/**
 * The place of okBtn, and the point around which the other two buttons are spread.
 */
const MIDDLE = 260;
/**
 * The pair stands at 260 - 130 = 130 and 260 + 130 = 390, equally far to either side of okBtn's
 * place.
 */
const BESIDE = 130;

export class WinPanelUI extends layout(
  LeavingResult,
  { width: 720, height: 1280 },
  [
    ...resultFrame([
      {
        type: "VBox",
        var: "vBoxContent",
        width: 720,
        child: [
          {
            type: "Box",
            var: "levelBox",
            width: 720,
            height: 130,
            child: [
              { type: CompTitleItem, var: "levelTitle" },
              { type: "Text", var: "lv_dd", font: "font_title", fontSize: 44, centerX: 0, y: 56 },
            ],
          },
          { type: "HTMLDivElement", var: "decTex", width: 720, height: 44, mouseEnabled: false, visible: false },
          {
            type: "Box",
            var: "rewardBox",
            width: 720,
            height: 170,
            child: [
              { type: CompTitleItem, var: "rewardTitle" },
              { type: "Box", var: "spAward", x: 360, y: 62 },
            ],
          },
          { type: "Box", var: "compCurrncy", visible: false },
        ],
      },
    ]),
    {
      type: "Image",
      var: "bigImg",
      skin: "jiesuan/img_jiesuan_dajiang.png",
      x: 300,
      y: 650,
      width: 120,
      height: 120,
      visible: false,
    },
    { ...goldButton, var: "okBtn", x: MIDDLE },
    {
      type: "Box",
      var: "dahuangBox",
      width: 720,
      height: 74,
      visible: false,
      child: [
        { ...jadeButton, var: "leaveBtn", x: MIDDLE - BESIDE },
        { ...goldButton, var: "gotoBtn", x: MIDDLE + BESIDE },
      ],
    },
  ],
  [resultEntry],
) {}
