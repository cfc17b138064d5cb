insert into common_rule (id, type, title, "desc", status) values
  (8, 8, '钻石夺宝', '一、每份10钻石，可以一次购买多份，每份有一个号码。<br/>二、每逢整点和半点开奖，抽中的号码得到商品。<br/>三、部分商品也可以全价购买，立即到手。', 1);
