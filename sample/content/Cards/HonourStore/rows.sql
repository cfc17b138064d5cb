insert into common_honor_mall_info (id, type, prop_type, prop_name, prop_icon, prop_id, prop_num, price, prop, sort)
with rate(id, item, pieces, price) as (values
  (1, 1124, 5, 200), (2, 1125, 10, 300), (3, 1045, 2, 150), (4, 1143, 10, 80), (5, 717, 20, 50), (6, 742, 5, 60),
  (7, 1120, 5, 40), (8, 1121, 2, 40), (9, 701, 10, 30), (10, 1095, 5, 100), (11, 981, 10, 60), (12, 1688, 1, 120))
select rate.id, 1, 3, name, item, item, pieces, rate.price, 1142, 100 - rate.id from rate join common_property on type = item;

insert into common_rule (id, type, title, "desc", status) values
  (137, 137, '积分兑换规则', '一、多余的材料可以按份兑换为荣誉积分。<br/>二、点击材料选择一份，长按选择全部。<br/>三、兑换之后不能撤销。', 1),
  (138, 138, '荣誉商城规则', '一、商品使用荣誉积分购买。<br/>二、倒计时结束后，限购次数重置。', 1);
