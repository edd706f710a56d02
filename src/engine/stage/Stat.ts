/*
 * Shows a live panel of engine and GPU figures over the game. Showing it picks the rows, builds
 * either a separate canvas or text nodes inside the stage, wraps the GL draw functions so that
 * they count, and asks the timer for a refresh on each frame. A refresh works out the rate, the
 * visible nodes and the memory, writes the rows, then zeroes the per-frame counters. The counters
 * are static fields which the rows look up by name, so a renamed field needs its row changed too.
 * Hiding undoes the wrapping and the timer call.
 */
import type { Node } from "../display/Node";
import { Sprite } from "../display/Sprite";
import { WebGLContext } from "../gl/WebGLContext";
import { Platform } from "../platform/Platform";
import { Resource } from "../resource/Resource";
import { Text } from "../text/Text";
import { timer } from "../time/Timer";
import { Stage } from "./Stage";

/**
 * Only "M", "K" and "string" get a form of their own in format(); "int" and "object" are simply
 * turned into a string.
 */
type Units = "int" | "M" | "K" | "string" | "object";

/** Where a row's value comes from: a statistic, a GL parameter or a GL extension. */
type Varying = 0 | 1 | 2;

interface Row {
  readonly title: string;
  /**
   * Depending on varying, this is the name of a static field of Stat, of a GL constant or of a GL
   * extension.
   */
  readonly value: string;
  readonly color: string;
  readonly units: Units;
  readonly varying: Varying;
}

const row = (title: string, value: string, color = "white", units: Units = "int", varying: Varying = 0): Row => ({
  title,
  value,
  color,
  units,
  varying,
});

const BASE: readonly Row[] = [
  row("FPS(3D)", "_fpsStr", "yellow"),
  row("Sprite", "_spriteStr"),
  row("DrawCall", "drawCall", "green"),
  row("CurMem", "currentMemorySize", "yellow", "M"),
  row("Shader", "shaderCall", "red"),
  row("TriFaces", "trianglesFaces", "blue"),
  row("treeNodeColl", "treeNodeCollision"),
  row("treeSpriteColl", "treeSpriteCollision"),
];

const LIMITS: readonly Row[] = [
  row("VATTRIBS", "MAX_VERTEX_ATTRIBS", "white", "int", 1),
  row("VUNIFORMS", "MAX_VERTEX_UNIFORM_VECTORS", "white", "int", 1),
  row("VARYINGS", "MAX_VARYING_VECTORS", "white", "int", 1),
  row("CTEXTURES", "MAX_COMBINED_TEXTURE_IMAGE_UNITS", "white", "int", 1),
  row("VTEXTURES", "MAX_VERTEX_TEXTURE_IMAGE_UNITS", "white", "int", 1),
  row("TEXTURES", "MAX_TEXTURE_IMAGE_UNITS", "white", "int", 1),
  row("FUNIFORMS", "MAX_FRAGMENT_UNIFORM_VECTORS", "white", "int", 1),
  row("SVERSION", "SHADING_LANGUAGE_VERSION", "white", "string", 1),
  row("VERSION", "VERSION", "white", "string", 1),
];

const COMPRESSIONS: readonly Row[] = [
  ...["astc", "atc", "etc", "etc1", "pvrtc", "s3tc"].map((name) =>
    row(name, `WEBGL_compressed_texture_${name}`, "white", "object", 2),
  ),
  row("srgb", "WEBGL_compressed_texture_s3tc_srgb", "white", "object", 2),
];

/**
 * The index is the mode. Mode 0 adds nothing, because show() puts BASE first in any case.
 */
const MODES: readonly (readonly Row[])[] = [[], LIMITS, COMPRESSIONS];
/**
 * Number of frame times kept; 60 times enclose 59 intervals.
 */
const HISTORY = 60;
const LINE = 20;
const VALUES_AT = 130;
const WIDTH = 220;
const MEGA = 1_048_576;
const KILO = 1024;

