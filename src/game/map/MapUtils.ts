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

/** The map that the player is on: its places, its cells and the ways between them. Pixels run to the right and down. */
export class MapUtils {
  static readonly configs = new Map<string, Uint8Array>();
  static currentID = 0;
  static currentGroupID = 0;
  static cols = 0;
  static rows = 0;
  static cellWidth = 0;
  static cellHeight = 0;
  static cellHalfWidth = 0;
  static cellHalfHeight = 0;
  static mapWidth = 0;
  static mapHeight = 0;
  static mapOffsetX = 0;
  static mapOffsetY = 0;
  static mapData: Uint8Array = new Uint8Array();
  static readonly navigator = new AStar();
  /** Cells of the places that the map names. */
  static pathNodes = new Map<number, Cell>();
  static pathIds: readonly (readonly number[])[] = [];
  static findPathIds: readonly number[] = [];
  static filterAreaId = 0;
  /** Map id to what its clouds cover, in cells of the current map. */
  static cloudObstacle = new Map<number, Area[]>();
  /** Tells whether a map of a group is open; set by who keeps the unlocked ones. */
  static isUnlockMap: (mapId: number) => boolean = () => true;
  /** The closed maps that have barred a way: each is worth a word, not each of its cells. */
  private static readonly inTheWay = new Set<number>();
  private static spawnIds = new Set<number>();
  private static parents = new Map<number, number>();

  static init(content: ReadonlyMap<string, Uint8Array>): void {
    MapUtils.configs.clear();
    for (const [id, block] of content) MapUtils.configs.set(id, block);
    MapUtils.navigator.cloudCallBack = MapUtils.onCloudCallBack;
  }

  /** The block of a scene's map; null when the start-up file has none. */
  static blockOf(sceneId: number): MapBlock | null {
    const bytes = MapUtils.configs.get(`${SceneCfg.instance.getCfgById(sceneId)?.res ?? 0}`);
    return bytes ? mapBlockOf(bytes) : null;
  }

  static setCurrentMap(sceneId: number): void {
    const block = MapUtils.blockOf(sceneId);
    if (!block) throw new Error(`map ${sceneId} has no data`);
    const row = SceneCfg.instance.getCfgById(sceneId);
    const group = SceneCfg.instance.getGroupMapByID(sceneId);
    MapUtils.currentID = sceneId;
    MapUtils.currentGroupID = group?.groupId ?? 0;
    MapUtils.cols = block.cols;
    MapUtils.rows = block.rows;
    MapUtils.cellWidth = block.cellWidth;
    MapUtils.cellHeight = block.cellHeight;
    MapUtils.cellHalfWidth = block.cellWidth / 2;
    MapUtils.cellHalfHeight = block.cellHeight / 2;
    MapUtils.mapWidth = block.width;
    MapUtils.mapHeight = block.height;
    MapUtils.mapOffsetX = group?.offsetX ?? 0;
    MapUtils.mapOffsetY = group?.offsetY ?? 0;
    MapUtils.mapData = block.cells;
    MapUtils.readNodes(sceneId, block);
    const links = (row?.links ?? []).map(
      ([sourX = 0, sourY = 0, desX = 0, desY = 0]): Bridge => ({ sourX, sourY, desX, desY }),
    );
    MapUtils.navigator.reset(block.cells, block.width, block.height, block.cellWidth, block.cellHeight, links);
    MapUtils.cloudObstacle.clear();
    MapUtils.inTheWay.clear();
    const maps = SceneCfg.instance.getGroupMaps(MapUtils.currentGroupID).map(({ mapId }) => mapId);
    for (const id of maps.length > 0 ? maps : [sceneId]) MapUtils.setCloudObstacle(id);
  }

  static setFilterAreaId(id: number): void {
    MapUtils.filterAreaId = id;
  }

  // ---- places and distances

  static getPosition(x: number, y: number, out: Cell = { x: 0, y: 0 }): Cell {
    out.x = Math.floor((x - MapUtils.mapOffsetX) / MapUtils.cellWidth);
    out.y = Math.floor((y - MapUtils.mapOffsetY) / MapUtils.cellHeight);
    return out;
  }

