-- Types: 1 renewal, 2 termination, 3 retirement.
insert into common_academy_player_contract (id, type, icon, title, text, year, coin, diamond) values
  (1, 1, 1, '一年短约', '先看看他的潜力', 1, 50000, 0), (2, 1, 2, '三年长约', '给他成长的时间', 3, 120000, 0),
  (3, 2, 3, '解除合同', '球员离开学院', 0, 0, 10), (4, 3, 4, '学成退役', '永久加入一线队', 0, 0, 300);

insert into common_player_inherit_consume (id, inherit_type, type_num, percent_type, prop_str, coin, grow_type_min, grow_type_max) values
  (240001, 16384, 1, 100, '1105-3#1104-2', 40000, 0, 4), (240002, 16384, 1, 100, '1105-6#1104-5', 80000, 4, 9);

-- The skins of all youth players belong to the player id 1.
insert into common_player_skin (id, icon, battle_id, type, name, "desc", need_num, add_type1, add_value1, add_type2, add_value2, jump) values
  (240001, 1, 1, 1, '初露锋芒', '第一次穿上球队的战袍。', 20, 5, 3, 6, 2, 0),
  (240002, 1, 1, 2, '学院之光', '整座学院都在谈论他的名字。', 40, 7, 4, 5, 3, 0),
  (240003, 1, 1, 3, '未来已来', '他已经准备好改变比赛。', 60, 5, 5, 7, 4, 0);

insert into common_rule (id, type, title, "desc", status) values
  (240113, 113, '试训签约', '一、每天有三名少年前来试训，资质越高，潜力越大。<br/>二、每天可免费刷新一次，之后消耗钻石。<br/>三、签约时可以为球员起名。', 1),
  (240114, 114, '球员管理', '一、只有重点关注的球员可以训练和考核。<br/>二、一线队同时只能有一名青训球员。<br/>三、合同剩余不超过三年时可以续约。', 1),
  (240127, 127, '青训传承', '一、传承把累计训练值交给另一名青训球员。<br/>二、原球员的考核清零，消耗的道具全部返还。', 1);
