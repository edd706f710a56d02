import { EngineTexture2D } from "../../base/assets/EngineTexture2D";
import { ResoucePriority } from "../../base/assets/ResourcePool";
import { Texture } from "../../engine/resource/Texture";
import { SceneNode } from "../../engine/scene/SceneNode";
import { SceneQuad } from "../../engine/scene/SceneQuad";
import type { MapBlock } from "./mapBlock";
import type { Rect, ViewBounds } from "./ViewBounds";

const JPEG = 2;
const TILE = 512;
const BACKGROUND = { columns: 4, rows: 3 };
/** Whatever has a depth of its own in the world lies above the map. */
const BELOW_ALL = -2;
/** In the map itself, from the distance to what lies on its pictures. */
const BACK = -2;
const PICTURES = -1.5;
const ON_THE_GROUND = -1;

/** A map as it is drawn. */
export interface MapInfo extends Pick<MapBlock, "width" | "height" | "splitWidth" | "splitHeight" | "flags"> {
  /** Names the folder of its pictures. */
  readonly res: number;
  readonly mapId: number;
  /** Its place among the maps of its group. */
  readonly offsetX: number;
  readonly offsetY: number;
  /** Another map of the group draws what lies behind them. */
  readonly single: boolean;
}

interface Tile {
  readonly quad: SceneQuad;
  readonly picture: EngineTexture2D;
}

/**
 * Draws the tiles of one map that can be seen, and no others. A tile whose picture is still on its way shows its part
 * of the small picture of the whole map. Raises "complete" when what lies behind the map is there.
 */
export class TileMap extends SceneNode {
  private info: MapInfo | null = null;
  private small: Texture | null = null;
  private area: Rect = { x: 0, y: 0, width: 0, height: 0 };
  private readonly tiles = new Map<string, Tile>();
  private readonly background = new SceneNode();
  private readonly pieces = new Map<string, EngineTexture2D>();
  /** The size of the view that the background was laid for. */
  private laid = { width: 0, height: 0 };
  private waiting = 0;
  private isComplete = false;

  constructor(private readonly view: ViewBounds) {
    super();
    this.z = BELOW_ALL;
    this.background.z = BACK;
    this.addChild(this.background);
  }

  get mapInfo(): MapInfo | null {
    return this.info;
  }

  setUpMap(info: MapInfo): void {
    this.clear();
    this.info = info;
    this.isComplete = false;
    this.waiting = 1;
    this.update(true);
    this.stepDone();
  }

  /** Follows the view; called whenever it may have moved. */
  update(force = false): void {
    const { info, view } = this;
    if (!info || !(force || view.force)) return;
    if (!info.single) this.layBackground(info);
    const { splitWidth, splitHeight, width, height, offsetX, offsetY } = info;
    const next = view.getViewArea(splitWidth, splitHeight, { x: offsetX, y: offsetY, width, height });
    // A map that the view has left keeps its tiles: the player may come back.
    if (next.width <= 0 || next.height <= 0 || isSame(next, this.area)) return;
    this.area = next;
    this.showTiles(info, next);
  }

  setSmallMapRes(texture: Texture | null): void {
    this.small = texture;
  }

  /** Puts something flat on the ground, below all that stands there. */
  addMonster(node: SceneNode): void {
    node.z = ON_THE_GROUND;
    this.addChild(node);
  }

  close(): void {
    this.clear();
    this.small = null;
  }

  protected override onDestroy(): void {
    this.close();
  }

  private clear(): void {
    for (const tile of this.tiles.values()) release(tile);
    this.tiles.clear();
    for (const piece of this.pieces.values()) piece.destroy();
    this.pieces.clear();
    this.laid = { width: 0, height: 0 };
    this.background.destroyChildren();
    this.area = { x: 0, y: 0, width: 0, height: 0 };
    this.info = null;
  }

