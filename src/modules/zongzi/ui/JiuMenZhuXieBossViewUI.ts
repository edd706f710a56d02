/*
 * Lays out the page of window 224 from the parts that boss pages share. Three empty boxes wait for
 * models, one on each side and one between them, and the lower frame holds the condition, the
 * ticks, the entry button and the times left.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { BaseView } from "../../core/BaseView";
import { actionFrame, pageTitle } from "../../ride/ui/pageParts";
import { bossTabs } from "../../single_boss/ui/bossTabs";
import { bossGround, bossTicks, bossTools, pageText, previewButton, sayBox, timesLeft } from "./bossPageParts";

/**
 * The tools start at 270 and stand 100 apart, so the preview button at 570 continues their column.
 * The ticks come at 996 and 1040, level with the times left and their tip at 1036. A shift of one
 * group therefore calls for the same shift of its neighbour.
 */
export class JiuMenZhuXieBossViewUI extends layout(BaseView, { width: 720, height: 1280, centerX: 0, centerY: 0 }, [
  { ...bossGround, skin: "zongzi/bg_zongzi_yunmeng.jpg" },
  { ...pageTitle, text: "云梦秘境" },
  bossTabs,
  { type: "Box", var: "leftAvatar", x: 176, y: 618, mouseEnabled: false },
  { type: "Box", var: "rightAvatar", x: 544, y: 618, mouseEnabled: false },
  { type: "Box", var: "conAvatar", x: 360, y: 660, mouseEnabled: false },
  {
    type: "Box",
    var: "m_sj_bg1",
    x: 215,
    y: 200,
    width: 290,
    height: 46,
    child: [
      {
        type: "Image",
        skin: "common/img_common_tongyonghd.png",
        sizeGrid: "24,24,24,24",
        width: 290,
        height: 46,
      },
      { type: "Image", var: "m_sj_img1", x: 30, y: 5, width: 36, height: 36 },
      { ...pageText, var: "m_sj1", x: 74, y: 8, width: 200, fontSize: 24, bold: true },
    ],
  },
  ...bossTools(270),
  { ...previewButton, var: "yulanBtn", y: 570 },
  sayBox(390, 268),
  { ...actionFrame, y: 716, height: 410 },
  { type: "HTMLDivElement", var: "txtHtmlCondition", x: 60, y: 728, width: 600, height: 30, mouseEnabled: false },
  ...bossTicks(50, 996),
  { ...goldButton, var: "joinBtn", label: "进入", x: 260, y: 998 },
  ...timesLeft("奖励次数", 996),
]) {}
