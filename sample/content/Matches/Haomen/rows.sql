-- Each match of a league is played against the lineup with the same id.
create temp table elite_lineup as
select m.id as match_id, p.* from common_rich_family_pve m join common_pve_player p on p.id = m.player_id;
update elite_lineup set id = match_id;
alter table elite_lineup drop column match_id;
insert into common_pve_player select * from elite_lineup where id not in (select id from common_pve_player);

insert into common_rule (id, type, title, "desc", status) values
  (15, 15, '豪门挑战', '一、每天依次挑战十二支豪门球队，最后迎战全明星队。<br/>二、赛前会遇到随机事件，影响球队的属性，也可以使用计策。<br/>三、全部比赛结束后，按当天的战绩领取奖励。', 1);