  private showTiles(info: MapInfo, { x, y, width, height }: Rect): void {
    const columns = Math.ceil(info.width / info.splitWidth);
    const wanted = new Set<string>();
    for (let row = y; row < y + height; row++) {
      for (let column = x; column < x + width; column++) {
        const kind = info.flags[row * columns + column] ?? 0;
        if (kind === 0) continue;
        const url = `resources/map/${info.res}/main/${row}_${column}.${kind === JPEG ? "jpg" : "png"}`;
        wanted.add(url);
        if (!this.tiles.has(url)) this.tiles.set(url, this.layTile(info, url, column, row));
      }
    }
    for (const [url, tile] of this.tiles) {
      if (wanted.has(url)) continue;
      this.tiles.delete(url);
      release(tile);
    }
  }

  private layTile(info: MapInfo, url: string, column: number, row: number): Tile {
    const { splitWidth, splitHeight } = info;
    const quad = new SceneQuad();
    quad.z = PICTURES;
    quad.setAnchor(0, 0);
    quad.pos(info.offsetX + column * splitWidth, info.offsetY + row * splitHeight);
    quad.setTexture(this.smallPart(info, column, row), splitWidth, splitHeight);
    const picture = EngineTexture2D.load(url, ResoucePriority.PriorityMap, null, true);
    const show = (): void => quad.setTexture(picture.texture, splitWidth, splitHeight);
    if (picture.loaded) show();
    else picture.once("loaded", null, show);
    this.addChild(quad);
    return { quad, picture };
  }

  private smallPart({ width, height, splitWidth, splitHeight }: MapInfo, column: number, row: number): Texture | null {
    const page = this.small?.bitmap;
    if (!page) return null;
    const [across, down] = [page.width / width, page.height / height];
    const region = {
      x: column * splitWidth * across,
      y: row * splitHeight * down,
      width: splitWidth * across,
      height: splitHeight * down,
    };
    return new Texture(page, region);
  }

  /** A picture of the far distance stands still behind the map; of it there is as much as the view shows. */
  private layBackground({ res }: MapInfo): void {
    const { x, y, width, height } = this.view.showArea;
    const { columns, rows } = BACKGROUND;
    this.background.pos(Math.trunc(x + (width - columns * TILE) / 2), Math.trunc(y + (height - rows * TILE) / 2));
    if (width === this.laid.width && height === this.laid.height) return;
    this.laid = { width, height };
    for (const row of middleOf(rows, height)) {
      for (const column of middleOf(columns, width)) {
        const url = `resources/map/${res}/bg/${row}_${column}.jpg`;
        if (!this.pieces.has(url)) this.layPiece(url, column, row);
      }
    }
  }

  private layPiece(url: string, column: number, row: number): void {
    const quad = this.background.addChild(new SceneQuad());
    quad.setAnchor(0, 0);
    quad.pos(column * TILE, row * TILE);
    const piece = EngineTexture2D.load(url, ResoucePriority.PriorityMap, null, true);
    this.pieces.set(url, piece);
    const show = (): void => quad.setTexture(piece.texture);
    if (piece.loaded) {
      show();
      return;
    }
    this.waiting++;
    piece.once("loaded", null, () => {
      show();
      this.stepDone();
    });
    piece.once("error", null, () => this.stepDone());
  }

  /** A view that grows later brings more pieces, but the map is complete already. */
  private stepDone(): void {
    if (--this.waiting > 0 || this.isComplete) return;
    this.isComplete = true;
    this.event("complete");
  }
}

/** The pieces that a view of this length needs, out of a row of so many, around their middle. */
function middleOf(count: number, length: number): number[] {
  const reach = Math.min(count, length / TILE) / 2;
  const first = Math.floor(count / 2 - reach);
  return Array.from({ length: Math.ceil(count / 2 + reach) - first }, (_, i) => first + i);
}

function release({ quad, picture }: Tile): void {
  quad.destroy();
  picture.destroy();
}

const isSame = (a: Rect, b: Rect): boolean =>
  a.x === b.x && a.y === b.y && a.width === b.width && a.height === b.height;
