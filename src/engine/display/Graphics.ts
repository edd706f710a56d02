import { Container, Graphics as Drawing, TilingSprite } from "pixi.js";
import type { Texture } from "../resource/Texture";
import { timer } from "../time/Timer";
import { type ColourValue, toColour } from "./colour";
import type { Node } from "./Node";
import { PictureView } from "./PictureView";

interface Picture {
  readonly kind: "picture";
  readonly texture: Texture;
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
  readonly tiled: boolean;
}

interface Shape {
  readonly kind: "shape";
  readonly right: number;
  readonly bottom: number;
  readonly draw: (drawing: Drawing) => void;
}

/** Cuts off what the commands after it draw, until "restore". */
interface Clip {
  readonly kind: "clip";
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
}

export type Command = Picture | Shape | Clip | { readonly kind: "restore" };

/** What a node draws by itself, below its children: a list of commands that is painted once before the next frame. */
export class Graphics {
  private list: Command[] = [];
  private isShared = false;
  private owner: Node | null = null;
  private content: Container | null = null;

  /** The commands as they stand; a finished list may be shared by several graphics. */
  get cmds(): readonly Command[] {
    return this.list;
  }

  set cmds(value: readonly Command[]) {
    this.list = value as Command[];
    this.isShared = true;
    this.repaint();
  }

  /** Width and height that the commands reach from the origin. */
  get extentX(): number {
    return this.list.reduce((far, command) => Math.max(far, rightOf(command)), 0);
  }

  get extentY(): number {
    return this.list.reduce((far, command) => Math.max(far, bottomOf(command)), 0);
  }

  clear(): void {
    if (this.list.length === 0) return;
    this.list = [];
    this.repaint();
  }

  /** Draws a picture stretched to a rectangle; its own size when none is given. */
  drawTexture(
    texture: Texture,
    x = 0,
    y = 0,
    width: number = texture.sourceWidth,
    height: number = texture.sourceHeight,
  ): void {
    this.add({ kind: "picture", texture, x, y, width, height, tiled: false });
  }

  /** Fills a rectangle with repetitions of a picture. */
  fillTexture(texture: Texture, x: number, y: number, width: number, height: number): void {
    this.add({ kind: "picture", texture, x, y, width, height, tiled: true });
  }

  clipRect(x: number, y: number, width: number, height: number): void {
    this.add({ kind: "clip", x, y, width, height });
  }

  restore(): void {
    this.add({ kind: "restore" });
  }

  drawRect(x: number, y: number, width: number, height: number, fill?: Fill, line?: Fill, lineWidth = 1): void {
    this.shape(x + width, y + height, (g) => g.rect(x, y, width, height), fill, line, lineWidth);
  }

  drawRoundRect(x: number, y: number, width: number, height: number, radius: number, fill?: Fill, line?: Fill): void {
    this.shape(x + width, y + height, (g) => g.roundRect(x, y, width, height, radius), fill, line, 1);
  }

  drawCircle(x: number, y: number, radius: number, fill?: Fill, line?: Fill, lineWidth = 1): void {
    this.shape(x + radius, y + radius, (g) => g.circle(x, y, radius), fill, line, lineWidth);
  }

  /** A piece of a disc from one angle to another, in degrees clockwise from the right. */
  drawPie(x: number, y: number, radius: number, startAngle: number, endAngle: number, fill?: Fill, line?: Fill): void {
    // A path without an area spoils the renderer's buffers for everything that is drawn with it.
    if (startAngle === endAngle) return;
    const [from, to] = [(startAngle * Math.PI) / 180, (endAngle * Math.PI) / 180];
    const pie = (g: Drawing) =>
      g
        .moveTo(x, y)
        .arc(x, y, radius, from, to, to < from)
        .closePath();
    this.shape(x + radius, y + radius, pie, fill, line, 1);
  }

  drawLine(fromX: number, fromY: number, toX: number, toY: number, line: ColourValue, lineWidth = 1): void {
    const path = (g: Drawing) => g.moveTo(fromX, fromY).lineTo(toX, toY);
    this.shape(Math.max(fromX, toX), Math.max(fromY, toY), path, null, line, lineWidth);
  }

