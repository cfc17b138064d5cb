-- The computer's teams: each club with forty strengths. Team 1204 is club 2 with strength 4. A player's highest level is
-- ten times his stars.
create temp table opponent (id integer, club integer, strength integer);
insert into opponent
with recursive s(strength) as (select 1 union all select strength + 1 from s where strength < 40)
select 1000 + id * 100 + strength, id, strength from common_team_club, s;

insert into common_pve_player (id, format_id, player1, player_star1, player_level1, player2, player_star2, player_level2, player3, player_star3,
  player_level3, player4, player_star4, player_level4, player5, player_star5, player_level5, player6, player_star6, player_level6, player7,
  player_star7, player_level7, player8, player_star8, player_level8, player9, player_star9, player_level9, player10, player_star10, player_level10,
  player11, player_star11, player_level11)
select o.id, c.format_id, first + 1, star, level, first + 2, star, level, first + 3, star, level + 1, first + 4, star, level, first + 5, star, level,
  first + 6, star, level + 1, first + 7, star, level, first + 8, star, level, first + 9, star, level, first + 10, min(7, star + 1), level + 2,
  first + 11, star, level
from (select *, 10030000 + club * 100 as first, min(7, 1 + strength / 6) as star, strength * 17 / 10 as level from opponent) o
  join common_team_club c on c.id = o.club;

-- ---- Career: chapters of eight matches, of which the last one is against the chapter's champion, and then the elite
-- matches. The tutorial uses the first matches, 40001 to 40004. The opponents of a chapter are eight clubs in a row. If
-- the player's own club is among them, the ninth takes its place.
create temp table chapter (chapter integer, name text, about text);
insert into chapter values
  (1, '社区杯', '家门口的草皮没有看台，只有梦想。'), (2, '城市联赛', '全城最好的十六支球队，只有一个冠军。'), (3, '丙级风云', '第一次拥有自己的更衣室。'),
  (4, '乙级征途', '客场大巴开了整整一夜。'), (5, '甲级门槛', '电视转播车停在了球场门口。'), (6, '升级附加赛', '一场比赛，决定一整年。'), (7, '超级联赛', '灯光、大雨和五万人的合唱。'),
  (8, '足总杯奇迹', '小球队也能掀翻巨人。'), (9, '洲际之夜', '护照盖满了印章。'), (10, '卫冕之路', '所有人都想打败你。'), (11, '传奇挑战', '与历史上的名字同场竞技。'), (12, '世界之巅', '最后一级台阶。');

insert into common_player_pve_category (id, club, category_id, icon, club_icon, name, "desc", diamond, open_level)
select chapter, 0, 500 + chapter, 4300 + chapter, 43800 + chapter, c.name, about, 50 + chapter * 10, 1 + (chapter - 1) * 5
from chapter c;

insert into common_player_pve_match (id, match_id, category_id, club, type, name, match_name, match_icon, match_desc, match_count, match_player,
  match_tili, pre_pve_match_id, reset_diamond, prop_type1, prop_id1, prop_type2, prop_id2, boss_status, time)
with recursive m(n) as (select 1 union all select n + 1 from m where n < 8), kind(type, extra) as (values (1, 0), (2, 3))
select (first + n) * 100 + own.id, iif(first + n between 10017 and 10020, 29984 + first + n, first + n), 500 + chapter, own.id, type, rival.name, substr(rival.name, 1, 2) || '之战', rival.icon,
  '本轮的对手是' || rival.name || '。' || case n when 8 then '决战时刻，球迷早已坐满看台，赢下这一场就能捧起奖杯。'
    when 4 then '强敌当前，先稳住防线，再耐心等待反击的机会。' else '他们的后防并不稳固，大胆压上，拿下三分继续前进。' end,
  iif(type = 1, 10, 3), 1000 + rival.id * 100 + min(40, chapter * 3 + n / 3 + extra), iif(type = 1, 6, 12),
  case when first + n between 10018 and 10021 then 29983 + first + n when n > 1 then first + n - 1 when chapter > 1 then first - 8 else 0 end, 20 * type,
  3, iif(n % 2 = 0, 706, 701), iif(n = 8, 2, 3), iif(n = 8, 3110 + (chapter + 3 * type + 2) % 6 * 100 + min(7, 1 + chapter / 2), 717), n = 8, 2000 + chapter * 2 + n / 4
from (select *, type * 10000 + chapter * 16 as first from chapter, kind), m, common_team_club own
  join common_team_club rival on rival.id = 1 + (chapter + iif(own.id = 1 + (chapter + n + 3) % 12, 9, n) + 3) % 12
order by 1;

insert into common_player_pve_match_reset_count (count, diamond)
with recursive n(n) as (select 1 union all select n + 1 from n where n < 15) select n, n * 20 from n;

insert into common_rich_family_pve (id, name, icon, match_desc, position_x, position_y, player_id, pre_pve_match_id, boss_status, league_id)
with recursive league(league) as (select 1 union all select league + 1 from league where league < 6)
select league * 100 + c.id, c.name, 43900 + c.id, '豪门的底蕴不容小觑。', 90 + (c.id - 1) % 4 * 120, 110 + (c.id - 1) / 4 * 150, 1000 + c.id * 100 + league * 6, iif(c.id = 1, 0, league * 100 + c.id - 1),
  c.id = 12, league from common_team_club c, league;

insert into common_pve_match_climbing_tower (id, match_icon, name, match_desc, match_player, match_number, match_award_type, match_award_count, prop_type1,
  prop_id1, prop_type2, prop_id2, prop_random1, prop_random2)
with recursive f(floor) as (select 1 union all select floor + 1 from f where floor < 60)
select floor, c.icon, c.name, '每闯过五关，就能得到下面的奖励。', 1000 + c.id * 100 + min(40, 1 + floor * 2 / 3), floor, 3, 100 + floor * 10, 3, 1125,
  iif(floor % 10, 3, 1), iif(floor % 10, 701, 10030104), 1 + floor / 10, iif(floor % 10, 1 + floor / 20, 1)
-- all clubs but the first, to which the developed sample clubs belong
from f join common_team_club c on c.id = 2 + floor % 11;
