/*
 * Lays out one star on a 70 by 70 field that takes taps, with its name hanging below. The three
 * star pictures grow from 40 to 56 to 90 pixels but share one middle, at 35, 35.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";

/**
 * The name's picture and text cover the same 80 by 30 area, so they must be moved together.
 */
export class GoldBodyStarUI extends layout(BaseView, { width: 70, height: 70, mouseEnabled: true }, [
  { type: "Image", var: "grayStar", skin: "gold_body/img_jinshen_xing0.png", x: 15, y: 15, width: 40, height: 40 },
  { type: "Image", var: "smaStar", skin: "gold_body/img_jinshen_xing1.png", x: 7, y: 7, width: 56, height: 56 },
  { type: "Image", var: "bigStar", skin: "gold_body/img_jinshen_xing2.png", x: -10, y: -10, width: 90, height: 90 },
  { type: "Image", var: "nameImg", skin: "gold_body/img_jinshen_mingzi.png", x: -5, y: 66, width: 80, height: 30 },
  {
    type: "Text",
    var: "nameTex",
    x: -5,
    y: 66,
    width: 80,
    height: 30,
    align: "center",
    valign: "middle",
    fontSize: 20,
    bold: true,
    color: "#fff3d6",
  },
]) {}
