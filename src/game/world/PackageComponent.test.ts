/*
 * Checks which picture getPackageIcon picks for equipment, for treasures and for ids that fall
 * back to picture 0.
 */
import { expect, test } from "vitest";
import "../../../test/views";
import { PackageComponent } from "./PackageComponent";

test("a thing on the ground shows its part of the body or its treasure, everything else one picture", () => {
  const shown = [50111071, 50111101, 90000031, 90000051, 90000021, 10111071].map(PackageComponent.getPackageIcon);
  expect(shown).toEqual([7, 10, 12, 13, 0, 0]);
});
