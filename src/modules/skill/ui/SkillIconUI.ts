/*
 * Sets out the skill icon that `SkillIcon` drives: frame, picture, level, and the marks for its
 * states.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";

/**
 * Order is depth: the mask lies over picture and level, the state banner and the dot over the
 * mask. The dot reaches 4 pixels past the right edge and 6 above the top. Nothing is hidden here;
 * `SkillIcon` does that when it starts.
 */
export class SkillIconUI extends layout(BaseView, { width: 108, height: 108, mouseEnabled: true }, [
  { type: "Image", skin: "common/frame_common_skill.png", width: 108, height: 108 },
  { type: "Image", var: "iconImg", x: 6, y: 6, width: 96, height: 96 },
  {
    type: "Box",
    var: "lvlBox",
    x: 24,
    y: 88,
    child: [
      { type: "Image", skin: "common/floor_common_dengji.png", width: 60, height: 26 },
      {
        type: "Text",
        var: "lvlTxt",
        width: 60,
        height: 26,
        align: "center",
        valign: "middle",
        fontSize: 18,
        bold: true,
        color: "#ffffff",
      },
    ],
  },
  { type: "Image", var: "maskImg", skin: "common/mask_common_jineng.png", x: 6, y: 6, width: 96, height: 96 },
  { type: "Image", var: "stateImg", skin: "common/img_common_kejihuo.png", x: 4, y: 78, width: 100, height: 32 },
  { type: "Image", var: "dotImg", skin: "common/icon_common_hongdian.png", x: 84, y: -6, width: 28, height: 28 },
]) {}
