/*
 * Lays out the full-height view from top to bottom: title, power display and the list, whose width
 * of 672 matches the width of a PlayerTitleItemUI row.
 */
import { layout } from "../../../engine/layout/layout";
import { panelGround } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { CompPower } from "../../widgets/CompPower";
import { CustomList } from "../../widgets/CustomList";

export class PlayerTitleViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, skin: "player_title/bg_chenghao.jpg" },
  { type: "Text", var: "titleTxt", text: "称号", bold: true },
  { type: CompPower, var: "compPower", centerX: 0, y: 122 },
  { type: CustomList, var: "titleList", x: 24, y: 192, width: 672, height: 960 },
]) {}
