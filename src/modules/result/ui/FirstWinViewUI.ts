/*
 * Lays out a result that names who struck last, with a picture, a line of explanation and a box
 * for rewards. The common frame holds the blocks and LeavingResult the behaviour.
 */
import { layout } from "../../../engine/layout/layout";
import { CompTitleItem } from "../comp/CompTitleItem";
import { LeavingResult } from "../LeavingResult";
import { resultEntry, resultFrame } from "./resultFrame";
import { resultButton, resultLine } from "./resultParts";

/**
 * tipTxt and nameTxt are given only a y here, because where the name begins depends on the text
 * before it. recordHtml has no y either and starts at the top of heroBox until it is placed.
 * rewardBox is empty but keeps 258 units of room for what is put into it.
 */
export class FirstWinViewUI extends layout(
  LeavingResult,
  { width: 720, height: 1280 },
  resultFrame([
    {
      type: "Box",
      var: "heroBox",
      width: 720,
      height: 206,
      child: [
        {
          type: "Image",
          skin: "common/img_common_tongyonghd.png",
          sizeGrid: "24,24,24,24",
          x: 170,
          y: 108,
          width: 380,
          height: 48,
        },
        { type: "Image", var: "headImg", x: 310, y: 2, width: 100, height: 100 },
        { ...resultLine, var: "tipTxt", text: "最后一击:", y: 118 },
        { ...resultLine, var: "nameTxt", y: 118, color: "#ffd592" },
        {
          ...resultLine,
          var: "desTxt",
          text: "给予BOSS最后一击可获得最后一击宝箱",
          y: 168,
          width: 720,
          align: "center",
          fontSize: 22,
        },
        { type: "HTMLDivElement", var: "recordHtml", width: 720, height: 30, mouseEnabled: false },
      ],
    },
    { type: CompTitleItem, var: "rewardTitle" },
    { type: "Box", var: "rewardBox", width: 720, height: 258 },
    resultButton,
  ]),
  [resultEntry],
) {}
