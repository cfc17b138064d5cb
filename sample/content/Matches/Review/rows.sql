insert into common_story_data_block (id, node_id, level, name, "desc", image, robot_id, after_id, param, status)
select id, id, 1, name, '重温与' || name || '的那场经典对决。' || "desc", id, id, iif(id = 12, 0, id + 1), 0, 1 from common_team_club where id between 1 and 12;

insert into common_story_army_drive (id, node_id, level, type, "desc", probability, advance, need_star, status) values
  (1, 1, 1, 1, '主场球迷的呐喊让前锋更敢起脚', 80, 5, 2, 1), (2, 1, 1, 2, '雨战的经验让后防更稳', 60, 10, 3, 1), (3, 1, 1, 10, '全线压上', 40, 20, 6, 1);
