insert into common_rule (id, type, title, "desc", status) values
  (47, 47, '本周之星', '一、这里展示本周表现最出色的首发和替补球员。<br/>二、阵容只供欣赏，不影响球队。', 1);
