insert into common_rule (id, type, title, "desc", status) values
  (57, 57, '羁绊转移', '一、可以把一名球员的羁绊转给指定球员。<br/>二、接受的球员需要有空闲的羁绊位置。<br/>三、转移后，原来的球员失去这个羁绊。', 1);
