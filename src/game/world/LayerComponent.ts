/*
 * Builds the maps of a scene and holds the layers that lie above them, all as children of the
 * camera's sprite. On enterScene, loadMap drops the old maps, sets the bounds of the view, chooses
 * a first place to look at and makes a TileMap for each map of the group. When the last one is
 * complete, it publishes loadMapComplete. Later, update redraws the maps whenever the view asks
 * for it.
 */
import { EngineTexture2D } from "../../base/assets/EngineTexture2D";
import { ResoucePriority } from "../../base/assets/ResourcePool";
import { showProgress, tellHost } from "../../base/platform/pageGlobals";
import type { Sprite } from "../../engine/display/Sprite";
import { SceneNode } from "../../engine/scene/SceneNode";
import { Stage } from "../../engine/stage/Stage";
import { SceneCfg } from "../../modules/config/SceneCfg";
import type { Entity } from "../entity/Entity";
import { EntityComponent } from "../entity/EntityComponent";
import { cellOf } from "../map/cells";
import { type MapGrid, MapUtils } from "../map/MapUtils";
import { type MapInfo, TileMap } from "../map/TileMap";
import type { CameraComponent } from "./CameraComponent";

/** Bullets fly above everything that stands. */
const FOREGROUND = 1e9;

/** What lies in the world: the map, and above it all layers in one order of depth. */
export class LayerComponent extends EntityComponent {
  readonly foregroundLayer = new SceneNode();
  private maps: TileMap[] = [];
  private group = 0;
  private smallMaps: EngineTexture2D[] = [];

  constructor(
    owner: Entity,
    private readonly camera: CameraComponent,
    parent: Sprite = Stage.instance,
    private readonly grid = MapUtils,
    /** Nothing lies behind the map. */
    private readonly isBare = false,
  ) {
    super(owner);
    this.foregroundLayer.z = FOREGROUND;
    camera.sprite.addChild(this.foregroundLayer);
    parent.addChildAt(camera.sprite, 0);
  }

  override setup(): void {
    this.owner.on("addToLayer", this, this.addToLayer);
    this.owner.on("enterScene", this, this.loadMap);
  }

  override destory(): void {
    this.close();
    this.camera.sprite.destroy();
  }

  /** The map that the player is on. */
  get layer(): TileMap | undefined {
    // Falls back on the first map when the current one isn't among those built.
    return this.maps.find(({ mapInfo }) => mapInfo?.mapId === this.grid.currentID) ?? this.maps[0];
  }

  override update(): void {
    const { view } = this.camera;
    if (!view.force) return;
    for (const map of this.maps) map.update();
    // All maps share this view, so the flag may fall only after the last of them has been updated.
    view.force = false;
  }

  private addToLayer(layer: number, node: SceneNode): void {
    node.layer = layer;
    this.camera.sprite.addChild(node);
  }

  /** From map to map of one group nothing is loaded: they lie there already. */
  private loadMap(mapId: number): void {
    // Must come first: currentGroupID is read right after it to tell whether the group changes.
    this.grid.setCurrentMap(mapId);
    if (this.group > 0 && this.group === this.grid.currentGroupID) {
      this.owner.publish("loadMapComplete");
      return;
    }
    this.close();
    this.group = this.grid.currentGroupID;
    // A map without a group, where the number is 0, is loaded alone.
    const ids = this.group > 0 ? SceneCfg.instance.getGroupMaps(this.group).map((row) => row.mapId) : [mapId];
    // Maps without data drop out here. Unless the component is bare, only the first id gets single
    // as false.
    const infos = ids.flatMap((id, i) => infoOf(this.grid, id, this.isBare || i > 0) ?? []);
    const right = Math.max(...infos.map(({ offsetX, width }) => offsetX + width));
    const bottom = Math.max(...infos.map(({ offsetY, height }) => offsetY + height));
    const left = Math.min(...infos.map(({ offsetX }) => offsetX));
    const top = Math.min(...infos.map(({ offsetY }) => offsetY));
    // The view spans all maps together: two of width 1000 at offsets 0 and 1000 give x 0 and width
    // 2000.
    this.camera.view.reset({ x: left, y: top, width: right - left, height: bottom - top });
    this.lookAtStart(mapId);
    let missing = infos.length;
    const all = missing;
    for (const info of infos) {
      const map = new TileMap(this.camera.view);
      this.maps.push(map);
      this.camera.sprite.addChild(map);
      // Listens before setUpMap is called, since a small picture that is already loaded leads
      // there at once. Of four maps, the first to be complete shows a progress of 0.25.
      map.once("complete", null, () => {
        missing--;
        showProgress(0, 0, (all - missing) / all, "正在加载场景......");
        tellHost("updateTotalProgress", -1);
        if (missing === 0) this.owner.publish("loadMapComplete");
      });
      this.withSmallMap(info.res, (picture) => {
        // The scene may have been left while the picture was loading; close has then destroyed
        // this map.
        if (map.destroyed) return;
        map.setSmallMapRes(picture.texture);
        map.setUpMap(info);
      });
    }
  }

  /** The small picture of a whole map stands in for its tiles; without it they come up one by one. */
  private withSmallMap(res: number, then: (picture: EngineTexture2D) => void): void {
    const picture = EngineTexture2D.load(`resources/map/${res}/small.jpg`, ResoucePriority.PriorityMap, null, true);
    this.smallMaps.push(picture);
    if (picture.loaded) {
      then(picture);
      return;
    }
    picture.once("loaded", null, () => then(picture));
    // A failed picture lets the map go on as well; otherwise its set-up would never begin and
    // loadMapComplete would never come.
    picture.once("error", null, () => then(picture));
  }

  private lookAtStart(mapId: number): void {
    const starts = SceneCfg.instance.getCfgById(mapId)?.starts ?? [];
    // With no starts the index is 0 and yields undefined; then the first path node serves, or cell
    // 0, 0 if there is none.
    const start = starts[Math.floor(Math.random() * starts.length)];
    const [first = { x: 0, y: 0 }] = this.grid.pathNodes.values();
    const cell = start ? cellOf(start) : first;
    const { x, y } = this.grid.getRealPosition(cell.x, cell.y);
    // The grid's y runs down, while the view wants one that runs up.
    this.camera.view.updateOffset(x, -y);
  }

  private close(): void {
    for (const map of this.maps) map.destroy();
    this.maps = [];
    // Takes the pictures out of the list as it destroys them, so that a second close finds none.
    for (const picture of this.smallMaps.splice(0)) picture.destroy();
  }
}

function infoOf(grid: MapGrid, mapId: number, single: boolean): MapInfo | null {
  const block = grid.blockOf(mapId);
  if (!block) {
    console.error("no data of map", mapId);
    return null;
  }
  const { width, height, splitWidth, splitHeight, flags, id: res } = block;
  // A map that belongs to no group lies at 0, 0.
  const { offsetX = 0, offsetY = 0 } = SceneCfg.instance.getGroupMapByID(mapId) ?? {};
  return { res, mapId, width, height, splitWidth, splitHeight, flags, offsetX, offsetY, single };
}
