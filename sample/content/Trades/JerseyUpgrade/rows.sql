-- A second recipe for one piece of equipment, so that the player can choose between two results.
insert into common_equipment_upgrade_info (id, out_equip, out_star, in_equip, in_star, prop) values
  (590001, 3114, 4, 3124, 4, '717-10');

insert into common_rule (id, type, title, "desc", status) values
  (99, 99, '装备升级', '一、符合配方的装备，可以升级为另一件装备。<br/>二、正在使用或已锁定的装备不能升级。<br/>三、活动期间的升级次数有限。', 1);
