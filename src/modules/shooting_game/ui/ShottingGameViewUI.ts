/*
 * Lays out the river game's screen on 720 by 1280: a bar with time, score and the way out,
 * messages in the middle, and a column of small buttons on the left. The view fills and switches
 * the named parts. Part of the state is set there and not here: bossTxt starts visible until
 * onOpened() hides it, and tipTxt has no colour of its own.
 */
import { layout } from "../../../engine/layout/layout";
import { cinnabarButton, jadeButton } from "../../common/ui/dialogParts";
import { BaseView } from "../../core/BaseView";

/**
 * Texts take no mouse, so that a finger on them still counts for steering.
 */
const text = { type: "Text", mouseEnabled: false, stroke: 4, strokeColor: "#0a1416" } as const;
const small = { ...jadeButton, x: 20, width: 96, height: 50, labelSize: 22 } as const;

/**
 * btnPause and btnStart lie on the same spot; setPause() in the view shows one and hides the
 * other. The beam's width of 240 holds until showBeam() sets its own.
 */
export class ShottingGameViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { type: "Box", var: "backdrop", width: 720, height: 1280, visible: false },
  {
    type: "Image",
    var: "beamImg",
    skin: "shooting/img_boss_guangzhu.png",
    width: 240,
    height: 1600,
    visible: false,
    mouseEnabled: false,
  },
  {
    type: "Image",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    x: 14,
    y: 18,
    width: 692,
    height: 92,
    alpha: 0.88,
    mouseEnabled: false,
  },
  { ...text, var: "timeTxt", x: 40, y: 44, width: 160, fontSize: 32, bold: true, color: "#ffffff" },
  { ...text, var: "scoreTxt", x: 200, y: 44, width: 330, fontSize: 30, bold: true, color: "#ffd592" },
  { ...cinnabarButton, var: "btnClose", label: "离开", x: 552, y: 34, width: 134, height: 60, labelSize: 26 },
  { ...text, var: "tipTxt", y: 620, width: 720, align: "center", fontSize: 44, bold: true },
  {
    ...text,
    var: "bossTxt",
    text: "首领来袭！",
    y: 300,
    width: 720,
    align: "center",
    fontSize: 56,
    bold: true,
    color: "#ff5a3c",
  },
  { ...small, var: "btnPause", label: "暂停", langCode: 914001, y: 126 },
  { ...small, var: "btnStart", label: "开始", langCode: 914002, y: 126 },
  { ...small, var: "btnMapUp", label: "上", langCode: 914003, y: 200 },
  { ...small, var: "btnMapDown", label: "下", langCode: 914004, y: 256 },
  { ...small, var: "btnMaoRight", label: "右", langCode: 914005, y: 312 },
  { ...small, var: "btnMapLeft", label: "左", langCode: 914006, y: 368 },
  { ...small, var: "btnMapScaleUp", label: "放大 ", langCode: 914007, y: 424 },
  { ...small, var: "btnMapScaleDown", label: "缩小", langCode: 914008, y: 480 },
]) {}
