/*
 * Lays out a lost result as one column: rewards, ways to get stronger, general advice and the
 * button. Unlike the layouts of won results, it passes no resultEntry.
 */
import { layout } from "../../../engine/layout/layout";
import { CompItemList } from "../comp/CompItemList";
import { CompStrong } from "../comp/CompStrong";
import { CompStrongerNew } from "../comp/CompStrongerNew";
import { CompTitleItem } from "../comp/CompTitleItem";
import { LeavingResult } from "../LeavingResult";
import { resultFrame } from "./resultFrame";
import { resultButton } from "./resultParts";

/**
 * Title and list of rewards share boxItem, so they can be hidden as one. boxOther has a fixed
 * height of 192, that of CompStrongNewUI, and so keeps its room whatever the list inside holds.
 */
export class LoseViewUI extends layout(
  LeavingResult,
  { width: 720, height: 1280 },
  resultFrame([
    {
      type: "VBox",
      var: "vBoxContent",
      width: 720,
      space: 15,
      child: [
        {
          type: "VBox",
          var: "boxItem",
          width: 720,
          child: [
            { type: CompTitleItem, var: "rewardTitle" },
            { type: CompItemList, var: "listReward", x: 60 },
          ],
        },
        { type: "Box", var: "boxOther", width: 720, height: 192, child: [{ type: CompStrongerNew, var: "conGetWay" }] },
        { type: CompStrong, var: "compStronger" },
        resultButton,
      ],
    },
  ]),
) {}
