/*
 * Describes two list rows, one for a sect with a progress bar and one for what a sect gives. Both
 * draw on the same ground and the same hidden lead mark, and both carry a number as their data. In
 * the sect row the bar lies exactly over its background, 480 wide when full, and its text is drawn
 * last so that it stays readable on top.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import { note, outlined, value } from "./pathParts";

/**
 * Height is left out on purpose, as each row adds its own: 79 for a sect, 106 for a reward.
 */
const ground = {
  type: "Image",
  skin: "common/img_common_tongyonghd.png",
  sizeGrid: "24,24,24,24",
  width: 600,
} as const;
/**
 * Hidden until code shows it. It has neither `var` nor place, so a row must add both; in the sect
 * row it fills 244 to 308, just short of the text at 316.
 */
const lead = {
  type: "Image",
  skin: "liudaolunhui/img_ldlh_lingxian.png",
  width: 64,
  height: 32,
  visible: false,
} as const;

/** A sect: what it has been given, and how it stands among the others. The number is its area. */
export class SixKarmaGloveItemUI extends layout(ItemRender<number>, { width: 600, height: 79 }, [
  { ...ground, height: 79 },
  { type: "Image", var: "iconMonster", x: 12, y: 6, width: 66, height: 66 },
  { ...value, var: "txtName", x: 92, y: 8, width: 190, color: "#ffe9b8" },
  { ...lead, var: "imgMax", x: 244, y: 8 },
  { ...note, var: "txtJiazu", text: "本帮会", x: 316, y: 8, width: 90, fontSize: 20, color: "#2be45c", visible: false },
  {
    type: "Image",
    var: "barBg",
    skin: "common/pro_common_jindubg.png",
    sizeGrid: "4,8,4,8",
    x: 92,
    y: 44,
    width: 480,
    height: 24,
  },
  {
    type: "Image",
    var: "bar",
    skin: "common/pro_common_jindu.png",
    sizeGrid: "4,8,4,8",
    x: 92,
    y: 44,
    width: 480,
    height: 24,
  },
  { ...value, ...outlined, var: "txtValue", x: 92, y: 41, width: 480, align: "center", fontSize: 20 },
  {
    type: "Image",
    var: "selectedImg",
    skin: "liudaolunhui/frame_ldlh_pai.png",
    width: 600,
    height: 79,
    visible: false,
  },
]) {}

/** What a sect gives for a cheer. */
export class SixKarmaGloveRewardItemUI extends layout(ItemRender<number>, { width: 600, height: 106 }, [
  { ...ground, height: 106 },
  { type: "Image", var: "imgIcon", x: 14, y: 14, width: 78, height: 78 },
  { ...value, var: "txtName", x: 106, y: 24, width: 130, color: "#ffe9b8" },
  { ...lead, var: "imgMax", x: 106, y: 58 },
  { type: "Box", var: "list", x: 240, y: 8, width: 350, height: 90 },
]) {}
