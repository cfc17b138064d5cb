-- Team levels: the experience that each requires, and its leadership.
with recursive l(level) as (select 1 union all select level + 1 from l where level < 120)
insert into common_user_level (level, experience_str, leader_ship)
select level, cast(80 * level * level + 120 * level as text), 10 + level from l;

-- VIP levels, by the number of diamonds that were bought in all.
insert into common_vip (id, level, diamond) values
  (1, 1, 60), (2, 2, 300), (3, 3, 980), (4, 4, 1980), (5, 5, 3280), (6, 6, 6480), (7, 7, 12800), (8, 8, 20000),
  (9, 9, 32000), (10, 10, 50000), (11, 11, 80000), (12, 12, 120000), (13, 13, 180000), (14, 14, 260000),
  (15, 15, 380000);
