export { slideShow } from "#views/environment_help/places/winter_hunt_grove";
