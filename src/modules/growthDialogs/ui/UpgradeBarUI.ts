/*
 * Lays out a progress bar: a track centred in 600, the fill inside it, and a text over both.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";

const TRACK = 430;
/**
 * The length of a full bar, 420, leaves 5 pixels of track at each end. The tip passes it to its
 * progress control, so it must stay the width of barImg.
 */
export const BAR = TRACK - 10;

export class UpgradeBarUI extends layout(BaseView, { width: 600, height: 58 }, [
  {
    type: "Image",
    skin: "common/pro_common_jindubg.png",
    sizeGrid: "10,14,10,14",
    x: 85,
    y: 10,
    width: TRACK,
    height: 30,
  },
  {
    type: "Image",
    var: "barImg",
    skin: "common/pro_common_jindu.png",
    sizeGrid: "8,12,8,12",
    x: 90,
    y: 15,
    width: BAR,
    height: 20,
  },
  {
    type: "Text",
    var: "barTxt",
    x: 85,
    y: 10,
    width: TRACK,
    height: 30,
    align: "center",
    valign: "middle",
    fontSize: 22,
    bold: true,
    color: "#ffffff",
    stroke: 3,
    strokeColor: "#0a1416",
  },
]) {}
