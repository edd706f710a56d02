/*
 * Checks how worldRecipes finds the look of models named by tables: by their own rule, by the
 * pattern of their kind, or, with neither, by an error and no recipes.
 */
import { expect, test, vi } from "vitest";
import { CodeHash } from "./codeHash";
import { loadModel, type ModelCode } from "./loadModel";
import { worldRecipes } from "./worldRecipes";

test("a model that only a table names looks like others of its kind", async () => {
  // Keeps the expected error out of the output and records it for the last check.
  const error = vi.spyOn(console, "error").mockReturnValue();
  const recipes = worldRecipes(new CodeHash(), ["monster/1", "monster/3001", "ship/1"]);
  const portraitOf = (id: number): ModelCode | undefined =>
    recipes.find(({ files }) => files[0] === `resources/icon/monster/${id}.png`)?.data as ModelCode;

  const [own, other] = [portraitOf(3001), portraitOf(1)];
  expect([own?.name, other?.name]).toEqual(["monster/3001", "monster/*"]);
  if (other) expect((await loadModel(other)).figure?.(other.path).stand).toBeTruthy();
  // Must stay one, though a rule and a table may both name the model.
  expect(recipes.filter(({ files }) => files[0]?.includes("/monster/3001/std/std_2."))).toHaveLength(1);
  expect(error.mock.calls).toEqual([["there are no models like ship/1"]]);
});
