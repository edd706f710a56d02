import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";

/** What the floor brings. */
export class TeamAcientSceneUI extends layout(BaseView, { width: 300, height: 130 }, [
  {
    type: "Image",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    width: 300,
    height: 130,
  },
  {
    type: "Text",
    var: "txtTitle",
    y: 8,
    width: 300,
    height: 30,
    align: "center",
    fontSize: 22,
    bold: true,
    color: "#ffd592",
  },
  {
    type: "Panel",
    var: "goPanel",
    x: 10,
    y: 42,
    width: 280,
    height: 80,
    child: [{ type: "Box", var: "spAward", width: 280, height: 80 }],
  },
]) {}
