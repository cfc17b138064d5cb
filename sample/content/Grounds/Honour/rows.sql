insert into common_rule (id, type, title, "desc", status) values
  (107, 107, '传奇殿堂规则', '一、每枚徽章纪念一位传奇，获得后为一条线上的球员永久增加属性。<br/>二、同一枚徽章的加成只计算一次。<br/>三、最多可以在荣誉室展示四枚徽章。', 1);
