-- Each item opens when the one before it has reached level 5.
insert into common_fitness_center_active
  (id, name, active_cond, active_num, active_level, active_prop_one, active_prop_two, active_id)
with kind(id, name) as (values (1, '爆发力'), (2, '灵活性'), (3, '协调性'), (4, '核心力量'), (5, '耐力'), (6, '对抗'), (7, '反应'), (8, '弹跳'))
select id, name, id > 1, iif(id > 1, 5, 0), 60, '1555-' || (id * 5), '713-' || (id * 50000), id - 1 from kind;

-- Each level costs 2000 euros more than the one before, every tenth cards too.
insert into common_fitness_center_grade
  (id, type, grade_min, grade_max, expend_prop_one, expend_prop_two, add_prop_one, add_prop_two, att_type, att_num, att_sum)
with recursive band(low) as (select 1 union all select iif(low % 10 = 0, low + 1, low + 9) from band where low < 60)
select item.id * 100 + low, item.id, low, iif(low % 10 = 0, low, low + 8),
  '713-' || (2000 * iif(low % 10 = 0, low + 1, low)), iif(low % 10 = 0, '1555-' || (2 + low / 5), ''), '713-2000', '',
  iif(item.id <= 6, item.id + 4, item.id + 7), 2, (low - 1) * 2
from band, common_fitness_center_active item;
