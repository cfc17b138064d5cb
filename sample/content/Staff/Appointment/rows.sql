-- Tasks that players do for the club. Times are in seconds.
insert into common_player_delegate_task
  (id, task_id, task_star, task_title, task_desc, icon, base_award, more_award, player_num, task_tips, cost_time, cost_energy)
with task(id, star, about) as (values
  (1, 1, '走进社区，和小球迷们踢一场草地足球。'), (2, 2, '在市中心的商场里为排起长队的球迷签名。'), (3, 2, '为本地的面包店拍一支广告。'),
  (4, 3, '去学校给孩子们讲讲越位规则。'), (5, 3, '踢一场慈善赛，为山区小学筹集球门。'), (6, 4, '做客电视台，聊聊那一次绝杀。'),
  (7, 5, '飞往海外，把球队介绍给全世界的球迷。'), (8, 6, '在镜头前讲述俱乐部的百年故事。'))
select id, id, star, 'pa_task' || id, about, 221200 + id, '713-' || (star * 20000) || '#742-' || star,
  '714-' || (star * 5) || '#1555-' || star, 2 + star / 3,
  '推荐：高星级的' || case id % 3 when 0 then '前锋' when 1 then '中场' else '后卫' end, star * 1800, (star - 1) * 2 from task;

-- What a player adds to a task's success, in percent.
insert into common_player_delegate_addition
  (id, task_id, star4, star5, star6, star7, star8, level50, level60, level70, level80, position, specific_position, other_position)
select task_id, task_id, 12 / player_num, 24 / player_num, 48 / player_num, 60 / player_num, 72 / player_num, 2, 4, 6, 8,
  1 << (task_id % 3), 36 / player_num, 0 from common_player_delegate_task;

insert into common_rule (id, type, title, "desc", status) values
  (220088, 88, '球员委派', '一、可以派出4星以上、未上阵且未受伤的球员。<br/>二、星级与等级越高、位置越合适，达成率越高。<br/>三、完美达成可以获得额外奖励。<br/>四、每天最多完成5个任务。', 1);
