import { layout } from "../../engine/layout/layout";
import { BaseItem } from "./BaseItem";

/** A slot with the name of its item below it. */
export class NamedItem extends layout(BaseItem, { nameVisible: true }, []) {}
