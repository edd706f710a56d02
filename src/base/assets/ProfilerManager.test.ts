/*
 * Checks the profiler against a bare fake context placed in `WebGLContext.main`, whose functions
 * `init` then replaces. The profiler's lists are static and outlive each test, so a test has to
 * compare with what was there before.
 */
import { afterEach, expect, test, vi } from "vitest";
import { WebGLContext } from "../../engine/gl/WebGLContext";
import { AppConfig } from "../platform/AppConfig";
import { ProfilerManager } from "./ProfilerManager";

afterEach(() => {
  WebGLContext.main = null;
  AppConfig.isRelease = false;
  vi.restoreAllMocks();
});

const context = (): WebGL2RenderingContext =>
  ({ createTexture: () => ({}), deleteTexture() {}, texImage2D() {} }) as never;

/**
 * The note around the call is how the replaced `createTexture` learns URL and size.
 */
const make = (url: string | null, bytes = 0): WebGLTexture | undefined =>
  WebGLContext.noting({ url, kind: "test", bytes }, () => WebGLContext.main?.createTexture());

test("tells which textures came between two looks and are still there", () => {
  WebGLContext.main = context();
  ProfilerManager.init();
  make("res/atlas/bag.png");
  ProfilerManager.startSnapshop();
  const gone = make("res/atlas/mail.png");
  make("https://cdn/1/res/atlas/task.ktx?v=3", 2 * 1_048_576);
  // One of the skipped files, so it isn't counted as new; only the task picture is left for uiktx.
  make("res/bottom_tab/btn_common_fanhui.ktx");
  make(null);
  WebGLContext.main.deleteTexture(gone ?? null);
  const printed = vi.spyOn(console, "error").mockImplementation(() => {});
  ProfilerManager.endSnapshop();
  const counts = Object.fromEntries(printed.mock.calls.map(([label, count]) => [label, count]));
  expect(counts).toEqual({
    uipng多出来的: 0,
    引擎ui多出来的: 0,
    scenepng多出来的: 0,
    nourl多出来的: 1,
    uiktx多出来的: 1,
    scenektx多出来的: 0,
  });
  printed.mockClear();
  ProfilerManager.printSize();
  expect(printed.mock.calls).toContainEqual(["uiktx size:", 2]);
});

test("knows what the renderer makes by itself, and its size after every change", () => {
  let bound: unknown = null;
  const gl = Object.assign(context(), {
    TEXTURE_2D: 1,
    TEXTURE_BINDING_2D: 2,
    texImage2D() {},
    getParameter: () => bound,
  });
  WebGLContext.main = gl;
  ProfilerManager.init();
  const before = new Set(ProfilerManager.records);
  const upload = gl.texImage2D as (...args: unknown[]) => void;
  bound = gl.createTexture();
  // At four bytes a pixel this is 256 × 128 × 4 = 131,072.
  upload(1, 0, 0, 256, 128, 0, 0, 0, null);
  bound = gl.createTexture();
  upload(1, 0, 0, 0, 0, { getContext() {}, width: 10, height: 10 });
  // The later size replaces the earlier: 20 × 10 × 4 = 800, not 400 + 800.
  upload(1, 0, 0, 0, 0, { getContext() {}, width: 20, height: 10 });
  const made = ProfilerManager.records.filter((record) => !before.has(record));
  expect(made.map(({ name, size }) => [name, size])).toEqual([
    ["RenderTexture", 131_072],
    ["WebGLCanvas", 800],
  ]);
});

// Has to stay last: `init` turns `enableProfiler` off here, and `afterEach` doesn't turn it on
// again.
test("leaves the context of released clients as it is", () => {
  AppConfig.isRelease = true;
  const gl = context();
  const { createTexture } = gl;
  WebGLContext.main = gl;
  ProfilerManager.init();
  expect(gl.createTexture).toBe(createTexture);
});
