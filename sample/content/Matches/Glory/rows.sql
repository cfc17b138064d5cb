insert into common_glory_road_award_desc (need_num, award_desc, award_desc1, need_tili, drama_id, match_type, type)
with story(id, big, small) as (values (1, '卫冕冠军', '同城死敌'), (2, '欧洲之王', '北方劲旅')), line(elite) as (values (0), (1))
select 1, '击败' || big, big, 80 + 40 * elite, id, elite, 1 from story, line
union all select 1, '击败' || small, small, 50 + 25 * elite, id, elite, 2 from story, line
union all select 12, '累计获胜', '', 0, id, elite, 3 from story, line
union all select 0, column1, '', 0, id, elite, 4 from story, line,
  (values ('球队开场便掌握主动，一记远射锁定了胜局。'), ('门将高接低挡，反击中的头球带走三分。'), ('替补奇兵登场，补时阶段完成绝杀！'));

insert into common_rule (id, type, title, "desc", status) values
  (12, 12, '荣耀之路', '一、每前进一步消耗体力，途中会遇到不同的对手。<br/>二、赢下比赛才能继续前进，输掉比赛本次旅程结束。<br/>三、达成目标后，可以在本页领取奖励。', 1),
  (59, 59, '荣耀之路规则', '<font color="FFD061" size="26">荣耀之路</font><br/>一、每期开放一个篇章，通关普通之路后开启精英之路。<br/>二、途中的抉择决定接下来的对手。<br/>三、击败过的强敌可以直接扫荡。', 1);
