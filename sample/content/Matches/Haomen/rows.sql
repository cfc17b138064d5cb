-- A league's match is played against the lineup of its own id.
create temp table elite_lineup as
select m.id as match_id, p.* from common_rich_family_pve m join common_pve_player p on p.id = m.player_id;
update elite_lineup set id = match_id;
alter table elite_lineup drop column match_id;
insert into common_pve_player select * from elite_lineup where id not in (select id from common_pve_player);
