/*
 * Shows the chosen label and a list of all labels that opens and closes. Setting labels or
 * selectedIndex from code updates the text silently; a tap on a row goes through choose, which
 * closes the list and raises the event only for a different row. Cells read the labels and the
 * choice when they are rendered, so each opening refreshes them.
 */
import type { Node } from "../../engine/display/Node";
import type { PointerInfo } from "../../engine/stage/PointerInfo";
import { Stage } from "../../engine/stage/Stage";
import { Text } from "../../engine/text/Text";
import type { Box } from "../../engine/ui/Box";
import { DropListUI } from "./ui/DropListUI";

const [CHOSEN, OTHER] = ["#ffd592", "#ffffff"];

/** One of several texts is chosen; the others drop down at a tap. Raises "change" after the player's choice. */
export class DropList extends DropListUI {
  private _labels: readonly string[] = [];
  private _selectedIndex = 0;

  protected override initialize(): void {
    super.initialize();
    this.list.renderHandler = (cell, index) => {
      const label = (cell as Box).getChildByName("label");
      if (!(label instanceof Text)) return;
      label.text = this._labels[index] ?? "";
      label.color = index === this._selectedIndex ? CHOSEN : OTHER;
    };
    this.list.selectHandler = (index) => this.choose(index);
    this.selectImg.on("click", this, () => this.drop(!this.listBox.visible));
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(Stage.instance, "mousedown", this, this.pressed);
  }

  get labels(): readonly string[] {
    return this._labels;
  }

  set labels(value: readonly string[]) {
    this._labels = value;
    this.list.array = value;
    // The setter reads _labels, so they have to be stored first. With no labels the text is empty
    // while the index is still 0.
    this.selectedIndex = 0;
  }

  get selectedIndex(): number {
    return this._selectedIndex;
  }

  set selectedIndex(index: number) {
    this._selectedIndex = index;
    this.selectTex.text = this._labels[index] ?? "";
  }

  private choose(index: number): void {
    this.list.selectedIndex = -1;
    this.drop(false);
    // A negative index means that nothing was picked, as after the clearing above.
    if (index < 0 || index === this._selectedIndex) return;
    this.selectedIndex = index;
    this.event("change");
  }

  private drop(isOpen: boolean): void {
    this.listBox.visible = isOpen;
    if (isOpen) this.list.refresh();
  }

  /** A tap elsewhere closes the list. */
  private pressed({ target }: PointerInfo): void {
    // A press on selectImg must not close the list, or the click that follows would open it again.
    if (!this.contains(target as Node)) this.drop(false);
  }
}
