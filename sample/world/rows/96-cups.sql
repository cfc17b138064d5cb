insert into common_world_cup_pve (id, name, icon, param, player_id, type)
with recursive t(type) as (select 1 union all select type + 1 from t where type < 4)
select type * 100 + c.id, country_name, c.icon, c.id, 1000 + (1 + c.id % 12) * 100 + 6 + type * 6, type from common_player_country c, t;

insert into common_europe_cup_history_category (id, name, icon, content, sort) values
  (1, '雏鹰之夏', 1, '没有人看好的年轻球队，一路闯到了最后。从第一场小组赛开始，重新踏上他们的征程。', 1),
  (2, '黄金一代', 2, '十一个名字，一代人的记忆。他们用传控征服了整个大陆，也等待着新的挑战者。', 2),
  (3, '雨夜传奇', 3, '暴雨浇透了草皮，却浇不灭看台上的歌声。那一届的每一场比赛，都在最后时刻分出胜负。', 3),
  (4, '王者归来', 4, '沉寂了二十年之后，曾经的冠军再次举起奖杯。这一次，轮到你来改写结局。', 4),
  (5, '荣耀加冕', 5, '最强的对手，最大的舞台。赢下这里的四场比赛，你的名字将与传奇同列。', 5);
insert into common_europe_cup_history_match (id, category_id, name, team1, team2, icon1, icon2, position_name, content, sort, special_name, robot_id)
with stage(n, name, place, about, special) as (values
  (1, '小组赛', '港口球场', '揭幕战的哨声刚刚响起，客队就用一脚远射打破了僵局。你还有九十分钟。', '揭幕之战'),
  (2, '八强战', '老城球场', '两支从不后退的球队相遇了。那一夜进了五个球，却只有一队能够继续前进。', '五球大战'),
  (3, '半决赛', '河畔球场', '加时赛的最后一分钟，门将扑出了点球。人们说，那一扑改变了一代人的命运。', '点球之夜'),
  (4, '决赛夜', '国家球场', '八万人屏住呼吸。从更衣室到草皮只有二十步，从平凡到传奇也只有这一场。', '巅峰对决'))
select h.id * 10 + n, h.id, s.name, a.country_name, b.country_name, a.icon, b.icon, place, about, n, special,
  1000 + (1 + (h.id + n) % 12) * 100 + h.id * 6 + n
from common_europe_cup_history_category h, stage s join common_player_country a on a.id = 4 + n join common_player_country b on b.id = 8 + (h.id + n) % 5;
insert into common_europe_cup_pve_player (id, name, icon, title, "desc", add_type, add_value, add_desc, player_id, prop_id, prop_num, prop_desc, player_param, europe_type, type)
with recursive d(difficulty) as (select 1 union all select difficulty + 1 from d where difficulty < 5),
  strength(type, bonus) as (values (1, 15), (2, 10), (3, 5), (4, 0))
select c.id, country_name, c.icon, country_name || '的征程', '带领' || country_name || '，从小组赛一路踢到决赛。', type, bonus, iif(bonus, '首发属性 +' || bonus || '%', '没有加成'),
  1000 + (1 + c.id % 12) * 100 + difficulty * 6, 701, type - 1, '夺冠奖励 +' || ((type - 1) * 10) || '%', difficulty, difficulty, type
-- the countries of Europe; Spain, France and England are the strongest, then Germany, the Netherlands and Portugal
from d, common_player_country c join strength
  on type = case when c.id in (4, 7, 10) then 1 when c.id in (6, 8, 9) then 2 when c.id in (5, 12) then 3 else 4 end
where c.id between 4 and 12 or c.id = 16;

insert into common_global_league_buff (id, type, min_type, buff_type, name, "desc")
with buff(id, name, about) as (values (1, '雨战专家', '雨天战力提升'), (2, '主场之利', '主场战力提升'), (3, '背水一战', '落后时战力提升'), (4, '开场闪击', '前十五分钟进攻提升'), (5, '铁桶阵', '领先时防守提升'), (6, '点球大师', '点球命中率提升'))
select id, 1 + id % 3, id, id, name, about from buff;

-- Players climb each grade from level 5 to level 1. The top grade has only one level, and counts stars.
insert into common_qualifying_rank_info (grade, level, name, star, icon)
with recursive l(level) as (select 1 union all select level + 1 from l where level < 5),
  grade(grade, name, star) as (values (1, '青铜', 3), (2, '白银', 3), (3, '黄金', 4), (4, '白金', 5), (5, '钻石', 5))
select grade, level, name || level || '段', star, 'q_duanwei' || grade || '_' || level from grade, l
union all select 6, 1, '王者', 0, 'q_duanwei6_1';
-- Types of relations: 1 country, 2 club, 3 and 4 age, 5 and 6 height, 7 legends of a club, 8 veterans, 9 a certain
-- group.
insert into common_qualifying_relation (id, name, type, id1, id2, id3, id4, id5, num, add_num, notes)
select id, country_name || '同胞', 1, id, 0, 0, 0, 0, 3, 5, '三名' || country_name || '球员同时首发' from common_player_country
union all select 100 + id, name || '旧友', 2, icon, 0, 0, 0, 0, 3, 6, '三名' || name || '球员同时首发' from common_team_club
union all select 200 + id, name || '组合', 9, 10030001 + id * 100, 10030006 + id * 100, 10030010 + id * 100, 0, 0, 3, 10, '门神、核心与射手同时首发' from common_team_club;
insert into common_qualifying_relation (id, name, type, id1, id2, id3, id4, id5, num, add_num, notes) values
  (301, '老将之光', 3, 35, 0, 0, 0, 0, 3, 6, '三名三十五岁以上的球员'), (302, '青春风暴', 4, 23, 0, 0, 0, 0, 4, 6, '四名二十三岁以下的球员'), (303, '空中优势', 5, 185, 0, 0, 0, 0, 4, 5, '四名一米八五以上的球员'),
  (304, '灵巧小快', 6, 175, 0, 0, 0, 0, 4, 5, '四名一米七五以下的球员'), (305, '传奇重聚', 7, 20888, 0, 0, 0, 0, 2, 12, '两名传奇联队的传奇'), (306, '告别之战', 8, 0, 0, 0, 0, 0, 2, 8, '两名已退役的球员');
