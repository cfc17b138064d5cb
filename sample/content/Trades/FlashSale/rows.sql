insert into common_rule (id, type, title, "desc", status) values
  (89, 89, '限时抢购', '一、商品以折扣价出售，每件有购买上限。<br/>二、部分商品每小时开放半小时抢购，价格更低，数量有限。', 1);
