/*
 * Lays out one column of notes under a line of text. The button and the empty message start
 * hidden, so the code behind the view has to show them. The message lies over the list's area and
 * suits only an empty list.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";
import { NoteRow } from "../NoteRow";

export class JuanceViewUI extends layout(BaseView, { width: 660, height: 1020 }, [
  { type: "Text", var: "topTxt", width: 660, align: "center", fontSize: 22, color: "#b8bfc9" },
  {
    type: "Button",
    var: "staminaBtn",
    skin: "common/btn_common_jia.png",
    stateNum: 1,
    x: 560,
    y: -6,
    width: 40,
    height: 40,
    visible: false,
  },
  {
    type: "List",
    var: "list",
    y: 44,
    width: 660,
    height: 970,
    repeatX: 1,
    spaceY: 14,
    vScrollBarSkin: "",
    cell: NoteRow,
  },
  {
    type: "Text",
    var: "emptyTxt",
    text: "在野外清理凶物时，会遇上奇事。",
    y: 400,
    width: 660,
    align: "center",
    fontSize: 26,
    color: "#b8bfc9",
    visible: false,
  },
]) {}
