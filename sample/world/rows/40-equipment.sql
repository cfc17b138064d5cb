-- Six kinds of equipment in two makes, each with one to seven stars: the first make's boots with five stars have the id
-- 3115. All pieces of the same kind and make share a relation, whose id is ten times that of the piece with five stars.
create temp table kind (kind integer, name text, attribute1 integer, attribute2 integer, about text);
insert into kind values
  (1, '战靴', 5, 7, '鞋钉抓地有力，触球感觉清晰。鞋面的纹路让皮球更听话，无论大力抽射还是贴地直塞，都能送到想去的地方。前锋穿上它，禁区里的半个机会也能变成进球。'),
  (2, '球袜', 6, 10, '贴合小腿，急停变向不打滑。脚踝处加厚编织，带球突破和倒地铲抢时，每一步都踩得扎实。边路往返九十分钟，袜口依然不松不垮，是边锋和边后卫的首选。'),
  (3, '护腿板', 8, 9, '轻薄坚韧，拼抢时毫无顾虑。外壳分散冲击，内衬柔软贴身，是后卫贴身盯防、果断解围的底气。再凶狠的对脚，也只在上面留下一道浅痕。'),
  (4, '手套', 14, 15, '掌面乳胶，雨天也能牢牢抱住皮球。指背带有支撑，面对近在咫尺的单刀，门将也敢于出击。加长的腕带锁住手腕，重炮轰门也能稳稳托出横梁。'),
  (5, '训练衫', 7, 5, '透气排汗，九十分钟始终干爽。剪裁不妨碍转身和摆腿，到了最后时刻，传射依然不走样。从清晨的训练场到夜晚的主场，组织核心总穿着它。'),
  (6, '护腕', 10, 6, '稳定手腕，对抗中保持平衡。卡位时撑得住，摆脱时甩得开，是中场球员不起眼的好帮手。许多老将整个职业生涯只戴同一副，把它当作护身符。');
create temp table make (make integer, name text);
insert into make values (1, '疾风'), (2, '磐石');
create temp table grade (star integer, name text);
insert into grade values (1, '旧式'), (2, '标准'), (3, '精良'), (4, '专业'), (5, '大师'), (6, '冠军'), (7, '传奇');

insert into common_equipment_info (id, name, "desc", star, category, image, icon, level_limit, add_type1, add_base1,
  add_value_type1, add_grow1, add_type2, add_base2, add_value_type2, add_grow2, road, relation_id, number, sort,
  produce_status)
select 3000 + kind * 100 + make * 10 + star, g.name || m.name || k.name, about, star, kind,
  3000 + kind * 100 + make * 10 + star, 3000 + kind * 100 + make * 10 + star, 20 + star * 14,
  iif(make = 1, attribute1, attribute2), star * star, 1, star * 3,
  iif(star < 5, 100, iif(make = 1, attribute2, attribute1)), iif(star < 5, 0, star * 2), 1, iif(star < 5, 0, star),
  iif(star < 5, '生涯赛掉落', '装备招募、装备碎片合成'), (3005 + kind * 100 + make * 10) * 10, star, star * 10 + kind, 1
from kind k, make m, grade g;

-- Levels cost more than they add to the sale price of a piece, which is 25 x level^3 with eight stars.
insert into common_equipment_level (level, coin)
with recursive l(level) as (select 1 union all select level + 1 from l where level < 120)
select level, 80 * level * level from l;

-- From eight stars on, an upgrade needs two materials. It always costs more than a decomposed piece gives back for the
-- star.
insert into common_equipment_star_levelup_cost (star, new_star, coin, add_value, prop)
with recursive s(star) as (select 1 union all select star + 1 from s where star < 10)
select a.star, b.star, b.star * b.star * 30000, 100 + 25 * (b.star - a.star),
  '717-' || (b.star * b.star * b.star / 3) || iif(b.star <= 7, '', '#1124-' || ((b.star - 7) * 3))
from s a join s b on b.star > a.star;

