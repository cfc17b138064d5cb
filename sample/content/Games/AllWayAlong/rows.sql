insert into common_rule (id, type, title, "desc", status) values
  (75, 75, '一路同行', '一、完成任务获得印章，用印章为支持的球队和球员投票。<br/>二、投票达到次数，或者猜中结果，都可以领取奖励。<br/>三、每周一公布上周的结果。', 1);
