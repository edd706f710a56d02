/*
 * Checks that a guild's leader hears of a finished goal without asking, when another member's
 * growth completes it.
 */
import { expect, it, vi } from "vitest";
import attributes from "../../content/rows/attributes";
import { goals } from "../../src/modules/activityFamily/messages";
import { Visitor } from "../../test/Visitor";
import { useTables } from "../../tools/tables/useTables";
import "./activityFamily";
import { tellAttributes } from "./attributes";
import { guilds } from "./guilds";
import { growth } from "./player";

vi.mock("../scene/maps", () => import("../../test/openGround"));

/**
 * The state as the client gets it through taskInfo; the server's own DONE is 1.
 */
const FINISHED = 2;

it("tells every member when one of them has brought the guild to a goal", async () => {
  await useTables(attributes, {
    scene: [{ id: 1001 }],
    action_open: [{ id: 902275 }],
    family_name: [{ id: 1, deed: "level", need: 100, limit: 1 }],
  });
  // Levels 60 and 39 make 99, one short of the 100 needed.
  const leader = new Visitor(60);
  const fellow = new Visitor(39, leader);
  guilds.join(fellow.player, guilds.found(leader.player, "问心"));
  const states = (): number[] => leader.heard(goals).map(([, [goal]]) => goal?.[1][0][1] ?? 0);
  expect(states()).not.toContain(FINISHED);
  growth(fellow.player).level++;
  // Raising the number alone tells nobody; this call is what sets the news going.
  tellAttributes(fellow.player);
  expect(states().at(-1)).toBe(FINISHED);
});
