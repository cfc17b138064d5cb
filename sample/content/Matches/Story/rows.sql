insert into common_legend_past_category (id, match_number, club, icon, name, "desc", open_status, icon1, icon_desc1, icon2, icon_desc2, icon3, icon_desc3, status)
with story(id, name) as (values (1, '草根岁月'), (2, '初登联赛'), (3, '黄金一代'), (4, '低谷与坚守'), (5, '王者归来'), (6, '不朽传奇'))
select id, 11, 0, '', name, '', 1, '', name || '：出发前的合影', '', name || '：最难的那一夜', '', name || '：奖杯回家了', 1 from story;

-- Two plots, which the sections use in turn. The player's progress is saved at the second step of each.
insert into common_legend_past_plot (id, plot, step, bkg_name, bgm, report_name, dialog, icon1, is_grey1, icon2, is_grey2, is_record, pause_time, next_step, status)
with line(plot, step, scene, words) as (values
  (1, 1, 1, '那是很多年以前了，@你们还只是一群下班后踢球的年轻人。'), (1, 2, 2, '没有球衣，我们就把号码写在背上。@第一场输了十个球，可没有一个人离开。'),
  (1, 3, 2, '后来呢？'), (1, 4, 3, '后来，哨声又响了。@走吧，我带你回到那一天。'),
  (2, 1, 2, '听说那场比赛之前，@更衣室里安静得能听见雨声。'), (2, 2, 2, '我只说了一句话：@看台上的人，已经等了我们一整年。'),
  (2, 3, 1, '所有的报纸都说你们赢不了。'), (2, 4, 3, '那就让他们明天重写头版。'))
select plot * 100 + step, plot, step, 'story_scene' || scene, iif(step = 1, 'beijing4', '0'), iif(step % 2, '老记者', '老队长'), words,
  'story_reporter', step % 2 = 0, 'story_captain', step % 2, step = 2, 3, step + 1, 1 from line;
