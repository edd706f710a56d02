import type { Vector3, Vector4 } from "../../base/particle/modules";
import { multiply, type Transform3D, turnAbout } from "../../base/particle/Transform3D";

const SCENE_TILT = 35;
const MODEL_TILT = 15;

type Turned = Pick<Transform3D, "localRotation">;

/** Turns what stands in the tilted view of the scene. Yaws are in degrees. */
export class RoleUtils {
  static projectionRotateY(transform: Turned, degrees: number): void {
    turn(transform, tilted(SCENE_TILT, degrees));
  }

  /** Models lean back less than the ground. */
  static projectionModelRotateY(transform: Turned, degrees: number): void {
    turn(transform, tilted(MODEL_TILT, degrees));
  }

  /** The turn in the scene as yaw, pitch and roll in radians. */
  static projectionYawPitchRoll(degrees: number): Vector3 {
    const [x, y, z, w] = tilted(SCENE_TILT, degrees);
    return [
      Math.atan2(2 * (x * z + y * w), 1 - 2 * (x * x + y * y)),
      Math.asin(Math.max(-1, Math.min(1, 2 * (x * w - y * z)))),
      Math.atan2(2 * (x * y + z * w), 1 - 2 * (x * x + z * z)),
    ];
  }
}

const tilted = (tilt: number, yaw: number): Vector4 => multiply(turnAbout(0, tilt), turnAbout(1, yaw));

function turn({ localRotation }: Turned, rotation: Vector4): void {
  for (const i of [0, 1, 2, 3] as const) localRotation[i] = rotation[i];
}
