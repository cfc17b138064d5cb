insert into common_rule (id, type, title, "desc", status) values
  (105, 105, '球员觉醒', '一、七星且达到70级的球员可以觉醒。<br/>二、觉醒需要材料与欧元，觉醒后成为八星，属性随之提升。', 1);
