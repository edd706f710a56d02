/*
 * Lays out the overlay's pictures and words on a 720 by 1280 view; GuidePanel moves, turns and
 * hides them by their var names.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";

/**
 * girlImg and cornerImg are anchored in their middle, so GuidePanel's positions are centres and
 * the arrow turns in place. bubbleImg is anchored at the middle of the 360 wide talkBox, so scaleX
 * -1 mirrors it where it stands, and talkTxt beside it isn't mirrored.
 */
export class GuidePanelUI extends layout(BaseView, { width: 720, height: 1280 }, [
  {
    type: "Image",
    var: "dragImg",
    skin: "guide/icon_guide_shouzhi.png",
    width: 120,
    height: 120,
    centerX: 0,
    centerY: 0,
  },
  {
    type: "Image",
    var: "girlImg",
    skin: "guide/half/woman-scholar-young-q4.png",
    width: 250,
    height: 300,
    anchorX: 0.5,
    anchorY: 0.5,
  },
  {
    type: "Box",
    var: "talkBox",
    width: 360,
    height: 130,
    child: [
      {
        type: "Image",
        var: "bubbleImg",
        skin: "guide/img_guide_qipao.png",
        sizeGrid: "20,60,30,60",
        x: 180,
        width: 360,
        height: 130,
        anchorX: 0.5,
      },
      {
        type: "Text",
        var: "talkTxt",
        x: 22,
        y: 18,
        width: 316,
        height: 86,
        fontSize: 22,
        color: "#382b25",
        wordWrap: true,
        leading: 4,
      },
    ],
  },
  {
    type: "Image",
    var: "cornerImg",
    skin: "guide/icon_guide_jiantou.png",
    width: 64,
    height: 64,
    anchorX: 0.5,
    anchorY: 0.5,
  },
]) {}
