/*
 * Extends the shared skill button with a name and a hidden countdown text.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";
import { middle } from "./parts";
import { skillButton } from "./skillButton";

/**
 * The name reaches from -12 to 128, wider than the icon, so longer names fit while staying centred
 * on it.
 */
export class GutongjingSkillIconUI extends layout(BaseView, { width: 117, height: 117 }, [
  ...skillButton,
  {
    ...middle,
    var: "txtName",
    x: -12,
    y: 88,
    width: 140,
    fontSize: 20,
    stroke: 3,
    strokeColor: "#1c1310",
    color: "#ffffff",
  },
  { ...middle, var: "skillSec", y: 36, width: 117, fontSize: 30, bold: true, color: "#ffffff", visible: false },
]) {}
