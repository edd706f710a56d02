/*
 * Describes two cards for a unit, a large square one and a smaller one for a list. Both use the
 * same member names for ground, icon, name, state and follow mark, which lets `showUnit` fill
 * either without knowing which it has. Renaming a member in one card alone breaks that.
 */
import { layout } from "../../../engine/layout/layout";
import type { Unit } from "../../config/SceneCopySixKarmaCfg";
import { ItemRender } from "../../core/ItemRender";
import { note, outlined } from "./pathParts";

/**
 * The `var` sits in the shared part, so each card may spread it once. Place and width are added
 * there.
 */
const name = {
  ...note,
  ...outlined,
  var: "nameTxt",
  align: "center",
  fontSize: 20,
  bold: true,
  color: "#fff3d6",
} as const;
/**
 * Its colour is only a start: `showState` sets red or green along with the text.
 */
const state = { ...note, ...outlined, var: "stateTxt", align: "center", fontSize: 20 } as const;
/**
 * Stands in the upper right corner of both cards, and `showState` decides whether it is seen.
 */
const eye = { type: "Image", var: "followImg", skin: "zongzi/icon_zongzi_guanzhu.png", width: 32, height: 32 } as const;

/** A lord of the battlefield on a card in the light of his way. */
export class SixKarmaLordItemUI extends layout(ItemRender<Unit>, { width: 194, height: 194 }, [
  { type: "Image", var: "bgImg", width: 194, height: 194 },
  { type: "Image", var: "iconImg", x: 42, y: 14, width: 110, height: 110 },
  { ...eye, x: 154, y: 8 },
  { ...name, x: 2, y: 126, width: 190 },
  { ...state, x: 2, y: 156, width: 190 },
  {
    type: "Image",
    var: "selectedImg",
    skin: "liudaolunhui/frame_ldlh_ka.png",
    width: 194,
    height: 194,
    visible: false,
  },
]) {}

/** A boss in the list beside the chosen one. */
export class SixKarmaUnitItemUI extends layout(ItemRender<Unit>, { width: 196, height: 126 }, [
  { type: "Image", var: "bgImg", width: 196, height: 126 },
  { type: "Image", var: "iconImg", x: 58, y: 4, width: 80, height: 80 },
  { ...eye, x: 158, y: 6 },
  { ...name, x: 2, y: 72, width: 192 },
  { ...state, x: 2, y: 97, width: 192, height: 26, fontSize: 18 },
  {
    type: "Image",
    var: "selectedImg",
    skin: "liudaolunhui/frame_ldlh_tiao.png",
    width: 196,
    height: 126,
    visible: false,
  },
]) {}
