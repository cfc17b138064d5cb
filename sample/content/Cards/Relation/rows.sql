insert into common_property (name, "desc", icon, price, click_status, output, jump_tag, sell_status, sell_price, type, id)
values ('羁绊碎片', '解除羁绊时获得，在羁绊商店中使用。', 745, 0, 0, '', '', 0, 0, 140001, 140001);