  /** The middle of a cell. */
  static getRealPosition(column: number, row: number, out: Cell = { x: 0, y: 0 }): Cell {
    out.x = column * MapUtils.cellWidth + MapUtils.cellHalfWidth + MapUtils.mapOffsetX;
    out.y = row * MapUtils.cellHeight + MapUtils.cellHalfHeight + MapUtils.mapOffsetY;
    return out;
  }

  static getPosValue(pixels: number): number {
    return Math.floor(pixels / MapUtils.cellWidth);
  }

  static checkPos({ x, y }: Cell): boolean {
    return x >= 0 && y >= 0 && x < MapUtils.cols && y < MapUtils.rows;
  }

  static testDistance(x1: number, y1: number, x2: number, y2: number, radius: number): boolean {
    return (x1 - x2) ** 2 + (y1 - y2) ** 2 <= radius ** 2;
  }

  /** Pixels between the middles of two cells. */
  static calcDistance(a: Cell, b: Cell): number {
    return Math.hypot((a.x - b.x) * MapUtils.cellWidth, (a.y - b.y) * MapUtils.cellHeight);
  }

  static calcPathDistance(path: Path): number {
    let length = 0;
    for (let i = 1; i < path.length; i++) {
      const [a, b] = [path[i - 1] as Cell, path[i] as Cell];
      const dx = (b.x - a.x) * MapUtils.cellWidth + MapUtils.cellHalfWidth;
      const dy = (b.y - a.y) * MapUtils.cellHeight + MapUtils.cellHalfHeight;
      length += Math.hypot(dx, dy);
    }
    return length;
  }

  /** Degrees clockwise from east, for a step whose y runs up. */
  static getAngle(dx: number, dy: number): number {
    return MapUtils.getDegree(Math.atan2(-dy, dx));
  }

  static getDegree(radians: number): number {
    return radians * DEGREES;
  }

  /** A place around a middle; the angle runs from east upwards. */
  static calculateCoordinate({ x, y }: Point, radius: number, angle: number): Cell {
    return { x: x + Math.cos(angle / DEGREES) * radius, y: y + Math.sin(angle / DEGREES) * radius };
  }

  /** A cell around a middle where no player stands, on the side from which the walker comes. */
  static calculateCoordinateByXY(center: Point, radius: number, posx: number, posy: number): Cell {
    const angle = -MapUtils.getAngle(posx - center.x, posy - center.y);
    const from = angle < -90 ? -180 : angle < 0 ? -90 : angle <= 90 ? 0 : 90;
    let cell: Cell = { x: 0, y: 0 };
    for (let i = 0; i < TRIES; i++) {
      const { x, y } = MapUtils.calculateCoordinate(center, radius, from + Math.floor(Math.random() * 91));
      cell = MapUtils.getPosition(x, -y);
      if (MapUtils.isCanMove(cell.x, cell.y) && !GameCenter.instance.existPlayer(cell.x, cell.y)) return cell;
    }
    return cell;
  }

  // ---- cells

  static isCanMove(column: number, row: number, motion = 5, auth = 0): boolean {
    if (column < 0 || row < 0 || column >= MapUtils.cols || row >= MapUtils.rows) return false;
    const value = MapUtils.mapData[row * MapUtils.cols + column] as number;
    const area = (value & 112) >> 4;
    if (MapUtils.filterAreaId > 0 && area === MapUtils.filterAreaId) return false;
    return area <= motion && (value & 15) <= auth;
  }

  static isInArea(column: number, row: number, area: number): boolean {
    return (MapUtils.cellAt(column, row) & 112) >> 4 === area;
  }

  /** Whether a role on that cell is in full sight: not below a roof or a tree. */
  static isOpaqueArea(column: number, row: number): boolean {
    return (MapUtils.cellAt(column, row) & 128) === 0;
  }

