/** The shape of an emitter's particles. A side is seen from where its corners run anticlockwise. */
export class ParticleMesh {
  constructor(
    /** Three numbers for each corner. */
    readonly positions: Float32Array,
    readonly indices: Uint16Array,
    /** Four for each corner, or none: white. */
    readonly colors: Float32Array = new Float32Array(),
    /** Two for each corner, or none. */
    readonly uvs: Float32Array = new Float32Array(),
  ) {}

  get vertexCount(): number {
    return this.positions.length / 3;
  }

  /** Reads a mesh file. */
  static from(data: unknown): ParticleMesh {
    const positions = numbers(data, "positions");
    const corners = positions.length / 3;
    const sized = (name: string, perCorner: number): Float32Array => {
      const list = numbers(data, name);
      if (list.length > 0 && list.length !== corners * perCorner) throw new Error(`${name} for ${corners} corners`);
      return new Float32Array(list);
    };
    const indices = numbers(data, "indices");
    if (indices.length === 0 || indices.length % 3 > 0) throw new Error(`${indices.length} indices make no triangles`);
    if (indices.some((index) => !(index >= 0 && index < corners))) throw new Error("a triangle has no such corner");
    return new ParticleMesh(sized("positions", 3), new Uint16Array(indices), sized("colors", 4), sized("uvs", 2));
  }
}

function numbers(data: unknown, name: string): readonly number[] {
  const list: unknown = data instanceof Object ? Reflect.get(data, name) : null;
  if (list === undefined) return [];
  if (!Array.isArray(list) || !list.every((value) => typeof value === "number")) throw new Error(`${name} is no list`);
  return list;
}
