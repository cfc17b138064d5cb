insert into common_rule (id, type, title, "desc", status) values
  (134, 134, '荣誉绑定规则', '一、荣誉球员绑定一名同俱乐部或同国籍、4星以上的球员后才能上场。<br/>二、绑定消耗材料，可以继承装备缘分和球员羁绊。<br/>三、阵容中的球员不能绑定或解除绑定。', 1);

-- An honour player plays in a whole line: attack, defence or goal.
update common_player_data set position = case when position <= 3 then 3 when position <= 6 then 6 else 8 end
where honor_status = 1;
