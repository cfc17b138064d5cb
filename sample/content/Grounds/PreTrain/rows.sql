-- Three categories: attack, defence, goal. An item opens when the one before it has been trained often enough.
insert into common_pre_competition_train
  (id, type, name, "desc", icon, att_type, pre_id, pre_num, pre_desc, redue_tili, redue_coin, rate)
with item(id, type, name, about, att, pre) as (values
  (1, 1, '射门练习', '提升全队射门', 5, 0), (2, 1, '绕杆带球', '提升全队过人', 6, 0), (3, 1, '传接配合', '提升全队传球', 7, 0),
  (4, 1, '前场套路', '提升射门、过人与传球', 1, 1), (5, 1, '攻防演练', '大幅提升射门、过人与传球', 1, 4),
  (6, 2, '头球解围', '提升全队解围', 8, 0), (7, 2, '贴身盯防', '提升全队盯人', 9, 0), (8, 2, '围抢练习', '提升全队抢断', 10, 0),
  (9, 2, '防线站位', '提升解围、盯人与抢断', 2, 6),
  (10, 3, '扑救反应', '提升门将扑救', 14, 0), (11, 3, '单刀对决', '提升门将1V1', 15, 0), (12, 3, '门线特训', '提升扑救与1V1', 3, 10))
select id, type, name, about, 'tx_item' || id, att, pre, iif(pre, 5, 0),
  iif(pre, '完成<font color="FFD061">' || (select name from item p where p.id = item.pre) || '</font>5次后开启', ''),
  iif(pre, 15, 10), iif(pre, 20000, 8000), iif(id = 5, 12, iif(pre, 8, 10)) from item;

insert into common_pre_competition_train_award (id, type, name, "desc", need_num, add_value)
with award(id, name, need, value) as (values
  (1, '初见成效', 3, 5), (2, '渐入佳境', 8, 10), (3, '蓄势待发', 15, 15), (4, '脱胎换骨', 30, 20), (5, '无懈可击', 50, 30), (6, '王者之师', 80, 50))
select id, 1, name, '累计完成<font color="FFD061">' || need || '</font>次特训，全队属性获得额外加成。', need, value from award;

insert into common_rule (id, type, title, "desc", status) values
  (230051, 51, '赛前特训', '一、选择4至8名6星以上的上阵球员参加特训。<br/>二、球员越多、属性越高，特训的效果越好。<br/>三、每项属性最多提升20%。<br/>四、特训消耗球员的体能与欧元。', 1);
