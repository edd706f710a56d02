/*
 * Lays out a comparison with a model on the left and a titled list of parts on the right.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";
import { ContrastItem } from "../ContrastItem";

/**
 * Both title texts are children of titleImg, so their positions count from its corner and their
 * margins of 10 match the rows below.
 */
const note = { type: "Text", y: 9, fontSize: 22, color: "#ffd592" } as const;

export class RankContrastUI extends layout(BaseView, { width: 536, height: 440 }, [
  {
    type: "Image",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    x: 210,
    width: 326,
    height: 440,
  },
  { type: "Box", var: "modelBox", x: 112, y: 360 },
  {
    type: "Image",
    var: "titleImg",
    skin: "common/img_common_heidi.png",
    x: 222,
    y: 12,
    width: 302,
    height: 44,
    child: [
      { ...note, var: "titleName", x: 10 },
      { ...note, var: "titleValue", x: 130, width: 162, align: "right" },
    ],
  },
  { type: "List", var: "conList", x: 222, width: 302, repeatX: 1, vScrollBarSkin: "", cell: ContrastItem },
]) {}
