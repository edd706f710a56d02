/*
 * Puts one mesh with one material into the view of a scene node. The node counts as a user of both
 * from its construction until it is destroyed.
 */
import { type Geometry, Mesh, type Shader } from "pixi.js";
import { SceneNode } from "../../engine/scene/SceneNode";
import { AvatarSkinnedMaterial } from "./avatarMaterials";
import type { CustomMaterial } from "./CustomMaterial";
import { type GeometryMesh, SkinnedGeometryMesh } from "./GeometryMesh";

/** Shows a mesh in the world with a material. */
export class MeshSprite extends SceneNode {
  private readonly drawn: Mesh<Geometry, Shader>;

  constructor(
    private readonly mesh: GeometryMesh,
    private readonly material: CustomMaterial,
  ) {
    super();
    mesh._addReference();
    material._addReference();
    // Joint data goes over once, and only if both sides are skinned; the setter copies the numbers
    // into the material's own uniform.
    if (mesh instanceof SkinnedGeometryMesh && material instanceof AvatarSkinnedMaterial) {
      material.skinnedData = mesh.skinnedData;
    }
    this.drawn = new Mesh({ geometry: mesh._geometry, shader: material._shader, state: material._state });
    this._view.addChildAt(this.drawn, 0);
    this._contentCount = 1;
  }

  protected override onDestroy(): void {
    // The drawn object goes first, while its geometry and shader still count as used.
    this.drawn.destroy();
    this.mesh._removeReference();
    this.material._removeReference();
  }
}
