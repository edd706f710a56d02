/*
 * Lays out the banner of a defeat: two heads facing each other, with a line of score text between
 * them.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";
import { CompHead } from "../../widgets/CompHead";

/**
 * Both heads share size and height; each adds its own name and x.
 */
const head = { type: CompHead, y: 10, scaleX: 0.8, scaleY: 0.8 } as const;

/**
 * The background monsterHeadBg stands at the same x and y as otherHead and is listed before it, so
 * that the head lies on top. Move the two together.
 */
export class NineDefeatViewUI extends layout(BaseView, { width: 426, height: 110 }, [
  { type: "Image", skin: "xuezhanloulan/img_xzll_jibai.png", width: 426, height: 110 },
  { ...head, var: "myHead", x: 20 },
  { type: "Image", var: "monsterHeadBg", skin: "zhujiemian/frame_zhandou_touxiangbj.png", x: 316, y: 10 },
  { ...head, var: "otherHead", x: 316 },
  { type: "Image", skin: "xuezhanloulan/img_xzll_jibaiyin.png", x: 346, y: 46, width: 70, height: 50 },
  {
    type: "Text",
    var: "jifenTXT",
    y: 74,
    width: 426,
    align: "center",
    fontSize: 24,
    color: "#ffd592",
    stroke: 3,
    strokeColor: "#000000",
  },
]) {}
