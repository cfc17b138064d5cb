insert into common_rule (id, type, title, "desc", status) values
  (151, 151, '支持国家', '一、选择一个国家，每天都可以领取一份奖励。<br/>二、参加小游戏获得积分，为支持的国家加分。<br/>三、活动最后按国家的排名领取奖励，中途更换国家需要花费钻石。', 1);
