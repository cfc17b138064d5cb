insert into common_rule (id, type, title, "desc", status) values
  (44, 44, '惊喜兑换', '一、活动期间充值或消费达到要求后，可以兑换对应的奖励。<br/>二、兑换会消耗选中的球员、装备和道具。<br/>三、每项兑换有次数限制。', 1);
