insert into common_rule (id, type, title, "desc", status) values
  (112, 112, '绿茵试炼', '一、选择路线，一步步把球带到球门前，每一步都有奖励。<br/>二、每天第一步免费，之后花费钻石，也可以一口气完成全程。<br/>三、每一步都会增加士气，士气满后获得士气奖励。', 1);
