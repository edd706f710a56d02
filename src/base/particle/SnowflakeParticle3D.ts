/*
 * Draws an emitter as a node of the scene. The particle system holds the particles and the
 * particle render holds their look. When Pixi renders the container, draw has the system prepare,
 * finds the emitter's place, updates the render's values and then paints once for each material.
 * Shaders are kept by material between draws and made again when the program they need is another
 * one.
 */
import { Matrix, RenderContainer, type Renderer, Shader, State, Texture, UniformGroup, WebGLRenderer } from "pixi.js";
import { SceneNode } from "../../engine/scene/SceneNode";
import { Stage } from "../../engine/stage/Stage";
import { particleProgram } from "./particlePrograms";
import { SnowflakeParticleMaterial } from "./SnowflakeParticleMaterial";
import { SnowflakeParticleRender } from "./SnowflakeParticleRender";
import { SnowflakeParticleSystem } from "./SnowflakeParticleSystem";
import { Transform3D, worldOf } from "./Transform3D";

/** Particles fly where they like: a filter around them takes in the whole screen. */
const ANYWHERE = { minX: -1e5, minY: -1e5, maxX: 1e5, maxY: 1e5 };

/** One material's turn in drawing an emitter. */
export interface ParticleRenderElement {
  readonly render: SnowflakeParticleRender;
  readonly sprite3D: SnowflakeParticle3D;
  readonly renderObj: SnowflakeParticleSystem;
  readonly material: SnowflakeParticleMaterial;
  readonly mainSortID: number;
}

/** An emitter of particles in the world. */
export class SnowflakeParticle3D extends SceneNode {
  /**
   * Each of these constants is a bit of its own, so several fit into one number: 1 << 3 together
   * with 1 << 7 is 136.
   */
  static readonly SHADERDEFINE_RENDERMODE_BILLBOARD = 1 << 3;
  static readonly SHADERDEFINE_RENDERMODE_STRETCHEDBILLBOARD = 1 << 4;
  static readonly SHADERDEFINE_RENDERMODE_HORIZONTALBILLBOARD = 1 << 5;
  static readonly SHADERDEFINE_RENDERMODE_VERTICALBILLBOARD = 1 << 6;
  static readonly SHADERDEFINE_COLOROVERLIFETIME = 1 << 7;
  static readonly SHADERDEFINE_RANDOMCOLOROVERLIFETIME = 1 << 8;
  static readonly SHADERDEFINE_VELOCITYOVERLIFETIMECONSTANT = 1 << 9;
  static readonly SHADERDEFINE_VELOCITYOVERLIFETIMECURVE = 1 << 10;
  static readonly SHADERDEFINE_VELOCITYOVERLIFETIMERANDOMCONSTANT = 1 << 11;
  static readonly SHADERDEFINE_VELOCITYOVERLIFETIMERANDOMCURVE = 1 << 12;
  static readonly SHADERDEFINE_TEXTURESHEETANIMATIONCURVE = 1 << 13;
  static readonly SHADERDEFINE_TEXTURESHEETANIMATIONRANDOMCURVE = 1 << 14;
  static readonly SHADERDEFINE_ROTATIONOVERLIFETIME = 1 << 15;
  static readonly SHADERDEFINE_ROTATIONOVERLIFETIMESEPERATE = 1 << 16;
  static readonly SHADERDEFINE_ROTATIONOVERLIFETIMECONSTANT = 1 << 17;
  static readonly SHADERDEFINE_ROTATIONOVERLIFETIMECURVE = 1 << 18;
  static readonly SHADERDEFINE_ROTATIONOVERLIFETIMERANDOMCONSTANTS = 1 << 19;
  static readonly SHADERDEFINE_ROTATIONOVERLIFETIMERANDOMCURVES = 1 << 20;
  static readonly SHADERDEFINE_SIZEOVERLIFETIMECURVE = 1 << 21;
  static readonly SHADERDEFINE_SIZEOVERLIFETIMECURVESEPERATE = 1 << 22;
  static readonly SHADERDEFINE_SIZEOVERLIFETIMERANDOMCURVES = 1 << 23;
  static readonly SHADERDEFINE_SIZEOVERLIFETIMERANDOMCURVESSEPERATE = 1 << 24;
  static readonly SHADERDEFINE_RENDERMODE_MESH = 1 << 25;
  /** Where particles start stands in their records, with a shape or without: the shader text is the same. */
  static readonly SHADERDEFINE_SHAPE = 1 << 26;

  readonly transform = new Transform3D();
  readonly particleRender: SnowflakeParticleRender;
  readonly particleSystem: SnowflakeParticleSystem;
  /** @internal Around the emitter's own transform: that of its effect. */
  _outer: Transform3D | null = null;
  /**
   * Filled by paint when a material is first drawn, and emptied by _materialsChanged.
   */
  private readonly shaders = new Map<SnowflakeParticleMaterial, Shader>();
  private readonly state = State.for2d();
  /**
   * One group for the shaders of all materials; draw writes it before the first of them paints.
   */
  private readonly standing = new UniformGroup({
    uTransformMatrix: { value: new Matrix(), type: "mat3x3<f32>" },
    uAlpha: { value: 1, type: "f32" },
  });
  private readonly drawn = new RenderContainer({
    render: (renderer) => this.draw(renderer),
    // Replaces the bounds with fixed ones, since Pixi cannot measure what a render function draws.
    addBounds: (bounds) => void Object.assign(bounds, ANYWHERE),
  });

