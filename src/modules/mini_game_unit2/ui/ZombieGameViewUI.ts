/*
 * Lays out what lies over the running fight: a panel at the top with level, time, life, experience
 * and the exit button, a column for skills at the right and a line for tips. The parts are listed
 * from back to front, so each track must stand before its bar, and the life text after both. The
 * root is mouseThrough, which leaves touches beside its parts to what lies behind.
 */
import { layout } from "../../../engine/layout/layout";
import { cinnabarButton } from "../../common/ui/dialogParts";
import { BaseView } from "../../core/BaseView";

const text = { type: "Text", mouseEnabled: false, stroke: 3, strokeColor: "#0a1416" } as const;
/**
 * A track shows as a rim round its bar: 484 by 24 around 476 by 16 leaves 4 pixels on each side of
 * the life bar.
 */
const track = {
  type: "Image",
  skin: "common/pro_common_jindubg.png",
  sizeGrid: "0,12,0,12",
  mouseEnabled: false,
} as const;
const bar = { type: "Image", sizeGrid: "0,10,0,10", mouseEnabled: false } as const;

/** All stands at the top and at the right edge: the dead come down in between. */
export class ZombieGameViewUI extends layout(BaseView, { width: 720, height: 1280, mouseThrough: true }, [
  {
    type: "Image",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    x: 14,
    y: 18,
    width: 692,
    height: 116,
    alpha: 0.88,
    mouseEnabled: false,
  },
  { ...text, var: "levelTxt", x: 36, y: 32, width: 330, fontSize: 26, bold: true, color: "#ffe9b8" },
  { ...text, var: "timeTxt", x: 370, y: 30, width: 150, align: "right", fontSize: 28, bold: true, color: "#ffffff" },
  { ...track, x: 36, y: 70, width: 484, height: 24 },
  { ...bar, var: "lifeBar", skin: "zombie/pro_shengming.png", x: 40, y: 74, width: 476, height: 16 },
  { ...text, var: "lifeTxt", x: 36, y: 70, width: 484, align: "center", fontSize: 18, bold: true, color: "#ffffff" },
  { ...track, x: 96, y: 100, width: 424, height: 18 },
  { ...bar, var: "expBar", skin: "common/pro_common_jindu.png", x: 100, y: 103, width: 416, height: 12 },
  { ...text, var: "rankTxt", x: 36, y: 97, width: 60, fontSize: 20, bold: true, color: "#2be45c" },
  { ...cinnabarButton, var: "backBtn", label: "离开", x: 548, y: 44, width: 138, height: 64, labelSize: 26 },
  { type: "Box", var: "skillBox", x: 604, y: 600, width: 106, height: 320, mouseEnabled: false },
  { ...text, var: "tipTxt", y: 170, width: 720, align: "center", fontSize: 34, bold: true, color: "#ffd24a" },
]) {}
