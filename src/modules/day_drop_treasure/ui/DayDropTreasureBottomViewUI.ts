/*
 * Lays out the strip with the two coffins, each with its caption and a link to the preview. The
 * coffins and links accept taps. In each column the parts share a centre: a coffin from 28 with
 * width 110 and a caption from 18 with width 130 both centre on 83.
 */
import { layout } from "../../../engine/layout/layout";
import { MainPanel } from "../../main/MainPanel";
import { onWorld } from "../../zhandou/ui/listParts";

const coffin = { type: "Image", y: 4, width: 110, height: 92, mouseEnabled: true } as const;
const caption = { ...onWorld, y: 96, width: 130, height: 28, align: "center", fontSize: 20, color: "#ffe9b8" } as const;
/**
 * Builds on the caption and overrides what differs. Its y of 124 is the caption's 96 + 28, so it
 * follows directly below.
 */
const preview = {
  ...caption,
  text: "产出预览",
  y: 124,
  height: 32,
  underline: true,
  color: "#2be45c",
  mouseEnabled: true,
} as const;

export class DayDropTreasureBottomViewUI extends layout(
  MainPanel,
  { width: 300, height: 160, centerX: 0, bottom: 240 },
  [
    { type: "Image", skin: "zhujiemian/img_zhandou_heidi.png", width: 300, height: 160, sizeGrid: "12,40,12,40" },
    { ...coffin, var: "xianLingBtn", skin: "zhujiemian/img_tianjiang_jinguan.png", x: 28 },
    { ...coffin, var: "xianFaBtn", skin: "zhujiemian/img_tianjiang_yuguan.png", x: 162 },
    { ...caption, text: "伙伴金棺", x: 18 },
    { ...caption, text: "宠物玉棺", x: 152 },
    { ...preview, var: "xianLingEarningsBtn", x: 18 },
    { ...preview, var: "xianFaEarningsBtn", x: 152 },
  ],
) {}
