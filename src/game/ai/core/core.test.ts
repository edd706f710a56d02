/*
 * Drives small trees of scripted leaves tick by tick and compares what ran with what is expected.
 * A leaf logs its name when it updates, and the name with a minus when it exits. Both tick helpers
 * empty the shared log before a run, so a string covers one tick. play filters the exits out and
 * adds the root's status, while the interrupt test keeps them to show who was broken off.
 */
import { expect, it } from "vitest";
import { BehaviorNode, FAILURE, RUNNING, type Status, SUCCESS } from "./BehaviorNode";
import { BehaviorTree } from "./BehaviorTree";
import type { Composite } from "./Composite";
import { EventNode } from "./EventNode";
import { If, IfElse } from "./If";
import { Interrupt } from "./Interrupt";
import { ParallelSelector, Paraller } from "./Paraller";
import { PrioritySelector } from "./PrioritySelector";
import { Selector } from "./Selector";
import { SelectorMonitor } from "./SelectorMonitor";
import { RandomSequence, Sequence } from "./Sequence";

const ANSWERS: Readonly<Record<string, Status>> = { y: SUCCESS, n: FAILURE, ".": RUNNING };
let log: string[] = [];

/** Answers by a letter a tick: y well, n badly, "." goes on, "x" refuses to start. The last letter stays. */
class Leaf extends BehaviorNode {
  /**
   * Neither exit nor reset sets this back, so a leaf that is tried again answers with its next
   * letter: "ny" fails first and succeeds later.
   */
  private tick = 0;

  constructor(
    name: string,
    public answers: string,
  ) {
    super(name);
  }

  protected override onEnter(): boolean {
    return this.answers[this.tick] !== "x";
  }

  protected override onUpdate(): Status {
    log.push(this.name);
    // Past the end the last letter repeats. An empty script reads index -1, finds nothing and
    // counts as "n".
    const answer = this.answers[Math.min(this.tick++, this.answers.length - 1)] ?? "n";
    return ANSWERS[answer] ?? FAILURE;
  }

  protected override onExit(): void {
    log.push(`-${this.name}`);
  }
}

/** What runs on each tick, and how the root stands after it. */
function play(root: Composite, ticks: number): string[] {
  const tree = BehaviorTree.create(root);
  return Array.from({ length: ticks }, () => {
    log = [];
    tree.run();
    return `${log.filter((name) => !name.startsWith("-")).join(" ")} ${root.status}`;
  });
}

const of = <T extends Composite>(composite: T, ...answers: readonly string[]): T => {
  for (const [i, answer] of answers.entries()) composite.addChild(new Leaf("abc".charAt(i), answer));
  return composite;
};
const leaves = (...answers: string[]): [Leaf, Leaf, Leaf] =>
  answers.map((answer, i) => new Leaf("abc".charAt(i), answer)) as [Leaf, Leaf, Leaf];

it("goes on where it stood", () => {
  const [yes, no, runs] = leaves("y", "n", ".");
  // Each string lists the leaves that ran and then the root's status: 1 success, 2 failure, 3
  // running. When no leaf runs, only " 2" is left.
  const cases: [root: Composite, ticks: string[]][] = [
    [of(new Sequence(), "y", "y", "y"), ["a b c 1"]],
    [of(new Sequence(), "y", ".y", "y"), ["a b 3", "b c 1"]],
    [of(new Sequence(), "y", "n", "y"), ["a b 2"]],
    [of(new Selector(), "n", ".y", "y"), ["a b 3", "b 1"]],
    [of(new PrioritySelector(), "ny", "..n", "y"), ["a b 3", "b 3", "b a 1"]],
    [of(new Paraller(), "y", ".y", "..y"), ["a b c 3", "b c 3", "c 1"]],
    [of(new Paraller(), "..", ".n", ".."), ["a b c 3", "a b 2"]],
    [of(new ParallelSelector(), "n", ".y", ".."), ["a b c 3", "b 1"]],
    [of(new ParallelSelector(), "n", ".n", "n"), ["a b c 3", "b 2"]],
    [new If(yes, runs), ["a 3", "c 3", "c 3"]],
    [new If(no, runs), ["b 2"]],
    [new IfElse(new Leaf("a", "n"), new Leaf("b", "y"), new Leaf("c", "n")), ["a 3", "c 2"]],
    [new Sequence(), [" 2"]],
    [of(new Sequence(), "x", "y"), [" 2"]],
  ];
  for (const [root, ticks] of cases) expect([root.name, ...play(root, ticks.length)]).toEqual([root.name, ...ticks]);
  expect(() => new If(yes, no).addChild(runs)).toThrow("If not support addChild!");
});

it("keeps every child in a random order, and finds leaves by name", () => {
  const root = of(new RandomSequence(), "y", "y", "y");
  // The slice cuts "a b c 1" down to the names. If the six orders are equally likely, 60 ticks
  // miss one about once in ten thousand runs.
  const orders = new Set(play(root, 60).map((tick) => tick.slice(0, 5)));
  expect([...orders].sort()).toEqual(["a b c", "a c b", "b a c", "b c a", "c a b", "c b a"]);
  const tree = BehaviorTree.create(of(new Selector(), "y").addChild(root));
  // The search goes into a composite without comparing the composite's own name, hence the null.
  expect([tree.getChildByName("c")?.name, tree.getChildByName("RandomSequence")]).toEqual(["c", null]);
});

it("lets the most urgent event break in, and keeps the others off while it is dealt with", () => {
  const event = new Interrupt();
  const [death, control, work] = leaves("..y.", "...y.", ".");
  const root = new SelectorMonitor(event)
    .addChild(new EventNode(death, event, 0))
    .addChild(new EventNode(control, event, 2))
    .addChild(work);
  const tree = BehaviorTree.create(root);
  const tick = (...events: number[]): string => {
    log = [];
    for (const priority of events) event.trigger(priority);
    tree.run();
    return log.join(" ");
  };
  // Entries are evaluated in order, so exitReason is read just after c was broken off. While 2 is
  // locked, 3 is dropped but 0 gets through; the later 2 is dropped under 0.
  expect([tick(), tick(2), work.exitReason, tick(3), tick(3, 0), tick(2), tick(), tick()]).toEqual([
    "c",
    "-c b",
    99,
    "b",
    "-b a",
    "a",
    "a -a",
    "c",
  ]);
  // No node takes priority 1, so c is broken off and chosen again, and the event ends with that
  // tick.
  expect([tick(1), tick(2), root.leaf.name]).toEqual(["-c c", "-c b", "b"]);
  tree.abort();
  // The log has to be read before tick() empties it.
  expect([log.at(-1), tree.getRunningNode(), tick()]).toEqual(["-b", null, "c"]);
});
