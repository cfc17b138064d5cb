insert into common_property (id, type, name, "desc", icon, price, click_status, output, jump_tag, sell_status, sell_price)
values (560002, 560002, '巡游券', '参加奖杯巡游时使用。', 560002, 0, 0, '限时活动', '2', 0, 0);
