/*
 * Builds the lower left panel of the main screen: a column of offers and, from y 178, a sign with
 * the level text, a progress bar, a challenge button and two auto-run buttons. The tree given to
 * layout() is plain data, and each part that code must reach carries a var name. The door image,
 * the red dot and the two bar marks start hidden, so they appear when code turns them on.
 */
import { layout } from "../../../engine/layout/layout";
import { MainPanel } from "../MainPanel";
import { OfferColumn } from "../OfferColumn";

/**
 * Spread into levelTxt. The buttons need the same outline under labelStroke and labelStrokeColor,
 * so runner repeats the values; change both together to keep the look even.
 */
const outlined = { stroke: 3, strokeColor: "#0a1416" } as const;
/**
 * Height 18 equals that of the bar's box, so a mark cuts across the whole bar. No x is given, so
 * both marks share one place until code moves them.
 */
const mark = { type: "Image", skin: "zhujiemian/line_zjm_ge.png", y: 0, width: 4, height: 18, visible: false } as const;
/**
 * Both auto-run buttons spread this and so cover the same 100 by 36 spot. Showing both at once
 * would stack them.
 */
const runner = {
  type: "Button",
  x: 120,
  y: 38,
  width: 100,
  height: 36,
  labelSize: 18,
  labelBold: true,
  labelColors: "#ffffff",
  labelStroke: 3,
  labelStrokeColor: "#0a1416",
} as const;

/** Offers above, the gate below them. */
export class LeftBottomViewUI extends layout(MainPanel, { width: 320, height: 304, bottom: 206 }, [
  { type: OfferColumn },
  {
    type: "Box",
    var: "missonBox",
    x: 10,
    y: 178,
    width: 310,
    height: 92,
    child: [
      {
        type: "Image",
        var: "levelBg",
        skin: "zhujiemian/floor_zjm_paizi.png",
        sizeGrid: "20,20,20,20",
        y: 4,
        width: 252,
        height: 82,
      },
      {
        type: "Text",
        var: "levelTxt",
        x: 16,
        y: 12,
        width: 190,
        height: 28,
        valign: "middle",
        fontSize: 22,
        bold: true,
        color: "#ffd592",
        ...outlined,
      },
      {
        type: "Box",
        x: 16,
        y: 50,
        width: 98,
        height: 18,
        child: [
          {
            type: "Image",
            skin: "zhujiemian/pro_zjm_bobg.png",
            sizeGrid: "0,9,0,9",
            x: -3,
            y: -2,
            width: 104,
            height: 22,
          },
          {
            type: "Image",
            var: "proBar",
            skin: "zhujiemian/pro_zjm_xuetiaobo.png",
            sizeGrid: "0,7,0,7",
            y: 1,
            width: 98,
            height: 16,
          },
          { ...mark, var: "splitImg1" },
          { ...mark, var: "splitImg2" },
        ],
      },
      {
        type: "Image",
        var: "openImg",
        skin: "zhujiemian/img_zjm_menkai.png",
        x: 190,
        y: -24,
        width: 140,
        height: 140,
        visible: false,
        mouseEnabled: false,
      },
      {
        type: "Button",
        var: "panelBtn",
        skin: "zhujiemian/btn_zjm_tiaozhan.png",
        x: 210,
        y: -8,
        width: 100,
        height: 104,
      },
      {
        type: "Image",
        var: "missionRP",
        skin: "common/icon_common_hongdian.png",
        x: 284,
        y: -6,
        visible: false,
        mouseEnabled: false,
      },
      { ...runner, var: "onAutoBtn", skin: "zhujiemian/btn_zjm_kaiguan0.png", label: "自动闯关" },
      { ...runner, var: "offAutoBtn", skin: "zhujiemian/btn_zjm_kaiguan1.png", label: "停止自动" },
    ],
  },
]) {}
