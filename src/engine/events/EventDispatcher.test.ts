/*
 * Pins down what handlers receive, in which order passes run, and what registering or leaving
 * during a pass does. Handlers write their name and arguments to a shared record, which is
 * compared after the raises. Record and dispatcher are made anew before each test.
 */
import { beforeEach, describe, expect, it, vi } from "vitest";
import { EventDispatcher } from "./EventDispatcher";

let heard: unknown[][];
let events: EventDispatcher;
/**
 * Each call makes a new function, so a test that removes or re-registers a handler must keep the
 * reference.
 */
const listener = (name: string, then?: () => void) =>
  function (this: unknown, ...args: unknown[]) {
    heard.push([name, ...args]);
    then?.();
  };

beforeEach(() => {
  heard = [];
  events = new EventDispatcher();
});

describe("what handlers are given", () => {
  it.each<[string, unknown[] | null, unknown, unknown[]]>([
    ["nothing", null, undefined, []],
    ["bound arguments alone", ["a"], undefined, ["a"]],
    ["a list as separate arguments", null, [1, 2], [1, 2]],
    ["a wrapped list as one", null, [[1, 2]], [[1, 2]]],
    ["0, which counts as data", null, 0, [0]],
    ["bound arguments first", ["a"], ["b", "c"], ["a", "b", "c"]],
    ["bound arguments before a single value", ["a"], "b", ["a", "b"]],
  ])("%s", (_, args, data, expected) => {
    events.on("T", null, listener("x"), args);
    events.event("T", data);
    expect(heard).toEqual([["x", ...expected]]);
  });
});

describe("a raise from inside a pass", () => {
  it("waits for the pass to end, in the order made", () => {
    let first = true;
    events.on(
      "T",
      null,
      listener("a", () => {
        // Without this guard each pass would queue two more raises and the dispatch would never
        // end.
        if (!first) return;
        first = false;
        // The raise only joins the queue here, yet the answer is true because the type has a
        // handler list.
        expect(events.event("T", 2)).toBe(true);
        events.event("T", 3);
      }),
    );
    events.on("T", null, listener("b"));
    events.event("T", 1);
    expect(heard).toEqual([
      ["a", 1],
      ["b", 1],
      ["a", 2],
      ["b", 2],
      ["a", 3],
      ["b", 3],
    ]);
  });

  // A once handler is unlinked before it is called. The list is then empty after the pass and gets
  // deleted, so the queued 2 finds no list.
  it("never reaches the once handler that made it, and is lost when that was the only one", () => {
    events.once(
      "T",
      null,
      listener("a", () => events.event("T", 2)),
    );
    events.event("T", 1);
    expect(heard).toEqual([["a", 1]]);
    expect(events.event("T")).toBe(false);
  });
});

describe("changes during a pass", () => {
  it("refuses an equal registration, and calls a new one while handlers are still to come", () => {
    const again = listener("again");
    events.on("T", null, again, ["old"]);
    events.on(
      "T",
      null,
      listener("a", () => events.on("T", null, again, ["new"])),
    );
    // While "b" runs, "c" is still to come, so "late" is linked behind it and met in the same
    // pass. Added by the last handler, it would miss that pass, as the cursor is already null.
    events.on(
      "T",
      null,
      listener("b", () => events.on("T", null, late)),
    );
    const late = listener("late");
    events.on("T", null, listener("c"));
    events.event("T");
    expect(heard.map(([name]) => name)).toEqual(["again", "a", "b", "c", "late"]);
    heard = [];
    events.event("T");
    expect(heard[0]).toEqual(["again", "old"]);
  });

  it("skips handlers that were removed, and ends after offAll", () => {
    const gone = listener("gone");
    // The cursor already stands on "gone" here; removing that node moves it on to "b".
    events.on(
      "T",
      null,
      listener("a", () => events.off("T", null, gone)),
    );
    events.on("T", null, gone);
    events.on(
      "T",
      null,
      listener("b", () => events.offAll("T")),
    );
    events.on("T", null, listener("c"));
    events.event("T");
    expect(heard.map(([name]) => name)).toEqual(["a", "b"]);
  });

  // The freed node goes back to the pool and is reused for "U" at once. The pass survives because
  // it reads the next node and the once flag before calling the handler.
  it("survives a handler that leaves and whose place is taken at once", () => {
    const self = listener("self", () => {
      events.off("T", null, self);
      events.once("U", null, listener("u"));
    });
    events.on("T", null, self);
    events.on("T", null, listener("b"));
    events.event("T");
    events.event("T");
    events.event("U");
    expect(heard.map(([name]) => name)).toEqual(["self", "b", "b", "u"]);
  });
});

it("logs a handler that throws and goes on", () => {
  const log = vi.spyOn(console, "error").mockImplementation(() => {});
  const failure = new Error("no");
  events.once("T", null, () => {
    throw failure;
  });
  events.on("T", null, listener("b"));
  expect(events.event("T", 7)).toBe(true);
  expect(heard).toEqual([["b", 7]]);
  // A null caller is replaced by the dispatcher at registration, hence `events` in the log.
  expect(log).toHaveBeenCalledWith("type:", "T", "data:", 7, "caller:", events, failure);
  log.mockRestore();
});

it("keeps on and once of one pair apart, and moves a pair that registers again to the end", () => {
  const [a, b] = [listener("a"), listener("b")];
  // The once registration leaves the lasting "a" alone, while the second "b" replaces the first at
  // the end: a, a once, b with "late".
  events.on("T", null, a).on("T", null, b).once("T", null, a).on("T", null, b, ["late"]);
  events.event("T");
  events.event("T");
  expect(heard).toEqual([["a"], ["a"], ["b", "late"], ["a"], ["b", "late"]]);
});

it("answers hasListener until the raise after the last handler left", () => {
  const a = listener("a");
  events.on("T", events, a);
  events.off("T", events, a);
  // Leaving keeps the empty list, so the first raise still answers true and then deletes it.
  expect([events.hasListener("T"), events.event("T"), events.event("T")]).toEqual([true, true, false]);
});
