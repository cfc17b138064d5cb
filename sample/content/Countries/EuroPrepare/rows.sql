insert into common_rule (id, type, title, "desc", status) values
  (7, 7, '欧洲杯阵容', '一、主教练可以调整阵容，其他队员可以查看。<br/>二、左下角的箭头表示与已保存的阵容相比，三条线的实力是升是降。<br/>三、友谊赛只用来检验阵容，不影响积分。', 1);
