/*
 * Lays out one difficulty in the sky-eye list, with picture, name, mask and chosen frame. The
 * rebirth condition is a child of the mask, so it can be seen only while the mask is shown.
 */
import { layout } from "../../../engine/layout/layout";
import type { SkyEyeBoss } from "../../config/SceneSkyEyeBossCfg";
import { ItemRender } from "../../core/ItemRender";

/**
 * The dark stroke keeps the text readable on pictures; y, size and colour are left to each use.
 */
const text = { type: "Text", width: 150, align: "center", stroke: 3, strokeColor: "#0a1416" } as const;

/** The first boss of a difficulty speaks for it. */
export class SkyEyeCellUI extends layout(ItemRender<readonly SkyEyeBoss[]>, { width: 150, height: 150 }, [
  { type: "Image", var: "m_imgBg", width: 150, height: 150 },
  { type: "Image", var: "m_imgHead", x: 30, y: 14, width: 90, height: 90 },
  { ...text, var: "m_nanduText", y: 110, fontSize: 24, bold: true, color: "#ffe9b8" },
  {
    type: "Box",
    var: "m_imgMask",
    width: 150,
    height: 150,
    child: [
      { type: "Image", skin: "lilian/img_skyeye_mask.png", width: 150, height: 150 },
      { ...text, var: "zhuanjie_num", y: 64, fontSize: 20, color: "#ff9a78" },
    ],
  },
  { type: "Image", var: "m_imgChosen", skin: "lilian/img_skyeye_chosen.png", x: -4, y: -4, width: 158, height: 158 },
]) {}
