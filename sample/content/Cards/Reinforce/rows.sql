insert into common_rule (id, type, title, "desc", status) values
  (14, 14, '球员进化', '一、四星到六星的球员可以进化，每次提升一星。<br/>二、需要两名同名同星级的球员作为材料，每少一名，就多用一些球星宝石。<br/>三、材料球员会被消耗，他的经验不会保留。', 1);
