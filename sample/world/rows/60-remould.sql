-- The stages of a remould. The first six raise the attributes. The others open beside them, and change skill, type or
-- position. All players of a line share their stages; the new skill is one that none of them has. For players with six
-- stars or more the last stage is a skin: it is complete when the user owns that.
create temp table line_of (position integer, line integer, skill integer, type integer, other_type integer, attribute integer);
insert into line_of values (1, 1, 8036, 3, 1, 6), (2, 2, 8018, 5, 6, 7), (3, 1, 8036, 3, 1, 5), (4, 3, 8024, 9, 7, 9), (6, 2, 8018, 5, 6, 10),
  (8, 4, 8031, 11, 10, 15);

insert into common_player_data_reform_add
  (id, type, level, name, "desc", min_type, add_value1, add_value2, add_value3, max_level)
with recursive s(stage) as (select 1 union all select stage + 1 from s where stage < 6)
select line * 100 + stage, 1, stage, '第' || substr('一二三四五六', stage, 1) || '阶段', '全部属性', 1, 0, 2 + stage,
  (stage - 1) * 20, iif(stage = 6, 2, 5)
from s, (select distinct line from line_of)
union all select line * 100 + 7, 2, 7, '技能改造', '学会新的技能', 3, skill, 0, 0, 1 from line_of group by line
union all select line * 100 + 8, 2, 8, '装备默契', '装备缘分加成', 2, 5, 0, 0, 1 from line_of group by line
union all select line * 100 + 9, 2, 9, '风格改造', '改变球员类型', 5, type, 0, 0, 1 from line_of group by line
union all select line * 100 + 11, 2, 9, '风格改造', '改变球员类型', 5, other_type, 0, 0, 1 from line_of group by line
union all select line * 100 + 10, 2, 10, '位置改造', '可以胜任新的位置', 1, 3, 0, 0, 1 from line_of group by line;

insert into common_player_data_reform
  (id, player_id, comment_base, position, reform_id, pre_id, prop_id1, prop_num1, prop_id2, prop_num2)
with recursive s(stage) as (select 1 union all select stage + 1 from s where stage < 10)
select d.player_id % 100000 * 100 + stage, d.player_id, comment_base, stage,
  line * 100 + iif(stage = 9 and player_type = type, 11, stage), iif(stage <= 6, stage - 1, stage - 5),
  iif(stage <= 3, 1031, 1032), 5 * stage, iif(stage <= 6, 1033, 1045), 2 * stage
from common_player_data d join line_of using (position), s where star >= 5 and (stage < 10 or star = 5);
insert into common_player_data_reform_add
  (id, type, level, name, "desc", min_type, add_value1, add_value2, add_value3, max_level)
select id * 10 + 9, 2, 9 + type, '形象改造', '获得' || name, 6, id, 0, 0, 1 from common_player_skin where type = 1;
insert into common_player_data_reform
  (id, player_id, comment_base, position, reform_id, pre_id, prop_id1, prop_num1, prop_id2, prop_num2)
select d.player_id % 100000 * 100 + 9 + k.type, d.player_id, comment_base, 9 + k.type, k.id * 10 + 9, 5, 1032, 60, 1045, 30
from common_player_data d join common_player_skin k on k.icon = d.player_id and k.type = 1 where star >= 6;

insert into common_player_data_reform_senior (id, player_id, comment_base, reform_type)
select player_id % 100000, player_id, comment_base, line from common_player_data join line_of using (position) where star >= 6;

insert into common_player_data_reform_senior_add (id, type, position, pre_id, prop_redue, name, "desc", min_type, add_value1,
  add_value2, add_value3, add_value4, max_level, refrom_status, coin)
with recursive s(stage) as (select 1 union all select stage + 1 from s where stage < 6)
select type * 100 + stage, type, stage, stage - 1, '1107-' || (stage * 3) || '#1097-' || stage, '高阶第' || substr('一二三四五六', stage, 1)
  || '重', '全部属性', 1, 0, 4 + stage, 100 + (stage - 1) * 30, '', iif(stage = 6, 2, 5), 0, stage * 200000
from s, (select distinct line as type from line_of)
union all
select type * 100 + stage, type, stage, case stage when 11 then 5 when 12 then 2 else stage - 5 end, '1126-10#1097-5', name, about, kind, value, 0, 0, choices, 1, 1, 2000000
from (select distinct line as type from line_of), (
  select 7 as stage, '首件装备' as name, '改变首件装备的缘分属性' as about, 10 as kind, 12 as value, '5-6-7-8-9-10-14-15' as choices
  union all select 8, '次件装备', '改变次件装备的缘分属性', 20, 10, '5-6-7-8-9-10-14-15'
  union all select 9, '新的搭档', '改变有缘分的次件装备', 30, 0, '31150-31250-32150-32250-33150-33250-34150-35150-36150'
  union all select 10, '秘传技能', '换上另一项技能', 40, 0, '8011-8018-8021-8025-8031-8037-8041-8049'
  union all select 11, '伙伴共鸣', '改变首个羁绊的属性', 50, 0, '5-6-7-8-9-10-14-15'
  union all select 12, '形象之力', '改变形象加成的两项属性', 60, 0, '5-6-7-8-9-10-14-15');

