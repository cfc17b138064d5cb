-- The twelve attributes have the ids 5 to 16; 1 to 4 are the groups that they belong to.
insert into common_player_data_item (id, item_name, parent_id, gk) values
  (1, '进攻', 0, 0), (2, '防守', 0, 0), (3, '素质', 0, 0), (4, '守门', 0, 1),
  (5, '射门', 1, 0), (6, '过人', 1, 0), (7, '传球', 1, 0), (8, '解围', 2, 0), (9, '盯人', 2, 0), (10, '抢断', 2, 0),
  (11, '力量', 3, 0), (12, '技术', 3, 0), (13, '速度', 3, 0), (14, '扑救', 4, 1), (15, '1V1', 4, 1), (16, '制空', 4, 1),
  (17, '身价', 0, 0), (18, '体能', 0, 0), (19, '状态', 0, 0), (20, '全属性', 0, 0);

-- Types of players: the share of each attribute, in percent, for new cards and for their growth.
insert into common_player_grow_type
  (id, type, name, shemen, daiqiu, chuanqiu, jiewei, diangren, qiangduan, liliang, jishu, sudu, pujiu, vs, zhikong)
values
  (1, 1, '抢点射手', 26, 14, 10, 3, 3, 4, 14, 10, 12, 1, 1, 12),
  (2, 2, '盘带尖刀', 20, 24, 12, 2, 2, 4, 6, 16, 18, 1, 1, 4),
  (3, 3, '全能前锋', 21, 18, 16, 4, 4, 5, 10, 13, 13, 1, 1, 8),
  (4, 4, '组织核心', 10, 16, 26, 5, 4, 5, 6, 18, 10, 1, 1, 4),
  (5, 5, '全能中场', 12, 13, 17, 10, 9, 11, 11, 12, 12, 1, 1, 7),
  (6, 6, '拦截中场', 5, 8, 15, 13, 12, 17, 14, 9, 10, 1, 1, 8),
  (7, 7, '铁血中卫', 3, 4, 8, 20, 21, 17, 17, 6, 8, 1, 1, 14),
  (8, 8, '助攻边卫', 6, 11, 15, 13, 13, 14, 8, 12, 17, 1, 1, 5),
  (9, 9, '出球后卫', 4, 8, 16, 17, 16, 14, 10, 13, 9, 1, 1, 10),
  (10, 10, '门线扑救', 1, 1, 6, 8, 3, 2, 10, 6, 8, 32, 22, 16),
  (11, 11, '出击门将', 1, 2, 9, 9, 3, 3, 9, 8, 12, 23, 29, 13);

-- Growth per level, by potential (type), star and gradation; each of them raises it. Honour players have gradations in
-- steps of a thousand.
insert into common_player_grow_base (id, type, star, gradation, grow_value, honor_val)
with recursive type(type) as (select 1 union all select type + 1 from type where type < 16),
  star(star) as (select 1 union all select star + 1 from star where star < 10),
  step(step) as (select 0 union all select step + 1 from step where step < 20),
  stage(gradation) as (
    select step from step
    union all select a.step * 1000 + b.step from step a, step b where a.step between 1 and 5 and b.step <= 3)
select type * 1000000 + star * 10000 + gradation, type, star, gradation,
  star + max(0, type - 10) + gradation % 1000 + gradation / 1000 * 2,
  5 + type * 2 + star * 20 + gradation % 1000 * 12 + gradation / 1000 * 40
from type, star, stage;

insert into common_player_level (level, need_experience)
with recursive l(level) as (select 1 union all select level + 1 from l where level < 120)
select level, 60 * (level - 1) * level from l;

insert into common_player_experience (level, star, experience, price)
with recursive l(level) as (select 1 union all select level + 1 from l where level < 120),
  s(star) as (select 1 union all select star + 1 from s where star < 9)
select level, star, 40 * star * star + 24 * (level - 1) * level, 500 * star * star + 120 * level from l, s;

insert into common_player_star_levelup_cost (base_star_3, star, prop, gold_num, min_player_level, skill_level)
with recursive s(star) as (select 2 union all select star + 1 from s where star < 9)
select flag.value, star, iif(star < 7, star * star * 2, 701) || '|' || (star * star * 4) || iif(star = 8, '#1095|60', ''),
  star * star * 20000, star * 8, max(0, star - 5)
