/*
 * Arranges the ranking page from top to bottom: the leader's avatar with a plate of texts, four
 * reward items, the scrolling list, and a footer with two pairs of rank and number beside a
 * button. Texts and avatar start empty and are reached through their var names.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { BaseItem } from "../../item/BaseItem";
import { CustomList } from "../../widgets/CustomList";
import { ground, middle, text, well } from "./parts";

/**
 * The four items follow in steps of 78 from x 210, just under the leader's plate, which ends at
 * 480 + 100 = 580.
 */
const item = { type: BaseItem, y: 584, scaleX: 0.7, scaleY: 0.7 } as const;

/**
 * Children of topBox are placed relative to its y of 480, so topName at 10 appears at 490 on the
 * page; moving the box moves the whole plate. The list is 664 wide like its rows in
 * GutongjingRankItemUI and ends at 666 + 380 = 1046, so a taller one would run into the footer at
 * 1058.
 */
export class GutongjingRankViewUI extends layout(BaseView, { width: 720, height: 1280, centerX: 0, centerY: 0 }, [
  ground,
  { type: "Text", var: "titleTxt", text: "古镜排行", bold: true },
  { type: "Box", var: "conAvatar", x: 360, y: 480, mouseEnabled: false },
  { ...middle, var: "noTop", text: "虚位以待", x: 160, y: 300, width: 400, fontSize: 40, bold: true, color: "#ffd592" },
  {
    type: "Box",
    var: "topBox",
    y: 480,
    child: [
      { ...well, x: 110, width: 500, height: 100 },
      { ...middle, var: "topName", x: 110, y: 10, width: 500, fontSize: 26, bold: true, color: "#ffd592" },
      { type: "HTMLDivElement", var: "topNum", x: 110, y: 40, width: 500, height: 26 },
      { type: "HTMLDivElement", var: "desTex", x: 110, y: 68, width: 500, height: 26 },
    ],
  },
  { ...item, var: "item1", x: 210 },
  { ...item, var: "item2", x: 288 },
  { ...item, var: "item3", x: 366 },
  { ...item, var: "item4", x: 444 },
  { type: CustomList, var: "listBox", x: 28, y: 666, width: 664, height: 380 },
  { ...text, var: "myRankTxt", x: 40, y: 1058, width: 300, fontSize: 22, color: "#ffd592" },
  { ...text, var: "myNum", x: 40, y: 1090, width: 300, fontSize: 22 },
  { ...text, var: "otherRankTxt", x: 300, y: 1058, width: 240, fontSize: 22 },
  { ...text, var: "otherNum", x: 300, y: 1090, width: 240, fontSize: 22 },
  { ...goldButton, var: "goBtn", label: "前往", x: 548, y: 1058, width: 140, height: 62 },
  { ...redDot, var: "redImg", x: 674, y: 1050 },
]) {}
