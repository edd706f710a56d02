/*
 * Shows one picture of a skin for the state of the pointer, with an optional label above it.
 * Setting `skin` or `stateNum` queues `changeClips`, which cuts the skin into pictures or finds
 * them in `Loader`, then has the state shown and the size worked out again. Mouse events only
 * change the state; `showState` derives picture, tint and label colour from it and hands the
 * picture to the `AutoBitmap` that does the drawing. Reading `width` or `height` runs a waiting
 * `changeClips` first, because the size may come from the pictures.
 */
import { PictureView } from "../display/PictureView";
import { registerControl } from "../layout/controls";
import { Loader } from "../loader/Loader";
import { loader } from "../loader/LoaderManager";
import { SkinHold } from "../loader/SkinHold";
import { Texture } from "../resource/Texture";
import { Text } from "../text/Text";
import { timer } from "../time/Timer";
import { AutoBitmap, parseSizeGrid } from "./AutoBitmap";
import { Component } from "./Component";

type State = "normal" | "over" | "down";

/** Which picture shows a state, by the number of pictures in the skin. */
const picturesOf: Readonly<Record<number, Readonly<Record<State, number>>>> = {
  1: { normal: 0, over: 0, down: 0 },
  2: { normal: 0, over: 0, down: 1 },
  3: { normal: 0, over: 1, down: 2 },
};

const PRESSED_TINT = 0xc8c8c8;

/** A picture to tap, with a label. */
export class Button extends Component {
  /** A tap changes `selected`. */
  toggle = false;
  /**
   * The key of the shared list of pictures, made of the texture's id and the number of states.
   */
  _weakKey = "";
  protected readonly bitmap = new AutoBitmap();
  private readonly hold = new SkinHold(this);
  private _skin = "";
  private _stateNum = 1;
  private _langCode = 0;
  private _selected = false;
  private _sizeGrid = "";
  private _labelPadding = "";
  private _labelColors = "";
  /**
   * Made at the first use of `text`, so a button without a label carries no text object.
   */
  protected caption: Text | null = null;
  private pictures: readonly (Texture | null)[] = [];
  /**
   * Follows the pointer alone; `selected` is weighed in when the state is shown.
   */
  private state: State = "normal";

  constructor() {
    super();
    this.graphics = this.bitmap;
    this.on("mouseover", this, this.enter, ["over"]);
    this.on("mousedown", this, this.enter, ["down"]);
    // A release leads back to "over"; it takes "mouseout" to get to "normal".
    this.on("mouseup", this, this.enter, ["over"]);
    this.on("mouseout", this, this.enter, ["normal"]);
    // The handler is read here, during construction, so a subclass must override `tapped` as a
    // method; a field of that name would be set too late.
    this.on("click", this, this.tapped);
  }

  get skin(): string {
    return this._skin;
  }

  set skin(value: string) {
    if (value === this._skin) return;
    this._skin = value;
    // The spaces around the name are dropped here and in `changeClips`, while the getter gives
    // back the text as it was set.
    this.hold.take(value.trim());
    timer.callLater(this, this.changeClips);
  }

  /** How many pictures the skin holds, one below the other. */
  get stateNum(): number {
    return this._stateNum;
  }

  set stateNum(value: number) {
    if (value === this._stateNum) return;
    // At least 1, since `changeClips` divides the height of the skin by it.
    this._stateNum = Math.max(1, value);
    timer.callLater(this, this.changeClips);
  }

  get sizeGrid(): string {
    return this._sizeGrid;
  }

  set sizeGrid(value: string) {
    this._sizeGrid = value;
    this.bitmap.sizeGrid = parseSizeGrid(value);
  }

  get selected(): boolean {
    return this._selected;
  }

  set selected(value: boolean) {
    if (this._selected === value) return;
    this._selected = value;
    // The look changes before the event, so listeners find the button in its new state. The event
    // also comes when code sets the value, not just after a tap.
    this.showState();
    this.event("change");
  }

  // ---- label

  get label(): string {
    return this.caption?.text ?? "";
  }

  set label(value: string) {
    // Clearing a label that was never set must not create the text.
    if (!value && !this.caption) return;
    this.text.text = value;
  }

  /** The text that shows the label. */
  get text(): Text {
    if (!this.caption) {
      this.caption = new Text();
      this.caption.align = "center";
      this.caption.valign = "middle";
      // The label lies over the button and must not take the taps meant for it.
      this.caption.mouseEnabled = false;
      this.addChild(this.caption);
      // Has to come after `caption` is set, as it does nothing without one.
      this.placeLabel();
    }
    return this.caption;
  }

  get langCode(): number | string {
    return this._langCode;
  }

  set langCode(value: number | string) {
    // Text that doesn't begin with a number counts as 0, and "12" becomes 12.
    this._langCode = Number.parseInt(`${value}`, 10) || 0;
    const text = Text.getLangStr?.(this._langCode);
    // A code without a text leaves the present label alone.
    if (text) this.label = text;
  }

  get labelSize(): number {
    // Even reading this creates the label, as do the other properties that go through `text`.
    return this.text.fontSize;
  }

  set labelSize(value: number) {
    this.text.fontSize = value;
  }

  /** Colours of the label: normal, hovered, pressed or selected. */
  get labelColors(): string {
    return this._labelColors;
  }

  set labelColors(value: string) {
    this._labelColors = value;
    this.showState();
  }

  get labelFont(): string {
    return this.text.font;
  }

  set labelFont(value: string) {
    this.text.font = value;
  }

  get labelBold(): boolean {
    return this.text.bold;
  }

  set labelBold(value: boolean) {
    this.text.bold = value;
  }

  get labelStroke(): number {
    return this.text.stroke;
  }

  set labelStroke(value: number) {
    this.text.stroke = value;
  }

