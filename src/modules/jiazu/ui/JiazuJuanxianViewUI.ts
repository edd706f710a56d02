/*
 * Lays out the donation page: the guild's emblem and level bar on top, two columns that compare
 * one level with the next, four donation cards and two buttons. The helpers above the class build
 * the rows both columns have in common, so a change there moves both.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton, jadeButton } from "../../common/ui/dialogParts";
import { panelGround, redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { JiazuJuanxianBox } from "../JiazuJuanxianBox";
import { bar, barGround, emblem, ground, heading, label, outlined, value } from "./guildParts";

/**
 * Left edges of the name and the number within a column. Numbers end at 96 + 100 = 196, which
 * leaves 12 px of the 208 px box.
 */
const [NAME, VALUE] = [14, 96];
/**
 * Gives the six lower parts of a column, three rows 26 px apart that continue the rows at y 40 and
 * 66. The column number becomes the end of each var: lines(1) gives txt_sm1, lines(2) gives
 * txt_sm2.
 */
const lines = (n: 1 | 2) => {
  // Hides the wider constant of the same name below: 80 px here, 100 px there. A change to one
  // leaves the other as it is.
  const name = { ...label, x: NAME, width: 80, fontSize: 20 } as const;
  const number = { ...value, x: VALUE, width: 100, fontSize: 20, align: "right" } as const;
  return [
    { ...name, var: `txt_sm_name${n}`, y: 92 },
    { ...number, var: `txt_sm${n}`, y: 92 },
    { ...name, var: `txt_gj_name${n}`, y: 118 },
    { ...number, var: `txt_gj${n}`, y: 118 },
    { ...name, var: `txt_fy_name${n}`, y: 144 },
    { ...number, var: `txt_fy${n}`, y: 144 },
  ] as const;
};
const head = { ...heading, x: NAME, y: 8, width: 182, fontSize: 24 } as const;
const name = { ...label, x: NAME, width: 100, fontSize: 20 } as const;
const number = { ...value, x: VALUE, width: 100, fontSize: 20, align: "right" } as const;
/**
 * Both columns share this box; at x 255 and 475 they stand 12 px apart and end at 683, inside the
 * ground that ends at 690.
 */
const box = { type: "Box", y: 182, width: 208, height: 178 } as const;

export class JiazuJuanxianViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, skin: "common/bg_common_beijing.png" },
  { type: "Text", var: "titleTxt", text: "帮会捐献", bold: true },
  { ...ground, x: 30, y: 134, width: 660, height: 236 },
  ...emblem(50, 164, 176),
  { ...heading, ...outlined, var: "txt_lv", x: 244, y: 142, width: 100 },
  { ...barGround, x: 330, y: 146, width: 340, height: 28 },
  { ...bar, var: "prg_level", x: 330, y: 146, width: 340, height: 28 },
  {
    type: "HBox",
    var: "hboxExp",
    right: 45,
    y: 148,
    height: 24,
    child: [{ ...value, ...outlined, var: "lb_jingyan", fontSize: 20 }],
  },
  {
    ...box,
    var: "box_lv1",
    x: 255,
    child: [
      { ...head, var: "txt_lv2" },
      { ...name, text: "人数上限", y: 40 },
      { ...number, var: "txtPopulationCur", y: 40 },
      { ...name, text: "大厅等级", y: 66 },
      { ...number, var: "txtGongfengLvCur", y: 66 },
      ...lines(1),
    ],
  },
  {
    ...box,
    var: "box_lv2",
    x: 475,
    child: [
      { ...head, var: "txt_lv3", color: "#2be45c" },
      { ...name, text: "人数上限", y: 40 },
      { ...number, var: "txtPopulationNext", y: 40, color: "#2be45c" },
      { ...name, text: "大厅等级", y: 66 },
      { ...number, var: "txtGongfengLvNext", y: 66, color: "#2be45c" },
      ...lines(2),
    ],
  },
  { type: JiazuJuanxianBox, var: "box_1", x: 38, y: 384 },
  { type: JiazuJuanxianBox, var: "box_2", x: 368, y: 384 },
  { type: JiazuJuanxianBox, var: "box_3", x: 38, y: 680 },
  { type: JiazuJuanxianBox, var: "box_4", x: 368, y: 680 },
  {
    ...jadeButton,
    var: "btnJXReward",
    label: "捐献奖励",
    x: 120,
    y: 1010,
    width: 210,
    child: [{ ...redDot, var: "rpJuanxianReward", x: 192, y: -8 }],
  },
  { ...goldButton, var: "btn_allset", label: "一键捐献", x: 390, y: 1010, width: 210 },
]) {}
