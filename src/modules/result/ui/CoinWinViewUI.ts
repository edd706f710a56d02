/*
 * Lays out a won result that compares two scores, the current one above the highest so far,
 * followed by rewards and a button. The blocks go into the common result frame in the order given,
 * and LeavingResult supplies the behaviour.
 */
import { layout } from "../../../engine/layout/layout";
import { CompItemList } from "../comp/CompItemList";
import { CompTitleItem } from "../comp/CompTitleItem";
import { LeavingResult } from "../LeavingResult";
import { resultEntry, resultFrame } from "./resultFrame";
import { resultButton, resultLine } from "./resultParts";

/**
 * Hidden and without a skin until the view is filled. It ends at 330 + 40 = 370, which leaves 8
 * before the number at 378.
 */
const coin = { type: "Image", x: 330, width: 40, height: 40, visible: false } as const;
const number = { ...resultLine, x: 378, fontSize: 34, bold: true, color: "#ffffff" } as const;

export class CoinWinViewUI extends layout(
  LeavingResult,
  { width: 720, height: 1280 },
  resultFrame([
    {
      type: "Box",
      var: "scoreBox",
      width: 720,
      height: 150,
      child: [
        { ...resultLine, text: "当前分数:", x: 200, y: 26 },
        { ...coin, var: "coinImg1", y: 20 },
        { ...number, var: "coinTxt1", y: 20 },
        { type: "Image", var: "recordImg", skin: "jiesuan/img_jiesuan_xinjilu.png", y: 4, visible: false },
        { ...resultLine, text: "历史最高:", x: 200, y: 88 },
        { ...coin, var: "coinImg2", y: 82 },
        { ...number, var: "coinTxt2", y: 82, color: "#ffd592" },
      ],
    },
    { type: CompTitleItem, var: "rewardTitle" },
    { type: CompItemList, var: "spAward" },
    resultButton,
  ]),
  [resultEntry],
) {}
