/*
 * Lays out the reminder dialog as three stacked groups of switch rows: game reminders, looks and
 * pushed messages. The rows of the first and last group have fixed labels, while the six for looks
 * are generated without any, so the dialog's code has to name them.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, jadeButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { SwitchRow } from "../SwitchRow";

/**
 * Background of a group; each use adds its size.
 */
const well = { type: "Image", skin: "common/img_common_tongyonghd.png", sizeGrid: "24,24,24,24" } as const;
/**
 * As wide as a group's box, so that the centred text falls in its middle.
 */
const heading = { type: "Text", y: 12, width: 592, align: "center", fontSize: 22, color: "#ffd592" } as const;
/**
 * Columns within a box. A `SwitchRow` is 270 wide, so the left one ends at 294 and the right one
 * at 578, within the box's 592.
 */
const [LEFT, RIGHT] = [24, 308];
const SLOTS = [1, 2, 3, 4, 5, 6] as const;

/**
 * Odd slots go left and even ones right, two to a line: slot 4 lands at `RIGHT` and 46 + 1 * 56 =
 * 102, slot 5 at `LEFT` and 46 + 2 * 56 = 158. `bg_3` starts hidden and appears once code shows
 * it.
 */
export class ReminderAlertUI extends layout(BaseDialog, { width: 660, height: 760 }, [
  { ...dialogFrame, left: 0, right: 0, top: 0, bottom: 0 },
  { ...dialogTitle, text: "提醒设置", x: 130, width: 400 },
  { ...dialogClose, var: "close_btn", x: 614, y: -12 },
  {
    type: "Box",
    x: 34,
    y: 92,
    width: 592,
    height: 226,
    child: [
      { ...well, width: 592, height: 226 },
      { ...heading, text: "江湖提醒" },
      { type: SwitchRow, var: "m_jingji_switch1", label: "天梯被挑战", x: LEFT, y: 46 },
      { type: SwitchRow, var: "m_jingji_switch2", label: "天梯次数恢复", x: RIGHT, y: 46 },
      { type: SwitchRow, var: "m_pankou_switch1", label: "仙府收成", x: LEFT, y: 102 },
      { type: SwitchRow, var: "m_pankou_switch2", label: "仙府访客", x: RIGHT, y: 102 },
      { type: SwitchRow, var: "m_zongzifuben_switch1", label: "野外首领刷新", x: LEFT, y: 158 },
      { type: SwitchRow, var: "m_guaji_switch1", label: "挂机收益已满", x: RIGHT, y: 158 },
    ],
  },
  {
    type: "Box",
    var: "group6",
    x: 34,
    y: 330,
    width: 592,
    height: 226,
    child: [
      { ...well, var: "group6Img", width: 592, height: 226 },
      { ...heading, text: "外观设置" },
      ...SLOTS.map(
        (slot) =>
          ({
            type: SwitchRow,
            var: `m_switchSkin${slot}`,
            x: slot % 2 === 1 ? LEFT : RIGHT,
            y: 46 + Math.floor((slot - 1) / 2) * 56,
          }) as const,
      ),
    ],
  },
  {
    type: "Box",
    var: "bg_3",
    x: 34,
    y: 568,
    width: 592,
    height: 114,
    visible: false,
    child: [
      { ...well, width: 592, height: 114 },
      { ...heading, text: "消息推送" },
      { type: SwitchRow, var: "m_xianshihuodong_switch1", label: "限时活动", x: LEFT, y: 46 },
      { type: SwitchRow, var: "m_sign_switch2", label: "每日签到", x: RIGHT, y: 46 },
    ],
  },
  { ...jadeButton, var: "btn_1", label: "返回设置", x: 230, bottom: 22 },
  { ...dialogHint, x: 130, bottom: -44, width: 400 },
]) {}
