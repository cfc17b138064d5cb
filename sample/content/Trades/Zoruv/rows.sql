insert into common_rule (id, type, title, "desc", status) values
  (590001, 108, '规则说明', '1.完成任务，除了获得奖励，还能为存钱罐积攒钻石。<br/>2.提取阶段每张提取券可以取出存钱罐里的全部钻石。<br/>3.任务可以花费钻石刷新，每天第一次免费。', 1);
