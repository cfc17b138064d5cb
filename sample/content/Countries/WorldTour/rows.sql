insert into common_world_tour_spot (id, city_id, spot_sort, spot_desc)
with city(id, name) as (values (1, '晨港'), (2, '雪松城'), (3, '琥珀湾'), (4, '白桦镇'), (5, '风车堡'), (6, '葡萄谷'), (7, '灯塔岛'), (8, '沙海城'), (9, '雨林港'), (10, '高原城'), (11, '星落湾')),
  spot(n, about) as (values (1, '的中央广场：巨大的屏幕下挤满了披着国旗的球迷。'), (2, '老球场：看台上的每一块砖都刻着一位老球员的名字。'), (3, '的集市：摊主们把围巾、喇叭和烤串摆在一起卖。'), (4, '的观景台：黄昏时可以看见整座城市的灯依次亮起。'))
select city.id * 10 + n, city.id, n, name || about from city, spot;

insert into common_rule (id, type, title, "desc", status) values
  (80, 80, '环球之旅规则', '一、点击“启程”前往下一座城市。<br/>二、到过的城市可以随时返回。<br/>三、每座城市都有一份纪念礼包，只能购买一次。<br/>四、点击“观光”可以欣赏当地的名胜。', 1);
