import { expect, test, vi } from "vitest";
import { loader } from "../../engine/loader/LoaderManager";
import { AvatarUIResManager } from "./AvatarUIResManager";

test("an atlas leaves the loader with its last user, and can come back", () => {
  const clear = vi.spyOn(loader, "clearRes").mockReturnValue();
  for (const url of ["a", "a", "b", ""]) AvatarUIResManager.addRefByURL(url);
  expect(AvatarUIResManager.getRefString()).toBe("a ref is 2\nb ref is 1\n");
  AvatarUIResManager.destroyOnceByURL("a");
  expect(clear).not.toHaveBeenCalled();
  for (const url of ["a", "a", "unknown", ""]) AvatarUIResManager.destroyOnceByURL(url);
  expect(clear.mock.calls).toEqual([["a"]]);
  AvatarUIResManager.addRefByURL("a");
  expect(AvatarUIResManager.getRefString()).toBe("b ref is 1\na ref is 1\n");
});
