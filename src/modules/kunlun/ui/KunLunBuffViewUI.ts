/*
 * Places the captions, countdowns, reward link and double-reward icon in one narrow column. The
 * named parts become fields, which KunLunBuffPanel wires up and showTimes fills.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";

const line = { type: "Text", width: 160, height: 26, align: "center", valign: "middle", fontSize: 20 } as const;
/** The bath behind it is bright. */
const text = { ...line, stroke: 3, strokeColor: "#14100c" } as const;
/**
 * Spreads the shared style first, so that keys written later, here or in an element, win over it.
 */
const time = { ...text, text: "00:00", bold: true, color: "#2be45c" } as const;

/**
 * The icon is centred by (160 - 72) / 2 = 44. It and its time start hidden until showTimes finds
 * that the double rewards are still running.
 */
export class KunLunBuffViewUI extends layout(BaseView, { width: 160, height: 280 }, [
  { type: "Image", skin: "common/mask_common_xingxing.png", sizeGrid: "8,8,8,8", width: 160, height: 160 },
  { ...text, text: "活动倒计时:", langCode: 597001, y: 6, color: "#ffffff" },
  { ...time, var: "timeText1", y: 32 },
  { ...text, text: "沐浴倒计时:", langCode: 597002, y: 62, color: "#ffffff" },
  { ...time, var: "timeText2", y: 88 },
  {
    ...text,
    var: "getBtn",
    text: "获得奖励",
    langCode: 597003,
    y: 124,
    color: "#2be45c",
    underline: true,
    mouseEnabled: true,
  },
  {
    type: "Image",
    var: "buffImg",
    skin: "kunlun/icon_klyc_sb.png",
    x: 44,
    y: 168,
    width: 72,
    height: 72,
    visible: false,
    mouseEnabled: true,
  },
  { ...time, var: "timeText", y: 242, visible: false },
]) {}
