/*
 * Lays out a dialog that explains the four stages of the contest, with one tab per stage above a
 * single text area. The tabs differ only in position and caption, and decTex is the one field for
 * the explanation.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { ground, heading, outlined } from "../../jiazu/ui/guildParts";

/**
 * Tabs stand 144 apart, which leaves 8 between them and 46 free at either end of the 660 width.
 */
const tab = {
  type: "Image",
  skin: "jiazuliansai/img_jmls_saishi2.png",
  y: 130,
  width: 136,
  height: 76,
  mouseEnabled: true,
} as const;
const word = {
  ...heading,
  ...outlined,
  y: 24,
  width: 136,
  align: "center",
  fontSize: 24,
  mouseEnabled: false,
} as const;

/**
 * setImg has no x, since it has to be moved above whichever stage it marks.
 */
export class JiazuGameShowDialogUI extends layout(BaseDialog, { width: 660, height: 520 }, [
  { ...dialogFrame, width: 660, height: 520 },
  { ...dialogTitle, text: "赛程说明", x: 130, width: 400 },
  { ...dialogClose, x: 614, y: -12 },
  { ...tab, var: "bg1", x: 46, child: [{ ...word, text: "海选" }] },
  { ...tab, var: "bg2", x: 190, child: [{ ...word, text: "积分赛" }] },
  { ...tab, var: "bg3", x: 334, child: [{ ...word, text: "淘汰赛" }] },
  { ...tab, var: "bg4", x: 478, child: [{ ...word, text: "决赛" }] },
  { type: "Image", var: "setImg", skin: "jiazuliansai/img_jmls_dangqian.png", y: 100, width: 80, height: 32 },
  { ...ground, x: 40, y: 226, width: 580, height: 240 },
  { type: "HTMLDivElement", var: "decTex", x: 66, y: 250, width: 528, height: 200, mouseEnabled: false },
  { ...dialogHint, text: "点击空白区域关闭", x: 130, y: 540, width: 400 },
]) {}
