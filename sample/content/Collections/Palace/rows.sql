-- A goal for each club. Its slots are for the club's players 10, 9, 7 and 3. The last level is not open yet.
insert into common_hall_honor_level (id, title, level, condition_desc, addition_desc, main_desc, conditon, position, main_position,
  addition, main_addition, open_status)
with recursive l(level) as (select 1 union all select level + 1 from l where level < 5),
  line(n, title, position, name) as (values
    (1, '锋线传奇', 1, '前锋'), (2, '中场大师', 2, '中场'), (3, '钢铁防线', 4, '后卫'), (0, '叹息之墙', 8, '门将')),
  goal(id, a, b, c, d) as (
    select id, 10030010 + id * 100, 10030009 + id * 100, 10030007 + id * 100, 10030003 + id * 100
    from common_team_club where id <= 12
    union all select 13, 10021280, 10021498, 10031309, 10031312)
select id, title, level, printf('全员达到%d星', level + 3), '首发' || name, '首发' || name,
  printf('%d-%d#%d-%d@%d-%d#%d-%d', a, level + 3, b, level + 3, c, level + 3, d, level + 3), position, position,
  '20-1-' || (level * 4), '20-2-' || level, level < 5
from goal join line on n = id % 4, l order by id, level;

insert into common_rule (id, type, title, "desc", status) values
  (130, 130, '荣誉殿堂规则', '一、把一家俱乐部的荣誉球员全部放入殿堂，即可点亮目标，为首发球员增加属性。<br/>二、可以使用自己的球员，也可以借用其他主教练的援助球员。<br/>三、主队的目标另有额外加成。<br/>四、援助出去的球员仍可上场，并可随时召回。', 1);
