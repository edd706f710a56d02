import { DataCfg } from "../../modules/config/DataCfg";
import { SceneCfg } from "../../modules/config/SceneCfg";
import { GameCenter } from "../GameCenter";
import { AStar, type Bridge } from "./AStar";
import type { Cell, Path } from "./cells";
import { type Area, cloudSquares, contains } from "./clouds";
import { type MapBlock, mapBlockOf, placeOf } from "./mapBlock";
import { calPassedPoints } from "./smoothPath";

const DEGREES = 180 / Math.PI;
const FAR_NODE = 300;
const BACK_OFF = 5;
const MOST_BACK_OFFS = 501;
const TRIES = 11;

interface Point {
  readonly x: number;
  readonly y: number;
}

/** A map in use: its places, its cells and the ways between them. Pixels run to the right and down. */
export class MapGrid {
  readonly configs = new Map<string, Uint8Array>();
  currentID = 0;
  currentGroupID = 0;
  cols = 0;
  rows = 0;
  cellWidth = 0;
  cellHeight = 0;
  cellHalfWidth = 0;
  cellHalfHeight = 0;
  mapWidth = 0;
  mapHeight = 0;
  mapOffsetX = 0;
  mapOffsetY = 0;
  mapData: Uint8Array = new Uint8Array();
  readonly navigator = new AStar();
  /** Cells of the places that the map names. */
  pathNodes = new Map<number, Cell>();
  pathIds: readonly (readonly number[])[] = [];
  findPathIds: readonly number[] = [];
  filterAreaId = 0;
  /** Map id to what its clouds cover, in cells of the current map. */
  cloudObstacle = new Map<number, Area[]>();
  /** Tells whether a map of a group is open; set by who keeps the unlocked ones. */
  isUnlockMap: (mapId: number) => boolean = () => true;
  /** The closed maps that have barred a way: each is worth a word, not each of its cells. */
  private readonly inTheWay = new Set<number>();
  private spawnIds = new Set<number>();
  private parents = new Map<number, number>();

  init(content: ReadonlyMap<string, Uint8Array>): void {
    this.configs.clear();
    for (const [id, block] of content) this.configs.set(id, block);
    this.navigator.cloudCallBack = this.onCloudCallBack;
  }

  /** The block of a scene's map; null when the start-up file has none. */
  blockOf(sceneId: number): MapBlock | null {
    const bytes = this.configs.get(`${SceneCfg.instance.getCfgById(sceneId)?.res ?? 0}`);
    return bytes ? mapBlockOf(bytes) : null;
  }

  setCurrentMap(sceneId: number): void {
    const block = this.blockOf(sceneId);
    if (!block) throw new Error(`map ${sceneId} has no data`);
    const row = SceneCfg.instance.getCfgById(sceneId);
    const group = SceneCfg.instance.getGroupMapByID(sceneId);
    this.currentID = sceneId;
    this.currentGroupID = group?.groupId ?? 0;
    this.cols = block.cols;
    this.rows = block.rows;
    this.cellWidth = block.cellWidth;
    this.cellHeight = block.cellHeight;
    this.cellHalfWidth = block.cellWidth / 2;
    this.cellHalfHeight = block.cellHeight / 2;
    this.mapWidth = block.width;
    this.mapHeight = block.height;
    this.mapOffsetX = group?.offsetX ?? 0;
    this.mapOffsetY = group?.offsetY ?? 0;
    this.mapData = block.cells;
    this.readNodes(sceneId, block);
    const links = (row?.links ?? []).map(
      ([sourX = 0, sourY = 0, desX = 0, desY = 0]): Bridge => ({ sourX, sourY, desX, desY }),
    );
    this.navigator.reset(block.cells, block.width, block.height, block.cellWidth, block.cellHeight, links);
    this.cloudObstacle.clear();
    this.inTheWay.clear();
    const maps = SceneCfg.instance.getGroupMaps(this.currentGroupID).map(({ mapId }) => mapId);
    for (const id of maps.length > 0 ? maps : [sceneId]) this.setCloudObstacle(id);
  }

  setFilterAreaId(id: number): void {
    this.filterAreaId = id;
  }

  // ---- places and distances