/** The developer's panel: frame rate, draw calls, memory and what the GPU can do. */
export class Stat {
  static _fpsStr = "0";
  static _spriteStr = "0";
  static _canvasStr = "0";
  static drawCall = 0;
  static currentMemorySize = 0;
  static shaderCall = 0;
  static trianglesFaces = 0;
  /** There is no culling tree. */
  static treeNodeCollision = 0;
  static treeSpriteCollision = 0;
  /**
   * The order here is the order on the panel, and the length sets its height.
   */
  static _view: readonly Row[] = [];
  private static readonly frames: number[] = [];
  private static canvas: HTMLCanvasElement | null = null;
  private static nodes: Sprite | null = null;
  private static values: Text | null = null;
  /**
   * Titles are painted once per canvas; after that only the value column is wiped and repainted.
   */
  private static titled = false;
  private static unwatch: (() => void) | null = null;

  /** Mode 1 adds the GPU's limits, mode 2 the compressed textures that it knows. */
  static show(x = 0, y = 0, mode: 0 | 1 | 2 = 0): void {
    // Takes down an earlier panel first, so that a second call doesn't leave two of them on the
    // screen.
    Stat.hide();
    Stat._view = [...BASE, ...(MODES[mode] ?? [])];
    if (Platform.isApp || Platform.isWeChat) Stat.createText(x, y);
    else Stat.createCanvas(x, y);
    Stat.enable();
  }

  static enable(): void {
    // Wraps only when no wrapping is in force; a second layer would count each call twice.
    Stat.unwatch ??= countCalls();
    timer.eachFrame(Stat, Stat.refresh);
  }

  static hide(): void {
    timer.clear(Stat, Stat.refresh);
    Stat.unwatch?.();
    Stat.unwatch = null;
    Stat.canvas?.remove();
    Stat.nodes?.destroy();
    Stat.canvas = Stat.nodes = Stat.values = null;
    // Without this, the time spent hidden would count as one very long frame at the next show.
    Stat.frames.length = 0;
  }

  /** Refreshes the panel of text nodes. */
  static renderInfo(): void {
    // All values share one text node. The line break after each keeps a value on the same line
    // number as its title.
    if (Stat.values) Stat.values.text = Stat._view.map((line) => `${Stat.valueOf(line)}\n`).join("");
  }

  /** Refreshes the panel that has a canvas of its own. */
  static renderInfoPre(): void {
    const pen = Stat.canvas?.getContext("2d");
    if (!pen) return;
    const height = Stat._view.length * LINE;
    pen.font = "14px monospace";
    pen.textBaseline = "middle";
    const from = Stat.titled ? VALUES_AT : 0;
    // The background is translucent, so the old digits must be cleared first or they would show
    // through and the panel would darken with each frame.
    pen.clearRect(from, 0, WIDTH, height);
    pen.fillStyle = "rgba(10, 20, 22, 0.75)";
    pen.fillRect(from, 0, WIDTH, height);
    Stat._view.forEach((line, i) => {
      // The baseline is "middle", so y is the centre of the row: 10 for the first, 30 for the
      // second.
      const y = (i + 0.5) * LINE;
      if (!Stat.titled) {
        pen.fillStyle = "white";
        pen.fillText(line.title, 6, y);
      }
      pen.fillStyle = line.color;
      pen.fillText(Stat.valueOf(line), VALUES_AT, y);
    });
    Stat.titled = true;
  }

  /** @internal */
  static valueOf({ value, units, varying }: Row): string {
    // The cast only satisfies the type checker; value may name other static fields as well.
    return format(varying === 0 ? Stat[value as "drawCall"] : readContext(value, varying), units);
  }

  private static refresh(): void {
    Stat.frames.push(performance.now());
    if (Stat.frames.length > HISTORY) Stat.frames.shift();
    const passed = (Stat.frames.at(-1) ?? 0) - (Stat.frames[0] ?? 0);
    // Intervals divided by the time they took: 60 times spread over 983 ms give 59 * 1000 / 983,
    // shown as 60. A single time spans 0 ms and gives 0.
    Stat._fpsStr = `${passed > 0 ? Math.round(((Stat.frames.length - 1) * 1000) / passed) : 0}`;
    Stat._spriteStr = `${countVisible(Stage.instance)}`;
    Stat.currentMemorySize = 0;
    for (const resource of Resource.live) Stat.currentMemorySize += resource.memorySize;
    if (Stat.canvas) Stat.renderInfoPre();
    else Stat.renderInfo();
    // Zeroed only after the rows are written, so the panel shows what was counted since the
    // previous refresh.
    Stat.drawCall = Stat.shaderCall = Stat.trianglesFaces = 0;
  }

