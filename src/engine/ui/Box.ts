import { Sprite } from "../display/Sprite";
import { registerControl } from "../layout/controls";
import { Component } from "./Component";

/** A group of controls. */
export class Box extends Component {}

/** The root of a layout. */
export class View extends Box {}

registerControl("Sprite", Sprite);
registerControl("Box", Box);
registerControl("View", View);

declare module "../layout/layout" {
  interface Controls {
    Sprite: Sprite;
    Box: Box;
    View: View;
  }
}
