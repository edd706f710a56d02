/*
 * Lays out the levels screen of a growth line. Skill icons run down the right side, and below the
 * drawing come the level, the power, a hint about the next skill, the attributes and the raising
 * step. Title, tabs and buttons come from faceParts.
 */
import { layout } from "../../../engine/layout/layout";
import { panelGround } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { SkillIcon } from "../../skill/SkillIcon";
import { AttrLines } from "../../widgets/AttrLines";
import { CompPower } from "../../widgets/CompPower";
import { GrowthStep } from "../../widgets/GrowthStep";
import { about, caption, close, tabs, title } from "./faceParts";

/**
 * The icons share one column and stand 106 apart, from 222 down to 540.
 */
const skill = { type: SkillIcon, x: 600, scaleX: 0.82, scaleY: 0.82 } as const;
/**
 * The pieces of the hint read as one sentence; none has an x, so this layout doesn't settle their
 * places in the row.
 */
const hint = { type: "Text", fontSize: 22, bold: true, stroke: 3, strokeColor: "#14100c" } as const;

export class ImmortalShengjiViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  panelGround,
  { type: "Box", var: "shengjiPanel", width: 720, height: 700 },
  title,
  close,
  ...tabs,
  about,
  {
    type: "Box",
    var: "skillBox",
    child: [
      { ...skill, y: 222 },
      { ...skill, y: 328 },
      { ...skill, y: 434 },
      { ...skill, y: 540 },
    ],
  },
  { ...caption, var: "levMsz", y: 610, fontSize: 34 },
  { type: CompPower, var: "atkMsz", centerX: 0, y: 654 },
  {
    type: "Box",
    var: "tipTxtBox",
    y: 718,
    width: 720,
    height: 30,
    child: [
      { ...hint, text: "再升", color: "#b8bfc9" },
      { ...hint, var: "needLevTxt", color: "#2be45c" },
      { ...hint, var: "retractTxt_1", text: "可习得", color: "#b8bfc9" },
      { ...hint, var: "retractTxt_2", color: "#ffd592" },
    ],
  },
  { type: AttrLines, var: "attrLines", x: 40, y: 756 },
  { type: GrowthStep, var: "step", x: 260, y: 914 },
]) {}
