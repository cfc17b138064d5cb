-- The team level at which each feature opens. The game's code uses the numbers of the features.
insert into common_open_level (id, type, level, minlevel, nexttype, jump, "desc")
with feature(type, level) as (values
  (14, 10), (15, 12), (16, 15), (17, 17), (18, 20), (19, 23), (20, 25), (21, 28), (22, 30), (23, 32), (24, 35), (25, 45), (26, 68), (27, 72), (29, 60),
  (31, 40), (32, 50), (33, 38), (35, 42), (36, 48), (37, 33), (38, 52), (39, 55), (40, 26), (41, 46), (42, 36))
select type, type, level, 0, 0, -1, '' from feature;
-- The lessons of the tutorial. Each starts at the level of its feature, and names the next one. Teams from "minlevel"
-- to "level" see its text, which announces the feature.
insert into common_open_level (id, type, level, minlevel, nexttype, jump, "desc") values
  (114, 14, 10, 1, 15, 1, '10 级开放世界排名挑战'), (115, 15, 12, 11, 16, 1, '12 级开放球员特训'), (116, 16, 15, 13, 17, 1, '15 级开放装备强化'), (117, 17, 17, 16, 18, 1, '17 级开放传奇挑战'),
  (118, 18, 20, 18, 19, 1, '20 级开放杯赛'), (119, 19, 23, 21, 20, 1, '23 级开放球员羁绊'), (120, 20, 25, 24, 21, 1, '25 级开放商业大亨'), (121, 21, 28, 26, 22, 1, '28 级开放球场建设'),
  (122, 22, 30, 29, 23, 1, '30 级开放欧洲杯'), (123, 23, 32, 31, 24, 1, '32 级开放球员进阶'), (124, 24, 35, 33, 31, 1, '35 级开放协会'), (131, 31, 40, 36, 25, 1, '40 级开放更多阵容位置'),
  (125, 25, 45, 41, 29, 1, '45 级开放传奇往事'), (129, 29, 60, 46, 26, 1, '60 级开放战队'), (126, 26, 68, 61, 27, 1, '68 级开放球员升华'), (127, 27, 72, 69, 28, 1, '72 级开放助理');
