/** The hunters whom every practice player has as friends. The first five are his team. */
export const FRIENDS = [
  { sn_user_id: "wx_juniper", name: "Juniper Marsh", place: "windmill" },
  { sn_user_id: "wx_otto", name: "Otto Brandt", place: "windmill" },
  { sn_user_id: "wx_sabine", name: "Sabine O'Dell", place: "harbour" },
  { sn_user_id: "wx_tomasz", name: "Tomasz <Iron> Wolny", place: "laboratory" },
  { sn_user_id: "wx_yuki", name: "Yuki & Pepper", place: "town_of_duvidaz" },
  { sn_user_id: "wx_amara", name: "Amara Stone", place: "meadow" },
  { sn_user_id: "wx_bram", name: "Bram van Dijk", place: "harbour" },
  { sn_user_id: "wx_birgit", name: "birgit", place: "mountain" },
  { sn_user_id: "wx_cleo", name: "Cleo Hart", place: "windmill" },
  { sn_user_id: "wx_dario", name: "Dario Conti", place: "laboratory" },
  { sn_user_id: "wx_elif", name: "Elif Kaya", place: "harbour" },
  { sn_user_id: "wx_finn", name: "Finn O'Brien", place: "meadow" },
  { sn_user_id: "wx_jonas", name: "Jonas Ek", place: "town_of_duvidaz" },
  { sn_user_id: "wx_mirela", name: "Mirela Popa", place: "mountain" },
  { sn_user_id: "wx_seven", name: "7 Cats &amp; a Trap", place: "windmill" },
  { sn_user_id: "wx_tobias", name: "Tobias Quill", place: "mountain" },
];

/** As the client's lists for picking one of them want them. */
export const toPick = (friends: typeof FRIENDS) =>
  friends.map(({ sn_user_id, name }) => ({ snuid: sn_user_id, name }));
