/*
 * Lays out one activity entry: a banner behind a name and a description, with a button to go there
 * and a red dot.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { redDot } from "../../common/ui/panelParts";
import { ItemRender } from "../../core/ItemRender";
import type { ClanActivity } from "../activities";
import { body, heading, outlined } from "./parts";

/**
 * The banner comes first so that the rest is drawn over it, and it has no picture until one is
 * set. The dot at x 630 overlaps the button's corner, which ends at 648.
 */
export class FactionFuncEnterItemUI extends layout(ItemRender<ClanActivity>, { width: 672, height: 150 }, [
  { type: "Image", var: "bannerImg", width: 672, height: 150 },
  { ...heading, ...outlined, var: "nameTxt", x: 30, y: 26, width: 360, height: 40, fontSize: 32 },
  { ...body, ...outlined, var: "descTxt", x: 30, y: 78, width: 420, height: 56, wordWrap: true, color: "#fff3d6" },
  { ...goldButton, var: "btn", label: "前往", x: 500, y: 44, width: 148, height: 62 },
  { ...redDot, var: "dotImg", x: 630, y: 36 },
]) {}
