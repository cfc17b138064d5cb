insert into common_property (id, type, name, "desc", icon, price, click_status, output, jump_tag, sell_status, sell_price)
values
  (1067, 1067, '充值积分', '在节日商店中使用。', 1067, 0, 0, '限时活动', '2', 0, 0),
  (1068, 1068, '消费积分', '在节日商店中使用。', 1068, 0, 0, '限时活动', '2', 0, 0);
