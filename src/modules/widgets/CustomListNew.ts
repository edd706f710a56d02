import { CustomList } from "./CustomList";

/** The name by which some features know the list. */
export class CustomListNew<T = unknown> extends CustomList<T> {}
