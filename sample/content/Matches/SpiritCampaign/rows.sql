insert into common_rule (id, type, title, "desc", status) values
  (180001, 145, '传奇斗魂', '战胜当前关卡即可开启下一关。每次挑战消耗一次次数，次数可用钻石购买。', 1);
