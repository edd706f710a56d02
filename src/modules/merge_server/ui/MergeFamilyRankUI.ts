/*
 * Lays out a full-screen ranking: a picture with the figure and name of the first place, two
 * column titles, the list, and a text at either side below it. Nodes with a var are the ones that
 * a panel fills. emptyTxt lies inside the area of the list, so it should show only while there are
 * no rows.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";
import { CustomList } from "../../widgets/CustomList";
import { PageStrip } from "../../widgets/PageStrip";
import { PlayerFigure } from "../../widgets/PlayerFigure";

/**
 * Spread first into a node, so that what the node writes after it wins: the heading replaces size
 * 22 by 30 but keeps the height of 34.
 */
const text = { type: "Text", height: 34, valign: "middle", fontSize: 22, color: "#b8bfc9" } as const;
/**
 * Outline for the two texts on the picture, which spans y 206 to 526; the column titles at 540 go
 * without.
 */
const onPicture = { stroke: 3, strokeColor: "#14100c" } as const;

/** The places of the challenge, with who stands first. */
export class MergeFamilyRankUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { type: "Image", skin: "common/bg_common_beijing.png", width: 720, height: 1280, mouseEnabled: true },
  { type: "Text", var: "titleTxt", bold: true },
  { type: PageStrip, var: "strip", x: 30, y: 132, width: 660 },
  { type: "Image", skin: "merge_server/bg_tiaozhan.png", x: 30, y: 206, width: 660, height: 320 },
  { type: "Box", var: "conAvatar", x: 500, y: 500, child: [{ type: PlayerFigure, var: "figure" }] },
  { ...text, ...onPicture, text: "榜首", x: 60, y: 250, fontSize: 30, bold: true, color: "#ffd592" },
  { ...text, ...onPicture, var: "topTxt", x: 60, y: 300, width: 360, fontSize: 34, bold: true, color: "#ffffff" },
  { ...text, var: "title1", x: 150, y: 540 },
  { ...text, var: "title2", x: 430, y: 540, width: 234, align: "center" },
  { type: CustomList, var: "listBox", x: 38, y: 580, width: 644, height: 490 },
  {
    ...text,
    var: "emptyTxt",
    text: "加入帮会完成挑战，即可上榜",
    x: 60,
    y: 790,
    width: 600,
    align: "center",
    fontSize: 26,
  },
  { ...text, var: "leftTxt", x: 50, y: 1084, width: 300, fontSize: 26, bold: true, color: "#ffd592" },
  {
    ...text,
    var: "rightTxt1",
    x: 370,
    y: 1084,
    width: 300,
    align: "right",
    fontSize: 26,
    bold: true,
    color: "#ffffff",
  },
]) {}
