/*
 * Lays out a dialog that compares two levels in twin panels, each with a heading and five lines of
 * name and value. Both sides are built from the same constants and partial nodes, so moving
 * `LEFT`, `RIGHT` or `STEP` moves everything that hangs on them. The texts are empty here and are
 * filled through their `var` names.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";

/**
 * The panels are 254 wide: 44 to 298 and 322 to 576. That leaves 24 between them and 44 at either
 * edge of the 620.
 */
const LEFT = 44;
const RIGHT = 322;
const FIRST_LINE = 166;
const STEP = 40;

const ground = {
  type: "Image",
  skin: "common/img_common_tongyonghd.png",
  sizeGrid: "24,24,24,24",
  y: 104,
  width: 254,
  height: 278,
} as const;
const intro = {
  type: "Text",
  y: 118,
  width: 254,
  align: "center",
  fontSize: 26,
  bold: true,
  color: "#ffd592",
} as const;
const name = { type: "Text", width: 146, fontSize: 22, color: "#b8bfc9" } as const;
const value = { type: "Text", width: 90, align: "right", fontSize: 22, color: "#ffffff" } as const;
/**
 * Same box as `value`, but green, for the figures of the next level.
 */
const gain = { ...value, color: "#2be45c" } as const;
/**
 * Sits at the height of the attribute lines, between the second at 206 and the third at 246. It is
 * therefore meant to stand in for a side's lines, not beside them.
 */
const remark = { type: "Text", y: 222, width: 254, align: "center", fontSize: 24, color: "#b8bfc9" } as const;

/**
 * Places count from 0: `line(0)` is 166 and `line(4)` is 326, still inside the panel, which ends
 * at 382.
 */
const line = (place: number): number => FIRST_LINE + STEP * place;
const [NAME, NEXT_NAME] = [LEFT + 14, RIGHT + 14];
/**
 * Values are aligned right in a box 90 wide, so on the left they end at 194 + 90 = 284, as far
 * from the panel's edge as the names start from the other.
 */
const [VALUE, NEXT_VALUE] = [LEFT + 150, RIGHT + 150];

/** The current level on the left, the next one on the right. */
export class StoneMasterUI extends layout(BaseDialog, { width: 620, height: 540 }, [
  { ...dialogFrame, width: 620, height: 540 },
  { ...dialogTitle, x: 110, width: 400 },
  { ...dialogClose, x: 574, y: -12 },
  { ...ground, x: LEFT },
  { ...ground, x: RIGHT },
  { ...intro, var: "introTxt_1", x: LEFT },
  { ...intro, var: "introTxt_2", x: RIGHT },
  { ...name, var: "atypeTxt_1", x: NAME, y: line(0) },
  { ...name, var: "atypeTxt_2", x: NAME, y: line(1) },
  { ...name, var: "atypeTxt_11", x: NAME, y: line(2) },
  { ...name, var: "atypeTxt_12", x: NAME, y: line(3) },
  { ...name, var: "atypeTxt_13", x: NAME, y: line(4) },
  { ...value, var: "attrTxt_1", x: VALUE, y: line(0) },
  { ...value, var: "attrTxt_2", x: VALUE, y: line(1) },
  { ...value, var: "attrTxt_11", x: VALUE, y: line(2) },
  { ...value, var: "attrTxt_12", x: VALUE, y: line(3) },
  { ...value, var: "attrTxt_13", x: VALUE, y: line(4) },
  { ...name, var: "atypeTxt_3", x: NEXT_NAME, y: line(0) },
  { ...name, var: "atypeTxt_4", x: NEXT_NAME, y: line(1) },
  { ...name, var: "atypeTxt_31", x: NEXT_NAME, y: line(2) },
  { ...name, var: "atypeTxt_32", x: NEXT_NAME, y: line(3) },
  { ...name, var: "atypeTxt_33", x: NEXT_NAME, y: line(4) },
  { ...gain, var: "attrTxt_3", x: NEXT_VALUE, y: line(0) },
  { ...gain, var: "attrTxt_4", x: NEXT_VALUE, y: line(1) },
  { ...gain, var: "attrTxt_31", x: NEXT_VALUE, y: line(2) },
  { ...gain, var: "attrTxt_32", x: NEXT_VALUE, y: line(3) },
  { ...gain, var: "attrTxt_33", x: NEXT_VALUE, y: line(4) },
  { ...remark, var: "if0_act", text: "尚未激活", x: LEFT },
  { ...remark, var: "lastOnceTxt", text: "已达最高阶", x: RIGHT },
  { type: "Text", var: "onceTxt", y: 398, width: 620, align: "center", fontSize: 22, color: "#b8bfc9" },
  { ...goldButton, var: "upGradeBtn", x: 210, y: 436, label: "升阶" },
  { ...dialogHint, x: 110, y: 556, width: 400 },
]) {}
