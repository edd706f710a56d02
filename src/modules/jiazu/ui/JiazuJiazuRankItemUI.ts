/*
 * Lays out one guild in a list: rank, emblem, name, two smaller lines, a score and a button to
 * apply.
 */
import { layout } from "../../../engine/layout/layout";
import { jadeButton } from "../../common/ui/dialogParts";
import { ItemRender } from "../../core/ItemRender";
import type { Guild } from "../messages";
import { emblem, ground, heading, label } from "./guildParts";

/**
 * The ground is 4 px shorter than the row, which leaves a gap below it. Score and button both end
 * at x 624 (440 + 184 and 514 + 110), so move them together.
 */
export class JiazuJiazuRankItemUI extends layout(ItemRender<Guild>, { width: 640, height: 116 }, [
  { ...ground, width: 640, height: 112 },
  { type: "Image", var: "rankImg", x: 16, y: 20, width: 72, height: 72 },
  { ...heading, var: "rankTxt", x: 6, y: 42, width: 92, align: "center" },
  ...emblem(102, 12, 88),
  { ...heading, var: "nameTxt", x: 206, y: 14, width: 280, color: "#fff3d6" },
  { ...label, var: "txt_zzname", x: 206, y: 50, width: 260, fontSize: 20 },
  { ...label, var: "txt_rs", x: 206, y: 78, width: 260, fontSize: 20 },
  { ...heading, var: "txt_pingfen", x: 440, y: 18, width: 184, align: "right", fontSize: 24 },
  { ...jadeButton, var: "applyBtn", label: "申请", x: 514, y: 52, width: 110, height: 50, labelSize: 22 },
]) {}
