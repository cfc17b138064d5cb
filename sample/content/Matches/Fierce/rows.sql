insert into common_rule (id, type, title, "desc", status) values
  (510004, 65, '巅峰挑战', '一、选择一个级别后，邀请两位好友组成三人阵容。<br/>二、每个级别共有三场比赛，全胜后可以扫荡。<br/>三、累计胜场可以领取奖励。', 1);