  getPosition(x: number, y: number, out: Cell = { x: 0, y: 0 }): Cell {
    out.x = Math.floor((x - this.mapOffsetX) / this.cellWidth);
    out.y = Math.floor((y - this.mapOffsetY) / this.cellHeight);
    return out;
  }

  /** The middle of a cell. */
  getRealPosition(column: number, row: number, out: Cell = { x: 0, y: 0 }): Cell {
    out.x = column * this.cellWidth + this.cellHalfWidth + this.mapOffsetX;
    out.y = row * this.cellHeight + this.cellHalfHeight + this.mapOffsetY;
    return out;
  }

  getPosValue(pixels: number): number {
    return Math.floor(pixels / this.cellWidth);
  }

  checkPos({ x, y }: Cell): boolean {
    return x >= 0 && y >= 0 && x < this.cols && y < this.rows;
  }

  testDistance(x1: number, y1: number, x2: number, y2: number, radius: number): boolean {
    return (x1 - x2) ** 2 + (y1 - y2) ** 2 <= radius ** 2;
  }

  /** Pixels between the middles of two cells. */
  calcDistance(a: Cell, b: Cell): number {
    return Math.hypot((a.x - b.x) * this.cellWidth, (a.y - b.y) * this.cellHeight);
  }

  calcPathDistance(path: Path): number {
    let length = 0;
    for (let i = 1; i < path.length; i++) {
      const [a, b] = [path[i - 1] as Cell, path[i] as Cell];
      const dx = (b.x - a.x) * this.cellWidth + this.cellHalfWidth;
      const dy = (b.y - a.y) * this.cellHeight + this.cellHalfHeight;
      length += Math.hypot(dx, dy);
    }
    return length;
  }

  /** Degrees clockwise from east, for a step whose y runs up. */
  getAngle(dx: number, dy: number): number {
    return this.getDegree(Math.atan2(-dy, dx));
  }

  getDegree(radians: number): number {
    return radians * DEGREES;
  }

  /** A place around a middle; the angle runs from east upwards. */
  calculateCoordinate({ x, y }: Point, radius: number, angle: number): Cell {
    return { x: x + Math.cos(angle / DEGREES) * radius, y: y + Math.sin(angle / DEGREES) * radius };
  }

  /** A cell around a middle where no player stands, on the side from which the walker comes. */
  calculateCoordinateByXY(center: Point, radius: number, posx: number, posy: number): Cell {
    const angle = -this.getAngle(posx - center.x, posy - center.y);
    const from = angle < -90 ? -180 : angle < 0 ? -90 : angle <= 90 ? 0 : 90;
    let cell: Cell = { x: 0, y: 0 };
    for (let i = 0; i < TRIES; i++) {
      const { x, y } = this.calculateCoordinate(center, radius, from + Math.floor(Math.random() * 91));
      cell = this.getPosition(x, -y);
      if (this.isCanMove(cell.x, cell.y) && !GameCenter.instance.existPlayer(cell.x, cell.y)) return cell;
    }
    return cell;
  }

  // ---- cells

  isCanMove(column: number, row: number, motion = 5, auth = 0): boolean {
    if (column < 0 || row < 0 || column >= this.cols || row >= this.rows) return false;
    const value = this.mapData[row * this.cols + column] as number;
    const area = (value & 112) >> 4;
    if (this.filterAreaId > 0 && area === this.filterAreaId) return false;
    return area <= motion && (value & 15) <= auth;
  }

  isInArea(column: number, row: number, area: number): boolean {
    return (this.cellAt(column, row) & 112) >> 4 === area;
  }

  /** Whether a role on that cell is in full sight: not below a roof or a tree. */
  isOpaqueArea(column: number, row: number): boolean {
    return (this.cellAt(column, row) & 128) === 0;
  }

  /** Pulls an aim back along its line to the start until it lies on the map; y runs up. */
  getCanMovePos(startX: number, startY: number, endX: number, endY: number): Cell | null {
    const [backX, backY] = [startX - endX, startY - endY];
    const length = Math.hypot(backX, backY);
    const cell = { x: 0, y: 0 };
    for (let i = 0; i <= MOST_BACK_OFFS; i++) {
      const share = length > 0 ? Math.min(1, (i * BACK_OFF) / length) : 0;
      const aim = { x: endX + backX * share, y: endY + backY * share };
      if (this.checkPos(this.getPosition(aim.x, -aim.y, cell))) return aim;
      if (share === 1) break;
    }
    return null;
  }

