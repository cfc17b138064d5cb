insert into common_property (id, type, name, "desc", icon, price, click_status, output, jump_tag, sell_status, sell_price)
values
  (560001, 560001, '庆典宾果券', '参加周年庆宾果时使用。', 560001, 0, 0, '限时活动', '2', 0, 0),
  (560003, 560003, '庆典徽章', '在周年庆的群星商店中使用。', 560003, 0, 0, '限时活动', '2', 0, 0);

insert into common_rule (id, type, title, "desc", status) values
  (92, 92, '庆典转盘', '一、每次转动获得指针所指的奖励。<br/>二、每转动10次，可以领取一份额外奖励。<br/>三、额外奖励每领取两次，还可以再得一份大奖。', 1),
  (93, 93, '庆典宾果', '一、用宾果券摇出号码，面板上相同的号码会被点亮。<br/>二、五个号码连成一线，即可领取对应的奖励。<br/>三、摇出50个号码后可以重置面板，没有领取的奖励不会保留。', 1);
