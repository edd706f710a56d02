/*
 * Lays out the resolving dialog: five filter boxes on top, the list of runes with a notice for
 * when it is empty, and the essence to be gained beside the button. RuneResolveAlert fills it and
 * switches noImg.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { CustomList } from "../../widgets/CustomList";
import { runeBar } from "./parts";

/**
 * The index is the filter's number in rflags as well as its place on screen, at x 34, 156, 278,
 * 400 and 522. Reordering would change what a saved filter means.
 */
const FILTERS = [0, 1, 2, 3, 4] as const;
/**
 * Has to run in step with FILTERS and COLOURS. Number 0 is the automatic one; the others stand for
 * quality less one, so quality 4 answers to number 3, while qualities 1 and 2 both fall under
 * number 1.
 */
const LABELS = ["自动", "绿色", "蓝色", "紫色", "橙色"] as const;
const COLOURS = ["#ffffff", "#2be45c", "#4aa8ff", "#d07aff", "#ff9a3c"] as const;

/** Runes to be broken down into essence. */
export class RuneResolveViewUI extends layout(BaseDialog, { width: 660, height: 1000 }, [
  { ...dialogFrame, left: 0, right: 0, top: 0, bottom: 0 },
  { ...dialogTitle, text: "灵宝分解", x: 130, width: 400 },
  { ...dialogClose, x: 614, y: -12 },
  ...FILTERS.map(
    (i) =>
      ({
        type: "CheckBox",
        var: `pitchBtn_${i}`,
        skin: "common/checkbox_common.png",
        stateNum: 2,
        x: 34 + i * 122,
        y: 92,
        width: 38,
        height: 38,
        label: LABELS[i],
        labelSize: 24,
        labelColors: COLOURS[i],
      }) as const,
  ),
  { type: CustomList, var: "runeList", x: 22, y: 146, width: 616, height: 610 },
  {
    type: "Box",
    var: "noImg",
    y: 360,
    width: 660,
    child: [
      { type: "Image", skin: "fuwen/img_fuwen_kong.png", x: 270, width: 120, height: 120 },
      { type: "Text", text: "没有可分解的灵宝", y: 140, width: 660, align: "center", fontSize: 26, color: "#b8bfc9" },
    ],
  },
  { type: "Text", text: "分解可得", x: 40, y: 790, fontSize: 24, color: "#ffd592" },
  { type: "Image", var: "propImg", x: 146, y: 784, width: 40, height: 40 },
  { type: "Text", var: "propTxt", x: 194, y: 790, width: 180, fontSize: 26, color: "#ffffff", bold: true },
  { ...goldButton, var: "oneKeyBtn", label: "一键分解", x: 426, y: 766 },
  { ...runeBar, x: 130, y: 876 },
  { ...dialogHint, x: 130, bottom: -44, width: 400 },
]) {}
