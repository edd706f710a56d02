import { DrawLineUI } from "./ui/DrawLineUI";

/** A line of things in front of a counter; who builds on it says which, and how high it is. */
export class DrawLine extends DrawLineUI {}
