/*
 * Describes the strip of three buttons that ChallengeUI puts on its page, with a red dot inside
 * each button so that it moves along with it.
 */
import { pageTab, redDot } from "../../common/ui/panelParts";

/**
 * The first dot is named m_btnR1, the others m_btnRP2 and m_btnRP3; code that uses them depends on
 * these exact names.
 */
const dot = { ...redDot, x: 132, y: -8 } as const;

/** The way between the three ladders. */
export const challengeTabs = {
  type: "Box",
  var: "btnFuncCon",
  y: 134,
  width: 720,
  height: 58,
  child: [
    { ...pageTab, var: "m_btn1", label: "伙伴试炼", child: [{ ...dot, var: "m_btnR1" }] },
    { ...pageTab, var: "m_btn2", label: "通天塔", child: [{ ...dot, var: "m_btnRP2" }] },
    { ...pageTab, var: "m_btn3", label: "灵宝塔", child: [{ ...dot, var: "m_btnRP3" }] },
  ],
} as const;
