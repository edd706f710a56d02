/*
 * Puts effects into the world on request, by two ways. launchEffect2d loads one by its id and
 * hands it to the ground layer through addToLayer, where it takes its depth from z. addToEffect
 * hangs a ready clip into a sprite of its own, which moves with the camera but lies in the parent
 * given, at the very bottom.
 */
import { Sprite } from "../../engine/display/Sprite";
import { ParticlePool2D } from "../../modules/effect2d/ParticlePool2D";
import { LayerManager } from "../../modules/layer/LayerManager";
import type { Place } from "../avatar/Place";
import type { Entity } from "../entity/Entity";
import { EntityComponent } from "../entity/EntityComponent";
import type { CameraComponent } from "./CameraComponent";

const GROUND = 3;

/** Plays what skills leave in the world. */
export class EffectComponent extends EntityComponent {
  /** Clips that their owner places himself, above the world. */
  private readonly clips = new Sprite();

  constructor(
    owner: Entity,
    camera: CameraComponent,
    private readonly parent: Sprite = LayerManager.instance.gameUI,
  ) {
    super(owner);
    this.clips.name = "effectLayer";
    this.clips.mouseEnabled = false;
    camera.attach(this.clips);
  }

  override setup(): void {
    this.parent.addChildAt(this.clips, 0);
    this.owner.on("launchEffect2d", this, this.launchEffect2d);
    this.owner.on("addToEffect", this, this.addToEffect);
  }

  override destory(): void {
    this.clips.destroy();
  }

  private launchEffect2d(_kind: number, id: string, { x, y, z }: Place, dir: number): void {
    const effect = ParticlePool2D.instance.loadParticleByID(Number(id), false, dir);
    if (!effect) return;
    // The place has a y that runs up, the picture one that runs down.
    effect.pos(x, -y);
    effect.z = z;
    this.owner.publish("addToLayer", GROUND, effect);
  }

  private addToEffect(clip: Sprite): void {
    this.clips.addChild(clip);
  }
}
