insert into common_rule (id, type, title, "desc", status) values
  (78, 78, '经典回顾', '一、选择一个年份，依次重温当年的三场经典比赛。<br/>二、每场比赛先选择一支球队，再开始比赛。<br/>三、完成的场次会累计，达到目标后领取奖励。', 1);
