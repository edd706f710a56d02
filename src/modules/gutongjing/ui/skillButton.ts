/*
 * Builds the list of parts that GutongjingSkillIconUI and GutongjingBossSceneSkillUI spread into
 * their layouts, so a var renamed here changes in both.
 */
import { redDot } from "../../common/ui/panelParts";
import { middle } from "./parts";

/**
 * Icon, mask and state mark cover the same 96 by 96 square and are listed in that order, which
 * puts the mask over the icon and the mark over both.
 */
const inner = { type: "Image", x: 10, y: 6, width: 96, height: 96 } as const;

/** A skill in its frame, as buttons in the mirror show it. */
export const skillButton = [
  { type: "Image", skin: "common/frame_common_jineng.png", x: 4, width: 108, height: 108 },
  { ...inner, var: "iconImg" },
  { ...inner, var: "maskImg", skin: "common/img_common_zhezhao.png", alpha: 0.6 },
  { ...inner, var: "stateImg", skin: "common/img_common_xuanzhong.png", visible: false },
  {
    type: "Box",
    var: "lvlBox",
    x: 76,
    y: 74,
    visible: false,
    child: [{ ...middle, var: "lvlTxt", width: 36, fontSize: 20, bold: true, color: "#ffffff" }],
  },
  { ...redDot, var: "dotImg", x: 92, y: -4 },
] as const;