from s, (select 0 as value union all select 1) flag;

insert into common_player_gradation_cost (id, grade, need_num, sell_num, prob, fail_grade)
with recursive g(grade) as (select 0 union all select grade + 1 from g where grade < 20)
select grade + 1, grade, 2 + grade * 3, grade * 2, min(100, 110 - grade * 5), max(0, grade - 2) from g;

insert into common_player_rise (id, level, star_prop, rise_prop, coin, add_value, add_value_pre, status)
with recursive l(level) as (select 1 union all select level + 1 from l where level < 50)
select level, level, 5 + level * 2, level - 1, 10000 * level, level * 2, level * 3, 1 from l;

insert into common_super_train (id, type, level, prop_one, prop_one_count, prop_two, prop_two_count, add_one_type,
  add_one_attri, add_one_value, add_two_type, add_two_attri, add_two_value)
with recursive l(level) as (select 1 union all select level + 1 from l where level < 40),
  track(type, attribute) as (values (1, 5), (2, 8), (3, 14))
select type * 100 + level, type, level, 706, 4 + level * 2, iif(level < 5, 0, 784), level / 5, 1, attribute, level, 2, attribute, level * 12
from track, l;

insert into common_player_decompose_prop (min_score, max_score, prop_str) values
  (84, 87, '1128-2'), (88, 91, '1128-5#1129-1'), (92, 999, '1128-5#1129-3#1130-2#1131-1');

-- What one card can transfer to another, and what that costs. The costs for players depend on the potential, which is
-- at least grow_type_min and below grow_type_max.
insert into common_player_inherit_open (id, type, "desc", inherit_type) values
  (1, 1, '等级经验', 1), (2, 2, '星级', 1), (3, 4, '进阶', 1), (4, 8, '特训', 1), (5, 16, '技能突破', 1), (21, 32, '好感', 1),
  (22, 64, '精进', 2), (23, 128, '改造', 2), (24, 256, '升华', 2), (25, 512, '传奇逆袭', 2),
  (6, 1024, '星级', 3), (7, 2048, '等级', 3), (8, 4096, '改造属性', 3), (9, 8192, '认证属性', 3), (26, 262144, '还原', 6),
  (10, 32768, '教练等级', 4), (12, 65536, '专精阵型', 5), (13, 131072, '擅长阵型', 5);

insert into common_player_inherit_consume
  (id, inherit_type, type_num, percent_type, prop_str, coin, grow_type_min, grow_type_max)
with recursive band(low, high) as (values (1, 5), (5, 8), (8, 10), (10, 17)),
  number(n) as (select 0 union all select n + 1 from number where n < 20),
  part(bit, n) as (select bit, n from (select column1 as bit from (values (1), (16), (32), (64), (128), (256), (512))), number
    where n = 0 union all select column1, n from (values (2), (4), (8)), number where n > 0),
  bucket(bit, top, price) as (values (1024, 5, 2), (1024, 6, 4), (1024, 7, 6), (1024, 8, 9), (1024, 9, 12), (1024, 10, 15),
    (2048, 50, 2), (2048, 70, 4), (2048, 80, 6), (2048, 90, 8), (2048, 100, 10), (4096, 10, 3), (4096, 17, 6), (4096, 20, 9),
    (8192, 600, 3), (8192, 800, 6), (262144, 0, 5)),
  coach(bit, top, price) as (values (32768, 50, 2), (32768, 80, 4), (32768, 100, 6), (32768, 400, 9), (65536, 10, 1),
    (65536, 20, 2), (65536, 30, 3), (65536, 40, 4), (131072, 10, 1), (131072, 20, 2), (131072, 30, 3), (131072, 40, 4))
select 10000000 + low * 100000 + bit * 100 + n, bit, n, 3, '1105-' || (1 + low / 4 + n) || '#1104-' || (1 + n / 2),
  (low + n) * 2000, low, high from band, part
union all
select 20000000 + bit + top, bit, 0, 3, '1105-' || (price * 2) || '#1127-' || price, price * 10000, top, top from bucket
union all
select 30000000 + bit + top, bit, 0, 3, '1105-' || (price * 2) || '#1132-' || price, price * 10000, top, top from coach
union all
select 900000 + low, 16384, 1, 100, '1105-' || (low * 6) || '#714-' || (low * 10), low * 80000, low * 1000, high * 1000 from band;
