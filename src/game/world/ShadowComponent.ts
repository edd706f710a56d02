/*
 * Draws a spot on the ground for each record that is cast, all as quads of one node on one layer.
 * The "castShadow" event adds or removes a quad, and update moves each quad to the place its
 * record holds. Shadows can be cast before the picture has loaded; showAll then gives the texture
 * to the quads that are already there.
 */
import { EngineTexture2D } from "../../base/assets/EngineTexture2D";
import { SceneNode } from "../../engine/scene/SceneNode";
import { SceneQuad } from "../../engine/scene/SceneQuad";
import type { Place } from "../avatar/Place";
import type { Entity } from "../entity/Entity";
import { EntityComponent } from "../entity/EntityComponent";

const LAYER = 4;

/** A soft spot on the ground below something that moves. */
export interface ShadowRecord {
  readonly id: number;
  readonly width: number;
  readonly height: number;
  readonly place: Place;
}

export const shadowOf = (id: number, place: Place): ShadowRecord => ({ id, width: 256, height: 128, place });

/** The shadows of all roles: one picture, drawn in one go. */
export class ShadowComponent extends EntityComponent {
  private readonly sprite = new SceneNode();
  private readonly picture: EngineTexture2D;
  /**
   * Keyed by the record object itself, so a shadow is taken away with the same object that cast
   * it; an equal copy from shadowOf wouldn't find its quad.
   */
  private readonly quads = new Map<ShadowRecord, SceneQuad>();
  private readonly ids = new Set<number>();

  constructor(owner: Entity, url: string) {
    super(owner);
    this.picture = EngineTexture2D.load(url);
    this.picture.once("loaded", this, this.showAll);
  }

  override setup(): void {
    this.owner.publish("addToLayer", LAYER, this.sprite);
    this.owner.on("castShadow", this, this.castShadow);
    this.owner.on("leaveScene", this, this.clear);
  }

  override update(): void {
    // A place's y runs up, the quad's runs down.
    for (const [{ place }, quad] of this.quads) quad.pos(place.x, -place.y);
  }

  private castShadow(add: boolean, record: ShadowRecord): void {
    if (!add) {
      this.ids.delete(record.id);
      this.quads.get(record)?.destroy();
      this.quads.delete(record);
      return;
    }
    // One shadow for each id: a second record with an id in use is logged and left out.
    if (this.ids.has(record.id)) {
      console.log("exist shadow element id=", record.id);
      return;
    }
    this.ids.add(record.id);
    const quad = new SceneQuad();
    quad.setTexture(this.picture.texture, record.width, record.height);
    this.quads.set(record, quad);
    this.sprite.addChild(quad);
  }

  private showAll(): void {
    for (const [{ width, height }, quad] of this.quads) quad.setTexture(this.picture.texture, width, height);
  }

  /**
   * Destroys the quads but keeps the node and the picture, so shadows can be cast again in the
   * next scene.
   */
  private clear(): void {
    for (const quad of this.quads.values()) quad.destroy();
    this.quads.clear();
    this.ids.clear();
  }
}
