-- The club career: countries by continent (7: those of the tutorial), each with five stages and a boss.
insert into common_pve_category (id, area_id, name, icon, position_x, position_y, open_status)
with country(id, area, name) as (values
  (899, 7, '青训营'), (900, 7, '社区球场'), (901, 1, '英格兰'), (902, 1, '西班牙'), (903, 1, '意大利'), (904, 1, '德国'), (905, 1, '法国'),
  (906, 2, '中国'), (907, 2, '日本'), (908, 2, '土耳其'), (909, 3, '埃及'), (910, 3, '尼日利亚'), (911, 3, '加纳'), (912, 4, '墨西哥'),
  (913, 4, '加拿大'), (914, 5, '巴西'), (915, 5, '阿根廷'), (916, 5, '乌拉圭'), (917, 6, '澳大利亚'))
select id, area, name, id, 0, 0, 1 from country;

insert into common_pve_match (id, category_id, match_name, match_icon, match_desc, match_count, match_tili, reset_diamond, pre_pve_match_id, position_x,
  position_y, prop_type1, prop_id1, prop_type2, prop_id2, boss_status)
with stop(n, x, y) as (values (1, 170, 130), (2, 370, 150), (3, 290, 250), (4, 150, 320), (5, 330, 390), (6, 0, 0))
select c.id * 100 + n, c.id, t.name, 43900 + n, c.name || '第' || substr('一二三四五六', n, 1) || '站：' || t.name || '在主场等着你，拿下三星即可扫荡。', 5, 6, 20,
  iif(n = 1, 0, c.id * 100 + n - 1), x, y, 3, 701, 3, 706, n = 6
from common_pve_category c, stop join common_team_club t on t.id = 1 + (c.id + n) % 12 order by 1;

-- Each stage has a lineup with the same id.
create temp table stage_lineup as
select p.*, m.id as stage from common_pve_match m join common_team_club t on t.name = m.match_name
  join common_pve_player p on p.id = 1000 + t.id * 100 + m.category_id - 898;
update stage_lineup set id = stage;
alter table stage_lineup drop column stage;
insert into common_pve_player select * from stage_lineup;
