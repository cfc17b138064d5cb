insert into common_property (id, type, name, "desc", icon)
with gift(id, name, daily) as (values (1041, '玫瑰', '每天获得三支。'), (1042, '荧光棒', '每天获得一根。'), (1043, '跑车', ''), (1044, '火箭', ''))
select id, id, name, '在世界杯主播间送给主播。' || daily, id from gift;

insert into common_rule (id, type, title, "desc", status) values
  (79, 79, '主播间规则', '一、左右滑动可以切换主播，拉动灯绳可以隐藏主播形象。<br/>二、点赞、聊天与送礼都会让主播回应你。<br/>三、送礼可以增加你在该主播处的人气，活动结束后按人气排名发放奖励。<br/>四、人气达到目标时，所有球迷都能领取福袋。', 1);
