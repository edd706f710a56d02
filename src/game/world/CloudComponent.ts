/*
 * Lays clouds over each closed map of the current group and fades them out when the map is
 * unlocked. Covers can be built only when both the maps and the cloud picture are there, so either
 * event calls loadMapComplete, and the later one does the work. The covers map holds one node for
 * each closed map until open or clear takes it out.
 */
import { EngineTexture2D } from "../../base/assets/EngineTexture2D";
import { SceneNode } from "../../engine/scene/SceneNode";
import { SceneQuad } from "../../engine/scene/SceneQuad";
import { Tween } from "../../engine/time/Tween";
import { SceneCfg } from "../../modules/config/SceneCfg";
import type { Entity } from "../entity/Entity";
import { EntityComponent } from "../entity/EntityComponent";
import { cloudSquares } from "../map/clouds";
import { MapUtils } from "../map/MapUtils";

/** Above all that stands: nobody sees what a closed map hides. */
const DEPTH = 5e8;
const LAYER = 12;
const FADE_MS = 800;
/** Clouds reach over the cells that they close. */
const OVERLAP = 1.5;

/** Covers the maps of a group that are still closed. */
export class CloudComponent extends EntityComponent {
  private readonly covers = new Map<number, SceneNode>();
  private readonly picture: EngineTexture2D;

  constructor(owner: Entity, url: string) {
    super(owner);
    this.picture = EngineTexture2D.load(url);
    this.picture.once("loaded", this, this.loadMapComplete);
  }

  override setup(): void {
    this.owner.on("loadMapComplete", this, this.loadMapComplete);
    this.owner.on("leaveScene", this, this.clear);
    this.owner.on("unlockMap", this, this.open);
  }

  private loadMapComplete(): void {
    // Runs again on each loadMapComplete, also on a move within the group, so the old covers must
    // go first or they would lie double.
    this.clear();
    if (!this.picture.loaded) return;
    for (const { mapId, offsetX, offsetY } of SceneCfg.instance.getGroupMaps(MapUtils.currentGroupID)) {
      const block = MapUtils.blockOf(mapId);
      if (!block || block.clouds.length === 0 || MapUtils.isUnlockMap(mapId)) continue;
      const cover = new SceneNode();
      cover.z = DEPTH;
      for (const { x, y, width, height } of cloudSquares(block)) {
        const quad = new SceneQuad();
        // A square of 4 cells of 32 pixels gets a picture 192 wide instead of 128, put at the
        // middle of the square.
        quad.setTexture(this.picture.texture, width * block.cellWidth * OVERLAP, height * block.cellHeight * OVERLAP);
        quad.pos(offsetX + (x + width / 2) * block.cellWidth, offsetY + (y + height / 2) * block.cellHeight);
        cover.addChild(quad);
      }
      this.covers.set(mapId, cover);
      this.owner.publish("addToLayer", LAYER, cover);
    }
  }

  /** The clouds of a map draw off. */
  private open(mapId: number): void {
    const cover = this.covers.get(mapId);
    if (!cover) return;
    // Taken out before the fade, so that clear can't destroy a cover that the tween will destroy
    // at its end.
    this.covers.delete(mapId);
    new Tween(cover)
      .to({ alpha: 0 }, FADE_MS)
      .onComplete(() => cover.destroy())
      .start();
  }

  private clear(): void {
    for (const cover of this.covers.values()) cover.destroy();
    this.covers.clear();
  }
}
