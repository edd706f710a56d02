/*
 * Lays out one applicant: framed portrait, name, fighting strength, and buttons to ignore or
 * accept.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton, jadeButton } from "../../common/ui/dialogParts";
import { ItemRender } from "../../core/ItemRender";
import type { Applicant } from "../messages";
import { ground, heading, label } from "./guildParts";

/**
 * Spread after the button style so that its sizes win. With y 34 and height 52 the buttons are
 * centred on the 120 px ground.
 */
const act = { y: 34, width: 96, height: 52, labelSize: 22 } as const;

/**
 * The frame is 7 px larger than the portrait on each side (13 against 20, 100 against 86), so the
 * two must be moved together.
 */
export class JiazuShenpiItemUI extends layout(ItemRender<Applicant>, { width: 600, height: 124 }, [
  { ...ground, width: 600, height: 120 },
  { type: "Image", var: "img_touxiang", x: 20, y: 17, width: 86, height: 86 },
  {
    type: "Image",
    var: "img_touxiangk",
    skin: "common/icon_common_headquality.png",
    x: 13,
    y: 10,
    width: 100,
    height: 100,
  },
  { ...heading, var: "nameTxt", x: 128, y: 24, width: 250, color: "#fff3d6" },
  { ...label, var: "img_pftxt", text: "战力", x: 128, y: 70, fontSize: 22 },
  { ...label, var: "txt_pingfen", x: 182, y: 70, width: 190, fontSize: 22, color: "#ffd592" },
  { ...jadeButton, ...act, var: "btn_hulue", label: "忽略", x: 386 },
  { ...goldButton, ...act, var: "btn_tongguo", label: "通过", x: 490 },
]) {}
