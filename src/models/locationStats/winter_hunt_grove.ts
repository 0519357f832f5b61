export { look } from "#models/locationStats/winter_hunt";
