/*
 * Lays out the small overlay of the hunt's scene: two lines, each a caption with its number to the
 * right.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";

const line = { type: "Text", x: 14, fontSize: 22, color: "#ffffff" } as const;
/**
 * Spread after line, so x and colour replace those of the captions; the numbers read 0 until they
 * are set.
 */
const amount = { ...line, x: 196, width: 70, text: "0", color: "#2be45e" } as const;

export class jiazuHuntWidgetUI extends layout(BaseView, { width: 273, height: 85 }, [
  { type: "Image", skin: "common/img_common_heidi.png", width: 273, height: 85 },
  { ...line, text: "BOSS当前镇妖值：", y: 12 },
  { ...amount, var: "txtValueJiazu", y: 12 },
  { ...line, text: "本次我的镇妖值：", y: 48 },
  { ...amount, var: "txtValueSelf", y: 48 },
]) {}
