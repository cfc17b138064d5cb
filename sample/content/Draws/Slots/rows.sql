insert into common_rule (id, type, title, "desc", status) values
  (2, 2, '老虎机', '一、每次下注消耗钻石，下注越多，赢得的积分越多。<br/>二、三个图案相同，赢得的积分最多。<br/>三、下注结束后按积分排名，发放奖励。', 1);
