insert into common_rule (id, type, title, "desc", status) values
  (410001, 141, '巅峰联赛', '一、各服务器的球队分为三个级别，每组十支球队，共赛十八轮。<br/>二、每晚20:00开赛，使用已保存的参赛阵容。<br/>三、开赛前可以助威一次，也可以调整球队加成，每天首次调整免费。<br/>四、赛季结束后按名次发放奖励，通过邮件送达。', 1);

insert into common_property (id, type, name, "desc", icon) values (410001, 410001, '助威旗', '在巅峰联赛开赛前为球队助威。', 410001);
