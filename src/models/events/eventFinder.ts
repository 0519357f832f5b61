import type { UserModel } from "#models/UserModel";

/** Makes the function that finds an event's record in a player's: undefined while the event is off. */
export const eventFinder = <Event>(name: string, read: (sent: unknown) => Event) => {
  const find = (events: unknown): Event | undefined => {
    const sent: unknown = Object(events)[name];
    return sent === undefined || sent === null ? undefined : read(sent);
  };
  return (user: UserModel): Event | undefined => user.read("event_data", find);
};
