insert into common_rule (id, type, title, "desc", status) values
  (55, 55, '天梯赛规则', '<font color="FFD061" size="26">天梯赛</font><br/>一、正赛从定级赛的积分开始，胜负决定积分与段位。<br/>二、正赛期间每小时恢复 1 次比赛，最多 10 次。<br/>三、赛季结束时按排名发放奖励。', 1);