  /** Whether a point lies in a polygon or on its border. */
  rayCasting([x = 0, y = 0]: readonly number[], polygon: readonly (readonly number[])[]): boolean {
    let inside = false;
    for (const [i, [ix = 0, iy = 0]] of polygon.entries()) {
      const [jx = 0, jy = 0] = polygon.at(i - 1) ?? [];
      if ((ix === x && iy === y) || (jx === x && jy === y)) return true;
      if (iy === jy && iy === y && (x - ix) * (x - jx) < 0) return true;
      if ((iy < y && y <= jy) || (iy >= y && y > jy)) {
        const crossing = ix + ((y - iy) * (jx - ix)) / (jy - iy);
        if (crossing === x) return true;
        if (crossing > x) inside = !inside;
      }
    }
    return inside;
  }

  // ---- named places

  getPathNode(id: number): Cell | undefined {
    return this.pathNodes.get(id);
  }

  isSpawnPoint(id: number): boolean {
    return this.spawnIds.has(id);
  }

  /** The nearest spawn point; -2 and the cell itself when all are far away. */
  nearbyPathNode(cell: Cell, returnNearPt = true): [id: number, cell: Cell] {
    const spawns = [...this.pathNodes].filter(([id]) => this.spawnIds.has(id)).sort(([a], [b]) => a - b);
    const { id, place, distance } = nearest(this, cell, spawns);
    if (returnNearPt && distance > FAR_NODE) return [-2, { ...cell }];
    return [id, { ...place }];
  }

  nearbyPathIdNode(cell: Cell): [id: number, cell: Cell] {
    const nodes = this.pathIds.flatMap(([id = 0]): [number, Cell][] => {
      const place = this.pathNodes.get(id);
      if (!place) console.error("map_path表中配置的点未在map文件中找到.", id);
      return place ? [[id, place]] : [];
    });
    const { id, place } = nearest(this, cell, nodes);
    return [id, { ...place }];
  }

  /** The nodes above a node, the nearest first, up to its node of the main chain. */
  getParentPaths(id: number): number[] {
    const above: number[] = [];
    for (let parent = this.parents.get(id); parent !== undefined; parent = this.parents.get(parent)) {
      above.push(parent);
    }
    return above;
  }

  getPaths(curID: number, targetID: number): number[] {
    const chain = this.findPathIds;
    if (chain.length < 2) return [targetID];
    const [up, down] = [this.getParentPaths(curID), this.getParentPaths(targetID)];
    const [from, to] = [chain.indexOf(up.at(-1) ?? curID), chain.indexOf(down.at(-1) ?? targetID)];
    const run = chain.slice(Math.min(from, to), Math.max(from, to) + 1);
    if (from > to) run.reverse();
    return [
      ...(up.length > 0 ? [curID, ...up.slice(0, -1)] : []),
      ...run,
      ...(down.length > 0 ? [...down.slice(0, -1).reverse(), targetID] : []),
    ];
  }

  findNextPathNode(id: number): [id: number, cell: Cell] | null {
    const next = this.randomNext(id);
    const cell = next === undefined ? undefined : this.pathNodes.get(next);
    return next !== undefined && cell ? [next, cell] : null;
  }

  /** A neighbour to walk to, and the places on the way. */
  findNextPathNodeSmooth(curId: number): [target: number, way: Path, cell: Cell] | null {
    const next = curId === -1 ? null : this.findNextPathNode(curId);
    if (!next) return null;
    const [target, cell] = next;
    const places = this.getPaths(curId, target)
      .slice(1)
      .map((id) => this.pathNodes.get(id));
    if (places.some((place) => !place)) return null;
    return [target, (places as Cell[]).map((place) => ({ ...place })).reverse(), cell];
  }

  // ---- ways

  /** Nothing when an end lies outside the map. */
  findPath(
    start: Cell,
    end: Cell,
    motion = 5,
    auth = 0,
    result: Path | null = null,
    smooth = true,
    checkCloud = false,
  ): Path | null {
    if (!this.checkPos(start) || !this.checkPos(end)) return null;
    const { navigator, filterAreaId } = this;
    const path = navigator.find(start.x, start.y, end.x, end.y, motion, auth, result, filterAreaId, checkCloud);
    return smooth ? this.smoothPathEx(start.x, start.y, path, checkCloud) : path;
  }

