insert into common_souvenir_data (id, quality, cell, width, height, name, pic, propId, sell, group_str, trade_euro, trade)
with souvenir(id, quality, cell, width, height, mask, name) as (values
  (1, 1, 1, 1, 1, '1', '旧哨子'), (2, 1, 1, 1, 1, '1', '入场券'), (3, 1, 2, 2, 1, '1_1', '助威喇叭'),
  (4, 2, 2, 1, 2, '1*1', '队长护腿板'), (5, 2, 4, 2, 2, '1_1*1_1', '签名足球'), (6, 2, 1, 1, 1, '1', '挑边硬币'),
  (7, 3, 3, 2, 2, '1_0*1_1', '决赛战靴'), (8, 3, 2, 2, 1, '1_1', '门将手套'), (9, 3, 2, 1, 2, '1*1', '联赛奖牌'),
  (10, 4, 4, 3, 2, '1_1_1*0_1_0', '冠军奖杯'), (11, 4, 3, 3, 1, '1_1_1', '球场模型'),
  (12, 4, 4, 2, 2, '1_1*1_1', '传奇球衣'), (13, 2, 3, 2, 2, '1_1*0_1', '决赛角旗'), (14, 4, 1, 1, 1, '1', '球王金冠'))
select id, quality, cell, width, height, name, 4500 + id, 4500 + id, quality * cell * 20, mask, quality * 20000, '1688-' || (quality * 3) from souvenir;

insert into common_souvenir_level (id, quality, cell, level, need, total, add_value)
with recursive l(level) as (select 1 union all select level + 1 from l where level < 30)
select k.quality * 10000 + k.cell * 100 + level, k.quality, k.cell, level, (level - 1) * k.quality * 10, level * (level - 1) / 2 * k.quality * 10, level * k.quality + k.cell
from l, (select distinct quality, cell from common_souvenir_data) k;
