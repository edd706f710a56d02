import { registerControl } from "../layout/controls";
import { Text } from "./Text";

/** A text that serves as a control. */
export class Label extends Text {}

registerControl("Label", Label);

declare module "../layout/layout" {
  interface Controls {
    Label: Label;
  }
}
