import type { SceneNode } from "../../engine/scene/SceneNode";

/** Where something stands in the scene: x to the right, y up, z towards the viewer. Writes through to its node. */
export class Place {
  constructor(private readonly node: SceneNode) {}

  get x(): number {
    return this.node.x;
  }

  set x(value: number) {
    this.node.x = value;
  }

  get y(): number {
    return -this.node.y;
  }

  set y(value: number) {
    this.node.y = -value;
  }

  get z(): number {
    return this.node.z;
  }

  set z(value: number) {
    this.node.z = value;
  }

  set(x: number, y: number, z = this.z): void {
    this.node.pos(x, -y);
    this.node.z = z;
  }
}
