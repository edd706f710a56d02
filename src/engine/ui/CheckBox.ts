import { registerControl } from "../layout/controls";
import { Button } from "./Button";

/** A button that stays chosen until it is tapped again; its label stands to the right. */
export class CheckBox extends Button {
  override toggle = true;
}

registerControl("CheckBox", CheckBox);

declare module "../layout/layout" {
  interface Controls {
    CheckBox: CheckBox;
  }
}
