/*
 * Draws a small arrow-shaped hint with a fixed text, which takes no clicks.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";

/**
 * TIP is kept free of text on the right: the text is centred in 150 - 18 = 132.
 */
const [WIDTH, HEIGHT, TIP] = [150, 44, 18];

export class NewAdventureArrowUI extends layout(BaseView, { width: WIDTH, height: HEIGHT, mouseEnabled: false }, [
  { type: "Image", skin: "common/txtbg_mainui_jt_1.png", width: WIDTH, height: HEIGHT },
  {
    type: "Text",
    text: "触发新奇遇",
    width: WIDTH - TIP,
    height: HEIGHT,
    align: "center",
    valign: "middle",
    fontSize: 22,
    color: "#000000",
  },
]) {}
