import { Buffer, BufferUsage, Geometry, type VertexFormat } from "pixi.js";
import type { Vector4 } from "./modules";
import type { ParticleMesh } from "./ParticleMesh";
import { SnowflakeParticleData } from "./SnowflakeParticleData";

const FLOAT = 4;
/** Indices have 16 bits. */
const MOST_CORNERS = 65535;

type Fields = readonly (readonly [name: string, floats: number])[];

const FLAT: Fields = [["aCornerUV", 4]];
const MESH: Fields = [
  ["aMeshPosition", 3],
  ["aMeshColor", 4],
  ["aMeshUV", 2],
];
const PARTICLE: Fields = [
  ["aPositionLifetime", 4],
  ["aDirectionTime", 4],
  ["aColor", 4],
  ["aSize", 3],
  ["aRotation", 3],
  ["aSpeed", 1],
  ["aRandom0", 4],
  ["aRandom1", 4],
  ["aWorldPosition", 3],
  ["aWorldRotation", 4],
];

const CORNERS = [-0.5, -0.5, 0.5, -0.5, 0.5, 0.5, -0.5, 0.5];
const TRIANGLES = new Uint16Array([0, 2, 1, 0, 3, 2]);

const floatsOf = (fields: Fields): number => fields.reduce((sum, [, floats]) => sum + floats, 0);

/** The corners of all particles of an emitter: a copy here, and one on the GPU that gets what is new. */
export class ParticleGeometry {
  readonly vertices: Float32Array<ArrayBuffer>;
  /** Floats of a particle, and how many indices draw it. */
  readonly particleFloats: number;
  readonly indexCount: number;
  /** @internal */
  readonly _geometry: Geometry;
  private readonly corners: number;
  private readonly stride: number;
  /** Where the particle's own values start in each corner. */
  private readonly head: number;
  private readonly buffer: Buffer;

  /** Without a mesh the particles are flat. */
  constructor(
    slots: number,
    private readonly mesh: ParticleMesh | null,
  ) {
    const shape = mesh ? MESH : FLAT;
    const triangles = mesh?.indices ?? TRIANGLES;
    this.corners = mesh?.vertexCount ?? 4;
    if (slots * this.corners >= MOST_CORNERS) {
      throw new Error(`${slots - 1} particles of ${this.corners} corners are too many for one emitter`);
    }
    this.head = floatsOf(shape);
    this.stride = this.head + floatsOf(PARTICLE);
    this.particleFloats = this.stride * this.corners;
    this.indexCount = triangles.length;
    this.vertices = new Float32Array(slots * this.particleFloats);
    const indices = new Uint16Array(slots * triangles.length);
    for (let slot = 0; slot < slots; slot++) {
      for (const [i, corner] of triangles.entries())
        indices[slot * triangles.length + i] = slot * this.corners + corner;
      if (!mesh) this.placeCorners(slot);
    }
    this.buffer = new Buffer({ data: this.vertices, usage: BufferUsage.VERTEX | BufferUsage.COPY_DST });
    const indexBuffer = new Buffer({ data: indices, usage: BufferUsage.INDEX | BufferUsage.STATIC });
    let offset = 0;
    const attributes = [...shape, ...PARTICLE].map(([name, floats]) => {
      const format: VertexFormat = floats === 1 ? "float32" : `float32x${floats as 2 | 3 | 4}`;
      const attribute = { buffer: this.buffer, format, stride: this.stride * FLOAT, offset };
      offset += floats * FLOAT;
      return [name, attribute] as const;
    });
    this._geometry = new Geometry({ attributes: Object.fromEntries(attributes), indexBuffer });
  }

  /** The start lifetime of a slot's particle. */
  lifetimeOf(slot: number): number {
    return this.vertices[slot * this.particleFloats + this.head + 3] ?? 0;
  }

  /** When a slot's particle was born, or what has been stamped over it. */
  birthOf(slot: number): number {
    return this.vertices[slot * this.particleFloats + this.head + 7] ?? 0;
  }

  stamp(slot: number, value: number): void {
    this.vertices[slot * this.particleFloats + this.head + 7] = value;
  }

  /** Where the values of a slot's particle start, in the order of the fields. */
  startOf(slot: number): number {
    return slot * this.particleFloats + this.head;
  }

  /** Gives the first corner's values to the others, and all their places on the texture. */
  complete(slot: number): void {
    const first = this.startOf(slot);
    const { vertices, stride, corners, mesh } = this;
    for (let i = 1; i < corners; i++) {
      vertices.copyWithin(first + i * stride, first, first + stride - this.head);
    }
    if (mesh) this.placeMesh(slot, mesh);
    else this.placeUVs(slot, SnowflakeParticleData.startUVInfo);
  }

  /** Sends slots to the GPU, the last one not included. */
  upload(from: number, to: number): void {
    const bytes = this.particleFloats * FLOAT;
    if (to > from) this.buffer.update((to - from) * bytes, from * bytes);
  }

  destroy(): void {
    this._geometry.destroy(true);
  }

  private placeCorners(slot: number): void {
    for (let i = 0; i < 4; i++) {
      this.vertices.set(CORNERS.slice(2 * i, 2 * i + 2), slot * this.particleFloats + i * this.stride);
    }
    this.placeUVs(slot, [1, 1, 0, 0]);
  }

  private placeUVs(slot: number, [width, height, left, top]: Readonly<Vector4>): void {
    const at = slot * this.particleFloats + 2;
    const { vertices, stride } = this;
    vertices[at] = vertices[at + 3 * stride] = left;
    vertices[at + stride] = vertices[at + 2 * stride] = left + width;
    vertices[at + 1] = vertices[at + stride + 1] = top + height;
    vertices[at + 2 * stride + 1] = vertices[at + 3 * stride + 1] = top;
  }

  private placeMesh(slot: number, { positions, colors, uvs }: ParticleMesh): void {
    const [w, h, left, top] = SnowflakeParticleData.startUVInfo;
    const { vertices } = this;
    for (let i = 0; i < this.corners; i++) {
      let at = slot * this.particleFloats + i * this.stride;
      for (let axis = 0; axis < 3; axis++) vertices[at++] = positions[i * 3 + axis] ?? 0;
      for (let channel = 0; channel < 4; channel++) vertices[at++] = colors[i * 4 + channel] ?? 1;
      vertices[at++] = left + (uvs[i * 2] ?? 0) * w;
      vertices[at] = top + (uvs[i * 2 + 1] ?? 0) * h;
    }
  }
}
