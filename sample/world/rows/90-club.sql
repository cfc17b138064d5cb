-- The buildings on the club's grounds: costs in coins, times in minutes, and diamonds for each minute that is skipped.
-- The first level of a building needs no fans, since the building itself attracts them. Nor does the second one of the
-- advertising centre, which opens the fan shop.
create temp table level20 (level integer);
insert into level20 with recursive l(level) as (select 1 union all select level + 1 from l where level < 20) select level from l;

insert into common_ad_center (id, level, size, icon, "desc", condition, coin, level_time, diamond, gain_fans)
select level, level, (level * 40) || '平方米', level, level || '级：每小时吸引球迷 ' || (level * 10) || ' 人', (level > 2) * (level - 1) * (level - 1) * 500, 18000 * level * level,
  4 * level * level, 1, level * 10 from level20 where level <= 5;
insert into common_fans_shop (id, level, icon, "desc", coin, require_fans, level_time, diamond, base_flow)
select level, level, level, level || '级：' || (level + 2 - (level > 5) - (level > 7)) || ' 个橱窗和仓位', 16000 * level * level, (level - 1) * (level - 1) * 400, 4 * level * level, 1, level * 60
from level20 where level <= 9;
insert into common_medical_room (id, level, icon, "desc", coin, level_time, diamond, make_time)
select level, level, level, level || '级：同时生产 ' || (1 + (level >= 3) + (level >= 5) + (level >= 10)) || ' 个医疗包', 15000 * level * level, 4 * level * level, 1, 240 - level * 8
from level20 where level <= 12;
insert into common_field (id, club_id, level, field_name, icon, "desc", level_coin, complete_diamond, level_time, max_coin, produce_coin,
  add_type, add_value)
select c.id * 100 + level, c.id, level, name || case when level < 6 then '训练场' when level < 12 then '球场' when level < 18 then '体育场' else '大球场' end,
  2109000 + level, '球队的主场，可容纳 ' || (level * 4000) || ' 名观众。门票收入会不断累积，记得按时领取。', 20000 * level * level, 1, 6 * level * level, level * 60000, level * 40, 1, level * 60
from common_team_club c, level20;

-- Cheerleaders, and the line that each supports: 1 forwards, 2 midfield, 4 defence, 8 keeper. In a power, kind 1 is in
-- points, kind 2 in hundredths of a percent.
create temp table cheer (line integer, item integer, name text);
insert into cheer values (2, 1559, '小葵'), (4, 1560, '星野'), (1, 1558, '蓝莓'), (8, 1561, '若曦');
insert into common_cheerleading_upgrade (id, grade, consume, prop_id, power, quality, space)
with recursive g(grade) as (select 0 union all select grade + 1 from g where grade < 100)
select line * 1000 + grade, grade, 2 + grade / 2, item, '1-' || (1 + grade) || '|2-' || ((1 + grade / 5) * 100), 1 + grade / 20, line from g, cheer;
insert into common_cheerleading_unlock (id, type, min_grade, max_grade, pic, introduce)
with stage(stage, low, high, text) as (values (1, 1, 19, '刚刚加入球队，喊声比谁都响亮。'), (2, 20, 39, '已经能带动整个看台。'), (3, 40, 59, '她的舞步成了主场的名片。'),
  (4, 60, 79, '客场球迷也为她鼓掌。'), (5, 80, 99, '城市里到处是她的海报。'), (6, 100, 100, '胜利女神，永远在场边。'))
select line * 10 + stage, line, low, high, min(stage, 5), name || '：' || text from stage, cheer;

insert into common_court_boost (id, boost_splace, growth_type, growth_grade, battle_num, battle_perc, upgrade_prop, upgrade_num, coin_num,
  breach_num, nid, sum_battle_num, sum_battle_perc)
with recursive g(grade) as (select 1 union all select grade + 1 from g where grade < 30), t(type) as (values (1), (2), (3))
select line * 1000 + type * 100 + grade, line, type, grade, 2, 25, 776 + type, grade * 2, grade * 5000, iif(grade % 10 = 0, grade / 5, 0),
  iif(grade < 30, line * 1000 + type * 100 + grade + 1, 0), grade * 2, grade * 25
from g, t, (select distinct line from cheer);

insert into common_assistant_coach_center (id, type, prop_id, prop_num, vip, minute, diamond) values
  (1, 1, 1119, 5, 0, 60, 10), (2, 1, 706, 10, 0, 120, 20), (3, 2, 981, 20, 2, 180, 30), (4, 2, 1015, 5, 4, 240, 40), (5, 3, 1033, 3, 6, 360, 60),
  (6, 3, 992, 2, 8, 480, 80);

-- Kits. The type of the bonus is a line, a group of clubs or, if it is 99, the player's own club.
insert into common_jerseys_info (id, type, club, icon, name, "desc", add_type, add_grow, max_level, debris_id, debris_icon, debris_name, road,
  total_diamond, status)
select id, 1, id, 6200 + id, name || '主场球衣', '球迷最熟悉的颜色。', 99, 10, 10, 6001, 7200 + id, name || '布料', '活动中的限时兑换', 1000, 1
from common_team_club
union all
select id + 20, 1, id, 6220 + id, name || '客场球衣', '远征路上的第二层皮肤。', 99, 8, 10, 6002, 7220 + id, name || '客场布料',
  '活动中的限时兑换', 1000, 1 from common_team_club;
insert into common_jerseys_info (id, type, club, icon, name, "desc", add_type, add_grow, max_level, debris_id, debris_icon, debris_name, road,
  total_diamond, status)
with kit(id, name, about, line) as (values (6101, '烈焰战衣', '为前锋而生。', 1), (6102, '青藤战衣', '中场的节奏由你掌控。', 2), (6103, '深海战衣', '后防如深海般沉静。', 4),
  (6104, '鎏金战衣', '门将的荣耀。', 8), (6105, '星夜战衣', '全队一起披上星光。', 0), (6106, '传奇复古衫', '向传奇致敬。', 20888), (6107, '自由之翼', '献给无拘无束的灵魂。', 21000),
  (6108, '疾风战衣', '快过每一次回防。', 1), (6109, '磐石战衣', '禁区之内，寸步不让。', 4), (6110, '晨曦战衣', '每一次进攻从这里开始。', 2))
select id, 2, 0, id, name, about, line, 6, 10, id, id + 1000, name || '布料', '活动中的限时兑换', 3000, 1 from kit;
insert into common_jerseys_level (level, need_num)
with recursive l(level) as (select 0 union all select level + 1 from l where level < 10) select level, 10 + level * 10 from l;

insert into common_corps_two_create_icon (id, icon, type)
with recursive n(n) as (select 1 union all select n + 1 from n where n < 16) select n, n, 1 + n / 13 from n;
