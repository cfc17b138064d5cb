insert into common_badge_info (id, name, "desc", status, people_name, more_desc, position, attr, attr_value, show_status)
with badge(id, name, about, person, line, attribute) as (values
  (1, '帽子戏法', '单场攻入三球', '陈啸天', 1, 5), (2, '助攻大师', '单场送出三次助攻', '沈岳川', 2, 7), (3, '铜墙铁壁', '连续五场零封', '彭重山', 4, 8), (4, '点球克星', '单场扑出两粒点球', '顾长风', 8, 14),
  (5, '绝杀时刻', '补时阶段攻入制胜球', '罗西奥', 1, 5), (6, '过人之王', '单场过人十次', '林海东', 1, 6), (7, '永不疲倦', '单场跑动超过十三公里', '奥兰戈', 2, 7), (8, '空中霸主', '单场争顶成功十次', '贝尔托', 4, 9),
  (9, '青训之光', '十八岁前完成首秀', '叶知秋', 4, 8), (10, '忠诚之心', '为一家俱乐部出场三百次', '独孤守', 8, 15), (11, '世界波', '三十米外破门', '费尔加诺', 2, 5), (12, '冠军之星', '赢得联赛冠军', '老船长', 1, 6))
select id, name, about, 1, person, person || '曾经完成的壮举：' || about || '。看台上的球迷至今还在传唱那一天，俱乐部为此铸造了这枚徽章，激励每一位后来者。', line, attribute,
  case id when 2 then 8 when 5 then 22 when 7 then 6 when 9 then 18 else 10 + id end, 1 from badge;

insert into common_poster_data (id, quality, name, pic, part1, part2, part3, part4)
with poster(n, quality, name) as (values
  (1, 1, '清晨的训练场'), (2, 1, '更衣室合影'), (3, 1, '雨中鏖战'), (4, 2, '主场之夜'), (5, 2, '逆转时刻'), (6, 2, '角旗边的庆祝'), (7, 3, '队长的背影'), (8, 3, '万人合唱'), (9, 3, '点球大战'),
  (10, 4, '捧杯'), (11, 4, '传奇谢幕'), (12, 4, '星河长明'))
select n, quality, name, n, 1560 + n * 4, 1561 + n * 4, 1562 + n * 4, 1563 + n * 4 from poster;
insert into common_poster_quality_up (id, base_quality, up_quality, cost, part1_pos, part1_value, part2_pos, part2_value, part3_pos, part3_value, part4_pos,
  part4_value)
with recursive q(q) as (select 1 union all select q + 1 from q where q < 10)
select a.q * 100 + b.q, a.q, b.q, b.q * 20, 1, a.q * b.q, 2, a.q * b.q, 4, a.q * b.q, 8, a.q * b.q from q a join q b on b.q >= a.q where a.q <= 4;

-- Fight spirits: six slots for each of four suits. A bonus is attribute-kind-value; kind 1 is in points, kind 2 in
-- percent.
create temp table suit (suit integer, name text, attribute1 integer, attribute2 integer);
insert into suit values (1, '雄狮', 5, 6), (2, '猎鹰', 7, 6), (3, '飞豹', 6, 5), (4, '灵狐', 7, 5);
insert into common_toukon_heat_evolution (id, name, type, space, quality, initial, evolution, two_stars, three_stars, four_stars, five_stars, six_stars,
  property_id, stars_add)
with recursive s(space) as (select 1 union all select space + 1 from s where space < 6), q(quality) as (select 4 union all select quality + 1 from q where quality < 6)
select 50000 + suit * 100 + quality * 10 + space, name || '之' || substr('心爪翼眼牙魂', space, 1), suit, space, quality, attribute1 || '-1-' || (quality * 5),
  attribute1 || '-1-' || (quality * 3), attribute2 || '-1-6', attribute2 || '-1-8', attribute1 || '-2-1', attribute2 || '-2-1', attribute1 || '-2-2', 50000 + suit,
  '7-' || attribute1 || '-1-20|8-' || attribute2 || '-1-25|9-' || attribute1 || '-2-3'
from suit, s, q;
insert into common_toukon_heat_suit (type, count, name, addition)
select suit, count, name || iif(count = 2, '双子', '四象'), attribute1 || '-1-' || (count * 15) || '|' || attribute2 || '-2-' || (count / 2)
from suit, (select 2 as count union all select 4);
insert into common_toukon_heat_exper_limit (stars, exper)
with recursive s(star) as (select 1 union all select star + 1 from s where star < 9) select star, (star - 1) * star * 150 from s;
insert into common_toukon_heat_expend_exper (quality, stars, exper)
with recursive s(star) as (select 0 union all select star + 1 from s where star < 9), q(quality) as (select 1 union all select quality + 1 from q where quality < 9)
select quality, star, quality * 30 + star * star * 60 from q, s;
insert into common_toukon_heat_npc (id, name, grade, npc_id, npc_name, icon, param)
with recursive n(n) as (select 1 union all select n + 1 from n where n < 20)
select n, '第 ' || n || ' 重试炼', n, 1000 + c.id * 100 + n * 2, c.name, c.icon, n * 100 from n join common_team_club c on c.id = 1 + n % 12;
