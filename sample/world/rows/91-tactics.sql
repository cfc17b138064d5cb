-- The first three digits of a formation's name are the numbers of defenders, midfielders and forwards.
insert into common_formation_info (id, name, "desc", image, buff) values
  (1, '352', '三中卫与双翼卫，中场人数占优。', 1, '1@1@1'), (2, '343', '边路宽度拉满，进攻火力强大。', 2, '2@1@1'), (3, '433', '经典三叉戟，攻守平衡。', 3, '3@1@1'),
  (4, '424', '四前锋压上，破釜沉舟。', 4, '4@1@1'), (5, '361', '中场六人绞杀，掌控节奏。', 5, '5@1@1'), (6, '451·圣诞树', '层层推进，尖刀居前。', 6, '6@1@1'),
  (7, '442·单后腰', '一名后腰护航，三前卫自由。', 7, '7@1@1'), (8, '442', '最均衡的传统阵型。', 8, '8@1@1'), (9, '451·双后腰', '双后腰保护，前腰自由发挥。', 9, '9@1@1'),
  (10, '541·影锋', '五后卫稳守，影子前锋偷袭。', 10, '10@1@1'), (11, '541', '铜墙铁壁，等待反击。', 11, '11@1@1'), (12, '532', '三中卫加双翼卫，反击犀利。', 12, '12@1@1');

-- Bench positions, which follow the eleven. Type 1 opens with the team's level, 2 with the VIP level, 3 with the
-- privilege of nobles.
insert into common_player_alternate (id, type, level, sort) values
  (12, 1, 1, 1), (13, 1, 5, 2), (14, 1, 8, 3), (15, 1, 10, 4), (16, 1, 20, 5), (17, 1, 40, 6), (18, 2, 3, 7), (19, 2, 6, 8), (20, 2, 9, 9), (21, 3, 1, 10),
  (22, 3, 2, 11), (23, 3, 3, 12);

-- Tactics: 1 to 5 are for the attack, 6 to 10 for the defence. Each is strong against one, and weak against another.
insert into common_tactics_info (id, name, "desc", type, restrain, restrained, add_position, icon, position_desc, prop, formation_desc, add_type1,
  add_value1, add_type2, add_value2, add_type3, add_value3) values
  (1, '边路突破', '两翼齐飞，下底传中。', 1, 6, 7, 1, 1, '边锋、边卫', 1, '433、343', 6, 5, 7, 3, 13, 2), (2, '中路渗透', '短传撕开防线。', 1, 7, 8, 2, 2, '前腰、前锋', 1, '451、361', 7, 5, 5, 3, 12, 2),
  (3, '长传冲吊', '高中锋支点，二点球争抢。', 1, 8, 9, 1, 3, '中锋', 1, '442、424', 5, 5, 16, 3, 11, 2), (4, '快速反击', '断球后三脚内完成射门。', 1, 9, 10, 1, 4, '前锋', 1, '532、541', 13, 5, 5, 3, 6, 2),
  (5, '控球压制', '耐心倒脚，寻找破绽。', 1, 10, 6, 2, 5, '中场', 1, '433、451', 12, 5, 7, 3, 6, 2), (6, '区域联防', '各守一方，补位迅速。', 2, 5, 1, 4, 6, '后卫', 2, '442、532', 9, 5, 8, 3, 10, 2),
  (7, '人盯人', '贴身紧逼对方核心。', 2, 1, 2, 4, 7, '中卫、后腰', 2, '352、541', 9, 6, 10, 3, 11, 2), (8, '高位逼抢', '在对方半场完成抢断。', 2, 2, 3, 2, 8, '中场、前锋', 2, '433、343', 10, 6, 13, 3, 11, 2),
  (9, '密集防守', '大巴停在禁区前。', 2, 3, 4, 4, 9, '后卫', 2, '541、532', 8, 6, 9, 3, 14, 2), (10, '造越位', '整条防线同步前压。', 2, 4, 5, 4, 10, '后卫', 2, '442、451', 8, 5, 13, 3, 12, 2);

insert into common_tactics_att_info_two (id, type, name, atk_position, atk_xt, atk_zyd, atk_jz, def_position, def_ms, def_ypd, def_cqqd, zz_position, zz_fs, zz_dq,
  zz_fj, status) values
  (1, 1, '猛攻', 7, 3, 3, 2, 3, 2, 3, 3, 11, 2, 3, 3, 1), (2, 2, '均衡', 2, 2, 2, 2, 2, 2, 2, 2, 4, 2, 2, 2, 1), (3, 3, '死守', 16, 1, 1, 1, 1, 3, 1, 2, 16, 1, 1, 1, 1),
  (4, 4, '反击', 2, 3, 1, 3, 1, 2, 2, 3, 1, 3, 2, 3, 1), (5, 5, '控球', 2, 1, 3, 2, 2, 1, 3, 2, 2, 1, 3, 1, 1);
insert into common_tactics_att_info (id, type, name, jing, fangs, zhongl, bianl, chuanq, guoren, atk_tactics, def_tactics, status)
select id, 1 + id % 2, name, 60 + id * 5, 40 + id * 5, 50, 50, 55, 45, id, id + 5, 1 from common_tactics_att_info_two;
insert into common_lua_tactics_att_info (id, type, name, jing, fangs, zhongl, bianl, status)
select id, 1 + id % 2, name, 60 + id * 5, 40 + id * 5, 50, 50, 1 from common_tactics_att_info_two;

-- The way to the goal in a trial: the first and the last line have one position, the others three. "next_position" is a
-- position in the next line.
insert into common_ball_park_trial_position (id, line, position, next_position, "desc") values
  (1, 1, 2, 1, '左路突破'), (2, 1, 2, 2, '中路直塞'), (3, 1, 2, 3, '右路套边'), (4, 2, 1, 1, '沿边推进'), (5, 2, 1, 2, '内切中路'), (6, 2, 2, 1, '分球左路'),
  (7, 2, 2, 2, '强行过人'), (8, 2, 2, 3, '分球右路'), (9, 2, 3, 2, '内切中路'), (10, 2, 3, 3, '沿边推进'), (11, 3, 1, 2, '斜插禁区'), (12, 3, 2, 2, '直插禁区'),
  (13, 3, 3, 2, '斜插禁区'), (14, 4, 2, 2, '起脚射门');
