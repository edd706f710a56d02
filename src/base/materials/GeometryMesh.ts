import { Buffer, BufferUsage, Geometry } from "pixi.js";

/** Numbers for the GPU that several meshes may share; they go with the last one. */
export class SharedBuffer {
  /** @internal */
  readonly _buffer: Buffer;
  private references = 0;

  constructor(
    data: Float32Array | Uint16Array | Uint32Array,
    readonly count: number,
  ) {
    const usage = data instanceof Float32Array ? BufferUsage.VERTEX : BufferUsage.INDEX;
    this._buffer = new Buffer({ data, usage: usage | BufferUsage.COPY_DST });
  }

  _addReference(): void {
    this.references++;
  }

  _removeReference(): void {
    if (--this.references <= 0) this._buffer.destroy();
  }
}

/** Two numbers for the place and two for the picture in every corner. */
const PLAIN = 4;
/** Besides four joints and four weights. */
const SKINNED = PLAIN + 8;
const FLOAT = 4;

/** A shape made from buffers that are there already. */
export class GeometryMesh {
  readonly vertexCount: number;
  readonly indexCount: number;
  /** @internal */
  readonly _geometry: Geometry;
  private references = 0;

  constructor(
    private readonly vertices: SharedBuffer,
    private readonly indices: SharedBuffer,
    floats = PLAIN,
  ) {
    vertices._addReference();
    indices._addReference();
    this.vertexCount = vertices.count;
    this.indexCount = indices.count;
    const stride = floats * FLOAT;
    const buffer = vertices._buffer;
    this._geometry = new Geometry({
      attributes: {
        aPosition: { buffer, format: "float32x2", stride, offset: 0 },
        aUV: { buffer, format: "float32x2", stride, offset: 2 * FLOAT },
        ...(floats === SKINNED && {
          aJoints: { buffer, format: "float32x4", stride, offset: PLAIN * FLOAT },
          aWeights: { buffer, format: "float32x4", stride, offset: (PLAIN + 4) * FLOAT },
        }),
      },
      indexBuffer: indices._buffer,
    });
  }

  _addReference(): void {
    this.references++;
  }

  _removeReference(): void {
    if (--this.references <= 0) this.destroy();
  }

  destroy(): void {
    this._geometry.destroy();
    this.vertices._removeReference();
    this.indices._removeReference();
  }
}

/** The same with joints, all of them at rest. */
export class SkinnedGeometryMesh extends GeometryMesh {
  readonly skinnedData: Float32Array;

  constructor(vertices: SharedBuffer, indices: SharedBuffer, numJoint: number) {
    super(vertices, indices, SKINNED);
    this.skinnedData = new Float32Array(numJoint * 12);
    for (let joint = 0; joint < numJoint; joint++) {
      for (let row = 0; row < 3; row++) this.skinnedData[joint * 12 + row * 4 + row] = 1;
    }
  }
}
