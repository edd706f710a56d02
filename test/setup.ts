import { afterAll, vi } from "vitest";

// The test files of a worker share its process, so that nothing is read and compiled twice. Each file gets the
// project's modules anew, and whatever it does to them, to globals or with timers ends with it.
Reflect.get(globalThis, "__vitest_mocker__").reset();
vi.resetModules();

const shared = [globalThis, console, Math, Date, performance, process.env];
const before = shared.map((owner) => Object.getOwnPropertyDescriptors(owner));
const timers = new Set<NodeJS.Timeout>();
for (const name of ["setTimeout", "setInterval"] as const) {
  const apply = (start: typeof setTimeout, owner: unknown, args: unknown[]): NodeJS.Timeout => {
    const timer = Reflect.apply(start, owner, args);
    timers.add(timer);
    return timer;
  };
  Reflect.set(globalThis, name, new Proxy(globalThis[name], { apply }));
}

afterAll(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
  for (const timer of timers) clearTimeout(timer);
  shared.forEach((owner, index) => {
    const own = before[index] ?? {};
    for (const name of Reflect.ownKeys(owner)) if (!Object.hasOwn(own, name)) Reflect.deleteProperty(owner, name);
    Object.defineProperties(owner, own);
  });
});

await import("../src/engine/platform/node");
