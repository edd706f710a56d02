/*
 * Holds the building blocks that the team layouts spread into their own entries: the common page,
 * text and row styles, a tick box and the placeholder for empty lists. Keys written after a spread
 * override the defaults given here.
 */
import { pageTitle } from "../../ride/ui/pageParts";
import { TeamStrip } from "../TeamStrip";

/** What the pages of teams share: a ground, a title, and the strip that joins them. */
export const teamPage = <T extends string>(text: T) =>
  [
    { type: "Image", var: "bgImg", skin: "team/bg_zudui.jpg", width: 720, height: 1280, mouseEnabled: true },
    { ...pageTitle, text },
    { type: TeamStrip, var: "strip", x: 42, y: 116 },
  ] as const;

/**
 * Has no width, so a text that is centred or right-aligned should bring its own.
 */
export const teamText = { type: "Text", height: 34, valign: "middle", fontSize: 24, color: "#b8bfc9" } as const;
/**
 * Stretchable ground without a size; each use gives width and height.
 */
export const teamRow = {
  type: "Image",
  skin: "common/img_common_tongyonghd.png",
  sizeGrid: "24,24,24,24",
} as const;

/**
 * The width and height are those of the box; label text and position come from the use.
 */
export const tickBox = {
  type: "CheckBox",
  skin: "common/checkbox_common.png",
  stateNum: 2,
  width: 34,
  height: 34,
  labelSize: 22,
  labelColors: "#b8bfc9",
} as const;

/** A list with nothing in it says so. */
export const nothing = <V extends string, T extends string, X extends number, Y extends number>(
  name: V,
  text: T,
  x: X,
  y: Y,
) =>
  ({
    type: "Box",
    var: name,
    x,
    y,
    width: 300,
    height: 240,
    visible: false,
    child: [
      { ...teamRow, x: -20, y: -20, width: 340, height: 276 },
      { type: "Image", skin: "team/img_zudui_kong.png", x: 60, width: 180, height: 180 },
      { ...teamText, text, y: 196, width: 300, align: "center" },
    ],
  }) as const;
