/*
 * Lays out the part of a result window that tells what a ladder fight changed: a line with the
 * score and an arrow, and below it the grade. The grade part holds two alternatives in the same
 * place, goUpgrade with an old and a new grade side by side, and goCurrent with a single one. Code
 * has to show one of the two and set the skins of the grade icons, which are empty here.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";
import { CompTitleItem } from "../../result/comp/CompTitleItem";
import { AtlasImage } from "../../widgets/AtlasImage";

/** The result also comes when no window of the ladder or the arena is open that has brought their pictures. */
const picture = (name: string) => ({ type: AtlasImage, atlas: `res/atlas/${name}.atlas` }) as const;
const name = { type: "Text", y: 172, width: 200, align: "center", fontSize: 24, bold: true, color: "#ffd592" } as const;
/**
 * At half scale the icon is drawn 100 wide, so its name, 200 wide, starts 50 further left to share
 * the centre: 150 + 50 = 200 and 100 + 100 = 200. It ends at 60 + 100 = 160, above the name at
 * 172.
 */
const icon = { ...picture("ladder"), y: 60, width: 200, height: 200, scaleX: 0.5, scaleY: 0.5 } as const;

export class LadderWinComponentUI extends layout(BaseView, { width: 720, height: 310 }, [
  {
    type: "Box",
    var: "goScore",
    width: 720,
    height: 40,
    child: [
      { type: "Text", text: "段位积分：", x: 240, y: 6, fontSize: 24, color: "#b8bfc9" },
      { type: "Text", var: "txtScore", x: 366, y: 4, width: 80, fontSize: 26, bold: true, color: "#3be45c" },
      {
        ...picture("arena"),
        var: "imgArrow",
        skin: "arena/icon_arena_shangsheng.png",
        x: 446,
        y: 4,
        width: 24,
        height: 28,
      },
    ],
  },
  {
    type: "Box",
    var: "goSeg",
    y: 40,
    width: 720,
    height: 270,
    child: [
      { type: CompTitleItem, var: "compTitle" },
      {
        type: "Box",
        var: "goUpgrade",
        width: 720,
        child: [
          { ...icon, var: "imgLeft", x: 150 },
          { ...name, var: "txtLeft", x: 100 },
          { type: "Image", skin: "common/icon_common_jiantou2.png", x: 340, y: 92, width: 40, height: 36 },
          { ...icon, var: "imgRight", x: 470 },
          { ...name, var: "txtRight", x: 420 },
        ],
      },
      {
        type: "Box",
        var: "goCurrent",
        width: 720,
        child: [
          { ...icon, var: "imgCurrent", x: 310 },
          { ...name, var: "txtCurrent", x: 260 },
        ],
      },
    ],
  },
]) {}
