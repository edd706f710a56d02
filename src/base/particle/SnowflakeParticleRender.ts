import type { Vector3 } from "./modules";
import type { ParticleMesh } from "./ParticleMesh";
import { ShaderValues } from "./ShaderValues";
import { SnowflakeParticle3D } from "./SnowflakeParticle3D";
import { SnowflakeParticleMaterial } from "./SnowflakeParticleMaterial";

/** A metre of the world is a hundred pixels. */
const GRAVITY = -981;

const FULL_SIZE: Readonly<Vector3> = [1, 1, 1];

const modeDefines = (): readonly number[] => [
  SnowflakeParticle3D.SHADERDEFINE_RENDERMODE_BILLBOARD,
  SnowflakeParticle3D.SHADERDEFINE_RENDERMODE_STRETCHEDBILLBOARD,
  SnowflakeParticle3D.SHADERDEFINE_RENDERMODE_HORIZONTALBILLBOARD,
  SnowflakeParticle3D.SHADERDEFINE_RENDERMODE_VERTICALBILLBOARD,
  SnowflakeParticle3D.SHADERDEFINE_RENDERMODE_MESH,
];

/** How an emitter shows its particles, and what it tells the shader about them. */
export class SnowflakeParticleRender {
  enable = true;
  stretchedBillboardCameraSpeedScale = 0;
  stretchedBillboardSpeedScale = 0;
  stretchedBillboardLengthScale = 1;
  readonly values = new ShaderValues();
  private _defines = 0;
  private _renderMode = -1;
  private _mesh: ParticleMesh | null = null;
  private _sharedMaterials: readonly (SnowflakeParticleMaterial | null)[] = [];
  private own: SnowflakeParticleMaterial | null = null;

  constructor(private readonly owner: SnowflakeParticle3D) {}

  /** 0 faces the camera, 1 stretches along the way, 2 lies on the ground, 3 stands upright, 4 is a mesh, -1 nothing. */
  get renderMode(): number {
    return this._renderMode;
  }

  set renderMode(value: number) {
    if (value === this._renderMode) return;
    if (!Number.isInteger(value) || value < -1 || value > 4) throw new Error(`there is no render mode ${value}`);
    this._renderMode = value;
    this.change(modeDefines(), modeDefines()[value] ?? 0);
    this.owner.particleSystem._initBufferDatas();
  }

  get mesh(): ParticleMesh | null {
    return this._mesh;
  }

  set mesh(value: ParticleMesh | null) {
    if (value === this._mesh) return;
    this._mesh = value;
    this.owner.particleSystem._initBufferDatas();
  }

  /** Each material paints all particles once. */
  get sharedMaterials(): readonly (SnowflakeParticleMaterial | null)[] {
    return this._sharedMaterials;
  }

  set sharedMaterials(value: readonly (SnowflakeParticleMaterial | null)[]) {
    for (const material of value) material?._addReference();
    for (const material of this._sharedMaterials) material?._removeReference();
    this._sharedMaterials = [...value];
    this.own = null;
    this.owner._materialsChanged();
  }

  get sharedMaterial(): SnowflakeParticleMaterial {
    return this._sharedMaterials[0] ?? SnowflakeParticleMaterial.defaultMaterial;
  }

  /** This emitter's own material: changing it leaves all others as they are. */
  get material(): SnowflakeParticleMaterial {
    if (!this.own) {
      const own = this.sharedMaterial.clone();
      this.sharedMaterials = [own, ...this._sharedMaterials.slice(1)];
      this.own = own;
    }
    return this.own;
  }

  /** Of two emitters the one with the higher number lies behind. */
  get sortingFudge(): number {
    return -this.owner.z;
  }

  set sortingFudge(value: number) {
    this.owner.z = -value;
  }

  /** @internal The particles are seen as in a mirror. */
  get isMirrored(): boolean {
    const [x, y, z] = this.sizeScale;
    return x * y * z < 0;
  }

  /** What the shader takes in, as bits. */
  get defines(): number {
    return this._defines;
  }

  /** Of a group of defines only the given ones stay. */
  change(group: readonly number[], wanted: number): void {
    for (const define of group) this._defines &= ~define;
    this._defines |= wanted;
  }

  /** Tells the shader where the emitter is now. */
  update(): void {
    const { values, owner } = this;
    const { particleSystem: system, transform } = owner;
    if (system.simulationSpace === 1) {
      values.set(0, transform.position);
      values.set(1, transform.rotation);
    }
    values.set(4, system.scaleMode === 1 ? transform.localScale : transform.scale);
    values.set(5, this.sizeScale);
    values.set(6, system.scaleMode);
    values.set(7, [0, GRAVITY * system.gravityModifier, 0]);
    values.set(8, system.threeDStartRotation ? 1 : 0);
    values.set(9, this.stretchedBillboardLengthScale);
    values.set(10, this.stretchedBillboardSpeedScale);
    values.set(11, system.simulationSpace);
    values.set(12, system._currentTime);
  }

  private get sizeScale(): Readonly<Vector3> {
    const { particleSystem, transform } = this.owner;
    return [transform.scale, transform.localScale, FULL_SIZE][particleSystem.scaleMode] ?? FULL_SIZE;
  }

  destroy(): void {
    for (const material of this._sharedMaterials) material?._removeReference();
    this._sharedMaterials = [];
    this._mesh = null;
  }
}
