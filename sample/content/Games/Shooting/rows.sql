insert into common_rule (id, type, title, "desc", status) values
  (13, 13, '门神挑战', '一、选择难度后射门，每次射门都能得到一份奖励。<br/>二、每天有免费次数，用完后花费欧元或钻石。<br/>三、每次射门都会增加幸运值，幸运值满后可以免费挑战一次最高难度。', 1);
