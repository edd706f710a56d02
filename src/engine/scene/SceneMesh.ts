import { Texture as DrawnTexture, Mesh, MeshGeometry, Shader, type UniformData, UniformGroup } from "pixi.js";
import type { Texture } from "../resource/Texture";
import { SceneNode } from "./SceneNode";

/** Corner points with their places in the texture, and the triangles between them. */
export interface Shape {
  readonly positions: Float32Array;
  readonly uvs: Float32Array;
  readonly indices: Uint32Array;
}

/** A shader of our own. The renderer gives it the transforms, the texture comes as `uTexture`. */
export interface ShaderSource {
  readonly vertex: string;
  readonly fragment: string;
  readonly uniforms?: Readonly<Record<string, UniformData>>;
}

/** Draws triangles with a shader of its own. */
export class SceneMesh extends SceneNode {
  private readonly geometry: MeshGeometry;
  private readonly shader: Shader;
  private readonly values: UniformGroup;

  constructor(shape: Shape, source: ShaderSource) {
    super();
    this.geometry = new MeshGeometry({ ...shape });
    this.values = new UniformGroup({ ...source.uniforms });
    const { source: pixels } = DrawnTexture.WHITE;
    this.shader = Shader.from({
      gl: { vertex: source.vertex, fragment: source.fragment },
      resources: { uTexture: pixels, uSampler: pixels.style, values: this.values },
    });
    this._view.addChildAt(new Mesh({ geometry: this.geometry, shader: this.shader }), 0);
    this._contentCount = 1;
  }

  set texture(texture: Texture) {
    const pixels = texture.source?._pixels ?? DrawnTexture.WHITE.source;
    this.shader.resources.uTexture = pixels;
    this.shader.resources.uSampler = pixels.style;
  }

  /** The numbers that the shader reads; what is written here counts from the next frame on. */
  get uniforms(): Record<string, unknown> {
    return this.values.uniforms;
  }

  /** The corners were moved in place. */
  updatePositions(): void {
    this.geometry.getBuffer("aPosition").update();
  }

  protected override onDestroy(): void {
    this._view.children[0]?.destroy();
    this.geometry.destroy();
    this.shader.destroy();
  }
}
