export { look } from "#models/locationStats/queso_canyon";