  constructor() {
    super();
    this.particleRender = new SnowflakeParticleRender(this);
    this.particleSystem = new SnowflakeParticleSystem(this);
    // Index 0 puts the particles beneath whatever else the view holds.
    this._view.addChildAt(this.drawn, 0);
    this._contentCount = 1;
    // Both notices become one event, whose argument is true for display and false for undisplay.
    for (const notice of ["display", "undisplay"]) {
      this.on(notice, this, () => this.event("activeinhierarchychanged", notice === "display"));
    }
  }

  _createRenderElement(index: number): ParticleRenderElement {
    return {
      render: this.particleRender,
      sprite3D: this,
      renderObj: this.particleSystem,
      material: this.particleRender.sharedMaterials[index] ?? SnowflakeParticleMaterial.defaultMaterial,
      mainSortID: 0,
    };
  }

  /** Makes another emitter like this one, with the same materials and particles of its own. */
  cloneTo(dest: SnowflakeParticle3D): void {
    // The clone's _outer is not touched: it stays with the effect that it belongs to, or with
    // none.
    this.particleSystem.cloneTo(dest.particleSystem);
    const [from, to] = [this.particleRender, dest.particleRender];
    to.sharedMaterials = from.sharedMaterials;
    to.enable = from.enable;
    to.renderMode = from.renderMode;
    to.mesh = from.mesh;
    to.stretchedBillboardCameraSpeedScale = from.stretchedBillboardCameraSpeedScale;
    to.stretchedBillboardSpeedScale = from.stretchedBillboardSpeedScale;
    to.stretchedBillboardLengthScale = from.stretchedBillboardLengthScale;
    to.sortingFudge = from.sortingFudge;
    dest.name = this.name;
    dest.layer = this.layer;
    dest.alpha = this.alpha;
    dest.visible = this.visible;
    // pos and scale return the node, so the chain can end by setting the rotation.
    dest.pos(this.x, this.y).scale(this.scaleX, this.scaleY).rotation = this.rotation;
    dest.transform.copy(this.transform);
  }

  /** @internal Finds out where the emitter stands in the world. */
  _findPlace(): void {
    // The emitter's own place is combined with that of its effect; _outer is null for an emitter
    // that stands alone.
    this.transform.update(this, this._outer);
  }

  /** @internal */
  _materialsChanged(): void {
    // The next draw makes the shaders again as it needs them. Without an argument destroy leaves
    // the GLSL program alone.
    for (const shader of this.shaders.values()) shader.destroy();
    this.shaders.clear();
  }

  protected override onDestroy(): void {
    this.particleSystem._destroy();
    this.particleRender.destroy();
    this._materialsChanged();
    this.drawn.destroy();
  }

  private draw(renderer: Renderer): void {
    const { particleRender: render, particleSystem: system } = this;
    // The shaders are built from GLSL programs, so another kind of renderer draws nothing. These
    // checks come before _prepareRender, so an emitter that is switched off or off screen does no
    // work here.
    if (!(renderer instanceof WebGLRenderer) || !render.enable || !Stage.instance.onScreen || !system.isAlive) return;
    if (!system._prepareRender()) return;
    try {
      this._findPlace();
      render.update();
      // The matrix is that of the world's view and not the emitter's own, while the alpha is the
      // one that reaches this container through its parents.
      this.standing.uniforms.uTransformMatrix = worldOf(this)._view.groupTransform;
      this.standing.uniforms.uAlpha = this.drawn.groupAlpha;
      // An emitter without materials still gets one turn: index 0 finds nothing in the list and
      // falls back to the default material.
      for (let i = 0; i < Math.max(1, render.sharedMaterials.length); i++)
        this.paint(renderer, this._createRenderElement(i));
    } catch (error) {
      console.error("drawing the particles of", this.name, error);
      // Switched off, the emitter returns early from the next draw, so a lasting error is logged
      // once and not at every frame.
      render.enable = false;
    }
  }

  private paint(renderer: WebGLRenderer, { render, renderObj, material }: ParticleRenderElement): void {
    // A material without a url is drawn with Pixi's white texture. One that has a url but no
    // pixels yet is left out for this draw.
    const pixels = material.textureUrl ? material._pixels : Texture.WHITE.source;
    if (!pixels) return;
    // The features of the render and those of the material choose the program together, so a
    // change in either can call for another shader.
    const program = particleProgram(render.defines, material._defines);
    let shader = this.shaders.get(material);
    // This also holds for a material that has no shader yet, as undefined differs from the
    // program.
    if (shader?.glProgram !== program) {
      shader?.destroy();
      const resources = {
        uTexture: pixels,
        values: render.values._group,
        standing: this.standing,
        material: material._values,
      };
      shader = new Shader({ glProgram: program, resources });
      this.shaders.set(material, shader);
    }
    // The pixels and the value group can be replaced while the program stays the same, so a kept
    // shader gets the present ones at each draw. Otherwise it would go on with a group that
    // ShaderValues has already dropped.
    shader.resources.uTexture = pixels;
    shader.resources.values = render.values._group;
    // The renderer's global uniforms, the projection among them, can differ from one render target
    // to the next, so they are set at each draw.
    shader.groups[100] = renderer.globalUniforms.bindGroup;
    // Any blend other than "add", such as "alpha", is drawn as Pixi's normal mode.
    this.state.blendMode = material.blend === "add" ? "add" : "normal";
    // A solid shape shows its outside only: there is no depth that would hide its far sides.
    this.state.culling = render.renderMode === 4;
    // Mirroring turns the winding of triangles round. The front face has to follow, or culling
    // would remove the outside of a mesh and leave its inside.
    this.state.clockwiseFrontFace = render.isMirrored;
    renderObj._render(renderer, shader, this.state);
  }
}
