insert into common_rule (id, type, title, "desc", status) values
  (149, 149, '文化交流', '一、每次旅行消耗一张机票，增加目的地的经验，并获得旅行纪念章。<br/>二、经验足够后等级提升，带来永久的属性加成。<br/>三、用旅行纪念章和钻石，可以激活见闻。', 1);
