/*
 * Holds the layer of names, bars and bubbles, which the camera moves along with the world. Nodes
 * come in through the addToHUD event and are sorted by their kind into three containers, pictures
 * lowest and texts highest. While the component is set up, a timer also calls share on the titles
 * four times a second.
 */
import { Sprite } from "../../engine/display/Sprite";
import { timer } from "../../engine/time/Timer";
import { LayerManager } from "../../modules/layer/LayerManager";
import type { Entity } from "../entity/Entity";
import { EntityComponent } from "../entity/EntityComponent";
import { TitleRoom } from "../title/TitleRoom";
import type { CameraComponent } from "./CameraComponent";

const SHARE_MS = 250;

const named = (name: string): Sprite => {
  const sprite = new Sprite();
  sprite.name = name;
  sprite.mouseThrough = true;
  return sprite;
};

/** Names, bars and bubbles lie above the world and move with it. */
export class HUDComponent extends EntityComponent {
  readonly hudLayer = named("hudLayer");
  readonly titles = new TitleRoom();
  private readonly pictures = named("zhujiemianAtlas");
  private readonly own = named("_selfContainer");
  private readonly texts = named("txtContainer");

  constructor(
    owner: Entity,
    camera: CameraComponent,
    private readonly parent: Sprite = LayerManager.instance.gameUI,
  ) {
    super(owner);
    this.hudLayer.mouseEnabled = false;
    this.hudLayer.addChildren(this.pictures, this.own, this.texts);
    camera.attach(this.hudLayer);
  }

  override setup(): void {
    // Index 1 leaves the bottom place to the effect layer; in an empty parent only 0 is possible.
    this.parent.addChildAt(this.hudLayer, Math.min(1, this.parent.numChildren));
    this.owner.on("addToHUD", this, this.addToHUD);
    this.owner.on("setHudVisible", this, this.setHudVisible);
    timer.every(SHARE_MS, this.titles, this.titles.share);
  }

  override destory(): void {
    // The timer is bound to titles, not to this component, and would run on without this.
    timer.clear(this.titles, this.titles.share);
    this.hudLayer.destroy();
  }

  private addToHUD(node: Sprite, kind: number): void {
    const places: Readonly<Record<number, Sprite>> = { 1: this.pictures, 2: this.texts, 3: this.pictures, 4: this.own };
    // An unknown kind goes straight into hudLayer, and so above the three containers.
    (places[kind] ?? this.hudLayer).addChild(node);
  }

  private setHudVisible(value: boolean): void {
    this.hudLayer.visible = value;
  }
}