  private static createCanvas(x: number, y: number): void {
    const canvas = document.createElement("canvas");
    canvas.width = WIDTH;
    canvas.height = Stat._view.length * LINE;
    // Without pointer-events:none the canvas would catch clicks meant for the game beneath it.
    canvas.style.cssText = `position:fixed;left:${x}px;top:${y}px;pointer-events:none;z-index:100`;
    document.body.append(canvas);
    Stat.canvas = canvas;
    // A new canvas is blank, so its titles have to be painted again.
    Stat.titled = false;
  }

  private static createText(x: number, y: number): void {
    const panel = new Sprite();
    panel.zOrder = Number.MAX_SAFE_INTEGER;
    panel.graphics.drawRect(0, 0, WIDTH, Stat._view.length * LINE, "rgba(10,20,22,0.75)");
    const [titles, values] = [6, VALUES_AT].map((left) => {
      const text = panel.addChild(new Text());
      text.pos(left, 0);
      text.fontSize = 14;
      text.leading = LINE - 14;
      text.color = "white";
      return text;
    });
    if (titles) titles.text = Stat._view.map(({ title }) => `${title}\n`).join("");
    Stat.values = values ?? null;
    Stat.nodes = Stage.instance.addChild(panel);
    panel.pos(x, y);
  }
}

function readContext(name: string, varying: Varying): unknown {
  const gl = WebGLContext.main;
  if (!gl) return -1;
  // An extension is asked for by its name, a parameter by the number that the context stores under
  // that name. An extension the GPU lacks comes back as null and is shown as "null".
  return varying === 2 ? gl.getExtension(name) : gl.getParameter(gl[name as "VERSION"]);
}

/**
 * Cuts off rather than rounds: 3.338 becomes 3.33.
 */
const twoDecimals = (value: number): string => `${Math.floor(value * 100) / 100}`;

function format(value: unknown, units: Units): string {
  if (units === "M") return `${twoDecimals(Number(value) / MEGA)} M`;
  if (units === "K") return `${twoDecimals(Number(value) / KILO)} K`;
  // Picks the first number of two or more digits, with at most one digit after the point: "WebGL
  // GLSL ES 3.00" becomes "3.0". Text without such a number is shown whole.
  if (units === "string" && typeof value === "string") return /\d+\.?\d/.exec(value)?.[0] ?? value;
  return `${value}`;
}

/**
 * Counts the node itself plus its visible descendants. A hidden child is skipped with everything
 * below it.
 */
function countVisible(node: Node): number {
  let count = 1;
  for (let i = 0; i < node.numChildren; i++) {
    const child = node.getChildAt(i);
    if (child?._view.visible) count += countVisible(child);
  }
  return count;
}

/** Counts draw calls, bound programs and triangles at the context itself; answers how to stop. */
function countCalls(): () => void {
  const gl = WebGLContext.main;
  if (!gl) return () => {};
  const { drawElements, drawArrays, useProgram } = gl;
  const count = (mode: number, vertices: number): void => {
    Stat.drawCall++;
    // Three vertices make a triangle in this mode only, so 36 add 12; strips and fans count as
    // draw calls but add no triangles.
    if (mode === gl.TRIANGLES) Stat.trianglesFaces += vertices / 3;
  };
  gl.drawElements = (mode, vertices, type, offset) => {
    count(mode, vertices);
    // GL functions must run with the context as their this, hence call().
    drawElements.call(gl, mode, vertices, type, offset);
  };
  gl.drawArrays = (mode, first, vertices) => {
    count(mode, vertices);
    drawArrays.call(gl, mode, first, vertices);
  };
  gl.useProgram = (program) => {
    Stat.shaderCall++;
    useProgram.call(gl, program);
  };
  return () => Object.assign(gl, { drawElements, drawArrays, useProgram });
}
