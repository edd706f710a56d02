/*
 * Lays out a player's head with a title above and name and power below. The name is 180 wide from
 * x -10, so it reaches 10 beyond the box on both sides. objCurServer is not hidden at first.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";
import { CompHead } from "../../widgets/CompHead";
import { middle } from "./parts";

export class GutongjingBattleAreaHeadUI extends layout(BaseView, { width: 160, height: 190 }, [
  { ...middle, var: "txtTitle", width: 160, fontSize: 22, bold: true, color: "#ffd592" },
  { type: CompHead, var: "compHead", x: 36, y: 34, scaleX: 0.9, scaleY: 0.9 },
  { ...middle, var: "txtName", x: -10, y: 142, width: 180, fontSize: 20, color: "#ffffff" },
  { ...middle, var: "txtPower", y: 168, width: 160, fontSize: 18 },
  {
    type: "Image",
    var: "objCurServer",
    skin: "gutongjing/img_gutongjing_benfu.png",
    x: 100,
    y: 26,
    width: 60,
    height: 30,
  },
]) {}
