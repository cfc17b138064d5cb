-- Skills 8011 to 8019 are for forwards, 8021 and up for midfielders, 8031 and up for defenders, 8041 and up for
-- keepers.
insert into common_skill_data (id, name, "desc", icon, type, type_rate, add_value1, add_value2, add_value3, rate,
  level_limit, action, add_type, quality, fetter_att)
with skill(id, name, "desc", attribute) as (values
  (8011, '雷霆重炮', '禁区外起脚时，射门大幅提升。', 5), (8012, '倒挂金钩', '接传中时有机会凌空倒钩。', 5),
  (8013, '幽灵跑位', '摆脱盯人，更容易获得单刀。', 6), (8014, '落叶弧线', '任意球绕过人墙，直挂死角。', 5),
  (8015, '钟摆过人', '一对一时连续变向，晃开防守。', 6), (8016, '闪电启动', '反击中第一步速度惊人。', 6),
  (8017, '头槌之王', '争顶时力压后卫，头球破门。', 5), (8018, '冷血终结', '面对门将时格外冷静。', 5),
  (8019, '补射嗅觉', '门将脱手后总能第一个赶到。', 5),
  (8021, '手术刀直塞', '一脚传球贯穿整条防线。', 7), (8022, '中场节拍', '控制节奏，全队传球提升。', 7),
  (8023, '长途奔袭', '从后场带球一路杀到禁区。', 6), (8024, '贴身断球', '在中场完成干净利落的抢断。', 10),
  (8025, '挑传大师', '轻巧挑过防线，队友单刀赴会。', 7), (8026, '永动引擎', '比赛末段体能不减。', 10),
  (8027, '弧顶冷箭', '禁区弧顶突施冷箭。', 5), (8028, '换位默契', '与边锋交叉换位，制造混乱。', 7),
  (8029, '全景视野', '总能发现无人盯防的队友。', 7),
  (8031, '门前解围', '在门线上化解必进之球。', 8), (8032, '飞铲封堵', '用身体挡住对方射门。', 10),
  (8033, '铜墙铁壁', '对抗中稳如泰山。', 9), (8034, '造越位', '指挥防线整体前压。', 9),
  (8035, '空中霸主', '防守角球时制空无敌。', 8), (8036, '助攻传中', '边路套上后精准传中。', 7),
  (8037, '影子盯防', '如影随形，射手无法转身。', 9), (8038, '后场长传', '一脚长传直接发动反击。', 7),
  (8039, '最后一人', '身后无人时防守大幅提升。', 10),
  (8041, '单掌托出', '飞身单掌将球托出横梁。', 14), (8042, '扑点专家', '判断点球方向的直觉。', 15),
  (8043, '果断出击', '抢在前锋之前没收皮球。', 15), (8044, '神勇连扑', '连续扑出两次射门。', 14),
  (8045, '铁臂抛球', '大力手抛球发动快攻。', 7), (8046, '门前威慑', '气势逼人，射手容易打偏。', 15),
  (8047, '摘高球', '在人群中稳稳摘下传中。', 14), (8048, '指挥若定', '调度后防，全队防守提升。', 8),
  (8049, '封堵近角', '近角绝不失守。', 14))
-- The game shows the percentage behind the description.
select id, name, "desc" || '效果提升', id, id / 10 % 10, 20, 8 + id % 10, 14 + id % 10, 22 + id % 10, 15 + id % 10, 20 + id % 10 * 5, id % 10, id / 10 % 10,
  3 + id % 4, attribute from skill;

insert into common_player_skill_prop (level, add_value, add_prob, prop1, prop2, coin)
with recursive l(level) as (select 1 union all select level + 1 from l where level < 40)
select level, level * 3, (level + 9) / 10, 2 + level * 2, level, 20000 * level from l;

-- Relations of a player: two team mates, a countryman, and his favourite make of two kinds of equipment.
insert into common_player_relation (relation_id, name, type, relation1_id, relation2_id, relation3_id, relation4_id,
  relation5_id, add_type1, add_value1, add_type2, add_value2)
with member as (
    select d.player_id as id, d.position, d.club, d.country, d.player_id * 10 % 1000000 as first,
      row_number() over (partition by club order by player_id) as place, count(*) over (partition by club) as size
    from common_player_data d),
  line(position, attribute1, attribute2, name) as (values
    (1, 5, 6, '黄金搭档'), (2, 7, 10, '中场枢纽'), (3, 5, 7, '攻城锤'), (4, 8, 9, '钢铁防线'), (6, 7, 10, '边路走廊'),
    (8, 14, 15, '最后屏障'))
select m.first + 1, l.name, 1, a.id, b.id, 0, 0, 0, attribute1, 8, attribute2, 5
from member m join line l using (position)
  join member a on a.club = m.club and a.place = m.place % m.size + 1
  join member b on b.club = m.club and b.place = (m.place + 1) % m.size + 1
union all
select m.first + 2, '同乡情谊', 1,
  coalesce((select min(c.id) from member c where c.country = m.country and c.id > m.id and c.club != m.club),
    (select min(c.id) from member c where c.id != m.id and c.club != m.club)), 0, 0, 0, 0, attribute2, 6, 0, 0
from member m join line l using (position);

insert into common_player_relation (relation_id, name, type, relation1_id, relation2_id, relation3_id, relation4_id,
  relation5_id, add_type1, add_value1, add_type2, add_value2)
with favourite(position, kind1, kind2, attribute1, attribute2) as (values
    (1, 1, 2, 5, 6), (2, 5, 1, 7, 6), (3, 1, 5, 5, 7), (4, 3, 6, 8, 9), (6, 3, 5, 10, 7), (8, 4, 3, 14, 15))
