/*
 * Builds a particle effect from a description that is loaded by url. The bundle is handed out
 * empty; when the description arrives, each entry becomes an emitter with its material, and meshes
 * follow later from their pool. Destroying the bundle calls off the meshes that are still awaited
 * and frees those it has locked.
 */
import { loader } from "../../engine/loader/LoaderManager";
import { SceneNode } from "../../engine/scene/SceneNode";
import { HandlePool } from "../assets/HandlePool";
import { MaterialInitializer } from "../materials/MaterialInitializer";
import type { ParticleMesh } from "./ParticleMesh";
import { ParticleMeshPool } from "./ParticleMeshPool";
import { type EmitterLook, readEmitter } from "./readEmitter";
import { SnowflakeParticle3D } from "./SnowflakeParticle3D";
import { SnowflakeParticleMaterial } from "./SnowflakeParticleMaterial";
import { Transform3D } from "./Transform3D";

/** A particle effect: emitters that stand and move together. */
export class SnowflakeParticleBundle extends SceneNode {
  readonly transform = new Transform3D();
  readonly emitters: SnowflakeParticle3D[] = [];
  /**
   * Emitters that wait for a mesh, by its url; they leave the map when the pool answers, with a
   * mesh or without.
   */
  private readonly meshes = new Map<string, SnowflakeParticle3D[]>();
  private readonly handles: number[] = [];

  private constructor(readonly url: string) {
    super();
  }

  /** Answers an effect at once, which fills in as its files arrive. */
  static load(url: string): SnowflakeParticleBundle {
    const bundle = new SnowflakeParticleBundle(url);
    MaterialInitializer.setup(() => loader.load(url, bundle.arrived));
    return bundle;
  }

  /** As it was when it was new, for its next use. */
  reset(): void {
    this.transform.reset();
    this.pos(0, 0).scale(1).rotation = 0;
    // The emitters keep their materials and meshes, so using an effect again loads nothing.
    for (const { particleSystem } of this.emitters) particleSystem._clear();
  }

  dispose(): void {
    this.destroy();
  }

  protected override onDestroy(): void {
    // The pool has to get the same function here as in load; as a field, meshArrived is one
    // function for the bundle's whole life.
    for (const url of this.meshes.keys()) ParticleMeshPool.instance.cancel(url, this.meshArrived);
    for (const handle of this.handles) HandlePool.instance.free(handle);
  }

  private readonly arrived = (data: unknown): void => {
    // The effect may have been destroyed while its file was on the way.
    if (this.destroyed || !data) return;
    const materials = new Map<string, SnowflakeParticleMaterial>();
    const list: unknown = Reflect.get(data, "emitters");
    if (!Array.isArray(list)) throw new Error(`${this.url} has no emitters`);
    for (const description of list) {
      const emitter = new SnowflakeParticle3D();
      this.show(emitter, readEmitter(description, emitter), materials);
      emitter._outer = this.transform;
      this.emitters.push(emitter);
      this.addChild(emitter);
    }
  };

  private show(emitter: SnowflakeParticle3D, look: EmitterLook, known: Map<string, SnowflakeParticleMaterial>): void {
    // What remains in render is named like the properties of the particle render and is assigned
    // to it in one go.
    const { texture, blend, mesh, ...render } = look;
    if (texture || blend === "add") {
      // Emitters of one effect with the same blend and texture share a material.
      const key = `${blend} ${texture}`;
      const material =
        known.get(key) ?? new SnowflakeParticleMaterial(texture || null, blend === "add" ? "add" : "alpha");
      known.set(key, material);
      emitter.particleRender.sharedMaterials = [material];
    }
    Object.assign(emitter.particleRender, render);
    if (!mesh) return;
    // The emitter is listed before the load, so it is found even if the answer comes at once.
    this.meshes.set(mesh, [...(this.meshes.get(mesh) ?? []), emitter]);
    ParticleMeshPool.instance.load(mesh, this.meshArrived);
  }

  private readonly meshArrived = (url: string, handle: number, mesh: ParticleMesh | null): void => {
    const emitters = this.meshes.get(url) ?? [];
    this.meshes.delete(url);
    if (!mesh) return;
    // The lock holds the mesh for this effect until onDestroy frees the handle.
    HandlePool.instance.lock(handle);
    this.handles.push(handle);
    for (const emitter of emitters) emitter.particleRender.mesh = mesh;
  };
}
