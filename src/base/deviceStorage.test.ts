/*
 * Puts throwing stubs in place of localStorage to check that deviceStorage falls back on its own
 * memory.
 */
import { afterEach, expect, it, vi } from "vitest";
import { deviceStorage } from "./deviceStorage";

afterEach(() => vi.unstubAllGlobals());

it("remembers for the page what a full or forbidden storage refuses", () => {
  const refuse = (): never => {
    throw new DOMException("no room", "QuotaExceededError");
  };
  vi.stubGlobal("localStorage", { getItem: () => "old", setItem: refuse });
  deviceStorage.set("account", "new");
  expect([deviceStorage.get("account"), deviceStorage.get("other")]).toEqual(["new", "old"]);
  vi.stubGlobal("localStorage", { getItem: refuse, setItem: refuse });
  // Memory is asked first, so account is found without touching the storage; other reaches getItem
  // and ends as null.
  expect([deviceStorage.get("account"), deviceStorage.get("other")]).toEqual(["new", null]);
});
