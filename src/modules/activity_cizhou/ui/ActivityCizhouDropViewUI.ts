/*
 * Lays out the page on extra drops: a large picture with the countdown on its lower edge, and
 * below it a box with the description.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseActivityView } from "../../common/BaseActivityView";
import { bannerFrame } from "../../common/ui/panelParts";

/**
 * The outline keeps text readable on the picture, which reaches from 136 to 776 and so lies behind
 * both texts at 726.
 */
const onPicture = { type: "Text", fontSize: 24, bold: true, stroke: 4, strokeColor: "#14100c" } as const;

/**
 * labDesc runs from 836 to 1096 and thus stays inside the box, which spans 800 to 1120.
 */
export class ActivityCizhouDropViewUI extends layout(BaseActivityView, { width: 720, height: 1280 }, [
  { type: "Image", skin: "common/bg_common_beijing.png", width: 720, height: 1280, mouseEnabled: true },
  { type: "Text", var: "titleTxt", text: "额外掉落", bold: true },
  { type: "Image", var: "imgBg", skin: "cizhou/bg_diaoluo.jpg", x: 30, y: 136, width: 660, height: 640 },
  { ...bannerFrame, height: 648 },
  { ...onPicture, var: "activityText1", text: "活动倒计时：", x: 54, y: 726, color: "#ffffff" },
  { ...onPicture, var: "labTime", x: 200, y: 726, width: 300, color: "#2be45c" },
  {
    type: "Image",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    x: 30,
    y: 800,
    width: 660,
    height: 320,
  },
  { type: "HTMLDivElement", var: "labDesc", x: 60, y: 836, width: 600, height: 260, mouseEnabled: false },
]) {}
