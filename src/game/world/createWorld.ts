/*
 * Builds the world entity with its components, enters it and hands it to GameCenter. The camera
 * comes first because the layers, the HUD and the effects are given it when they are made.
 * Afterwards a listener for "CAMERA_ACTIVE" shows or hides the camera's sprite and the HUD
 * together.
 */
import { battleNumbers } from "../../../content/battleNumbers";
import { dropIcons } from "../../../content/dropIcons";
import { CommonConfig } from "../../base/CommonConfig";
import { GlobalData } from "../../base/GlobalData";
import { Entity } from "../entity/Entity";
import { GameCenter } from "../GameCenter";
import { LiteralComponent } from "../hurt/LiteralComponent";
import { BulletComponent } from "./BulletComponent";
import { CameraComponent } from "./CameraComponent";
import { CloudComponent } from "./CloudComponent";
import { EffectComponent } from "./EffectComponent";
import { HUDComponent } from "./HUDComponent";
import { LayerComponent } from "./LayerComponent";
import { PackageComponent } from "./PackageComponent";
import { PhysicsComponent } from "./PhysicsComponent";
import { ShadowComponent } from "./ShadowComponent";

/** The one world that all scenes are played in, with what it is made of. */
export function createWorld(): void {
  // A second call changes nothing, which also keeps the listener below from being added twice.
  if (GameCenter.hasWorld()) return;
  const world = new Entity();
  const camera = world.addComponent(CameraComponent, CommonConfig.viewWidth, CommonConfig.viewHeight);
  world.addComponent(LayerComponent, camera);
  world.addComponent(ShadowComponent, "resources/batch_image/shadow.png");
  world.addComponent(CloudComponent, "resources/batch_image/cloud.png");
  world.addComponent(PackageComponent, dropIcons);
  world.addComponent(LiteralComponent, battleNumbers);
  world.addComponent(HUDComponent, camera);
  world.addComponent(EffectComponent, camera);
  world.addComponent(BulletComponent);
  world.addComponent(PhysicsComponent);
  world.enter();
  // Set after enter(), so whatever runs while the world is entered can't yet reach it through
  // GameCenter.
  GameCenter.instance.world = world;
  // What a game covers needn't be drawn.
  GlobalData.dispatcher.on("CAMERA_ACTIVE", camera, (isActive: boolean) => {
    // The HUD is told through an event of the world, as hiding the camera's sprite is a step of
    // its own.
    camera.sprite.visible = isActive;
    world.publish("setHudVisible", isActive);
  });
}
