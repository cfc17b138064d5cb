insert into common_property (id, type, name, "desc", icon, price, click_status, output, jump_tag, sell_status, sell_price)
values
  (560001, 560001, '庆典宾果券', '参加周年庆宾果时使用。', 560001, 0, 0, '限时活动', '2', 0, 0),
  (560003, 560003, '庆典徽章', '在周年庆商店中使用。', 560003, 0, 0, '限时活动', '2', 0, 0);
