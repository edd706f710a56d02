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
const BACK = -2;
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
  private pieces: EngineTexture2D[] = [];
  private waiting = 0;

  constructor(private readonly view: ViewBounds) {
    super();
    this.z = 0;
    this.background.z = BACK;
    this.addChild(this.background);
  }

  get mapInfo(): MapInfo | null {
    return this.info;
  }

  setUpMap(info: MapInfo): void {
    this.close();
    this.info = info;
    this.waiting = 1;
    if (!info.single) this.layBackground(info);
    this.update(true);
    this.stepDone();
  }

  /** Follows the view; called whenever it may have moved. */
  update(force = false): void {
    const { info, view } = this;
    if (!info || !(force || view.force)) return;
    const { x, y } = view.showArea;
    this.background.pos(x, y);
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
    for (const tile of this.tiles.values()) release(tile);
    this.tiles.clear();
    for (const piece of this.pieces.splice(0)) piece.destroy();
    while (this.background.numChildren > 0) this.background.getChildAt(0)?.destroy();
    this.area = { x: 0, y: 0, width: 0, height: 0 };
    this.small = null;
    this.info = null;
  }

  protected override onDestroy(): void {
    this.close();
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

  /** A picture of the far distance stands still behind the map. */
  private layBackground({ res }: MapInfo): void {
    for (let row = 0; row < BACKGROUND.rows; row++) {
      for (let column = 0; column < BACKGROUND.columns; column++) {
        const quad = new SceneQuad();
        quad.setAnchor(0, 0);
        quad.pos(column * TILE, row * TILE);
        this.background.addChild(quad);
        const piece = EngineTexture2D.load(
          `resources/map/${res}/bg/${row}_${column}.jpg`,
          ResoucePriority.PriorityMap,
          null,
          true,
        );
        this.pieces.push(piece);
        if (piece.loaded) {
          quad.setTexture(piece.texture);
          continue;
        }
        this.waiting++;
        piece.once("loaded", null, () => {
          quad.setTexture(piece.texture);
          this.stepDone();
        });
        piece.once("error", null, () => this.stepDone());
      }
    }
  }

  private stepDone(): void {
    if (--this.waiting === 0) this.event("complete");
  }
}

function release({ quad, picture }: Tile): void {
  quad.destroy();
  picture.destroy();
}

const isSame = (a: Rect, b: Rect): boolean =>
  a.x === b.x && a.y === b.y && a.width === b.width && a.height === b.height;
