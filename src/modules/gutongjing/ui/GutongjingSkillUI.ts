/*
 * Arranges the weapon upgrade page: a banner, the list of skills and the time left in the
 * activity.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseActivityView } from "../../common/BaseActivityView";
import { CustomList } from "../../widgets/CustomList";
import { ground, middle } from "./parts";

/**
 * The countdown's label is right-aligned and ends at 350, while textTime is left-aligned from 354,
 * so the two stay together however long the time is.
 */
export class GutongjingSkillUI extends layout(BaseActivityView, { width: 720, height: 1280, centerX: 0, centerY: 0 }, [
  ground,
  { type: "Text", var: "titleTxt", text: "武器升级", bold: true },
  { type: "Image", skin: "gutongjing/banner_gutongjing.png", x: 20, y: 108, width: 680, height: 190 },
  { type: CustomList, var: "listSkill", x: 34, y: 310, width: 652, height: 780 },
  { ...middle, text: "活动倒计时：", x: 170, y: 1098, width: 180, align: "right" },
  { ...middle, var: "textTime", x: 354, y: 1098, width: 260, align: "left", color: "#2be45c" },
]) {}
