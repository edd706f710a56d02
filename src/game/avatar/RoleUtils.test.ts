/*
 * Checks that the yaw, pitch and roll computed by RoleUtils, fed back through setAngles, give the
 * same rotation that projectionRotateY writes directly.
 */
import { expect, test } from "vitest";
import { Transform3D } from "../../base/particle/Transform3D";
import { RoleUtils } from "./RoleUtils";

const degrees = (radians: number): number => (radians * 180) / Math.PI;

test("the angles of a turn in the tilted view turn things as the view does", () => {
  for (const yaw of [0, 30, 90, -120, 200]) {
    const [turned, byAngles] = [new Transform3D(), new Transform3D()];
    RoleUtils.projectionRotateY(turned, yaw);
    const [y, x, z] = RoleUtils.projectionYawPitchRoll(yaw).map(degrees) as [number, number, number];
    byAngles.setAngles([x, y, z]);
    // Dot product of two unit quaternions: q and -q are the same turn, so its absolute value must
    // be 1.
    const alike = turned.localRotation.reduce((sum, part, i) => sum + part * (byAngles.localRotation[i] ?? 0), 0);
    expect(Math.abs(alike)).toBeCloseTo(1, 9);
  }
  expect(RoleUtils.projectionYawPitchRoll(0).map(degrees)).toEqual([0, expect.closeTo(35), 0]);
});
