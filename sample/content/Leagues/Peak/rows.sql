insert into common_rule (id, type, title, "desc", status) values
  (33, 33, '巅峰竞技规则', '<font color="FFD061" size="26">巅峰竞技</font><br/>一、报名期间选择加入传奇队或巅峰队，开赛前可以更换。<br/>二、开赛后挑战对方阵营的球队，所得积分计入本方阵营。<br/>三、鼓舞可以提升本场活动中的球队实力。<br/>四、积分高的阵营获胜，双方按排名获得奖励，通过邮件发放。', 1);
