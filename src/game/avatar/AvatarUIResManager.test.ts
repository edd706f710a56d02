/*
 * Checks that atlases shown by models in windows are counted by URL, first through a real model,
 * then by calling the counter directly. The counts are static and outlive a test, so the second
 * test relies on the first leaving none behind.
 */
import { expect, test, vi } from "vitest";
import "../../../test/views";
import { loader } from "../../engine/loader/LoaderManager";
import { AvatarModel } from "../../modules/common/AvatarModel";
import { AvatarUIResManager } from "./AvatarUIResManager";

test("a model in a window counts what it shows, until it goes", () => {
  const avatar = new AvatarModel();
  avatar.clothes = 1;
  expect(AvatarUIResManager.getRefString()).toBe("resources/charactor/role/1/show1/show1_3.atlas ref is 1\n");
  avatar.destroy();
  expect(AvatarUIResManager.getRefString()).toBe("");
});

test("an atlas leaves the loader with its last user, and can come back", () => {
  const clear = vi.spyOn(loader, "clearRes").mockReturnValue();
  for (const url of ["a", "a", "b", ""]) AvatarUIResManager.addRefByURL(url);
  expect(AvatarUIResManager.getRefString()).toBe("a ref is 2\nb ref is 1\n");
  AvatarUIResManager.destroyOnceByURL("a");
  expect(clear).not.toHaveBeenCalled();
  // One count of "a" is left here: the first call clears it, and the second finds no entry and
  // must not clear again.
  for (const url of ["a", "a", "unknown", ""]) AvatarUIResManager.destroyOnceByURL(url);
  expect(clear.mock.calls).toEqual([["a"]]);
  AvatarUIResManager.addRefByURL("a");
  expect(AvatarUIResManager.getRefString()).toBe("b ref is 1\na ref is 1\n");
});
