import { Sprite } from "../display/Sprite";
import { registerControl } from "../layout/controls";
import { loader } from "../loader/LoaderManager";
import { SkinHold } from "../loader/SkinHold";
import { Stage } from "../stage/Stage";
import { timer } from "../time/Timer";
import { AutoBitmap, parseSizeGrid } from "../ui/AutoBitmap";
import { cssFont } from "./fonts";
import { Label } from "./Label";

/** What lies behind the text. */
class Background extends Sprite {
  readonly bitmap = new AutoBitmap();

  constructor() {
    super();
    this.graphics = this.bitmap;
  }
}

/**
 * A text that the player can write. While it has the focus, a typing field of the page stands in its place, so that
 * every keyboard and every way of writing Chinese works. Raises "focus", "blur", "input" and "enter".
 */
export class TextInput extends Label {
  /** The one that is being written in. */
  static current: TextInput | null = null;

  inputType: "text" | "password" | "number" = "text";
  maxChars = 0;
  /** The letters that may be written, as in "0-9"; empty for all. */
  restrict = "";
  multiline = false;
  editable = true;
  private readonly skinHold = new SkinHold(this);
  private _skin = "";
  private _sizeGrid = "";
  private _prompt = "";
  private _promptColor = "#8795a3";
  private background: Background | null = null;
  private hint: Label | null = null;
  private field: HTMLInputElement | HTMLTextAreaElement | null = null;

  constructor() {
    super();
    this.mouseEnabled = true;
    this.valign = "middle";
    this.on("click", this, this.focus);
    this.on("change", this, this.showHint);
  }

  get skin(): string {
    return this._skin;
  }

  set skin(value: string) {
    if (value === this._skin) return;
    this._skin = value;
    this.skinHold.take(value.trim());
    const { bitmap } = this.back;
    bitmap.source = value.trim() ? loader.getRes(value) : null;
    this.fitBackground();
  }

  get sizeGrid(): string {
    return this._sizeGrid;
  }

  set sizeGrid(value: string) {
    this._sizeGrid = value;
    this.back.bitmap.sizeGrid = parseSizeGrid(value);
  }

  /** Shown while nothing is written. */
  get prompt(): string {
    return this._prompt;
  }

  set prompt(value: string) {
    this._prompt = value;
    this.showHint();
  }

  get promptColor(): string {
    return this._promptColor;
  }

  set promptColor(value: string) {
    this._promptColor = value;
    this.showHint();
  }

  get hasFocus(): boolean {
    return this.field !== null;
  }

  focus(): void {
    if (this.field || !this.editable || typeof window === "undefined") return;
    TextInput.current?.blur();
    const field = document.createElement(this.multiline ? "textarea" : "input");
    if (field instanceof HTMLInputElement) field.type = this.inputType === "password" ? "password" : "text";
    if (this.inputType === "number" || this.restrict === "0-9") field.inputMode = "numeric";
    if (this.maxChars > 0) field.maxLength = this.maxChars;
    field.value = this.text;
    field.addEventListener("input", () => this.typed());
    field.addEventListener("blur", () => this.blur());
    field.addEventListener("keydown", (event) => {
      // The Enter that ends the choice of a Chinese word is not meant for us.
      if ((event as KeyboardEvent).key !== "Enter" || (event as KeyboardEvent).isComposing || this.multiline) return;
      this.event("enter");
      this.blur();
    });
    this.field = field;
    TextInput.current = this;
    this.placeField();
    document.body.append(field);
    field.focus();
    this.visibleText = false;
    timer.eachFrame(this, this.placeField);
    this.event("focus");
  }

  blur(): void {
    const { field } = this;
    if (!field) return;
    this.field = null;
    TextInput.current = null;
    timer.clear(this, this.placeField);
    field.remove();
    // Phones scroll the page for their keyboard and leave it so.
    window.scrollTo(0, 0);
    this.visibleText = true;
    this.event("blur");
  }

  protected override onResize(): void {
    super.onResize();
    this.fitBackground();
    this.showHint();
  }

  protected override onDestroy(): void {
    this.blur();
    this.skinHold.giveBack();
    super.onDestroy();
    this.background?.bitmap.destroy();
  }

  private get back(): Background {
    if (!this.background) {
      this.background = new Background();
      this.background.zOrder = -1;
      this.addChild(this.background);
    }
    return this.background;
  }

  private fitBackground(): void {
    const { background } = this;
    if (!background) return;
    background.bitmap.width = Number.isNaN(this._width) ? 0 : this._width;
    background.bitmap.height = Number.isNaN(this._height) ? 0 : this._height;
  }

  private typed(): void {
    const { field } = this;
    if (!field) return;
    const allowed = this.restrict ? field.value.replace(new RegExp(`[^${this.restrict}]`, "g"), "") : field.value;
    if (allowed !== field.value) field.value = allowed;
    this.text = allowed;
    this.event("input");
  }

  private showHint(): void {
    if (!this._prompt && !this.hint) return;
    this.hint ??= this.addChild(new Label());
    const { hint } = this;
    hint.mouseEnabled = false;
    hint.text = this.text === "" && !this.field ? this._prompt : "";
    hint.color = this._promptColor;
    hint.fontSize = this.fontSize;
    hint.align = this.align;
    hint.valign = this.valign;
    if (!Number.isNaN(this._width)) hint.width = this._width;
    if (!Number.isNaN(this._height)) hint.height = this._height;
  }

  private set visibleText(value: boolean) {
    this.drawsText = value;
    this.showHint();
  }

  /** Keeps the page's field exactly over the control, which may move. */
  private placeField(): void {
    const { field } = this;
    if (!field) return;
    const from = this.localToGlobal({ x: 0, y: 0 });
    const to = this.localToGlobal({ x: this.width, y: this.height });
    const [start, end] = [Stage.instance.toPage(from.x, from.y), Stage.instance.toPage(to.x, to.y)];
    const zoom = (end.x - start.x) / (this.width || 1);
    Object.assign(field.style, {
      position: "fixed",
      left: `${start.x}px`,
      top: `${start.y}px`,
      width: `${end.x - start.x}px`,
      height: `${end.y - start.y}px`,
      font: cssFont(this.fontSize * zoom, this.bold, this.italic),
      color: this.color,
      textAlign: this.align,
      caretColor: this.color,
      background: "transparent",
      border: "0",
      outline: "0",
      padding: "0",
      margin: "0",
      resize: "none",
      boxSizing: "border-box",
    });
  }
}

registerControl("TextInput", TextInput);

declare module "../layout/layout" {
  interface Controls {
    TextInput: TextInput;
  }
}
