insert into common_property (id, type, name, "desc", icon, output, jump_tag, click_status) values
  (340001, 340001, '球队队旗', '在球队联赛中并肩作战的纪念。', 340001, '跨服赛事', '8', 1);

insert into common_rule (id, type, title, "desc", status) values
  (45, 45, '球队规则', '一、满足条件即可加入一支球队，也可以自己创建球队。<br/>二、每支球队最多8名成员，队长可以修改公告和队徽。<br/>三、新球队从下赛季起参加球队联赛。', 1),
  (46, 46, '球队联赛规则', '一、报名的球队分为四个小组，进行六轮比赛。<br/>二、每组前两名进入淘汰赛，上下半区的胜者争夺冠军。<br/>三、每场比赛由四场单赛决定，队长可以调整出场顺序。', 1);
