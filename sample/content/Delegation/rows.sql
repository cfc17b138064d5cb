insert into common_manager_info (manager_id, name, "desc", icon, department, department_name, position, position_name, type, add_type,
  add_min_type, add_value, add_grow, add_name, add_desc1, add_desc2, max_level, add_condition, coin, diamond, road, assistant_type)
with clerk(id, name, type, add_type, ads, about) as (values
  (30019, '夏洛特', 8, 400, '0-1-2-3', '一句广告词能传遍全城。'), (30020, '高鸣', 8, 500, '0-1-3', '赞助商的名片装满了三个抽屉。'),
  (30021, '叶知秋', 8, 600, '0-3', '总能先一步看出风向。'), (30022, '卢卡斯', 9, 0, '', '从小在北看台长大。'),
  (30023, '唐果', 9, 100, '', '记得每位老球迷的生日。'), (30024, '石磊', 9, 200, '', '远征军的鼓手兼领队。'))
select id, name, about, id, 3, '商业部', 2, '助理', type, add_type, 2, 40, 15, iif(type = 8, '广告收益', '球迷收益'),
  iif(type = 8, '广告收益提升', '球迷收益提升'), '', 7, '担任专员后生效', 50000, 100, '活动奖励', ads from clerk;
insert into common_rule (id, type, title, "desc", status) values
  (119, 119, '活动委托规则', '<font color="FFD061" size="26">活动委托</font><br/>一、勾选活动后，助理会替您完成今天的活动，每次委托收取少量钻石。<br/>二、趣味竞赛需要派出两名空闲的职员，委托期间他们不能担任其他职位。<br/>三、足球问答和足球课堂每天各消耗1张训练卡，训练卡由助理教练中心产出。<br/>四、勾选“连续7天”后，助理会在之后7天自动参加。<br/>五、委托完成后，请记得回来领取奖励。', 1);
