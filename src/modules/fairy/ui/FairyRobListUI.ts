/*
 * Lays out the page that lists other players' escorts, one FairyRobCell to a row, with a line of
 * text above and a notice for an empty road.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";
import { FairyRobCell } from "../FairyRobCell";

/**
 * A cell of 168 and a gap of 8 make 176, so 946 px show five rows and part of a sixth. The notice
 * starts hidden; whoever fills the list has to switch it.
 */
export class FairyRobListUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { type: "Image", skin: "common/bg_common_beijing.png", width: 720, height: 1280, mouseEnabled: true },
  { type: "Text", var: "titleTxt", text: "协助他人", bold: true },
  { type: "HTMLDivElement", var: "txtTime", x: 40, y: 136, width: 640, height: 36, mouseEnabled: false },
  {
    type: "List",
    var: "list",
    x: 30,
    y: 184,
    width: 660,
    height: 946,
    repeatX: 1,
    spaceY: 8,
    vScrollBarSkin: "",
    cell: FairyRobCell,
  },
  {
    type: "Box",
    var: "emptyBox",
    x: 160,
    y: 480,
    visible: false,
    child: [
      { type: "Image", skin: "fairy/icon_yabiao_kong.png", x: 130, width: 140, height: 140, alpha: 0.7 },
      { type: "Text", text: "路上暂无镖车", y: 152, width: 400, align: "center", fontSize: 26, color: "#b8bfc9" },
    ],
  },
]) {}
