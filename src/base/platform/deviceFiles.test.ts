/*
 * Exercises both readers against one fake host, from the packing of a row's place into a number to
 * the fallback from descriptor to path. The readers find the fake through device.files, so each
 * test sets it first and afterEach takes it away.
 */
import { afterEach, expect, test, vi } from "vitest";
import { type DeviceFiles, device } from "./deviceFiles";
import { WxFileReader } from "./WxFileReader";
import { WxZipReader } from "./WxZipReader";

const bytes = (text: string): ArrayBuffer => new TextEncoder().encode(text).buffer as ArrayBuffer;

const files = {
  readBytes: vi.fn(() => bytes("all")),
  readText: vi.fn((_path: string, encoding: string) => (encoding === "hex" ? "00ff7f" : "text")),
  open: vi.fn((path: string) => {
    if (path.endsWith("lost")) throw new Error("no such file");
    return 7;
  }),
  readAt: vi.fn(() => bytes("甲")),
} satisfies DeviceFiles;

afterEach(() => {
  device.files = null;
  WxZipReader.useFD = false;
  vi.restoreAllMocks();
});

test("one number names a row's place in a file", () => {
  device.files = files;
  const reader = WxFileReader.getInstance();
  // 10 * 50,000,000 + 49,999,999: the last position that still unpacks to the same length.
  expect(reader.getRowIndex(49_999_999, 10)).toBe(549_999_999);
  expect(reader.getRowData("a", 549_999_999)).toEqual(new Uint8Array([0, 255, 127]));
  expect(files.readText).toHaveBeenCalledWith("a", "hex", 49_999_999, 10);
});

test("tables are read through files that are opened once; one that can't be opened is read by its path", () => {
  const error = vi.spyOn(console, "error").mockImplementation(() => {});
  device.files = files;
  WxZipReader.initFile("tables");
  WxZipReader.useFD = true;
  const row = WxZipReader.getRowIndex(5, 3);
  // "pet" is opened once and its descriptor serves both reads. Opening "lost" throws, so its row
  // comes from readText.
  expect(["pet", "pet", "lost"].map((name) => WxZipReader.getRowStringData(name, row))).toEqual(["甲", "甲", "text"]);
  expect(files.open.mock.calls).toEqual([["tables/pet"], ["tables/lost"]]);
  // Both entries belong to "lost": attempt logs the error, then getFileFd lists the one table that
  // is open.
  expect(error.mock.calls).toEqual([
    ["WxZipReader getFileFd:", expect.any(Error)],
    [1, ["pet"]],
  ]);
  device.files = null;
  // Without device files deviceFiles throws inside attempt, so the readers answer null instead of
  // failing.
  expect([WxZipReader.getStringData("pet"), WxFileReader.getInstance().getData("pet")]).toEqual([null, null]);
});