-- The newer remould, in which each stage is a choice. One player who cannot break through his limits has it, too: on the
-- cards of the others, the button for the breakthrough covers the one for this remould.
insert into common_player_data_reform_two
  (id, player_id, name, type, add_value1, add_value2, add_value3, need_num, coin, prop_id1, prop_num1, refrom_status)
with choice(place, type, number, name, about, add2, add3, cost, again) as (values
  (0, 0, 0, '基础改造', '', '0', 0, 5, 0), (1, 5, 5, '场上位置', '', '3', 0, 12, 0),
  (2, 4, 4, '首件装备属性', 'equip1', '5-6-7-8-9-10', 12, 10, 1),
  (3, 3, 3, '次件装备', 'equip2', '31150-31250-32150-32250-33150-33250', 0, 8, 1),
  (4, 4, 1000004, '次件装备属性', 'equip2', '5-6-7-8-9-10', 12, 10, 1),
  (5, 2, 2, '技能', '', '8012-8015-8022-8026-8033-8036', 0, 8, 1), (6, 1, 1, '球员类型', '', '1-2-3-4-5-6', 0, 5, 1),
  (7, 7, 7, '伙伴属性', 'relation1', '5-6-7', 8, 10, 1), (8, 8, 8, '专属形象', 'skin', '5-6-7-8', 5, 30, 0),
  (9, 9, 9, '形象属性', 'skin', '5-6-7-8-9-10', 0, 10, 1), (10, 6, 6, '潜力', '', '12', 95, 20, 0))
select player_id % 100000 * 10 + number, player_id, c.name, type,
  case about when 'equip1' then equip1 when 'equip2' then equip2 when 'relation1' then relation1
    when 'skin' then player_id % 100000 * 10 + 3 else 0 end,
  add2, add3, 1, cost * 100000, iif(type = 0, 1096, 1106), cost, again
from common_player_data d, choice c where star = 7 or player_id = 10030802 order by player_id, place;

-- Breaking through the limits: each stage lists what changes. The game only reads a card's latest stage, so each also
-- has the changes of those before it.
insert into common_legendary_counter_stage (id, stage, player_id, counter_str, prop_str)
with stage(stage, change, cost) as (values
  (1, '5-15#2-11', '1128-10'), (2, '5-15#2-11#7-12', '1128-20#1129-5'), (3, '5-15#2-12#7-12', '1129-15#1130-5'),
  (4, '5-20#2-12#7-18', '1130-15#1131-5'))
select player_id % 100000 * 10 + stage, stage, player_id, change, cost from common_player_data, stage where star >= 7;

-- ---- Honour players
insert into common_honor_player_level (id, level, add_val, ratio, level_prop, breach_prop)
with recursive l(level) as (select 1 union all select level + 1 from l where level < 100)
select level, level, 120 + level / 5, 40 + level, '713-' || (level * 1000) || '#1143-' || (2 + level / 2),
  iif(level % 20 = 0, '1124-' || (level / 4), '') from l;
insert into common_honor_player_star (id, star, next_star, cur_level, next_level, condition)
with recursive s(star) as (select 1 union all select star + 1 from s where star < 9)
select star, star, iif(star = 9, 0, star + 1), star * 10 + 10, star * 10 + 20,
  printf('1-%d-1#3-%d-1#4-713-%d', star - 1 + star % 2, star - 1 + star % 2, star * 10000) from s;
insert into common_honor_player_gradation (id, gradation, next_gradation, fail_gradation, prob, level_prop, breach_prop)
with recursive s(stage) as (select 1 union all select stage + 1 from s where stage < 4),
  t(step) as (select 1 union all select step + 1 from t where step < 3)
select stage * 10 + step, stage * 1000 + step, iif(step = 3, stage * 1000 + 1001, stage * 1000 + step + 1),
  stage * 1000 + max(1, step - 1), 900 - stage * 100 - step * 50, '734-' || (stage * 5 + step * 2),
  iif(step = 3, '1146-' || (stage * 3), '') from s, t
union all select step, step, iif(step = 3, 1001, step + 1), max(1, step - 1), 1050 - step * 50, '734-' || (1 + step),
  iif(step = 3, '1146-1', '') from t;

insert into common_bind_honor_player_cost (grow, prop, second_prop)
with recursive g(grow) as (select 1 union all select grow + 1 from g where grow < 16)
select grow, '1125-' || (grow * 2) || '#717-' || grow, '1125-' || (grow * 3) || '#717-' || (grow * 2) from g;

insert into common_player_collect_add (id, player_id, star, collect_num, add_type, add_value, cost, total_value)
with recursive s(star) as (select 1 union all select star + 1 from s where star < 9)
select player_id % 100000 * 10 + s.star, player_id, s.star, s.star * 5, case position when 8 then 14 when 4 then 8 when 2 then 7 else 5
  end, s.star * 2, s.star * 10, s.star * (s.star + 1)
from common_player_data d, s where d.star >= 5;
update common_player_collect_add set club = (select club from common_player_data d where d.player_id = common_player_collect_add.player_id);
insert into common_player_collect_level (id, level, require, add_type1, add_value1, add_type2, add_value2)
with recursive l(level) as (select 1 union all select level + 1 from l where level < 20)
select level, level, 4 * level * level, 5 + level % 6, level * 3, 14 + level % 2, level * 2 from l;
