-- Types: 1 training value, 2 intimacy.
insert into common_academy_player_train_prop (id, type, prop_id, text, value) values
  (1, 1, 981, '经验手册', 20), (2, 1, 982, '高级经验手册', 100), (3, 2, 1119, '训练卡', 5), (4, 2, 784, '极限手册', 20);

insert into common_academy_reassessment
  (id, assessment_id, position, level, level_name, att_type, need_count, need_value, need_base, min_type, assessment_value, pre_id, prop, coin)
with step(n, name, kind, choices) as (values
  (1, '俱乐部', 1, '20402-1#20506-1'), (2, '球员类型', 40, '1#2#3#4#5#6#7#8#9#10#11'), (3, '装备缘分', 70, '0-31150#0-32150'),
  (4, '缘分属性', 80, '5-10#6-10#7-10#8-10#9-10#10-10'), (5, '技能', 30, '8011#8012#8013#8021#8022#8031#8032#8033#8041'),
  (6, '位置', 20, '1#2#3#4#6'), (7, '第二装备缘分', 90, '0-33150#0-35150'), (8, '第二缘分属性', 100, '5-15#6-15#7-15#14-15'))
select 240000 + n, n, 0, 1, name || '考核', 0, 400 + n * 120, 80 + n * 24, 88 + n * 8, kind, choices, n - 1,
  '1119-' || (n * 3) || '#981-' || (n * 5), n * 50000 from step;

-- What an assessment has given can be changed afterwards. The player's first skill can be changed at any time.
insert into common_academy_reassessment_reset (id, min_id, max_id, min_type, type_desc, assessment_value, prop, coin, position)
select assessment_id, iif(min_type = 30, 1, assessment_id), 9, min_type, replace(level_name, '考核', ''), assessment_value,
  '1119-8#784-2', 150000, 0 from common_academy_reassessment where min_type >= 30;

insert into common_rule (id, type, title, "desc", status) values
  (240115, 115, '日常训练', '一、完成每日任务或使用道具可以获得训练值。<br/>二、训练值满后可以突破，获得潜力点。<br/>三、有导师的球员还可以提升亲密度。', 1),
  (240116, 116, '球员考核', '一、各项属性达到要求后可以参加考核。<br/>二、每次考核让球员获得一项自选的能力。<br/>三、潜力点可以随时重置。', 1),
  (240117, 117, '考核目标', '一、考核获得的能力可以重新选择。<br/>二、修改消耗道具和欧元。', 1);
