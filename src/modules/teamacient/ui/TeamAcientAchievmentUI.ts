/*
 * Lays out the dialog with the two weekly goals, one above the other. Both come from the same
 * helper, which numbers the parts inside: goal 1 gets txtDesc1, list1, btnActive1 and imgActived1,
 * goal 2 the same names ending in 2. Its `as const` keeps these names literal, so that the layout
 * type can offer them as fields.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";

/** A goal of the week. */
const goal = <V extends "goCumulate" | "goTop", N extends 1 | 2>(name: V, n: N, y: number) =>
  ({
    type: "Box",
    var: name,
    x: 40,
    y,
    width: 580,
    height: 200,
    child: [
      { type: "Image", skin: "common/frame_common_neikuang.png", sizeGrid: "20,20,20,20", width: 580, height: 200 },
      { type: "HTMLDivElement", var: `txtDesc${n}`, x: 24, y: 16, width: 530, height: 40, mouseEnabled: false },
      { type: "Box", var: `list${n}`, x: 20, y: 74, width: 330, height: 99 },
      { ...goldButton, var: `btnActive${n}`, label: "领取", x: 376, y: 88, width: 180 },
      { type: "Image", var: `imgActived${n}`, x: 396, y: 76, width: 140, height: 90 },
    ],
  }) as const;

/**
 * The hint stands at y 580, below the 560 high frame.
 */
export class TeamAcientAchievmentUI extends layout(BaseDialog, { width: 660, height: 560 }, [
  { ...dialogFrame, width: 660, height: 560 },
  { ...dialogTitle, text: "通关成就", x: 130, width: 400 },
  { ...dialogClose, x: 614, y: -12 },
  goal("goCumulate", 1, 92),
  goal("goTop", 2, 310),
  { ...dialogHint, x: 130, y: 580, width: 400 },
]) {}
