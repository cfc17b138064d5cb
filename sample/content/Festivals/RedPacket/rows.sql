insert into common_rule (id, type, title, "desc", status) values
  (29, 29, '新年红包', '一、活动期间每天都有新的红包。<br/>二、部分红包需要达到VIP等级才能打开。<br/>三、红包当天有效，过期不能再打开。', 1);
