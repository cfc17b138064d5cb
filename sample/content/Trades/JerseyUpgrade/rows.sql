-- One piece that can become either of two.
insert into common_equipment_upgrade_info (id, out_equip, out_star, in_equip, in_star, prop) values
  (590001, 3114, 4, 3124, 4, '717-10');
