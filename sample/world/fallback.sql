-- Comes after the rows of all features and fills what none of them has written.
insert into common_rule (id, type, title, "desc", status)
with recursive t(type) as (select 1 union all select type + 1 from t where type < 160)
select type, type, '规则说明',
  '<font color="FFD061" size="26">参与方式</font><br/>一、球队达到开放等级后即可参加。<br/>二、每天零点重置次数。<br/>　<br/>' ||
  '<font color="FFD061" size="26">奖励发放</font><br/>一、奖励通过邮件发放，请及时领取。<br/>二、成绩相同时，先达到者排名在前。<br/>三、活动结束后未使用的道具将被回收。', 1 from t
where type not in (select type from common_rule);
