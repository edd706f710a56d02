/*
 * Lays out the dialogs for a lost and a won game. Both hand a list of boxes to the shared
 * resultFrame and add resultEntry beside it, so what is common to results is changed there and not
 * here. Parts with a var can be reached by name from a class that extends the layout.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton, jadeButton } from "../../common/ui/dialogParts";
import { CompTitleItem } from "../../result/comp/CompTitleItem";
import { ResultDialog } from "../../result/ResultDialog";
import { resultEntry, resultFrame } from "../../result/ui/resultFrame";
import { resultLine } from "../../result/ui/resultParts";

/** Words on a button that a view changes by themselves. */
const onButton = {
  type: "Text",
  width: 200,
  height: 68,
  align: "center",
  valign: "middle",
  fontSize: 28,
  bold: true,
  color: "#382b25",
} as const;

/**
 * The label of againBtn belongs to the button, while quitBtn carries its words in the child
 * quitTxt, which can be rewritten without touching the button. Both have the same guideCompId.
 */
export class MiniGameResultLoseDlgUI extends layout(
  ResultDialog,
  { width: 720, height: 1280 },
  resultFrame([
    {
      type: "Box",
      var: "hintBox",
      width: 720,
      height: 120,
      child: [
        { ...resultLine, var: "hintTxt", y: 34, width: 720, align: "center", fontSize: 28, color: "#fff3d6" },
        { ...resultLine, text: "换个打法，再来一次！", y: 80, width: 720, align: "center", fontSize: 24 },
      ],
    },
    {
      type: "Box",
      width: 720,
      height: 154,
      child: [
        { ...jadeButton, var: "againBtn", label: "再来一次", x: 130, y: 20, guideCompId: 998 },
        {
          ...goldButton,
          var: "quitBtn",
          x: 390,
          y: 20,
          guideCompId: 998,
          child: [{ ...onButton, var: "quitTxt", text: "退出" }],
        },
      ],
    },
  ]),
  [resultEntry],
) {}

/**
 * Holds the rewards and also the line that says they were taken before. As these fit different
 * outcomes, each has a box of its own that can be shown or hidden whole. The VBox stacks its
 * children 18 apart, so spAward needs no y.
 */
export class MiniGameResultWinDlgUI extends layout(
  ResultDialog,
  { width: 720, height: 1280 },
  resultFrame([
    {
      type: "VBox",
      var: "rewardBox",
      width: 720,
      space: 18,
      child: [
        { type: CompTitleItem, var: "rewardTitle" },
        { type: "Box", var: "spAward", width: 720, height: 140 },
      ],
    },
    {
      type: "Box",
      var: "passedBox",
      width: 720,
      height: 90,
      child: [{ ...resultLine, text: "本关的奖励已经领过了", y: 30, width: 720, align: "center", fontSize: 24 }],
    },
    {
      type: "Box",
      width: 720,
      height: 154,
      child: [
        {
          ...goldButton,
          var: "okBtn",
          x: 260,
          y: 20,
          guideCompId: 11,
          child: [{ ...onButton, var: "okTxt", text: "确定" }],
        },
      ],
    },
  ]),
  [resultEntry],
) {}
