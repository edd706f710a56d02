/*
 * Places the bar, a hint, the catch button and the number of catches left for KunLunGameView.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";

const text = { type: "Text", height: 30, valign: "middle", fontSize: 22, color: "#ffffff" } as const;

/**
 * With mouseThrough, taps beside the button reach what lies beneath. The yellow range is a child
 * of the bar, so its x counts from the bar's left edge; its 200 and 100 last until showRange sets
 * them from the model.
 */
export class KunLunGameViewUI extends layout(BaseView, { width: 720, height: 350, mouseThrough: true }, [
  {
    type: "Image",
    var: "baba",
    skin: "jiazupaidui/pro_jzpd_chi.png",
    x: 110,
    y: 110,
    width: 500,
    height: 26,
    child: [
      {
        type: "Image",
        var: "effectiveRangeImg",
        skin: "jiazupaidui/pro_jzpd_huang.png",
        x: 200,
        y: 3,
        width: 100,
        height: 20,
      },
    ],
  },
  {
    ...text,
    text: "黄色区域拾取肥皂可得双倍奖励",
    langCode: 598001,
    x: 110,
    y: 146,
    width: 500,
    align: "center",
    color: "#ffd592",
  },
  {
    type: "Image",
    var: "okBtn",
    skin: "kunlun/btn_klyc_zhua.png",
    x: 305,
    y: 184,
    width: 110,
    height: 110,
    mouseEnabled: true,
  },
  { type: "Image", skin: "common/img_common_heidi.png", x: 240, y: 304, width: 240, height: 40 },
  { ...text, var: "Text1", text: "剩余次数:", langCode: 598002, x: 280, y: 309, width: 110 },
  { ...text, var: "drawNum", text: "5", x: 392, y: 309, width: 60, color: "#ff3e3e" },
]) {}