-- Type 1: costs by the number of locked slots. Type 2: costs by the chosen option.
insert into common_equipment_reform_prop (id, type, min_type, coin, prop_redue) values
  (10, 1, 0, 20000, ''), (11, 1, 1, 40000, '758-1'), (12, 1, 2, 80000, '758-2'), (13, 1, 3, 120000, '758-4'),
  (14, 1, 4, 200000, '758-8'), (21, 2, 1, 0, '754-5'), (22, 2, 2, 0, '754-5#755-2'), (23, 2, 3, 0, '754-8#756-2'),
  (24, 2, 4, 0, '754-10#757-1');

insert into common_equipment_second_add (id, type, level, piv)
with recursive s(star) as (select 4 union all select star + 1 from s where star < 10),
  l(level) as (select 10 union all select level + 10 from l where level < 120)
select star, 1, star, star * 2 from s union all select 100 + level, 2, level, level / 10 from l;
insert into common_equipment_second_active (id, star, count, piv) values
  (1, 4, 1, 1), (2, 5, 1, 2), (3, 6, 1, 3), (4, 7, 1, 4), (5, 8, 1, 5), (6, 9, 1, 6), (7, 10, 1, 8), (8, 99, 1, 10);

insert into common_equip_debris_info (id, name, "desc", icon, equip_id, star, need_num)
select id, name, '集齐后可以合成' || name || '。', id * 10, id, star, star * 10 from common_equipment_info;

-- Costs of the first identification, by the category of the piece, and then of the random and the fixed change.
insert into common_equipment_auth_cost (id, type, coin, prop_id, prop_num, status)
select kind, kind, 100000, 1086 + kind, 10, 1 from kind union all values (7, 501, 0, 1093, 2, 1), (8, 502, 0, 1093, 5, 1);

-- An upgraded piece is a kind of its own that cannot be found, because turning it back returns the money of its recipe.
create temp table upgraded as select * from common_equipment_info where star between 5 and 7;
update upgraded set id = id + 1000, name = name || '·极', road = '装备升级', produce_status = 0;
insert into common_equipment_info select * from upgraded;
insert into common_equipment_upgrade_info (id, out_equip, out_star, in_equip, in_star, prop)
select a.id, a.id, a.star, b.id, b.star, '717-' || (b.star * 6) || '#713-' || (b.star * 100000)
from common_equipment_info a join upgraded b on b.id = a.id + 1001;

-- The showroom: four halls, each with a set of four pieces for each make.
insert into common_equip_collect_add (id, type, min_type, name, "desc", add_type, add_value, prop_num, num)
with hall(hall, name, attribute1, attribute2) as (values
  (1, '战靴陈列室', 5, 7), (2, '护具陈列室', 8, 10), (3, '门将陈列室', 14, 15), (4, '球衫陈列室', 6, 9))
select hall * 10 + make, hall, make, m.name || h.name, '集齐四件藏品，首发球员获得额外属性。',
  iif(make = 1, attribute1, attribute2), 12 + hall * 2, 20, 4 from hall h, make m;

insert into common_equip_collect_add_position
  (id, type, min_type, position, name, "desc", icon, equip_type, equip_value, equip_num, prop_num)
with place(hall, position, kind, star) as (values
  (1, 1, 1, 4), (1, 2, 1, 5), (1, 3, 1, 6), (1, 4, 1, 7), (2, 1, 2, 5), (2, 2, 2, 6), (2, 3, 3, 5), (2, 4, 3, 6),
  (3, 1, 4, 5), (3, 2, 4, 6), (3, 3, 6, 5), (3, 4, 6, 6), (4, 1, 5, 4), (4, 2, 5, 5), (4, 3, 5, 6), (4, 4, 5, 7))
select hall * 100 + make * 10 + position, hall, make, position, e.name, e."desc", e.icon, 1, e.id, p.star, 5
from place p, make join common_equipment_info e on e.id = 3000 + p.kind * 100 + make * 10 + p.star;
