import type { Feature } from "../feature";

const files = import.meta.glob<Record<string, unknown>>(["./*.ts", "!./index.ts"], { eager: true });

const isFeature = (value: unknown): value is Feature =>
  typeof value === "object" && value !== null && "paths" in value;

/** The features: every file beside this one holds one. */
export const features: Feature[] = Object.values(files).flatMap(file =>
  Object.values(file).filter(isFeature),
);
