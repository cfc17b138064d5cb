insert into common_rule (id, type, title, "desc", status) values
  (21, 21, '足球王者规则', '<font color="FFD061" size="26">足球王者</font><br/>一、各服务器的强队参加入围赛，前32名晋级。<br/>二、小组赛分为8组，每组前两名进入淘汰赛。<br/>三、两个赛区的胜者争夺王者之位。<br/>四、比赛使用最近一次保存的阵容。<br/>五、奖励在赛季结束后通过邮件发放。', 1);
