/*
 * Follows the preloading from the first request to a reset. The mocked loader answers nothing by
 * itself: it keeps each callback in `asked`, and the case calls them one after another to watch
 * the progress grow.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import "../../../test/views";
import { loader } from "../../engine/loader/LoaderManager";
import { plainRoad } from "../../engine/loader/roads";
import { PreLoader } from "./PreLoader";

type Done = (data: ArrayBuffer | null) => void;
/**
 * A `Map` keeps the order of insertion, so the first entries are the files asked for first.
 */
const asked = new Map<string, Done>();

beforeEach(() => {
  vi.spyOn(console, "log").mockReturnValue();
  vi.mocked(loader.load).mockImplementation(((url: string, done: Done) => asked.set(url, done)) as never);
  plainRoad.versions = new Map([
    ["datas/all.obj", "1a"],
    ["res/atlas/common.png", "2b"],
  ]);
});
afterEach(() => {
  asked.clear();
  plainRoad.versions.clear();
});

it("asks for the game's files under the addresses that the game will use", () => {
  PreLoader.start();
  const progress: unknown[] = [];
  PreLoader.addLoadCallBack(() => progress.push([PreLoader.getProgress(), PreLoader.isAllLoaed]));
  const files = [...asked];
  expect(files.map(([url]) => url).slice(0, 2)).toEqual(["../datas/all.obj", "../datas/configBytesk.obj"]);
  // The version is now also found under the address with `../`.
  expect(plainRoad.versions.get("../datas/all.obj")).toBe("1a");
  for (const [, done] of files) done(new ArrayBuffer(1));
  // Five files, so each adds 0.2 and only the fifth makes it complete.
  expect([progress.length, progress[0], progress[4]]).toEqual([5, [0.2, false], [1, true]]);
  const ahead = vi.spyOn(plainRoad, "loadData").mockRejectedValue(new Error("offline"));
  for (const path of ["res/atlas/common.png", "res/atlas/unlisted.png"]) PreLoader.fetchAhead(path);
  // The path without a version isn't fetched.
  expect(ahead.mock.calls).toEqual([["../res/atlas/common.png"]]);
  PreLoader.reset(false);
  expect([PreLoader.isAllLoaed, PreLoader.getProgress()]).toEqual([false, 0]);
});
