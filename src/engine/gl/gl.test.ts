/*
 * Checks the GL helpers and the statistics without a GPU. Each test that needs a context puts a
 * fake one into `WebGLContext.main`, and the fake writes the calls it receives into the shared
 * `calls` list. The context, the list and the platform flags are global, so they are reset after
 * each test.
 */
import { afterEach, expect, test } from "vitest";
import { Platform } from "../platform/Platform";
import type { Texture } from "../resource/Texture";
import { Stat } from "../stage/Stat";
import { TextureSV } from "./TextureSV";
import { WebGLCanvas } from "./WebGLCanvas";
import { WebGLContext } from "./WebGLContext";

/** A context that answers any call with nothing and any constant with its name. */
const calls: string[] = [];
/**
 * Given answers win over the defaults, and a call to one of them is logged only if the answer does
 * so itself. Constants return their own names, which makes the log readable, as in "bindTexture
 * TEXTURE_2D,before".
 */
const gl = (answers: Record<string, unknown> = {}): WebGL2RenderingContext =>
  new Proxy(answers, {
    get: (known, name: string) =>
      known[name] ?? (/^[A-Z]/.test(name) ? name : (...args: unknown[]) => void calls.push(`${name} ${args.join()}`)),
  }) as unknown as WebGL2RenderingContext;

afterEach(() => {
  WebGLContext.main = null;
  calls.length = 0;
  Platform.isWeChat = Platform.isIOS14 = false;
});

test("a program is bound once, but again after the renderer's own, and always on the host that forgets it", () => {
  let bound: unknown = null;
  const useProgram = (program: unknown): void => {
    calls.push("useProgram");
    bound = program;
  };
  WebGLContext.main = gl({ useProgram, getParameter: () => bound });
  const use = (): boolean => WebGLContext.UseProgram("p" as unknown as WebGLProgram);
  expect([use(), use()]).toEqual([true, false]);
  // Changes the binding behind the helper's back, so a remembered program would give a wrong false
  // here.
  bound = "the renderer's";
  expect(use()).toBe(true);
  Platform.isWeChat = Platform.isIOS14 = true;
  expect([use(), use()]).toEqual([true, true]);
  // One bind at first, one after the foreign program and two on the forgetful host; the skipped
  // one logs nothing.
  expect(calls).toHaveLength(4);
});

test("shaders learn how the page of their texture is compressed", () => {
  const value = new TextureSV();
  // One object goes through all four cases, so state carries over: null keeps the [0, 1] of the
  // case before, while a bitmap without flags resets both to 0.
  const seen = [{ _isLinear: true }, { _isLinear: false, _isPC: true }, null, {}].map((bitmap) => {
    value.setBitmap({ bitmap } as unknown as Texture);
    return [value.u_Linear, value.u_pc];
  });
  expect(seen).toEqual([
    [1, 0],
    [0, 1],
    [0, 1],
    [0, 0],
  ]);
});

test("a texture of our own names its kind and size, and gives back what was bound", () => {
  const made: unknown[] = [];
  const createTexture = (): string => {
    // The note exists only while the texture is being created, so it has to be caught inside this
    // call.
    made.push(WebGLContext.making);
    return "texture";
  };
  WebGLContext.main = gl({ createTexture, getParameter: () => "before" });
  const canvas = new WebGLCanvas(256, 64);
  canvas.createWebGlTexture();
  expect([made, WebGLContext.making]).toEqual([[{ url: null, kind: "WebGLCanvas", bytes: 65536 }], null]);
  expect(calls.filter((call) => call.startsWith("bindTexture"))).toEqual([
    "bindTexture TEXTURE_2D,texture",
    "bindTexture TEXTURE_2D,before",
  ]);
  // 256 × 64 pixels at 4 bytes each are 65536.
  expect(canvas.memorySize).toBe(65536);
  canvas.destroy();
  expect(canvas.memorySize).toBe(0);
});

test("the statistics say what the GPU can do, in short words", () => {
  const row = (value: string, units: "string" | "object" | "M", varying: 0 | 1 | 2): string =>
    Stat.valueOf({ title: "", color: "", value, units, varying });
  expect(row("VERSION", "string", 1)).toBe("-1");
  WebGLContext.main = gl({ getParameter: () => "WebGL 1.0 (Some GPU 20)", getExtension: () => null });
  expect(row("VERSION", "string", 1)).toBe("1.0");
  expect(row("WEBGL_compressed_texture_astc", "object", 2)).toBe("null");
  Stat.currentMemorySize = 1_600_000;
  // 1,600,000 / 1,048,576 is 1.5258…, which is cut to two places, not rounded to 1.53.
  expect(row("currentMemorySize", "M", 0)).toBe("1.52 M");
});