  get labelStrokeColor(): string {
    return this.text.strokeColor;
  }

  set labelStrokeColor(value: string) {
    this.text.strokeColor = value;
  }

  get labelAlign(): "left" | "center" | "right" {
    return this.text.align;
  }

  set labelAlign(value: "left" | "center" | "right") {
    this.text.align = value;
  }

  /** "top,right,bottom,left" around the label. */
  get labelPadding(): string {
    return this._labelPadding;
  }

  set labelPadding(value: string) {
    this._labelPadding = value;
    this.placeLabel();
  }

  // ---- pictures

  /** Builds the pictures of the states, or shares those of another button with the same skin. */
  changeClips(): void {
    const skin = this._skin.trim();
    if (!skin || this.destroyed) return;
    const source = loader.getRes(skin);
    // Without its texture the button keeps the pictures it has shown so far.
    if (!source) {
      console.warn("lose skin", skin);
      return;
    }
    Loader.clearObject(this, this._weakKey);
    const count = this._stateNum;
    // The count belongs to the key because the same texture cut into two or three gives different
    // pictures.
    this._weakKey = `${source.$_GID}-${count}`;
    let pictures = Loader.findObject<readonly (Texture | null)[]>(this._weakKey);
    // True when nothing was found, and also when just one of the pictures has lost its source.
    if (!pictures?.every((picture) => picture?.source)) {
      // A skin 120 high with 3 states gives pictures 40 high, cut at 0, 40 and 80. With a single
      // state the texture itself serves uncut.
      const height = source.sourceHeight / count;
      pictures =
        count === 1
          ? [source]
          : Array.from({ length: count }, (_, i) => Texture.cut(source, 0, height * i, source.sourceWidth, height));
      Loader.saveObject(this._weakKey, pictures);
    }
    Loader.keepObject(this, this._weakKey);
    this.pictures = pictures;
    this.showState();
    // The measured size comes from the first picture, which may have changed.
    this._resized();
  }

  override get width(): number {
    // Lets code read the size right after setting a skin. The call is taken off the queue before
    // it runs, so a read from inside `changeClips` doesn't start it again.
    timer.runCallLater(this, this.changeClips);
    return super.width;
  }

  /**
   * An accessor overridden with a getter alone would have no setter, so this passes the value on.
   */
  override set width(value: number) {
    super.width = value;
  }

  override get height(): number {
    timer.runCallLater(this, this.changeClips);
    return super.height;
  }

  override set height(value: number) {
    super.height = value;
  }

  protected override _createView(): PictureView {
    return new PictureView();
  }

  protected override measureWidth(): number {
    // The first picture decides, then the label; with neither the width is 0.
    return this.pictures[0]?.sourceWidth ?? this.caption?.width ?? 0;
  }

  protected override measureHeight(): number {
    return this.pictures[0]?.sourceHeight ?? this.caption?.height ?? 0;
  }

  protected override onResize(): void {
    // A side that was not set is NaN here, which makes the bitmap follow its picture.
    this.bitmap.size(this._width, this._height);
    this.placeLabel();
  }

  protected override onDestroy(): void {
    this.hold.giveBack();
    Loader.clearObject(this, this._weakKey);
    this._weakKey = "";
    super.onDestroy();
    this.bitmap.destroy();
  }

  /** What the button does of its own when it is tapped. */
  protected tapped(): void {
    // Goes through the setter, so that the look changes and "change" is sent.
    if (this.toggle) this.selected = !this._selected;
  }

  private enter(state: State): void {
    this.state = state;
    this.showState();
  }

  private showState(): void {
    // A selected button looks pressed wherever the pointer is. The tint below goes by the pointer
    // alone, so selecting a skin with one picture doesn't darken it.
    const state = this._selected ? "down" : this.state;
    // A count that isn't listed, such as 4, shows the first picture in every state.
    const { [state]: at } = picturesOf[this._stateNum] ?? { normal: 0, over: 0, down: 0 };
    // Before the first `changeClips` there are no pictures, and the bitmap keeps what it has.
    if (this.pictures[at]) this.bitmap.source = this.pictures[at];
    // A skin without a pressed picture darkens under the finger.
    this._view.tint = this._stateNum === 1 && this.state === "down" ? PRESSED_TINT : 0xffffff;
    const colours = this._labelColors ? this._labelColors.split(",") : [];
    // A missing colour falls back to the first: with two colours given, "down" asks for the third
    // and gets the first.
    const colour = colours[{ normal: 0, over: 1, down: 2 }[state]] ?? colours[0];
    // Without colours `text` isn't touched, which would create a label.
    if (colour) this.text.color = colour;
  }

  protected placeLabel(): void {
    const caption = this.caption;
    if (!caption) return;
    // Missing numbers count as 0. With "0,10,0,20" on a width of 200 the label starts at 20 and is
    // 170 wide.
    const [top = 0, right = 0, bottom = 0, left = 0] = this._labelPadding.split(",").map(Number);
    // Goes past the button's own getters, which would run a waiting `changeClips` from in here.
    const [width, height] = [super.width, super.height];
    caption.pos(left, top);
    // Without a picture or a set width the button is measured by its label. Fixing the label to
    // that would shrink it by its own padding: 80 less 10 on both sides leaves 60.
    if (width > 0 && (this.pictures[0] || !Number.isNaN(this._width))) caption.width = width - left - right;
    if (height > 0 && (this.pictures[0] || !Number.isNaN(this._height))) caption.height = height - top - bottom;
  }
}

// Runs on import, so a layout can name "Button" only once this module has been loaded.
registerControl("Button", Button);

/**
 * Adds the type to the list of controls; the name must match the one registered above.
 */
declare module "../layout/layout" {
  interface Controls {
    Button: Button;
  }
}
