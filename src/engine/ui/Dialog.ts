import type { PointerInfo } from "../stage/PointerInfo";
import { View } from "./Box";
import type { DialogManager } from "./DialogManager";

/** Buttons that close a dialog by their names; the name is the close type. */
const CLOSING_NAMES = ["close", "cancel", "sure", "no", "yes", "ok"];

/** A view that pops up above the others. */
export class Dialog extends View {
  /** Shows all dialogs; set by whoever owns the screen's layers. */
  static manager: DialogManager | null = null;

  /** Stands in the middle of the screen, also after the screen has changed. */
  popupCenter = true;

  protected override initialize(): void {
    super.initialize();
    this.on("click", this, this.buttonTapped);
  }

  get isPopup(): boolean {
    return this.parent !== null && this.parent === Dialog.manager;
  }

  /** Serves as the handler of a tap, too; what it is told then is no type. */
  close(type?: string, _showEffect = false): void {
    Dialog.manager?.close(this, typeof type === "string" ? type : undefined);
  }

  /** The manager has put the dialog on the screen. */
  onOpened(): void {}

  /** The dialog has left the screen. */
  onClosed(_type?: string): void {}

  private buttonTapped({ target }: PointerInfo): void {
    if (CLOSING_NAMES.includes(target.name)) this.close(target.name);
  }
}
