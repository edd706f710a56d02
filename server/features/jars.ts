import { COPPER } from "../../src/modules/player/currencies";
import { gatherable } from "./gathering";

const JAR = 9;

/** The old jars of the fields are free for all. */
gatherable(JAR, { finds: () => [[COPPER, 500]] });
