import { toCss } from "../display/colour";
import { Stage } from "../stage/Stage";
import { cssFont } from "./fonts";
import { BASE_LINE, LINE_HEIGHT } from "./Text";
import type { TextInput } from "./TextInput";

interface Handlers {
  readonly typed: (text: string) => void;
  readonly entered: () => void;
  readonly left: () => void;
}

/** The page's own field in which the player writes, exactly over the control and in its style. */
export class TypingField {
  private readonly element: HTMLInputElement | HTMLTextAreaElement;
  private isComposing = false;
  private placed = "";

  constructor(
    private readonly control: TextInput,
    private readonly handlers: Handlers,
  ) {
    const element = document.createElement(control.multiline ? "textarea" : "input");
    this.element = element;
    if (control.inputType === "password") element.setAttribute("type", "password");
    if (control.inputType === "number" || control.restrict === "0-9") element.inputMode = "numeric";
    if (control.maxChars > 0) element.maxLength = control.maxChars;
    element.autocomplete = "off";
    element.spellcheck = false;
    element.value = control.text;
    element.addEventListener("input", () => this.read());
    element.addEventListener("compositionstart", () => {
      this.isComposing = true;
    });
    element.addEventListener("compositionend", () => {
      this.isComposing = false;
      this.read();
    });
    element.addEventListener("blur", handlers.left);
    element.addEventListener("keydown", (event) => this.pressed(event as KeyboardEvent));
    this.place();
    document.body.append(element);
    element.focus();
  }

  static get isPossible(): boolean {
    return typeof document !== "undefined" && "body" in document;
  }

  /** Shows a text that the game has written, but never disturbs a word that is being composed. */
  show(text: string): void {
    if (!this.isComposing && this.element.value !== text) this.element.value = text;
  }

  remove(): void {
    this.element.removeEventListener("blur", this.handlers.left);
    this.element.remove();
    // Phones scroll the page for their keyboard and leave it so.
    window.scrollTo(0, 0);
  }

  /** Follows the control, which may move or change its style. */
  place(): void {
    const { control } = this;
    const stage = Stage.instance;
    const from = control.localToGlobal({ x: 0, y: 0 });
    const to = control.localToGlobal({ x: control.width, y: control.height });
    const [start, end] = [stage.toPage(from.x, from.y), stage.toPage(to.x, to.y)];
    const zoom = (end.x - start.x) / (control.width || 1);
    const size = control.fontSize * zoom;
    const font = cssFont(size, control.bold, control.italic);
    const lineHeight = (Math.ceil(control.fontSize * LINE_HEIGHT) + control.leading) * zoom;
    const height = end.y - start.y;
    const place = `left:${start.x}px;top:${start.y + footShift(font, size)}px;width:${end.x - start.x}px;height:${height}px`;
    const isTall = control.multiline || control.valign === "top";
    const css =
      `position:fixed;${place};font:${font};line-height:${isTall ? lineHeight : height}px;` +
      `color:${toCss(control.color)};caret-color:${toCss(control.color)};text-align:${control.align};` +
      `letter-spacing:${control.letterSpacing * zoom}px;` +
      "margin:0;border:0;padding:0;outline:0;background:none;resize:none;box-sizing:border-box;z-index:10";
    if (css === this.placed) return;
    this.placed = css;
    this.element.style.cssText = css;
  }

  private read(): void {
    const { value } = this.element;
    const { restrict } = this.control;
    const allowed = restrict
      ? value.replace(new RegExp(`[^${restrict.replace(/[\\\]^]/g, "\\$&")}]`, "gu"), "")
      : value;
    this.handlers.typed(allowed);
    this.show(this.control.text);
  }

  private pressed(event: KeyboardEvent): void {
    // The Enter that ends the choice of a Chinese word is not meant for the game; some browsers mark it by 229 only.
    if (event.key !== "Enter" || event.isComposing || event.keyCode === 229) return;
    if (!this.control.multiline) this.handlers.entered();
  }
}

let pen: CanvasRenderingContext2D | null = null;

/** How much lower the control's letters stand than those of the page, which centres a font by its own measures. */
function footShift(font: string, size: number): number {
  pen ??= document.createElement("canvas").getContext("2d");
  if (!pen) return 0;
  pen.font = font;
  const { fontBoundingBoxAscent, fontBoundingBoxDescent } = pen.measureText("国");
  return size * BASE_LINE - (fontBoundingBoxAscent - fontBoundingBoxDescent) / 2;
}
