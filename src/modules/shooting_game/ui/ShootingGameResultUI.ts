/*
 * Lays out the result of a river game inside the shared result frame. From top to bottom come the
 * score, a block for success with its rewards, a line for failure and a row of buttons. The named
 * parts are what the dialog's logic fills and switches.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton, jadeButton } from "../../common/ui/dialogParts";
import { CompTitleItem } from "../../result/comp/CompTitleItem";
import { ResultDialog } from "../../result/ResultDialog";
import { resultEntry, resultFrame } from "../../result/ui/resultFrame";
import { resultLine } from "../../result/ui/resultParts";

/**
 * btnExit and btnExit1 have the same place and label, so they cover each other if both are
 * visible. goSuccess and goFail are both laid out too, and neither starts hidden.
 */
export class ShootingGameResultUI extends layout(
  ResultDialog,
  { width: 720, height: 1280 },
  resultFrame([
    {
      type: "Box",
      var: "scoreBox",
      width: 720,
      height: 90,
      child: [
        { ...resultLine, text: "本次得分", x: 210, y: 32, fontSize: 28 },
        { ...resultLine, var: "txtScore", x: 350, y: 20, fontSize: 46, bold: true, color: "#ffd592" },
      ],
    },
    {
      type: "VBox",
      var: "goSuccess",
      width: 720,
      space: 18,
      child: [
        { type: CompTitleItem, var: "rewardTitle" },
        { type: "Box", var: "listReward", width: 720, height: 140 },
      ],
    },
    {
      type: "Box",
      var: "goFail",
      width: 720,
      height: 60,
      child: [{ ...resultLine, text: "没能在时限内击退首领", width: 720, align: "center" }],
    },
    {
      type: "Box",
      width: 720,
      height: 154,
      child: [
        { ...jadeButton, var: "btnRetry", label: "再来一次", x: 130, y: 20 },
        { ...goldButton, var: "btnExit", label: "返回", x: 390, y: 20 },
        { ...goldButton, var: "btnExit1", label: "返回", x: 390, y: 20 },
      ],
    },
  ]),
  [resultEntry],
) {}
