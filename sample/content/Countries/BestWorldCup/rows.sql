insert into common_rule (id, type, title, "desc", status) values
  (111, 111, '最佳世界杯', '一、小组赛开始前选择一个国家，并借用该国的三名球员。<br/>二、每天有五次挑战机会，胜利增加积分，失败减少积分。<br/>三、积分达到目标后领取奖励，排名靠前的球队进入淘汰赛。', 1);
