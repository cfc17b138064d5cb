-- The maps of the tactical campaign. The first one has 40 blocks in 18 rows. From each block the player can enter one
-- or two blocks of the next row. "x" is the distance from the middle, in half blocks.
insert into common_tactical_match_point (id, no, floor, adjacent_point, rear_point, robot_param, rent_param, map_id)
with recursive line(floor, first, size) as (select 1, 1, 1 union all
    select floor + 1, first + size, case when floor + 1 > 16 then 1 when floor % 2 = 1 then 2 else 3 end from line where floor < 18),
  seat(n) as (values (0), (1), (2)),
  block(id, floor, x) as (select first + n, floor, 2 * n - size + 1 from line, seat where n < size)
select id, id, floor, '',
  (select coalesce(group_concat(id, '#'), '') from (select id from block next where next.floor = b.floor + 1 and abs(next.x - b.x) < 2 order by id)),
  250 + 45 * floor, 1000 + 10 * floor, 1
from block b;

-- The second map is a honeycomb of 16 x 16 blocks. Every other row is half a block further to the right.
insert into common_tactical_match_point (id, no, floor, adjacent_point, rear_point, robot_param, rent_param, map_id)
with recursive n(n) as (select 0 union all select n + 1 from n where n < 255),
  block(id, y, x) as (select n + 41, n / 16, n % 16 from n),
  near(dy, dx) as (values (0, -1), (0, 1), (1, -1), (1, 0), (-1, -1), (-1, 0))
select id, id - 40, y + 1,
  (select group_concat(41 + (y + dy) * 16 + x + dx + (y % 2) * abs(dy), '#') from near
   where y + dy between 0 and 15 and x + dx + (y % 2) * abs(dy) between 0 and 15),
  '', 300 + 30 * y + 12 * x, 1000 + 10 * y, 2
from block;

-- "visible": 1 if the first map shows these events from a distance, 2 if the second one shows them through the fog, 3
-- for both.
insert into common_tactical_match_event (id, type, name, text, icon, recovery_percent, visible) values
  (2, 2, '遭遇战', '一支球队挡住了去路。', 2, 0, 3), (3, 3, '战术板', '为全队选择一项战术。', 3, 0, 3),
  (4, 4, '球员租借', '租借一名球员加入征程。', 4, 0, 3), (5, 5, '状态变化', '全队的状态会发生变化。', 5, 0, 1),
  (6, 6, '啦啦队', '恢复全队的士气。', 6, 20, 3), (7, 7, '医疗站', '治疗受伤的球员。', 7, 0, 3), (8, 8, '申诉', '取消球员的停赛。', 8, 0, 3),
  (9, 9, '首领', '击败首领才能继续前进。', 9, 0, 3), (10, 10, '宝箱', '发现了补给。', 10, 0, 3),
  (11, 11, '要塞', '最强的球队才能占领。', 11, 0, 3), (12, 12, '据点', '击败守军，夺取据点。', 12, 0, 3),
  (13, 13, '障碍', '清除障碍才能通过。', 13, 0, 1), (14, 14, '道路', '', 14, 0, 0), (15, 15, '休息站', '原地休整，恢复士气。', 15, 30, 3);

