insert into common_rule (id, type, title, "desc", status) values
  (6, 6, '欧洲杯商店', '一、参加欧洲杯天梯赛可以获得积分。<br/>二、积分可以在这里兑换商品，每天都有购买上限。', 1);
