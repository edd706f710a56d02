/*
 * Sets out the dialog of one skill: icon, name and level above, the present effect and the next
 * one below, and two buttons at the foot. Each button carries its own red dot as a child, so the
 * dot moves and hides with it.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton, jadeButton } from "../../common/ui/dialogParts";
import { redDot } from "../../common/ui/panelParts";
import { BaseDialog } from "../../core/BaseDialog";
import { outlined, plain, rowGround } from "./parts";

/**
 * Spread first, so that a line can still add its own `y`, text or `var`.
 */
const heading = { ...outlined, x: 70, color: "#ffd592", fontSize: 24 } as const;
/**
 * Wraps within 70 pixels, room for about two lines at this size and leading; the first effect ends
 * at 364, just above the next heading at 366.
 */
const effect = { ...plain, x: 70, width: 530, height: 70, fontSize: 24, wordWrap: true, leading: 8 } as const;

/**
 * Each effect stands 36 pixels below its heading. The second heading has a `var` as the first has
 * not, so it can be changed or hidden together with `nextTxt`.
 */
export class SixSectsSkillUI extends layout(BaseDialog, { width: 670, height: 680 }, [
  { ...dialogFrame, width: 670, height: 680 },
  { ...dialogTitle, x: 135, width: 400 },
  { ...dialogClose, x: 624, y: -12 },
  { ...rowGround, x: 40, y: 92, width: 590, height: 136 },
  { type: "Image", skin: "common/frame_common_skill.png", x: 62, y: 112, width: 96, height: 96 },
  { type: "Image", var: "iconImg", x: 68, y: 118, width: 84, height: 84 },
  { ...outlined, var: "nameTxt", x: 180, y: 122, fontSize: 28 },
  { ...plain, var: "levelTxt", x: 180, y: 168, fontSize: 24 },
  { ...rowGround, x: 40, y: 240, width: 590, height: 232 },
  { ...heading, text: "当前效果", y: 258 },
  { ...effect, var: "nowTxt", y: 294, color: "#ffffff" },
  { ...heading, var: "nextTitleTxt", text: "下级效果", y: 366 },
  { ...effect, var: "nextTxt", y: 402, color: "#2be45c" },
  { ...plain, var: "hintTopTxt", y: 490, width: 670, align: "center" },
  {
    ...jadeButton,
    var: "btnReward",
    label: "等级奖励",
    x: 110,
    y: 546,
    child: [{ ...redDot, var: "rewardRp", x: 182, y: -8 }],
  },
  {
    ...goldButton,
    var: "btnUpgrade",
    label: "提升",
    x: 360,
    y: 546,
    child: [{ ...redDot, var: "upgradeRp", x: 182, y: -8 }],
  },
  { ...dialogHint, x: 135, y: 700, width: 400 },
]) {}
