import type { Vector3 } from "./modules";

/** Where particles start and which way they go. The open side of cone and hemisphere looks along z. */
export interface Shape {
  enable: boolean;
  type: "box" | "circle" | "cone" | "hemisphere" | "sphere";
  /** The sides of a box. */
  size: Vector3;
  radius: number;
  /** How far the side of a cone leans outwards, and how much of a circle is used; in radians. */
  angle: number;
  arc: number;
  /** Above 0 a cone is filled up to this height. */
  length: number;
  /** From the edge only, not from within. */
  emitFromEdge: boolean;
  randomDirection: boolean;
}

export const newShape = (): Shape => ({
  enable: true,
  type: "sphere",
  size: [1, 1, 1],
  radius: 1,
  angle: Math.PI / 8,
  arc: 2 * Math.PI,
  length: 0,
  emitFromEdge: false,
  randomDirection: false,
});

/** Draws a place and a direction. */
export function startFrom(
  shape: Shape,
  position: Vector3,
  direction: Vector3,
  placeDraw: () => number,
  directionDraw: () => number,
): void {
  const { radius, emitFromEdge } = shape;
  switch (shape.type) {
    case "box":
      for (const axis of [0, 1, 2] as const) position[axis] = (placeDraw() - 0.5) * shape.size[axis];
      set(direction, 0, 0, 1);
      break;
    case "circle": {
      const turn = placeDraw() * shape.arc;
      const reach = emitFromEdge ? 1 : Math.sqrt(placeDraw());
      set(direction, Math.cos(turn), Math.sin(turn), 0);
      set(position, direction[0] * reach * radius, direction[1] * reach * radius, 0);
      break;
    }
    case "cone": {
      const turn = placeDraw() * 2 * Math.PI;
      const reach = emitFromEdge ? 1 : Math.sqrt(placeDraw());
      // The middle goes straight ahead, the edge leans outwards.
      const lean = Math.sin(shape.angle) * reach;
      set(direction, Math.cos(turn) * lean, Math.sin(turn) * lean, Math.cos(shape.angle));
      set(position, Math.cos(turn) * reach * radius, Math.sin(turn) * reach * radius, 0);
      if (shape.length > 0) {
        const ahead = placeDraw() * shape.length;
        for (const axis of [0, 1, 2] as const) position[axis] += direction[axis] * ahead;
      }
      break;
    }
    default: {
      onSphere(direction, placeDraw);
      if (shape.type === "hemisphere") direction[2] = Math.abs(direction[2]);
      const reach = (emitFromEdge ? 1 : Math.cbrt(placeDraw())) * radius;
      for (const axis of [0, 1, 2] as const) position[axis] = direction[axis] * reach;
    }
  }
  if (shape.randomDirection) onSphere(direction, directionDraw);
}

function onSphere(out: Vector3, draw: () => number): void {
  const height = draw() * 2 - 1;
  const turn = draw() * 2 * Math.PI;
  const across = Math.sqrt(1 - height * height);
  set(out, across * Math.cos(turn), across * Math.sin(turn), height);
}

function set(out: Vector3, x: number, y: number, z: number): void {
  out[0] = x;
  out[1] = y;
  out[2] = z;
}
