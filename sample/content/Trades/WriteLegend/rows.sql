insert into common_rule (id, type, title, "desc", status) values
  (580101, 124, '规则说明', '1.消耗传奇之魂抽取奖励，每次抽取都会增加传奇经验，参加生涯赛也会增加。<br/>2.达到指定的传奇等级，可以领取等级奖励。<br/>3.传奇之魂可以用钻石购买，购买上限随VIP等级提高。', 1);
