/*
 * Lays out a narrow bar with a line of text, the time left and a picture that serves as a button.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";
import { body, outlined, strong } from "./parts";

/**
 * The time starts at x 120, just where its label ends. txt may reach 350, which keeps it clear of
 * the button at 356.
 */
export class FactionCopyBottomViewUI extends layout(BaseView, { width: 440, height: 92 }, [
  { type: "Image", skin: "common/img_common_heidi.png", width: 440, height: 92 },
  { ...strong, ...outlined, var: "txt", x: 20, y: 10, width: 330 },
  { ...body, ...outlined, text: "剩余时间", x: 20, y: 48, width: 100 },
  { ...strong, ...outlined, var: "timeTxt", x: 120, y: 48, width: 120, color: "#2be45c" },
  {
    type: "Image",
    var: "btn",
    skin: "faction/btn_xm_jiashi.png",
    x: 356,
    y: 10,
    width: 72,
    height: 72,
    mouseEnabled: true,
  },
]) {}
