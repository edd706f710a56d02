/*
 * A small fixed card with a name above two lines of text, laid over a stretched ground and deaf to
 * the mouse.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";

/**
 * Spread first in each text, so a later key wins: nameTxt turns 18 into 22.
 */
const line = { type: "Text", width: 200, align: "center", fontSize: 18, color: "#b8bfc9" } as const;

/** The name of a rune and what it gives. */
export class RuneAttrBoxUI extends layout(BaseView, { width: 200, height: 82, mouseEnabled: false }, [
  {
    type: "Image",
    var: "bgImg",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    width: 200,
    height: 82,
  },
  { ...line, var: "nameTxt", y: 8, fontSize: 22, bold: true },
  { ...line, var: "attr1", y: 36 },
  { ...line, var: "attr2", y: 58 },
]) {}
