-- The deck: four suits, each from the 3 to ace (14) and 2 (15), and two jokers. The better players are on the higher cards.
insert into common_capricious_card_info
  (id, suit, number, icon, name, quality, award_type, compose_num, decompose_num, weight, max_num, sort)
with recursive n(number) as (select 3 union all select number + 1 from n where number < 15),
  deck(suit, number) as (select suit, number from n join (select 1 as suit union all select 2 union all select 3 union all select 4)
    union all select 5, 16 union all select 5, 17),
  card as (select suit, number, row_number() over (order by number, suit) as place from deck),
  player as (select player_id, name, row_number() over (order by comment_base, player_id) as place from common_player_data
    where length(name) <= 4 and player_id between 10030000 and 10039999),
  quality as (select suit, number, place, case when number >= 15 then 4 when number >= 12 then 3 when number >= 8 then 2 else 1 end as quality from card)
select suit * 100 + number, suit, number, player_id, name, quality, 1, quality * 20, quality * 5, 100 - number * 5, 9, suit * 100 + number
from quality join player on player.place = quality.place * 2;

insert into common_property (id, type, name, "desc", icon, output, jump_tag) values
  (570001, 570001, '卡魂', '可以在卡册中合成尚未点亮的纸牌。', 570001, '任性抽卡', '2');

insert into common_rule (id, type, title, "desc", status) values
  (570001, 84, '规则说明', '一、使用抽卡券或钻石抽取纸牌，抽到的纸牌会在卡册中点亮。<br/>二、每次抽卡都会获得卡魂，卡魂可以合成缺少的纸牌。<br/>三、收集度达到目标即可领取奖励，活动结束后按收集度排名发放奖励。', 1);
