-- Suits 5 to 11, in the poorest quality that is worth keeping. The game recommends 1 to 5 for attack, 5 to 9 for defence.
create temp table plain_suit (suit integer, name text, attribute integer);
insert into plain_suit values (5, '苍狼', 10), (6, '巨熊', 8), (7, '玄龟', 9), (8, '磐岩', 8), (9, '铁犀', 9), (10, '金雕', 14), (11, '神猿', 15);
insert into common_toukon_heat_evolution (id, name, type, space, quality, initial, evolution, two_stars, property_id)
with recursive s(space) as (select 1 union all select space + 1 from s where space < 6)
select 50020 + suit * 100 + space, name || '之' || substr('心爪翼眼牙魂', space, 1), suit, space, 2, attribute || '-1-10', attribute || '-1-6', attribute || '-1-4', 50000 + suit
from plain_suit, s;
insert into common_toukon_heat_suit (type, count, name, addition)
select suit, count, name || iif(count = 2, '双子', '四象'), attribute || '-1-' || (count * 10) from plain_suit, (select 2 as count union all select 4);

insert into common_rule (id, type, title, "desc", status) values
  (180002, 146, '斗魂进化', '消耗斗魂石或闲置的斗魂获得经验，经验满后提升星级。品质决定最高星级。', 1);

-- The item that stands for a whole suit.
insert into common_property (id, type, name, "desc", icon)
select property_id, property_id, substr(min(name), 1, 2) || '斗魂', '集齐两件或四件可获得套装加成。', property_id from common_toukon_heat_evolution
where property_id between 50001 and 50011 group by property_id;
