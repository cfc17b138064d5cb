-- ---- The story that a new player sees first. No step has the number 100, which means that the story is over.
create temp table opening (step integer, backdrop text, speaker text, icon text, text text);
insert into opening values
  (1, 'opening_1', '旁白', '', '暴雨砸在老球场的顶棚上，记分牌停在 0:3。@终场哨响过很久了，看台上只剩下最后一个球迷，@撑着伞，一遍一遍地唱着队歌。'),
  (2, 'opening_1', '老会长', 'story_president', '年轻人，你还不走吗？@赞助商走了，主教练也走了。@这支球队……也许没有下个赛季了。'),
  (3, 'opening_1', '你', 'story_coach', '只要还有一个人在唱队歌，@它就还活着。@给我一个赛季，我带他们回来。'),
  (4, 'opening_2', '老会长', 'story_president', '（沉默了一会儿，递来一把沉甸甸的钥匙）@三十年了，我一直在等有人说这句话。@那么，球场的大门就交给你了。'),
  (5, 'opening_3', '旁白', '', '灯一盏接一盏亮起，雨停了。@明天，会有新的队员走进这条通道。@属于你的球队，从今晚重新开始。');
insert into common_legend_step_desc (id, club_id, step, bkg_name, bgm, anim_type, animProject, anim_name, img_name, report_name, dialog, dialog_type, icon_type,
  icon_name, is_record, pause_time, next_step)
select c.id * 100 + step, c.id, step, backdrop, 'beijing4', 0, '', '', '', speaker, text, icon = '', icon != '', icon, step in (3, 5), 4, iif(step = 5, 100, step + 1)
from opening, (select id from common_team_club union all select 0) c;

-- ---- Lessons about formations and about football: two cards, a question and the result.
create temp table lesson (step integer, text1 text, text2 text, picture integer, type integer, next_step integer);
insert into lesson values
  (1, '今天我们来研究「%s」。@先看看它最大的特点，再想一想它适合什么样的球员。', '%s', 1, 1, 2),
  (2, '每一种选择都有代价，@记住它的弱点在哪里，比赛里对手一定会往那里打。', '压上的人越多，身后的空当就越大。丢球后的五秒钟，往往决定一次反击的成败。', 2, 1, 3),
  (3, '', '', 0, 2, 0),
  (4, '答得好！@这一章你已经掌握了。', '', 0, 3, 6),
  (5, '不对，再想想场上的站位。@准备好了就重新开始。', '', 0, 4, 0),
  (6, '新的内容已经打开，继续努力！', '', 0, 5, 0);
insert into common_formation_chapter_match (id, match_number, club, icon, name, "desc", open_condition, pre_id, match_plot)
select f.id, f.id, c.icon, printf('title_%02d', f.id), f.name || '研习', f."desc", iif(f.id = 1, '无', '完成上一章'), f.id - 1, f.id from common_formation_info f join common_team_club c using (id);
insert into common_formation_chapter_plot (id, plot, step, dialog1, icon1, dialog2, icon2, type, next_step, win_step, fail_step, status)
select f.id * 10 + step, f.id, step, printf(text1, f.name), 'fm_coach', printf(text2, f."desc"), 'fm_card_' || picture, type, next_step, 4, 5, 1 from common_formation_info f, lesson;
insert into common_football_class_knowledge (id, match_number, icon, name, "desc", open_condition, pre_id, match_plot)
with topic(id, name, about) as (values (1, '越位规则', '什么时候才算越位？'), (2, '任意球', '直接与间接有什么不同？'), (3, '换人战术', '什么时候换人最有效？'), (4, '角球防守', '区域还是人盯人？'),
  (5, '门将出击', '犹豫就会丢球。'), (6, '点球心理', '十二码前的较量。'))
select id, id, 'class_' || id, name, about, iif(id = 1, '无', '完成上一课'), id - 1, id from topic;
insert into common_football_class_plot (id, plot, step, dialog1, icon1, dialog2, icon2, type, next_step, win_step, fail_step)
select k.id * 10 + step, k.id, step, printf(text1, k.name), 'fm_coach', printf(text2, k."desc"), 'fm_card_' || picture, type, next_step, 4, 5 from common_football_class_knowledge k, lesson;

