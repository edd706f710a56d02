/*
 * Describes a full page as data: backdrop, title, help button, a line of advice and a scrolling
 * list. The list is 664 wide and names its row class here, so the layout fixes how a stage looks,
 * while the stages themselves must be given to the list by code outside the layout.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";
import { pageTitle } from "../../ride/ui/pageParts";
import { DemonStageItem } from "../DemonStageItem";

export class TenDemonViewUI extends layout(BaseView, { width: 720, height: 1280, centerX: 0, centerY: 0 }, [
  { type: "Image", skin: "big_tower/bg_demons.jpg", width: 720, height: 1280, mouseEnabled: true },
  { ...pageTitle, text: "十魔试炼" },
  { type: "Button", var: "helpBtn", skin: "common/btn_common_wenhao.png", x: 632, y: 120, width: 56, height: 56 },
  {
    type: "Text",
    text: "心魔相伴则狂，逐个击破方可过关",
    x: 110,
    y: 130,
    width: 500,
    height: 36,
    align: "center",
    valign: "middle",
    fontSize: 24,
    color: "#ffd592",
    stroke: 3,
    strokeColor: "#0a1416",
  },
  { type: "List", var: "list", x: 28, y: 190, width: 664, height: 950, spaceY: 4, cell: DemonStageItem },
]) {}
