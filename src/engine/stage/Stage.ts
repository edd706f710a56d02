import { Container, extensions, MeshPipe, WebGLRenderer } from "pixi.js";
import { IS_STAGE, NOTICE_DISPLAY, NOTICE_MOUSE } from "../display/Node";
import { Sprite } from "../display/Sprite";
import { WebGLContext } from "../gl/WebGLContext";
import { ensureChineseFont } from "../text/fonts";
import { makeRoomForKeyboard } from "../text/keyboard";
// Also teaches the renderer how to upload pages of text, which it learns only before it starts.
import { uploadTexts } from "../text/TextPages";
import { timer } from "../time/Timer";
import { Pointers } from "./Pointers";

/** How the design fits the screen: its width or height is kept and the other side follows, or all of it shows. "auto"
 * keeps the width on screens taller than the design and the height on wider ones. */
export type ScaleMode = "fixedwidth" | "fixedheight" | "showall" | "auto";

/** The root of all that is shown, in the pixels of the design, and the loop that draws it. */
export class Stage extends Sprite {
  private static only: Stage | null = null;

  static get instance(): Stage {
    Stage.only ??= new Stage();
    return Stage.only;
  }

  readonly pointers = new Pointers(this);
  designWidth = 720;
  designHeight = 1280;
  scaleMode: ScaleMode = "fixedwidth";
  /** Draws every second frame only. */
  slow = false;
  /** Pixels of the screen per pixel of the design: texts are drawn this sharp. */
  pixelRatio = 1;
  /** @internal */
  _renderer: WebGLRenderer | null = null;
  private readonly root = new Container();
  private canvas: HTMLCanvasElement | null = null;
  private skip = false;

  constructor() {
    super();
    this._bits |= IS_STAGE | NOTICE_DISPLAY | NOTICE_MOUSE;
    this._displayChild(this, true);
    this.root.addChild(this._view);
    this.size(this.designWidth, this.designHeight);
  }

  /** The screen is wider than the design, so that its height decides. */
  get isWide(): boolean {
    const parent = this.canvas?.parentElement;
    return !!parent && parent.clientHeight / parent.clientWidth < 1280 / 720;
  }

  /** False while the page is hidden. */
  get onScreen(): boolean {
    return typeof document === "undefined" || document.visibilityState !== "hidden";
  }

  /** Opens the renderer on a canvas and starts the frames. Raises "resize" whenever the screen changes. */
  async start(canvas: HTMLCanvasElement): Promise<void> {
    // Meshes come with code that is fetched later, when the renderer learns nothing new any more.
    extensions.add(MeshPipe);
    const renderer = new WebGLRenderer();
    await renderer.init({
      canvas,
      antialias: false,
      backgroundColor: 0x0a1416,
      resolution: window.devicePixelRatio || 1,
      autoDensity: true,
      powerPreference: "high-performance",
    });
    this._renderer = renderer;
    WebGLContext.main = renderer.gl;
    this.canvas = canvas;
    this.fit();
    window.addEventListener("resize", () => {
      if (!makeRoomForKeyboard(canvas)) this.fit();
    });
    document.addEventListener("visibilitychange", () => this.event("visibilitychange", this.onScreen));
    this.listen(canvas);
    await ensureChineseFont();
    requestAnimationFrame(this.tick);
    // A hidden page gets no frames: there time goes on by the second, and nothing is drawn.
    setInterval(() => {
      if (!this.onScreen) timer.update(performance.now());
    }, 1000);
  }

  /** Binds the shader program for every draw, for hosts that lose it in between. */
  bindProgramsAnew(): void {
    const shaders = this._renderer?.shader;
    if (!shaders) return;
    const bind = shaders.bind.bind(shaders);
    shaders.bind = (...args) => {
      shaders.resetState();
      bind(...args);
    };
  }

  /** Keeps the design's width on tall screens and its height on wide ones, and follows every change of the screen. */
  fitTo(width: number, height: number): void {
    this.designWidth = width;
    this.designHeight = height;
    this.scaleMode = "auto";
    this.fit();
  }

  /** The topmost node that a tap at a stage point reaches. */
  nodeAt(x: number, y: number): Sprite | null {
    return this._hit(x, y);
  }

  /** The place of a stage point on the page, in CSS pixels. */
  toPage(x: number, y: number): { x: number; y: number } {
    const box = this.canvas?.getBoundingClientRect();
    return { x: x * this.scaleX + this.x + (box?.left ?? 0), y: y * this.scaleY + this.y + (box?.top ?? 0) };
  }

  private fit(): void {
    const screenWidth = this.canvas?.parentElement?.clientWidth || this.designWidth;
    const screenHeight = this.canvas?.parentElement?.clientHeight || this.designHeight;
    const across = screenWidth / this.designWidth;
    const down = screenHeight / this.designHeight;
    const auto = screenHeight / screenWidth < this.designHeight / this.designWidth ? down : across;
    const zoom = { fixedwidth: across, fixedheight: down, showall: Math.min(across, down), auto }[this.scaleMode];
    const all = this.scaleMode === "showall";
    const width = all ? this.designWidth : screenWidth / zoom;
    const height = all ? this.designHeight : screenHeight / zoom;
    this._renderer?.resize(screenWidth, screenHeight, window.devicePixelRatio || 1);
    this.pixelRatio = zoom * (this._renderer?.resolution ?? 1);
    this._view.scale.set(zoom);
    this._view.position.set((screenWidth - width * zoom) / 2, (screenHeight - height * zoom) / 2);
    if (this.width === width && this.height === height) this.event("resize");
    else this.size(width, height);
  }

  private readonly tick = (time: number): void => {
    requestAnimationFrame(this.tick);
    this.skip = this.slow && !this.skip;
    if (this.skip) return;
    timer.update(time);
    this.draw();
  };

  /** Draws the stage now. */
  draw(): void {
    if (this._renderer?.context.isLost) return;
    uploadTexts();
    try {
      this._renderer?.render(this.root);
    } catch (error) {
      console.error("drawing the stage:", error);
    }
  }

  private listen(canvas: HTMLCanvasElement): void {
    const pointers = this.pointers;
    const at = (event: PointerEvent | WheelEvent): [number, number] => {
      const box = canvas.getBoundingClientRect();
      pointers.time = event.timeStamp;
      return [(event.clientX - box.left - this.x) / this.scaleX, (event.clientY - box.top - this.y) / this.scaleY];
    };
    canvas.addEventListener("pointerdown", (event) => {
      canvas.setPointerCapture(event.pointerId);
      pointers.down(...at(event), event.pointerId, event.button === 2);
    });
    canvas.addEventListener("pointermove", (event) => pointers.move(...at(event), event.pointerId));
    canvas.addEventListener("pointerup", (event) =>
      pointers.up(...at(event), event.pointerId, event.pointerType !== "mouse"),
    );
    canvas.addEventListener("pointercancel", (event) => pointers.cancel(...at(event), event.pointerId));
    canvas.addEventListener("webglcontextlost", (event) => this.event("contextlost", `${event.type} ${Date.now()}`));
    canvas.addEventListener("webglcontextrestored", () => {
      // The renderer still believes in some of the bindings that went with the old context.
      this._renderer?.resetState();
      this.event("contextrestored");
    });
    canvas.addEventListener("pointerleave", () => this.event("mouseleave"));
    canvas.addEventListener("contextmenu", (event) => event.preventDefault());
    canvas.addEventListener(
      "wheel",
      (event) => {
        event.preventDefault();
        pointers.wheel(...at(event), event.deltaY);
      },
      { passive: false },
    );
  }
}