-- Buffs. An attribute is attribute-kind-value; kind 2 is per mille. Position 0 means all players, 8 the goalkeeper, 4
-- the defence, 2 the midfield, 1 the attack. The ids 1 to 12 belong to formations, and 21 to 31 to types of players.
-- From 51 on they are states of the team, and from 61 on its tactics.
insert into common_tactical_match_buff (id, min_type, buff_type, name, text, icon, position, grow_type, base_attr, level_attr, add_percent, type) values
  (1, 2, 1, '翼卫齐飞', '中场球员的传球提升', 1, 2, 0, '7-2-40', '7-2-10', 5, 101), (2, 2, 1, '边路强攻', '前锋的过人提升', 2, 1, 0, '6-2-50', '6-2-10', 5, 102),
  (3, 2, 1, '三叉戟', '前锋的射门提升', 3, 1, 0, '5-2-50', '5-2-10', 5, 103), (4, 2, 1, '全线压上', '前锋的射门提升', 4, 1, 0, '5-2-70', '5-2-10', 8, 104),
  (5, 1, 1, '中场绞杀', '中场球员全属性提升', 5, 2, 0, '0-2-30', '0-2-5', 5, 105), (6, 2, 1, '层层推进', '中场球员的过人提升', 6, 2, 0, '6-2-50', '6-2-10', 5, 106),
  (7, 3, 1, '单后腰', '中场球员的抢断提升', 7, 2, 0, '10-2-50', '10-2-10', 5, 107), (8, 1, 1, '攻守均衡', '全队全属性提升', 8, 0, 0, '0-2-20', '0-2-5', 5, 108),
  (9, 3, 1, '双后腰', '中场球员的盯人提升', 9, 2, 0, '9-2-60', '9-2-10', 5, 109), (10, 2, 1, '影锋偷袭', '前锋的1V1提升', 10, 1, 0, '15-2-60', '15-2-10', 5, 110),
  (11, 3, 1, '铜墙铁壁', '后卫的解围提升', 11, 4, 0, '8-2-60', '8-2-10', 5, 111), (12, 3, 1, '防守反击', '后卫的抢断提升', 12, 4, 0, '10-2-50', '10-2-10', 5, 112),
  (51, 1, 1, '士气高昂', '全队全属性提升，持续到征程结束', 51, 0, 0, '0-2-40', '0-2-10', 10, 151), (52, 2, 1, '破门欲望', '前锋的射门提升，持续到征程结束', 52, 1, 0, '5-2-120', '5-2-20', 10, 152),
  (53, 2, 1, '妙传连连', '中场球员的传球提升，持续到征程结束', 53, 2, 0, '7-2-100', '7-2-20', 10, 153), (54, 3, 1, '众志成城', '后卫的盯人提升，持续到征程结束', 54, 4, 0, '9-2-100', '9-2-20', 10, 154),
  (55, 3, 1, '门神附体', '门将的扑救提升，持续到征程结束', 55, 8, 0, '14-2-150', '14-2-30', 10, 155), (56, 1, 2, '长途跋涉', '全队全属性下降，下一场比赛后恢复', 56, 0, 0, '0-2-20', '0-2-5', 10, 156),
  (61, 4, 1, '高位逼抢', '全队抢断提升8%', 61, 0, 0, '10-2-80', '10-2-10', 12, 161), (62, 4, 1, '控球在脚', '全队传球提升8%', 62, 0, 0, '7-2-80', '7-2-10', 12, 162),
  (63, 4, 1, '长传冲吊', '前锋射门提升12%', 63, 1, 0, '5-2-120', '5-2-10', 12, 163), (64, 4, 1, '两翼齐飞', '前锋过人提升12%', 64, 1, 0, '6-2-120', '6-2-10', 12, 164),
  (65, 4, 1, '密集防守', '后卫解围提升12%', 65, 4, 0, '8-2-120', '8-2-10', 12, 165);
insert into common_tactical_match_buff (id, min_type, buff_type, name, text, icon, position, grow_type, base_attr, level_attr, add_percent, type)
select 20 + type, 4, 1, substr('抢点盘带尖刀组织调度拦截铁血助攻出球扑救出击', 2 * type - 1, 2) || '本能', name || '的专长提升', 20 + type, 0, type,
  case when type <= 2 then '5' when type = 3 then '6' when type <= 5 then '7' when type = 6 then '10' when type = 7 then '9' when type <= 9 then '8' else '14' end || '-2-60',
  '0-2-20', 8, type from common_player_grow_type;

-- Each attribute's share of a player's power, by type, per mille. Each type has a buff and a skill.
insert into common_tactical_match_player_type (id, type, name, shemen, daiqiu, chuanqiu, jiewei, diangren, qiangduan, pujiu, vs, buff, skill)
with shares as (select *, shemen + daiqiu + chuanqiu + jiewei + diangren + qiangduan + pujiu + vs as total from common_player_grow_type)
select id, type, name, shemen * 1000 / total, daiqiu * 1000 / total, chuanqiu * 1000 / total, jiewei * 1000 / total, diangren * 1000 / total,
  qiangduan * 1000 / total, pujiu * 1000 / total, vs * 1000 / total, (20 + type) || '-1',
  case when type <= 3 then 8010 when type <= 6 then 8020 when type <= 9 then 8030 else 8040 end + type % 9 + 1
from shares;
insert into common_tactical_match_player_info (player_id, player_type, shemen, daiqiu, chuanqiu, jiewei, diangren, qiangduan, pujiu, vs, skill_id, base, position, type_str)
select player_id, player_type, shemen, daiqiu, chuanqiu, jiewei, dingren, qiangduan, pujiu, vs, skill1, comment_base, position,
  case position when 8 then '10#11' when 4 then '7#8#9' when 6 then '6#7#8' when 2 then '4#5#6' when 3 then '3#4#5' else '1#2#3' end
from common_player_data where club <> 21000;

-- The computer's teams, one for each club.
insert into common_tactical_match_robot (id, icon, name, text, team_name, nick_name, club, team_icon, format_id, player_str, buff)
select c.id, c.id, name || '远征队', "desc", name, name || '远征队', icon, icon, format_id,
  (select group_concat(player_id || '-' || player_type, '#') from (select player_id, player_type from common_player_data where club = c.icon order by player_id limit 11)),
  format_id || '@1@1#' || (51 + id % 5) || '@' || (1 + id % 3) || '@2'
from common_team_club c;
