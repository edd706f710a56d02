import type { Make } from "../../engine/layout/blueprint";
import type { ItemRender } from "../core/ItemRender";

/** Makes a row of a class that only the list's owner knows. */
export const createRow = <T>(Class: Make<ItemRender<T>>): ItemRender<T> =>
  (Class as Make<ItemRender<T>> & { create(): ItemRender<T> }).create();