-- Ranks of the football class, from 0, and the score of a correct answer, which is higher the more time is left.
insert into common_football_class_rank (id, rank_desc, barrier_icon, barrier_desc, consume_coin, award_coin, level_star, next_id)
with rank(id, name) as (values (0, '球迷'), (1, '看台常客'), (2, '业余评论员'), (3, '青训学员'), (4, '战术助理'), (5, '解说嘉宾'), (6, '战术大师'), (7, '足球百科'))
select id, name, id + 1, '答对更多问题，晋升为下一段位。', 20 + id * 10, 50 + id * 25, iif(id = 7, -1, 3 + id / 2), iif(id = 7, 0, id + 1) from rank;
insert into common_football_class_score (id, score, question_no, min_seconds, max_seconds)
with recursive q(q) as (select 1 union all select q + 1 from q where q < 5), s(s) as (select 0 union all select s + 1 from s where s < 10)
select q * 100 + s, 40 + s * 20, q, s * 1000, (s + 1) * 1000 from q, s;

-- ---- Cultural exchange: seven areas with levels, and two collections of stories, about places and about families.
insert into common_cultural_exchange_eara (id, type, name, "desc", img)
with area(id, name, about) as (values (1, '江南水乡', '青石板路通向一座小球场，孩子们在桥边颠球。'), (2, '草原牧场', '马蹄声里的足球梦，球门是两顶毡帽。'), (3, '海滨小城', '沙滩足球的故乡，每个进球都伴着涛声。'),
  (4, '雪山脚下', '海拔四千米的热爱，呼吸之间都是坚持。'), (5, '沙漠驿站', '商队带来了第一只皮球，从此驿站有了球队。'), (6, '古城灯会', '花灯之下的夜场比赛，全城都是看客。'), (7, '南国雨林', '雨中的技巧与欢笑，是最好的训练。'))
select id, id, name, about, id from area;
insert into common_cultural_exchange_info (id, type, level, exp, award)
with recursive l(level) as (select 1 union all select level + 1 from l where level < 20), bonus(area, attribute) as (values (1, 5), (2, 6), (3, 7), (4, 8), (5, 9), (6, 10), (7, 14))
select area * 100 + level, area, level, level * (level + 1) * 10, '1-' || attribute || '-' || (level * 2) || iif(area = 7, '|1-15-' || (level * 2), '') from bonus, l;
insert into common_see_and_hear_info (id, type, space, name, "desc", icon, award)
with story(type, space, name, about) as (values
  (1, 1, '桥边初踢', '老人说，他的第一脚球就踢进了河里。'), (1, 2, '草原点球', '裁判是一匹安静的老马。'), (1, 3, '潮水越位', '海浪冲走了底线，比分却没有争议。'), (1, 4, '云上的传球', '在稀薄的空气里，皮球飞得更远。'), (1, 5, '驼铃终场哨', '驼铃响起时，比赛就结束了。'),
  (2, 1, '铁匠世家', '三代铁匠，为小镇打造了第一座球门。'), (2, 2, '渔家兄弟', '兄弟二人，一个守门，一个射门。'), (2, 3, '茶商球队', '每场比赛之后，对手都能喝到一壶好茶。'), (2, 4, '灯匠之家', '他们用灯笼照亮了第一场夜赛。'))
select type * 10 + space, type, space, name, about || char(10) || iif(type = 1,
    '球队在这里停留了三天：第一天看风景，第二天和当地的孩子踢了一场友谊赛，第三天谁也不想离开。',
    '主人把球队请进家门，饭桌上聊的全是球。临走时他送来一件旧球衣，上面签满了全家人的名字。') || char(10) ||
  '这段旅途中的小故事，让球队学会了从另一个角度热爱足球。', type * 10 + space - iif(type = 2, 20, 0), '0-0-' || (space * 5) || '-' || case space % 4 when 0 then 8 when 3 then 4 else space % 4 end from story;
