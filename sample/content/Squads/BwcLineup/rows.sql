-- Some countries also reward three of four named players. Every club gets a bonus for a youth or honour player in its
-- eleven.
insert into common_player_country_add (id, club_id, club_name, name, desc1, desc2, min_num, max_num, add_value, player_id1,
  player_id2, player_id3, player_id4) values
  (320001, 22000, '青训之星', '青训之星', '首发阵容中有青训球员或荣誉球员', '全队战力 +1%', 1, 11, 100, 0, 0, 0, 0),
  (320002, 1, '中国', '四大金刚', '顾长风、沈岳川、林海东、陈啸天中三人同时首发', '全队战力 +2%', 0, 0, 200, 10030101, 10030106,
   10030109, 10030110);
