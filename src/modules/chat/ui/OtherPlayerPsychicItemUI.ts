import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";

/** The id of an appearance. */
export class OtherPlayerPsychicItemUI extends layout(ItemRender<number>, { width: 284, height: 400 }, [
  { type: "Image", var: "imgBG", width: 284, height: 396 },
  { type: "Box", var: "modelBox", x: 142, scaleX: 0.65, scaleY: 0.65, mouseEnabled: false },
  { type: "Image", var: "gradeImg", x: 10, y: 10, width: 92, height: 46 },
  {
    type: "Text",
    var: "txtName",
    y: 350,
    width: 284,
    align: "center",
    fontSize: 26,
    bold: true,
    stroke: 3,
    strokeColor: "#0a1416",
  },
]) {}
