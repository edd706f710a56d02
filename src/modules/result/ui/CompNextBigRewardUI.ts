/*
 * Shows a line of HTML above a picture that starts at y 56, so the view's height covers the line
 * alone.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";

export class CompNextBigRewardUI extends layout(BaseView, { width: 720, height: 56 }, [
  { type: "HTMLDivElement", var: "floorsTxt", y: 10, width: 720, height: 36, mouseEnabled: false },
  { type: "Image", var: "rewardImg", y: 56, width: 96, height: 96, centerX: 0 },
]) {}
