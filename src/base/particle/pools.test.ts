/*
 * Checks how the pools hand out, take back and drop particle effects and meshes, without any
 * network. Descriptions are put straight into Loader.loadedMap, and the shader sources come from
 * the content folder. Requests are made first and AssetPoolBase.onUpdate then lets them complete,
 * while the age of released effects hangs on the faked clock.
 */
import { readFileSync } from "node:fs";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { Loader } from "../../engine/loader/Loader";
import { timer } from "../../engine/time/Timer";
import { AssetPoolBase } from "../assets/AssetPoolBase";
import { MaterialInitializer } from "../materials/MaterialInitializer";
import type { ParticleMesh } from "./ParticleMesh";
import { ParticleMeshPool } from "./ParticleMeshPool";
import { ParticlePool } from "./ParticlePool";

const EFFECT = "resources/particle/test.json";
const MESH = "resources/mesh/test.json";

beforeEach(() => {
  vi.useFakeTimers({ now: 0 });
  const text = (kind: string): [string, string] => {
    const path = `custom_particle_shader.${kind}`;
    return [
      `resources/shader/${path}`,
      readFileSync(new URL(`../../../content/shaders/${path}`, import.meta.url), "utf8"),
    ];
  };
  MaterialInitializer.setup(null);
  MaterialInitializer.loaded(new Map([text("vert"), text("frag")]));
  Loader.loadedMap.set(EFFECT, { emitters: [{ name: "dust" }, { render: { renderMode: 4, mesh: MESH } }] });
  Loader.loadedMap.set(MESH, { positions: [0, 0, 0, 1, 0, 0, 0, 1, 0], indices: [0, 1, 2] });
});

afterEach(() => {
  // The pools are shared instances, but the clock, the spies and the loaded descriptions start
  // anew for each test.
  vi.useRealTimers();
  vi.restoreAllMocks();
  Loader.loadedMap.clear();
});

test("released effects come back fresh, the last one first, and end after a minute", () => {
  const pool = ParticlePool.instance;
  const [one, two] = [pool.loadParticle(EFFECT), pool.loadParticle(EFFECT)];
  AssetPoolBase.onUpdate();
  expect(one.emitters.map(({ name, particleRender }) => [name, particleRender.mesh !== null])).toEqual([
    ["dust", false],
    ["", true],
  ]);
  // Position, scale, depth and a living particle are all changed, so that the checks after the
  // reload can tell a reset effect from a merely reused one.
  two.pos(40, 40).scale(3);
  two.transform.localPosition[1] = 9;
  two.emitters[0]?.particleSystem.emit(0);
  // One effect is given back twice. Were it held twice, the entry left behind would be destroyed
  // at 90 s although the effect is in use again.
  for (const bundle of [one, two, two]) pool.destoryParticle(bundle);
  vi.setSystemTime(30_000);
  expect(pool.loadParticle(EFFECT)).toBe(two);
  expect([two.x, two.scaleX, two.transform.localPosition[1]]).toEqual([0, 1, 0]);
  expect(two.emitters[0]?.particleSystem._firstFreeElement).toBe(0);
  // The use has prolonged the stay of the other one.
  vi.setSystemTime(89_000);
  timer.advance(1000);
  expect(one.destroyed).toBe(false);
  // The reuse at 30 s starts the minute over: 30,000 + 60,000 = 90,000, where the release at 0
  // alone would have ended at 60,000.
  vi.setSystemTime(90_000);
  timer.advance(1000);
  expect([one.destroyed, two.destroyed]).toEqual([true, false]);
});

test("a mesh is shared; a broken one completes with none", () => {
  const error = vi.spyOn(console, "error").mockImplementation(() => {});
  const found: (ParticleMesh | null)[] = [];
  const take = (_: string, __: number, mesh: ParticleMesh | null): void => void found.push(mesh);
  ParticleMeshPool.instance.load(MESH, take);
  // The wrapper makes this callback a different function from the first; both requests must be
  // answered, and with the same mesh.
  ParticleMeshPool.instance.load(MESH, (...answer) => take(...answer));
  AssetPoolBase.onUpdate();
  expect([found.length, found[0] === found[1], found[0]?.vertexCount]).toEqual([2, true, 3]);
  // Three numbers make one corner, so the indices 1 and 2 point past the end.
  Loader.loadedMap.set("broken", { positions: [0, 0, 0], indices: [0, 1, 2] });
  ParticleMeshPool.instance.load("broken", take);
  expect([found[2], `${error.mock.calls[0]}`]).toEqual([null, expect.stringContaining("no such corner")]);
});
