-- The cells of the three maps. -1: no cell; 3: the club begins there.
insert into common_extend (id, grid_id, grid_status, status, type)
with recursive n(n) as (select 1 union all select n + 1 from n where n < 114), area(area) as (values (1), (2))
select 490000 + area * 1000 + n, n, case when n % 17 = 0 then -1 when n = 3 then 3 else 0 end, 1, area from n, area;
insert into common_extend (id, grid_id, grid_status, status, type)
with recursive n(n) as (select 0 union all select n + 1 from n where n < 120)
select 493000 + n, n, case when n in (0, 1, 10, 11, 110) then -1 when n = 119 then 3 else 0 end, 1, 3 from n;

insert into common_rule (id, type, title, "desc", status) values (1, 1, '吉祥物', '<font color="FFD061" size="26">吉祥物</font><br/>一、推广俱乐部可以得到挑战勋章，用它提升吉祥物。<br/>二、每次升级都会得到属性点。<br/>三、属性点可以自由分配，也可以用钻石重置。<br/>四、球队达到40级和80级时解锁更多吉祥物。', 1);
