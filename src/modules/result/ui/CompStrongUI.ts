/*
 * Shows one fixed line of advice in the middle; without a var, nothing in it is meant to be
 * filled.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";

export class CompStrongUI extends layout(BaseView, { width: 720, height: 56 }, [
  {
    type: "Text",
    text: "穿戴更好的装备、提升等级后再来挑战",
    width: 720,
    height: 56,
    align: "center",
    valign: "middle",
    fontSize: 24,
    color: "#b8bfc9",
  },
]) {}
