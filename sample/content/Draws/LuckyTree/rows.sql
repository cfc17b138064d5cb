insert into common_property (id, type, name, "desc", icon, price, click_status, output, jump_tag, sell_status, sell_price)
values (1149, 1149, '传奇点', '充值时获得，可以兑换钻石、摇动幸运树和限定招募。', 1149, 0, 0, '', '', 0, 0);
insert into common_rule (id, type, title, "desc", status) values
  (540101, 109, '幸运树', '一、花费传奇点摇动幸运树，可以获得树上的奖励。<br/>二、被摇落的奖励不会再次出现。<br/>三、达到指定次数后开放新的幸运树，并可领取进度奖励。', 1);
