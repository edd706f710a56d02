/*
 * Lets the player write into a drawn label by laying a typing field of the page over it for as
 * long as the control has the focus. A click leads to focus(), which makes the field, hides the
 * drawn letters and follows the control from frame to frame; blur() undoes all this. What is
 * written comes back through typed(), which sets the text, and lettersChanged() hands the text on
 * to the field. Whether the field exists is the one mark of having the focus.
 */
import { PictureView } from "../display/PictureView";
import { Sprite } from "../display/Sprite";
import { registerControl } from "../layout/controls";
import { loader } from "../loader/LoaderManager";
import { SkinHold } from "../loader/SkinHold";
import type { PointerInfo } from "../stage/PointerInfo";
import { Stage } from "../stage/Stage";
import { timer } from "../time/Timer";
import { AutoBitmap, parseSizeGrid } from "../ui/AutoBitmap";
import { Label } from "./Label";
import { TypingField } from "./TypingField";

/** Carries the letters above the background. */
class Letters extends Sprite {
  readonly picture = this._view as PictureView;

  protected override _createView(): PictureView {
    const view = new PictureView();
    view.roundPixels = true;
    return view;
  }
}

/**
 * A text that the player can write. While it has the focus, a typing field of the page stands in its place, so that
 * every keyboard and every way of writing Chinese works. Raises "focus", "blur", "input" for all that the player
 * writes, and "enter".
 */
export class TextInput extends Label {
  /**
   * "number" only asks for a keyboard of digits and keeps no letters out; that takes restrict. The
   * typing field reads the type when it is made, so a change during writing reaches it at the next
   * focus.
   */
  inputType: "text" | "password" | "number" = "text";
  /** 0 for any number. */
  maxChars = 0;
  /** The letters that may be written, as in "0-9"; empty for all. */
  restrict = "";
  editable = true;
  private readonly skinHold = new SkinHold(this);
  private readonly letters = this.addChild(new Letters());
  private _skin = "";
  private _sizeGrid = "";
  private _multiline = false;
  private _promptColor = "#8795a3";
  private background: AutoBitmap | null = null;
  private hint: Label | null = null;
  private field: TypingField | null = null;

  constructor() {
    super();
    this.mouseEnabled = true;
    this.valign = "middle";
    this.overflow = "hidden";
    this.on("click", this, this.focus);
  }

  get skin(): string {
    return this._skin;
  }

  set skin(value: string) {
    if (value === this._skin) return;
    this._skin = value;
    this.skinHold.take(value.trim());
    this.bitmap.source = value.trim() ? loader.getRes(value) : null;
  }

  get sizeGrid(): string {
    return this._sizeGrid;
  }

  set sizeGrid(value: string) {
    this._sizeGrid = value;
    this.bitmap.sizeGrid = parseSizeGrid(value);
  }

  /** Several lines, written from the top. */
  get multiline(): boolean {
    return this._multiline;
  }

  set multiline(value: boolean) {
    this._multiline = value;
    // Overwrites wordWrap and valign, so a layout that wants another valign must set it after
    // multiline.
    this.wordWrap = value;
    this.valign = value ? "top" : "middle";
  }

  /** Shown while nothing is written. */
  get prompt(): string {
    return this.hint?.text ?? "";
  }

  set prompt(value: string) {
    if (!value && !this.hint) return;
    if (!this.hint) {
      this.hint = this.addChild(new Label());
      this.hint.mouseEnabled = false;
      this.hint.overflow = "hidden";
    }
    this.hint.text = value;
    // Fitted later, so that a font size or alignment set right after the prompt still counts.
    this.callLater(this.fitHint);
  }

  get promptColor(): string {
    return this._promptColor;
  }

  set promptColor(value: string) {
    this._promptColor = value;
    this.callLater(this.fitHint);
  }

  get hasFocus(): boolean {
    return this.field !== null;
  }

  focus(): void {
    if (this.field || !this.editable || !this.displayedInStage || !TypingField.isPossible) return;
    this.field = new TypingField(this, {
      typed: (text) => this.typed(text),
      entered: () => {
        // Listeners to "enter" still find hasFocus true. If one of them calls blur() itself, the
        // call below does nothing.
        this.event("enter");
        this.blur();
      },
      left: () => this.blur(),
    });
    this.letters.visible = false;
    timer.eachFrame(this, this.placeField);
    Stage.instance.on("mousedown", this, this.pressed);
    this.event("focus");
  }

  blur(): void {
    const { field } = this;
    if (!field) return;
    // Forgotten first, so that a blur() called again from in here returns at once. The event comes
    // last: its listeners find hasFocus false and may call focus() anew.
    this.field = null;
    timer.clear(this, this.placeField);
    Stage.instance.off("mousedown", this, this.pressed);
    field.remove();
    this.letters.visible = true;
    this.event("blur");
  }

  override _setDisplay(display: boolean): void {
    // The field belongs to the page, not to the stage, and would stay there after the control has
    // gone.
    if (!display) this.blur();
    super._setDisplay(display);
  }

  protected override get shownText(): string {
    // One dot for each UTF-16 unit: "abc" gives three, a single emoji often two or more.
    return this.inputType === "password" ? "●".repeat(this.text.length) : this.text;
  }

  protected override get picture(): PictureView {
    // The text is drawn into the child, so hiding that child while the player writes leaves the
    // background in sight.
    return this.letters.picture;
  }

  protected override lettersChanged(): void {
    super.lettersChanged();
    this.field?.show(this.text);
    if (this.hint) this.callLater(this.fitHint);
  }

  protected override onResize(): void {
    super.onResize();
    this.background?.size(this._width, this._height);
    if (this.hint) this.callLater(this.fitHint);
  }

  protected override onDestroy(): void {
    this.skinHold.giveBack();
    super.onDestroy();
    this.background?.destroy();
  }

  /** Made with the first skin. */
  private get bitmap(): AutoBitmap {
    if (!this.background) {
      this.background = new AutoBitmap();
      this.graphics = this.background;
      this.background.size(this._width, this._height);
    }
    return this.background;
  }

  /** The prompt stands where the text will stand. */
  private fitHint(): void {
    const { hint } = this;
    if (!hint) return;
    hint.visible = this.text === "";
    hint.color = this._promptColor;
    hint.fontSize = this.fontSize;
    hint.align = this.align;
    hint.valign = this.valign;
    hint.wordWrap = this.wordWrap;
    hint.size(this._width, this._height);
  }

  private typed(text: string): void {
    // With restrict "0-9" and the text "12", a typed "a" arrives here as "12" again and raises no
    // event. Otherwise the text is set first, so that listeners to "input" read the new one.
    if (text === this.text) return;
    this.text = text;
    this.event("input");
  }

  private placeField(): void {
    this.field?.place();
  }

  /** A tap elsewhere ends the writing; some phones keep the keyboard open by themselves. */
  private pressed(info: PointerInfo): void {
    if (!this.contains(info.target)) this.blur();
  }
}

// Runs when the module is imported. The name must be the same as in the declaration below, which
// tells only the type checker.
registerControl("TextInput", TextInput);

declare module "../layout/layout" {
  interface Controls {
    TextInput: TextInput;
  }
}
