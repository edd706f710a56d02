/*
 * Checks how setPositionImage stacks the parts of PropAlert, by comparing heights with those of a
 * bare description.
 */
import { expect, it } from "vitest";
import "../../../test/views";
import { PropAlert } from "./PropAlert";

it("is as high as its description, its ways and its model, and cuts a long description", () => {
  const alert = PropAlert.create();
  const heightOf = (desc: string, ways: readonly number[], hasModel: boolean): number => {
    alert.setPositionImage(desc, ways, hasModel);
    return alert.height;
  };
  const text = "一行".repeat(3);
  const bare = heightOf(text, [], false);
  const model = alert.modelShowBox.height;
  // The differences follow from a heading 44 high: ways alone give 3 + 44 + 156 - 26 = 177, and
  // ways with a model 3 + 44 + 120 - 26 = 141.
  expect([heightOf(text, [1], false), heightOf(text, [], true), heightOf(text, [1], true)]).toEqual([
    bare + 177,
    bare + 4 + model,
    bare + 141 + model,
  ]);
  const endless = text.repeat(2000);
  expect([heightOf(endless, [], false), alert.descPanel.height]).toEqual([heightOf(endless + text, [], false), 500]);
});
