insert into common_rule (id, type, title, "desc", status) values
  (67, 67, '点亮花灯', '一、每天增加五次点亮次数，每点亮一盏花灯消耗一次，获得一份礼物。<br/>二、点亮全部十盏后，换上下一批花灯。', 1);
