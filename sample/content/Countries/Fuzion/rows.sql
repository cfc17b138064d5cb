insert into common_property (id, type, name, "desc", icon, output, jump_tag, click_status) values
  (310001, 310001, '融合赛徽章', '在融合赛中取得名次的纪念。', 310001, '融合赛', '8-1', 1);
