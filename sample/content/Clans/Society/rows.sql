insert into common_rule (id, type, title, "desc", status) values
  (19, 19, '协会规则', '<font color="FFD061" size="26">协会</font><br/>一、选择同一家俱乐部的球队同属一个协会。<br/>二、维护球场可以获得贡献，贡献可在协会商店使用。<br/>三、集训期间，每位成员都可以参加一次并领取奖励。<br/>四、各协会每周派出代表参加争霸赛。', 1);
