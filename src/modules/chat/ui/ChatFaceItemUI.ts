import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";

/** The id of a face. */
export class ChatFaceItemUI extends layout(ItemRender<number>, { width: 64, height: 80, mouseEnabled: true }, [
  { type: "Image", var: "faceImg", x: 2, y: 20, width: 60, height: 54 },
]) {}
