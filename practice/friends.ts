/** The hunters whom every practice player has as friends. */
export const FRIENDS = [
  { sn_user_id: "wx_juniper", name: "Juniper Marsh", place: "windmill" },
  { sn_user_id: "wx_otto", name: "Otto Brandt", place: "windmill" },
  { sn_user_id: "wx_sabine", name: "Sabine O'Dell", place: "harbour" },
  { sn_user_id: "wx_tomasz", name: "Tomasz <Iron> Wolny", place: "laboratory" },
  { sn_user_id: "wx_yuki", name: "Yuki & Pepper", place: "town_of_duvidaz" },
];
