import { Matrix } from "pixi.js";
import type { Node } from "../../engine/display/Node";
import { SceneNode } from "../../engine/scene/SceneNode";
import type { Vector3, Vector4 } from "./modules";

const AXES = [0, 1, 2] as const;
const flat = new Matrix();

/** Place, turn and size in space, y upwards; around it stand the flat nodes of the world. */
export class Transform3D {
  readonly localPosition: Vector3 = [0, 0, 0];
  readonly localRotation: Vector4 = [0, 0, 0, 1];
  readonly localScale: Vector3 = [1, 1, 1];
  /** In the world, as they were at the last `update`. */
  readonly position: Vector3 = [0, 0, 0];
  readonly rotation: Vector4 = [0, 0, 0, 1];
  readonly scale: Vector3 = [1, 1, 1];

  /** Angles in degrees, around z first, then x, then y. */
  setAngles([x, y, z]: Readonly<Vector3>): void {
    copy(multiply(multiply(turnAbout(1, y), turnAbout(0, x)), turnAbout(2, z)), this.localRotation);
  }

  /** Back to where, how and as large as it was made. */
  reset(): void {
    for (const place of [this.localPosition, this.position]) place.fill(0);
    for (const turn of [this.localRotation, this.rotation]) copy([0, 0, 0, 1], turn);
    for (const size of [this.localScale, this.scale]) size.fill(1);
  }

  /** Stands as another one does. */
  copy({ localPosition, localRotation, localScale }: Transform3D): void {
    copy(localRotation, this.localRotation);
    for (const axis of AXES) {
      this.localPosition[axis] = localPosition[axis];
      this.localScale[axis] = localScale[axis];
    }
  }

  /** Finds the place in the world of what belongs to a node and stands in other transforms, the outermost first. */
  update(node: Node, outer: Transform3D | null): void {
    const { a, b, c, d, tx, ty } = inWorld(node);
    // What is mirrored has its left and right changed, and nothing else.
    const side = a * d < b * c ? -1 : 1;
    const width = Math.hypot(a, b);
    const turn = -Math.atan2(b * side, a * side) / 2;
    const { position, rotation, scale } = this;
    position[0] = tx;
    position[1] = -ty;
    position[2] = 0;
    copy([0, 0, Math.sin(turn), Math.cos(turn)], rotation);
    scale[0] = width * side;
    scale[1] = Math.hypot(c, d);
    scale[2] = width;
    if (outer) this.enter(outer);
    this.enter(this);
  }

  private enter({ localPosition, localRotation, localScale }: Transform3D): void {
    const { position, rotation, scale } = this;
    const isMirrored = scale[0] < 0;
    const way = rotate(
      [localPosition[0] * scale[0], localPosition[1] * scale[1], localPosition[2] * scale[2]],
      rotation,
    );
    for (const axis of AXES) {
      position[axis] += way[axis];
      scale[axis] *= localScale[axis];
    }
    const [x, y, z, w] = localRotation;
    copy(multiply(rotation, isMirrored ? [x, -y, -z, w] : localRotation), rotation);
  }
}

/** What a camera moves as a whole, or a window shows: the world of all scene nodes below it. */
export function worldOf(node: Node): Node {
  let world = node;
  while (world instanceof SceneNode && world.parent) world = world.parent;
  return world;
}

function inWorld(from: Node): Matrix {
  flat.identity();
  const world = worldOf(from);
  for (let node: Node | null = from; node && node !== world; node = node.parent) {
    node._view.updateLocalTransform();
    flat.prepend(node._view.localTransform);
  }
  return flat;
}

/** A turn about the x, y or z axis. */
export function turnAbout(axis: 0 | 1 | 2, degrees: number): Vector4 {
  const half = (degrees * Math.PI) / 360;
  const rotation: Vector4 = [0, 0, 0, Math.cos(half)];
  rotation[axis] = Math.sin(half);
  return rotation;
}

/** First `b`, then `a`. */
export const multiply = ([ax, ay, az, aw]: Readonly<Vector4>, [bx, by, bz, bw]: Readonly<Vector4>): Vector4 => [
  aw * bx + ax * bw + ay * bz - az * by,
  aw * by - ax * bz + ay * bw + az * bx,
  aw * bz + ax * by - ay * bx + az * bw,
  aw * bw - ax * bx - ay * by - az * bz,
];

function rotate([x, y, z]: Readonly<Vector3>, [qx, qy, qz, qw]: Readonly<Vector4>): Vector3 {
  const [tx, ty, tz] = [2 * (qy * z - qz * y), 2 * (qz * x - qx * z), 2 * (qx * y - qy * x)];
  return [x + qw * tx + qy * tz - qz * ty, y + qw * ty + qz * tx - qx * tz, z + qw * tz + qx * ty - qy * tx];
}

function copy(from: Readonly<Vector4>, out: Vector4): void {
  for (const i of [0, 1, 2, 3] as const) out[i] = from[i];
}
