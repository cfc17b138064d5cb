insert into common_rule (id, type, title, "desc", status) values
  (96, 96, '亚洲杯预测', '一、为每个项目选出看好的球队，完成预测可以领取奖励。<br/>二、比赛开始后，修改预测需要花费钻石，直到预测截止。<br/>三、预测截止后公布结果。', 1);