select d.player_id * 10 % 1000000 + 6, m.name || k.name, 2, (3005 + kind1 * 100 + make * 10) * 10, 0, 0, 0, 0, f.attribute1, 10, 0, 0
from common_player_data d join favourite f using (position) join make m on m.make = 1 + d.player_id % 2
  join kind k on k.kind = f.kind1
union all
select d.player_id * 10 % 1000000 + 7, m.name || k.name, 2, (3005 + kind2 * 100 + make * 10) * 10, 0, 0, 0, 0, f.attribute2, 8, 0, 0
from common_player_data d join favourite f using (position) join make m on m.make = 2 - d.player_id % 2
  join kind k on k.kind = f.kind2;

-- Groups that a manager can put together: two or four players of one club.
insert into common_player_relation_add (relation_id, name, player_id1, player_id2, player_id3, player_id4, player_id5,
  player_id6, add_value1, add_value2, club)
select id * 10 + 1, name || '双星', 10030010 + id * 100, 10030011 + id * 100, 0, 0, 0, 0, 20, 10, icon from common_team_club
union all
select id * 10 + 2, name || '四杰', 10030001 + id * 100, 10030003 + id * 100, 10030006 + id * 100, 10030009 + id * 100, 0, 0, 50,
  25, icon from common_team_club;

insert into common_player_fetter_favor_level (id, level, exp, fetter_level, fetter_desc, prop_bonus_all, prop_bonus_single,
  other_bonus, break_prop, break_num)
with recursive l(level) as (select 1 union all select level + 1 from l where level < 70),
  name(stage, name, low, high) as (values (1, '初识', 1, 9), (2, '熟悉', 10, 29), (3, '信赖', 30, 49), (4, '默契', 50, 59),
    (5, '挚友', 60, 69), (6, '知己', 70, 70))
select level, level, 100 * level * (level + 1), stage, name, level / 2, level, (1 << (stage - 1)) - 1,
  iif(level % 10 = 9, 1081, 0), iif(level % 10 = 9, (level + 1) / 5, 0)
from l join name on level between low and high;
insert into common_player_fetter_gift (id, prop_id, exp, num, decay_num) values
  (1, 1082, 10, 20, 5), (2, 1083, 50, 10, 25), (3, 1084, 200, 5, 100), (4, 1085, 1000, -1, 1000);

-- Players of the same club or country in the lineup get a bonus, in hundredths of a percent.
create temp table company (id integer, of_club integer, title text, about text, low integer, high integer, value integer);
insert into company values
  (1, 1, '团结一心', '六到八名同伴首发', 6, 8, 100), (2, 1, '荣耀与共', '九到十名同伴首发', 9, 10, 200),
  (3, 1, '血脉相连', '十一名同伴首发', 11, 11, 400),
  (1, 0, '并肩作战', '四到五名同胞首发', 4, 5, 100), (2, 0, '团结一心', '六到七名同胞首发', 6, 7, 200),
  (3, 0, '荣耀与共', '八到九名同胞首发', 8, 9, 400), (4, 0, '血脉相连', '十名以上同胞首发', 10, 11, 700);
insert into common_player_club_add (id, club_id, club_name, name, desc1, desc2, min_num, max_num, add_value, player_id1,
  player_id2, player_id3, player_id4)
select c.id * 10 + o.id, c.id, club_name, title, replace(about, '同伴', club_name || '球员'),
  '全队战力 +' || (value / 100) || '%', low, high, value, 0, 0, 0, 0
from common_player_club c, company o where of_club
union all
select icon * 10 + 9, icon, name, '镇队之宝', '门神、铁卫与射手同时首发', '全队战力 +3%', 0, 0, 300, 10030001 + id * 100,
  10030003 + id * 100, 10030010 + id * 100, 10030011 + id * 100 from common_team_club;
insert into common_player_country_add (id, club_id, club_name, name, desc1, desc2, min_num, max_num, add_value, player_id1,
  player_id2, player_id3, player_id4)
select c.id * 10 + o.id, c.id, country_name, title, about, '全队战力 +' || (value / 100) || '%', low, high, value, 0, 0, 0, 0
from common_player_country c, company o where not of_club;

-- Players with six stars or more have three skins. The other stars of the clubs have the first.
insert into common_player_skin (id, icon, battle_id, type, name, "desc", need_num, add_type1, add_value1, add_type2,
  add_value2, jump)
with look(type, name, about, need) as (values
  (1, '冠军之夜', '决赛夜的聚光灯下，六万人齐声呼喊他的名字。这身战袍记下了捧起奖杯的那一刻。', 30),
  (2, '雨战英雄', '泥泞中依然闪耀。大雨下了整整九十分钟，他在补时阶段为球队带回了胜利。', 50),
  (3, '改造形态', '突破极限后的姿态。日复一日的苦练，让他成为对手从未见过的球员。', 80))
select player_id % 100000 * 10 + type, player_id, player_id, type, d.name || '·' || l.name, about, need,
  case position when 8 then 14 when 4 then 8 when 2 then 7 else 5 end, 3 + type,
  case position when 8 then 15 when 4 then 9 when 2 then 10 else 6 end, 2 + type,
  case type when 1 then 1013 else 0 end
from common_player_data d, look l
where star >= 6 or (type = 1 and player_id % 100 = 10 and player_id between 10030101 and 10031211);

insert into common_debris_info (id, debris_id, name, "desc", type, star, need_num)
select player_id, player_id, name, '集齐后可以招募' || name || '。', 1, star, star * 10 from common_player_data;
