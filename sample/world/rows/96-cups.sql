insert into common_world_cup_pve (id, name, icon, param, player_id, type)
with recursive t(type) as (select 1 union all select type + 1 from t where type < 4)
select type * 100 + c.id, country_name, c.icon, c.id, 1000 + (1 + c.id % 12) * 100 + 6 + type * 6, type from common_player_country c, t;

insert into common_europe_cup_history_category (id, name, icon, content, sort)
with recursive n(n) as (select 1 union all select n + 1 from n where n < 5)
select n, '第 ' || n || ' 届回忆', 30001 + n, '那个夏天，所有人都在谈论足球。', n from n;
insert into common_europe_cup_history_match (id, category_id, name, team1, team2, icon1, icon2, position_name, content, sort, special_name, robot_id)
with recursive n(n) as (select 1 union all select n + 1 from n where n < 4)
select h.id * 10 + n, h.id, substr('小组赛八强战半决赛决赛夜', n * 3 - 2, 3), a.country_name, b.country_name, a.icon, b.icon, '改变历史的九十分钟', '雨中加时，最后一分钟的进球。', n, '黄金时刻',
  1000 + (1 + (h.id + n) % 12) * 100 + h.id * 6 + n
from common_europe_cup_history_category h, n join common_player_country a on a.id = 4 + n join common_player_country b on b.id = 8 + (h.id + n) % 5;
insert into common_europe_cup_pve_player (id, name, icon, title, "desc", add_type, add_value, add_desc, player_id, prop_id, prop_num, prop_desc, player_param, europe_type, type)
with recursive t(type) as (select 1 union all select type + 1 from t where type < 3)
select c.id, country_name, c.icon, country_name || '挑战赛', '战胜' || country_name || '代表队。', 5 + c.id % 6, type * 5, '首发属性 +' || (type * 5), 1000 + (1 + c.id % 12) * 100 + type * 8, 701,
  type * 10, '球星宝石 ×' || (type * 10), type, type, c.id from common_player_country c, t;

insert into common_global_league_buff (id, type, min_type, buff_type, name, "desc")
with buff(id, name, about) as (values (1, '雨战专家', '雨天战力提升'), (2, '主场之利', '主场战力提升'), (3, '背水一战', '落后时战力提升'), (4, '开场闪击', '前十五分钟进攻提升'), (5, '铁桶阵', '领先时防守提升'), (6, '点球大师', '点球命中率提升'))
select id, 1 + id % 3, id, id, name, about from buff;

-- Each grade is climbed from level 5 to level 1; the top one has a single level and counts its stars.
insert into common_qualifying_rank_info (grade, level, name, star, icon)
with recursive l(level) as (select 1 union all select level + 1 from l where level < 5),
  grade(grade, name, star) as (values (1, '青铜', 3), (2, '白银', 3), (3, '黄金', 4), (4, '铂金', 5), (5, '钻石', 5))
select grade, level, name || level || '段', star, 'q_duanwei' || grade || '_' || level from grade, l
union all select 6, 1, '王者', 0, 'q_duanwei6_1';
-- Types 1, 2 and 7 look at country, club and legends of a club, 3 to 6 at age and height, 8 at veterans, 9 at a named group.
insert into common_qualifying_relation (id, name, type, id1, id2, id3, id4, id5, num, add_num, notes)
select id, country_name || '同胞', 1, id, 0, 0, 0, 0, 3, 5, '三名' || country_name || '球员同时首发' from common_player_country
union all select 100 + id, name || '旧友', 2, icon, 0, 0, 0, 0, 3, 6, '三名' || name || '球员同时首发' from common_team_club
union all select 200 + id, name || '组合', 9, 10030001 + id * 100, 10030006 + id * 100, 10030010 + id * 100, 0, 0, 3, 10, '门神、核心与射手同时首发' from common_team_club;
insert into common_qualifying_relation (id, name, type, id1, id2, id3, id4, id5, num, add_num, notes) values
  (301, '老将之光', 3, 35, 0, 0, 0, 0, 3, 6, '三名三十五岁以上的球员'), (302, '青春风暴', 4, 23, 0, 0, 0, 0, 4, 6, '四名二十三岁以下的球员'), (303, '空中优势', 5, 185, 0, 0, 0, 0, 4, 5, '四名一米八五以上的球员'),
  (304, '灵巧小快', 6, 175, 0, 0, 0, 0, 4, 5, '四名一米七五以下的球员'), (305, '传奇重聚', 7, 20888, 0, 0, 0, 0, 2, 12, '两名传奇联队的传奇'), (306, '告别之战', 8, 0, 0, 0, 0, 0, 2, 8, '两名已退役的球员');
