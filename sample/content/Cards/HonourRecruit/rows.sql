-- Honour cards for each kind of club whose players can be wished for, and the player behind the material cards.
create temp table honoured as select * from common_player_data
where player_id in (10030107, 10030110, 10030111, 10031309, 10031310, 10031311, 10031313, 10031314, 10031315);
update honoured set player_id = player_id + 130000, id = id + 130000, honor_status = 1, honor_star = 1,
  position = case when position <= 3 then 3 when position <= 6 then 6 else 8 end;
insert into common_player_data select * from honoured;

delete from honoured where player_id <> 10161310;
update honoured set player_id = 10020936, id = 10020936, name = '荣誉陪练', honor_status = 0;
insert into common_player_data select * from honoured;
drop table honoured;

insert into common_honor_card_jackpot (id, jackpot_type, type, player_id, club, highlight)
select player_id % 1000000, 1 + player_id % 2, 1, player_id, club_add, star >= 7 from common_player_data
where honor_status = 1;
insert into common_honor_card_jackpot (id, jackpot_type, type, player_id, club, highlight) values
  (1, 1, 2, 10031301, 0, 0), (2, 1, 2, 10031302, 0, 0), (3, 2, 2, 10031303, 0, 0);

insert into common_rule (id, type, title, "desc", status) values
  (136, 136, '荣誉招募规则', '一、签约招募消耗钻石；限定招募优先消耗招募券，其次是传奇点。<br/>二、每次招募增加幸运值，幸运值满后可以领取奖励。<br/>三、心愿球员出现的机会更大。<br/>四、剩余招募次数每周一重新补满。', 1);
