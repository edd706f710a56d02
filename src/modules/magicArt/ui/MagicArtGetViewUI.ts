/*
 * Lays out a dialog that presents an art in one of two forms: the name below the icon, or the name
 * and a description beside it.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseDialog } from "../../core/BaseDialog";

const frame = { type: "Image", skin: "magic_art/frame_xianshu.png", width: 150, height: 150 } as const;
/**
 * The offset of 15 on both sides centres the icon in its frame: 15 + 120 + 15 = 150.
 */
const icon = { type: "Image", x: 15, y: 15, width: 120, height: 120 } as const;
const name = { type: "Text", fontSize: 30, bold: true, color: "#ffd592", stroke: 3, strokeColor: "#0a1416" } as const;

/**
 * The two boxes overlap in the middle and both start visible, so whoever opens the dialog has to
 * hide one. The name below the icon is centred on the dialog: 285 - 75 + 150 = 360, half of 720.
 */
export class MagicArtGetViewUI extends layout(BaseDialog, { width: 720, height: 440 }, [
  { type: "Image", skin: "magic_art/dt_xianshu_1.png", width: 720, height: 440 },
  { type: "Image", var: "topTitleImg", skin: "magic_art/msz_xianshu_1.png", x: 200, y: 60, width: 320, height: 80 },
  {
    type: "Box",
    var: "knowledgeShow",
    x: 285,
    y: 160,
    child: [
      frame,
      { ...icon, var: "knowledgeIconImg" },
      { ...name, var: "knowledgeName", x: -75, y: 166, width: 300, align: "center" },
    ],
  },
  {
    type: "Box",
    var: "scienceShow",
    x: 108,
    y: 170,
    child: [
      frame,
      { ...icon, var: "scienceIconImg" },
      { ...name, var: "scienceName", x: 180, y: 30 },
      { ...name, var: "scienceDescribe", x: 180, y: 84, fontSize: 24, color: "#ffffff" },
    ],
  },
]) {}
