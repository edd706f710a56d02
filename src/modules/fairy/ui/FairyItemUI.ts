/*
 * Lays out a figure with a plate for its name and one for its time; code fills the parts through
 * their vars.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";

/**
 * The texts and the figure's box share this width and so one middle; the plates are centred by
 * hand, 40 + 220 + 40 and 60 + 180 + 60.
 */
const WIDTH = 300;

/** The figure stands in its container; the name above it, the time below. */
export class FairyItemUI extends layout(BaseView, { width: WIDTH, height: 400, mouseThrough: true }, [
  { type: "Image", skin: "common/img_common_heidi.png", x: 40, y: -6, width: 220, height: 66 },
  { type: "HTMLDivElement", var: "txtName", width: WIDTH, height: 56, mouseEnabled: false },
  { type: "Box", var: "conAvatar", y: 60, width: WIDTH, height: 290, mouseEnabled: false },
  { type: "Image", skin: "common/img_common_heidi.png", x: 60, y: 352, width: 180, height: 36 },
  {
    type: "Text",
    var: "txtBottom",
    y: 352,
    width: WIDTH,
    height: 36,
    align: "center",
    valign: "middle",
    fontSize: 22,
    color: "#2be45c",
    stroke: 3,
    strokeColor: "#14100c",
  },
]) {}
