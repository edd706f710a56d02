/*
 * Lays out the bare frame of the activities page, a background and a title, for a derived class to
 * fill.
 */
import { layout } from "../../../engine/layout/layout";
import { panelGround } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";

export class DailyTaskGameplayViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, skin: "common/bg_common_richang.jpg" },
  { type: "Text", var: "titleTxt", text: "活动", bold: true },
]) {}
