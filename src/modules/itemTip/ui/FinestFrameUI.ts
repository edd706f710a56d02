import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";

/** What the finest equipment has around its tip. */
export class FinestFrameUI extends layout(
  BaseView,
  { left: 0, right: 0, top: 0, bottom: 0, visible: false, mouseEnabled: false },
  [
    {
      type: "Image",
      var: "qualityImg1",
      skin: "tips/img_tips_shenpin1.png",
      sizeGrid: "80,80,80,80",
      width: 300,
      height: 300,
      left: -9,
      right: -9,
      top: -9,
      bottom: -9,
    },
    {
      type: "Image",
      var: "qualityImg2",
      skin: "tips/img_tips_shenpin2.png",
      centerX: 0,
      top: -74,
      width: 300,
      height: 90,
    },
    {
      type: "Image",
      var: "qualityImg3",
      skin: "tips/img_tips_shenpin3.png",
      centerX: 0,
      bottom: -24,
      width: 180,
      height: 44,
    },
  ],
) {}