  /** A closed figure; the points are pairs of x and y. */
  drawPoly(x: number, y: number, points: readonly number[], fill?: Fill, line?: Fill, lineWidth = 1): void {
    const placed = points.map((value, i) => value + (i % 2 ? y : x));
    const right = Math.max(...placed.filter((_, i) => i % 2 === 0));
    const bottom = Math.max(...placed.filter((_, i) => i % 2 === 1));
    this.shape(right, bottom, (g) => g.poly(placed), fill, line, lineWidth);
  }

  /** Asks for a new painting before the next frame. */
  repaint(): void {
    if (this.owner) timer.callLater(this, this.paint);
  }

  destroy(): void {
    timer.clearOwner(this);
    this.list = [];
    this.attach(null);
  }

  /** @internal Makes a node show these graphics; null takes them off. */
  attach(owner: Node | null): void {
    if (this.owner === owner) return;
    if (this.owner) {
      if (this.owner._view instanceof PictureView) this.owner._view.show(null);
      this.dropContent();
    }
    this.content = null;
    this.owner = owner;
    // Painting runs once a frame: an empty one now would put off the first picture to the next frame.
    if (this.list.length > 0) this.repaint();
  }

  private add(command: Command): void {
    if (this.isShared) this.list = [...this.list];
    this.isShared = false;
    this.list.push(command);
    this.repaint();
  }

  private shape(
    right: number,
    bottom: number,
    path: (drawing: Drawing) => Drawing,
    fill: Fill | undefined,
    line: Fill | undefined,
    lineWidth: number,
  ): void {
    const draw = (drawing: Drawing): void => {
      if (!given(fill) && !given(line)) return;
      path(drawing);
      if (given(fill)) drawing.fill({ color: toColour(fill).rgb, alpha: toColour(fill).alpha });
      if (given(line)) drawing.stroke({ color: toColour(line).rgb, alpha: toColour(line).alpha, width: lineWidth });
    };
    this.add({ kind: "shape", right, bottom, draw });
  }

  private paint(): void {
    const owner = this.owner;
    if (!owner || owner.destroyed) return;
    const view = owner._view;
    const only = this.list.length === 1 ? this.list[0] : undefined;
    if (view instanceof PictureView) {
      if (only?.kind === "picture" && !only.tiled) {
        this.dropContent();
        view.show(only.texture, only.x, only.y, only.width, only.height);
        return;
      }
      view.show(null);
    }
    this.dropContent();
    if (this.list.length === 0) return;
    this.content = new Container();
    paintList(this.content, this.list);
    view.addChildAt(this.content, 0);
    owner._contentCount = 1;
  }

  private dropContent(): void {
    if (!this.content || !this.owner) return;
    this.owner._contentCount = 0;
    // The renderer keeps the shapes of a drawing that doesn't end them itself.
    this.content.destroy({ children: true, context: true });
    this.content = null;
  }
}

type Fill = ColourValue | null;
const given = (value: Fill | undefined): value is ColourValue =>
  value !== null && value !== undefined && value !== "" && value !== "none";

function rightOf(command: Command): number {
  if (command.kind === "shape") return command.right;
  return command.kind === "picture" ? command.x + command.width : 0;
}

function bottomOf(command: Command): number {
  if (command.kind === "shape") return command.bottom;
  return command.kind === "picture" ? command.y + command.height : 0;
}

function paintList(root: Container, list: readonly Command[]): void {
  let into = root;
  let drawing: Drawing | null = null;
  for (const command of list) {
    if (command.kind === "shape") {
      drawing ??= into.addChild(new Drawing());
      command.draw(drawing);
      continue;
    }
    drawing = null;
    if (command.kind === "picture") {
      into.addChild(command.tiled ? tiles(command) : picture(command));
    } else if (command.kind === "clip") {
      const clipped = root.addChild(new Container());
      const mask = clipped.addChild(new Drawing().rect(command.x, command.y, command.width, command.height).fill(0));
      clipped.mask = mask;
      into = clipped;
    } else {
      into = root;
    }
  }
}

function picture({ texture, x, y, width, height }: Picture): PictureView {
  const view = new PictureView();
  view.show(texture, x, y, width, height);
  return view;
}

function tiles({ texture, x, y, width, height }: Picture): TilingSprite {
  const view = new TilingSprite({ texture: texture._drawn, width, height });
  view.position.set(x, y);
  return view;
}
