-- The root of the tree strengthens lineups with many players of one club. Each other skill raises an attribute.
insert into common_club_skill_data
  (id, name, "desc", condition, icon, add_type, att_type, add_club, club_num, position, pre_id1, pre_id2)
with skill(id, name, attribute, att, pre) as (values
  (1, '同袍之谊', '', 0, 0), (2, '进攻意识', '射门', 5, 1), (3, '精准传递', '传球', 7, 1), (4, '防守意识', '解围', 8, 1),
  (5, '花式过人', '过人', 6, 2), (6, '凶狠拼抢', '抢断', 10, 3), (7, '贴身紧逼', '盯人', 9, 4),
  (8, '门前专注', '扑救', 14, 5), (9, '临危不乱', '1V1', 15, 7))
select id, name,
  iif(id = 1, '<row>首发中有6人来自同一俱乐部时，他们的各项属性再提升<c2>%s</c2></row>',
    '<row>全队' || attribute || '提升<c2>%s</c2><row>；班底俱乐部</row><c4>%s</c4><row>的球员再提升</row><c2>%s</c2></row>'),
  iif(pre, (select name from skill p where p.id = skill.pre) || '达到3级', '球队达到45级'), 230500 + id, 1, att, 1, 6, id, pre, 0
from skill;

insert into common_club_skill_level (id, skill_id, skill_level, add_value1, add_value2, prop_num1, prop_num2)
with step(level) as (values (1), (2), (3), (4), (5))
select id * 100 + level, id, level, level * iif(id = 1, 3, 5), level * 2, level * 10, level * 20000
from common_club_skill_data, step;

insert into common_rule (id, type, title, "desc", status) values
  (230004, 4, '俱乐部技能', '一、升级技能消耗传奇签名与欧元，签名来自传奇往事。<br/>二、前置技能达到3级后，开启下一项技能。<br/>三、技能等级达到10级后可以极限突破，最多累积7天。', 1);