  /** Pulls an aim back along its line to the start until it lies on the map; y runs up. */
  static getCanMovePos(startX: number, startY: number, endX: number, endY: number): Cell | null {
    const [backX, backY] = [startX - endX, startY - endY];
    const length = Math.hypot(backX, backY);
    const cell = { x: 0, y: 0 };
    for (let i = 0; i <= MOST_BACK_OFFS; i++) {
      const share = length > 0 ? Math.min(1, (i * BACK_OFF) / length) : 0;
      const aim = { x: endX + backX * share, y: endY + backY * share };
      if (MapUtils.checkPos(MapUtils.getPosition(aim.x, -aim.y, cell))) return aim;
      if (share === 1) break;
    }
    return null;
  }

  /** Whether a point lies in a polygon or on its border. */
  static rayCasting([x = 0, y = 0]: readonly number[], polygon: readonly (readonly number[])[]): boolean {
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

  static getPathNode(id: number): Cell | undefined {
    return MapUtils.pathNodes.get(id);
  }

  static isSpawnPoint(id: number): boolean {
    return MapUtils.spawnIds.has(id);
  }

  /** The nearest spawn point; -2 and the cell itself when all are far away. */
  static nearbyPathNode(cell: Cell, returnNearPt = true): [id: number, cell: Cell] {
    const spawns = [...MapUtils.pathNodes].filter(([id]) => MapUtils.spawnIds.has(id)).sort(([a], [b]) => a - b);
    const { id, place, distance } = nearest(cell, spawns);
    if (returnNearPt && distance > FAR_NODE) return [-2, { ...cell }];
    return [id, { ...place }];
  }

  static nearbyPathIdNode(cell: Cell): [id: number, cell: Cell] {
    const nodes = MapUtils.pathIds.flatMap(([id = 0]): [number, Cell][] => {
      const place = MapUtils.pathNodes.get(id);
      if (!place) console.error("map_path表中配置的点未在map文件中找到.", id);
      return place ? [[id, place]] : [];
    });
    const { id, place } = nearest(cell, nodes);
    return [id, { ...place }];
  }

  /** The nodes above a node, the nearest first, up to its node of the main chain. */
  static getParentPaths(id: number): number[] {
    const above: number[] = [];
    for (let parent = MapUtils.parents.get(id); parent !== undefined; parent = MapUtils.parents.get(parent)) {
      above.push(parent);
    }
    return above;
  }

  static getPaths(curID: number, targetID: number): number[] {
    const chain = MapUtils.findPathIds;
    if (chain.length < 2) return [targetID];
    const [up, down] = [MapUtils.getParentPaths(curID), MapUtils.getParentPaths(targetID)];
    const [from, to] = [chain.indexOf(up.at(-1) ?? curID), chain.indexOf(down.at(-1) ?? targetID)];
    const run = chain.slice(Math.min(from, to), Math.max(from, to) + 1);
    if (from > to) run.reverse();
    return [
      ...(up.length > 0 ? [curID, ...up.slice(0, -1)] : []),
      ...run,
      ...(down.length > 0 ? [...down.slice(0, -1).reverse(), targetID] : []),
    ];
  }

  static findNextPathNode(id: number): [id: number, cell: Cell] | null {
    const next = MapUtils.randomNext(id);
    const cell = next === undefined ? undefined : MapUtils.pathNodes.get(next);
    return next !== undefined && cell ? [next, cell] : null;
  }

  /** A neighbour to walk to, and the places on the way. */
  static findNextPathNodeSmooth(curId: number): [target: number, way: Path, cell: Cell] | null {
    const next = curId === -1 ? null : MapUtils.findNextPathNode(curId);
    if (!next) return null;
    const [target, cell] = next;
    const places = MapUtils.getPaths(curId, target)
      .slice(1)
      .map((id) => MapUtils.pathNodes.get(id));
    if (places.some((place) => !place)) return null;
    return [target, (places as Cell[]).map((place) => ({ ...place })).reverse(), cell];
  }

  // ---- ways

  /** Nothing when an end lies outside the map. */
  static findPath(
    start: Cell,
    end: Cell,
    motion = 5,
    auth = 0,
    result: Path | null = null,
    smooth = true,
    checkCloud = false,
  ): Path | null {
    if (!MapUtils.checkPos(start) || !MapUtils.checkPos(end)) return null;
    const { navigator, filterAreaId } = MapUtils;
    const path = navigator.find(start.x, start.y, end.x, end.y, motion, auth, result, filterAreaId, checkCloud);
    return smooth ? MapUtils.smoothPathEx(start.x, start.y, path, checkCloud) : path;
  }

  /** Takes the detours out of a path. The ends of links stay: they can't be walked past. */
  static smoothPathEx(startX: number, startY: number, path: Path, checkCloud = false): Path {
    const isFree = (column: number, row: number): boolean =>
      MapUtils.isCanMove(column, row) && !(checkCloud && MapUtils.onCloudCallBack(column, row));
    return calPassedPoints(startX, startY, path, isFree, (cell) => MapUtils.navigator.isNeedKeep(cell));
  }

  /** Whether the clouds of a map that is still closed lie over the cell. */
  static readonly onCloudCallBack = (column: number, row: number): boolean => {
    for (const [mapId, areas] of MapUtils.cloudObstacle) {
      if (!areas.some((area) => contains(area, column, row)) || MapUtils.isUnlockMap(mapId)) continue;
      if (!MapUtils.inTheWay.has(mapId)) console.warn(mapId, "有云层遮挡！！");
      MapUtils.inTheWay.add(mapId);
      return true;
    }
    return false;
  };

  /** What the clouds of a map of the group cover on the current one. */
  private static setCloudObstacle(mapId: number): void {
    const block = MapUtils.blockOf(mapId);
    const group = SceneCfg.instance.getGroupMapByID(mapId);
    if (!block || block.clouds.length === 0) return;
    const { cellWidth, cellHeight } = block;
    const [offsetX, offsetY] = [group?.offsetX ?? 0, group?.offsetY ?? 0];
    const areas = cloudSquares(block).flatMap(({ x, y, width, height }) => {
      const from = MapUtils.getPosition(x * cellWidth + offsetX, y * cellHeight + offsetY);
      const to = MapUtils.getPosition((x + width) * cellWidth + offsetX, (y + height) * cellHeight + offsetY);
      const [left, right] = [from.x, to.x].map((column) => Math.max(0, Math.min(MapUtils.cols, column))) as [
        number,
        number,
      ];
      const covered = { x: left, y: from.y, width: right - left, height: to.y - from.y };
      return covered.width > 0 && covered.height > 0 ? [covered] : [];
    });
    MapUtils.cloudObstacle.set(mapId, areas);
  }

  private static readNodes(sceneId: number, { spawnPoints, pathNodes, cols }: MapBlock): void {
    const places = [...spawnPoints, ...pathNodes].map((place) => [place.id, placeOf(place, cols)] as const);
    MapUtils.pathNodes = new Map(places);
    MapUtils.spawnIds = new Set(spawnPoints.map(({ id }) => id));
    const row = DataCfg.getCfgById("map_path", sceneId);
    MapUtils.pathIds = row?.rows ?? [];
    MapUtils.findPathIds = row?.chain ?? [];
    MapUtils.parents = parentsOf(MapUtils.findPathIds, MapUtils.pathIds);
  }

  private static randomNext(id: number): number | undefined {
    const next = MapUtils.pathIds.find(([first]) => first === id)?.slice(1) ?? [];
    return next[Math.floor(Math.random() * next.length)];
  }

  private static cellAt(column: number, row: number): number {
    return MapUtils.checkPos({ x: column, y: row }) ? (MapUtils.mapData[row * MapUtils.cols + column] as number) : 0;
  }
}

function nearest(
  cell: Cell,
  nodes: readonly (readonly [number, Cell])[],
): { readonly id: number; readonly place: Cell; readonly distance: number } {
  let best = { id: -1, place: { x: 0, y: 0 }, distance: Number.POSITIVE_INFINITY };
  for (const [id, place] of nodes) {
    const distance = MapUtils.calcDistance(place, cell);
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
