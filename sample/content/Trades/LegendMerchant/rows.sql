insert into common_rule (id, type, title, "desc", status) values
  (104, 104, '传奇商人', '一、交出商人需要的物品，或者花费钻石代替，获得商人积分。<br/>二、积分达到目标，对应的奖励直接放入背包。<br/>三、交出的物品不会退还。', 1);
