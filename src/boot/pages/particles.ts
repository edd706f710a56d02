/*
 * Shows four particle effects on a bare stage, one of them moving. The view size and the CDN are
 * set before openFiles, and the materials are awaited before the first effect is loaded.
 */
import { CommonConfig } from "../../base/CommonConfig";
import { MaterialInitializer } from "../../base/materials/MaterialInitializer";
import { ParticlePool } from "../../base/particle/ParticlePool";
import { SnowflakeParticleUtils } from "../../base/particle/SnowflakeParticleUtils";
import { PlatParams } from "../../base/platform/PlatParams";
import type { Sprite } from "../../engine/display/Sprite";
import { timer } from "../../engine/time/Timer";
import { openFiles } from "../openFiles";

/** Particle effects: flat, stretched, on the ground and with a shape of their own; one flies around. */
export default async function particles(stage: Sprite): Promise<void> {
  CommonConfig.viewWidth = stage.width;
  CommonConfig.viewHeight = stage.height;
  PlatParams.cdn = "/cdn/;/cdn/;/bak/";
  openFiles();
  await new Promise<void>((ready) => MaterialInitializer.setup(ready));
  // Done before the first effect is shown.
  SnowflakeParticleUtils.precompileShaderWithCreate();

  // Gives the effect back so that the caller can go on moving or scaling it.
  const show = (name: string, x: number, y: number) => {
    const effect = ParticlePool.instance.loadParticle(`resources/particle/${name}.json`);
    stage.addChild(effect).pos(x, y);
    return effect;
  };
  show("bonfire", 200, 420);
  show("sparkle", 540, 300);
  show("crystals", 360, 760);
  const flying = show("bonfire", 360, 1100);
  flying.scale(0.6);
  // The sine runs from -1 to 1, so x swings between 120 and 600 around 360, once in about 3142 of
  // the timer's units (2π * 500).
  timer.eachFrame(particles, () => flying.pos(360 + 240 * Math.sin(timer.now / 500), 1100));
}
