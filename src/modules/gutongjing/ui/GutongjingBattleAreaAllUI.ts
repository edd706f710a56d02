/*
 * Lays out the view of all zones: four zone tiles clockwise from the top, the expected time of the
 * next regrouping and a button back. Each var names the part for the code that fills it; the
 * tiles, timeTex and titleTxt are reached that way.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { BaseView } from "../../core/BaseView";
import { GutongjingBattleAreaGroup } from "../GutongjingBattleAreaGroup";
import { ground, text } from "./parts";

const zone = { type: GutongjingBattleAreaGroup } as const;

export class GutongjingBattleAreaAllUI extends layout(BaseView, { width: 720, height: 1280, centerX: 0, centerY: 0 }, [
  ground,
  { type: "Text", var: "titleTxt", text: "战区信息", bold: true },
  { ...zone, var: "item1", x: 235, y: 130 },
  { ...zone, var: "item2", x: 440, y: 400 },
  { ...zone, var: "item3", x: 235, y: 670 },
  { ...zone, var: "item4", x: 30, y: 400 },
  { ...text, text: "预计下次跨区重分：", x: 60, y: 986, width: 260, align: "right" },
  { ...text, var: "timeTex", x: 326, y: 986, width: 340, color: "#2be45c" },
  { ...goldButton, var: "goBtn", label: "返回战区", x: 260, y: 1040 },
]) {}
