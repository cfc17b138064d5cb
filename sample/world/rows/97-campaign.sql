-- The tactical campaign: blocks in rows on two maps. A block names its neighbours and the blocks that can be entered next.
insert into common_tactical_match_point (id, no, floor, adjacent_point, rear_point, robot_param, rent_param, map_id)
with recursive f(floor) as (select 1 union all select floor + 1 from f where floor < 8), s(seat) as (values (1), (2), (3)), m(map) as (values (1), (2))
select map * 100 + floor * 3 + seat - 3, floor * 3 + seat - 3, floor,
  trim(iif(seat > 1, map * 100 + floor * 3 + seat - 4, '') || '#' || iif(seat < 3, map * 100 + floor * 3 + seat - 2, '') || '#'
    || iif(floor > 1, map * 100 + floor * 3 + seat - 6, '') || '#' || iif(floor < 8, map * 100 + floor * 3 + seat, ''), '#'),
  iif(floor < 8, (map * 100 + floor * 3 + seat) || iif(seat < 3, '#' || (map * 100 + floor * 3 + seat + 1), '#' || (map * 100 + floor * 3 + seat - 1)), ''),
  floor * 10, floor, map
from f, s, m;
insert into common_tactical_match_event (id, type, name, text, icon, recovery_percent, visible) values
  (1, 1, '遭遇战', '一支球队挡住了去路。', 1, 0, 1), (2, 2, '精英战', '强敌出现，小心应对。', 2, 0, 1), (3, 3, '首领战', '击败首领，进入下一张地图。', 3, 0, 1), (4, 4, '休息站', '恢复全队士气。', 4, 30, 0),
  (5, 5, '宝箱', '发现了补给。', 5, 0, 0), (6, 6, '球员租借', '可以租借一名球员。', 6, 0, 0), (7, 7, '神秘商人', '用战役积分交换物品。', 7, 0, 0), (8, 8, '未知', '走近看看吧。', 8, 0, 0);

-- Buffs 1 to 12 come with a formation. Attributes are attribute-kind-value.
insert into common_tactical_match_buff (id, min_type, buff_type, name, text, icon, position, grow_type, base_attr, level_attr, add_percent, type)
select id, 1 + id % 6, 1 + id % 3, name || '精髓', '使用该阵型时全队属性提升', id, 15, 0, (5 + id % 6) || '-1-10#' || (5 + (id + 2) % 6) || '-1-8', '5-1-2#7-1-2', 5, 100 + id
from common_formation_info;
insert into common_tactical_match_buff (id, min_type, buff_type, name, text, icon, position, grow_type, base_attr, level_attr, add_percent, type)
select 20 + type, 4, 2, name || '本能', name || '类型的球员属性提升', 20 + type, 15, type, '5-1-15#8-1-15', '5-1-3#8-1-3', 8, type from common_player_grow_type;

-- Shares of a player's rating by type, per mille; each type knows a buff and a skill.
insert into common_tactical_match_player_type (id, type, name, shemen, daiqiu, chuanqiu, jiewei, diangren, qiangduan, pujiu, vs, buff, skill)
select id, type, name, shemen * 10, daiqiu * 10, chuanqiu * 10, jiewei * 10, diangren * 10, qiangduan * 10, pujiu * 10, vs * 10, (20 + type) || '-1',
  case when type <= 3 then 8010 when type <= 6 then 8020 when type <= 9 then 8030 else 8040 end + type % 9 + 1
from common_player_grow_type;
insert into common_tactical_match_player_info (player_id, player_type, shemen, daiqiu, chuanqiu, jiewei, diangren, qiangduan, pujiu, vs, skill_id, base, position, type_str)
select player_id, player_type, shemen, daiqiu, chuanqiu, jiewei, dingren, qiangduan, pujiu, vs, skill1, comment_base, position,
  case position when 8 then '10#11' when 4 then '7#8#9' when 6 then '6#7#8' when 2 then '4#5#6' when 3 then '3#4#5' else '1#2#3' end
from common_player_data where star >= 4;
insert into common_tactical_match_robot (id, icon, name, text, team_name, nick_name, club, team_icon, format_id, player_str, buff)
select c.id, c.id, name || '远征队', "desc", name, '远征队长', icon, icon, format_id,
  (select group_concat(player_id || '-' || player_type, '#') from (select player_id, player_type from common_player_data where club = c.icon order by player_id limit 11)),
  format_id || '@1@1' from common_team_club c;
