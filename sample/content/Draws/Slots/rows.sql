insert into common_rule (id, type, title, "desc", status) values
  (2, 2, '老虎机', '一、选好下注的钻石，再把右侧的拉杆拉到底。<br/>二、下注越多，赢得的果点越多；三个图案相同时最多。<br/>三、活动结束后按果点排名，发放奖励。', 1);