  /** Takes the detours out of a path. The ends of links stay: they can't be walked past. */
  smoothPathEx(startX: number, startY: number, path: Path, checkCloud = false): Path {
    const isFree = (column: number, row: number): boolean =>
      this.isCanMove(column, row) && !(checkCloud && this.onCloudCallBack(column, row));
    return calPassedPoints(startX, startY, path, isFree, (cell) => this.navigator.isNeedKeep(cell));
  }

  /** Whether the clouds of a map that is still closed lie over the cell. */
  readonly onCloudCallBack = (column: number, row: number): boolean => {
    for (const [mapId, areas] of this.cloudObstacle) {
      if (!areas.some((area) => contains(area, column, row)) || this.isUnlockMap(mapId)) continue;
      if (!this.inTheWay.has(mapId)) console.warn(mapId, "有云层遮挡！！");
      this.inTheWay.add(mapId);
      return true;
    }
    return false;
  };

  /** What the clouds of a map of the group cover on the current one. */
  private setCloudObstacle(mapId: number): void {
    const block = this.blockOf(mapId);
    const group = SceneCfg.instance.getGroupMapByID(mapId);
    if (!block || block.clouds.length === 0) return;
    const { cellWidth, cellHeight } = block;
    const [offsetX, offsetY] = [group?.offsetX ?? 0, group?.offsetY ?? 0];
    const areas = cloudSquares(block).flatMap(({ x, y, width, height }) => {
      const from = this.getPosition(x * cellWidth + offsetX, y * cellHeight + offsetY);
      const to = this.getPosition((x + width) * cellWidth + offsetX, (y + height) * cellHeight + offsetY);
      const [left, right] = [from.x, to.x].map((column) => Math.max(0, Math.min(this.cols, column))) as [
        number,
        number,
      ];
      const covered = { x: left, y: from.y, width: right - left, height: to.y - from.y };
      return covered.width > 0 && covered.height > 0 ? [covered] : [];
    });
    this.cloudObstacle.set(mapId, areas);
  }

  private readNodes(sceneId: number, { spawnPoints, pathNodes, cols }: MapBlock): void {
    const places = [...spawnPoints, ...pathNodes].map((place) => [place.id, placeOf(place, cols)] as const);
    this.pathNodes = new Map(places);
    this.spawnIds = new Set(spawnPoints.map(({ id }) => id));
    const row = DataCfg.getCfgById("map_path", sceneId);
    this.pathIds = row?.rows ?? [];
    this.findPathIds = row?.chain ?? [];
    this.parents = parentsOf(this.findPathIds, this.pathIds);
  }

  private randomNext(id: number): number | undefined {
    const next = this.pathIds.find(([first]) => first === id)?.slice(1) ?? [];
    return next[Math.floor(Math.random() * next.length)];
  }

  private cellAt(column: number, row: number): number {
    return this.checkPos({ x: column, y: row }) ? (this.mapData[row * this.cols + column] as number) : 0;
  }
}

/** The map that the player is on. */
export const MapUtils = new MapGrid();

function nearest(
  grid: MapGrid,
  cell: Cell,
  nodes: readonly (readonly [number, Cell])[],
): { readonly id: number; readonly place: Cell; readonly distance: number } {
  let best = { id: -1, place: { x: 0, y: 0 }, distance: Number.POSITIVE_INFINITY };
  for (const [id, place] of nodes) {
    const distance = grid.calcDistance(place, cell);
    if (distance < best.distance) best = { id, place, distance };
  }
  return best;
}

/** Every node hangs below the one from which the links first reach it. */
function parentsOf(chain: readonly number[], links: readonly (readonly number[])[]): Map<number, number> {
  const parents = new Map<number, number>();
  const known = new Set(chain);
  const waiting = [...chain];
  for (let node = waiting.shift(); node !== undefined; node = waiting.shift()) {
    for (const next of links.find(([id]) => id === node)?.slice(1) ?? []) {
      if (known.has(next)) continue;
      known.add(next);
      parents.set(next, node);
      waiting.push(next);
    }
  }
  return parents;
}
