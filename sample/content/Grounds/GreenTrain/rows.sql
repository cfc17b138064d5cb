insert into common_rule (id, type, title, "desc", status) values
  (129, 129, '绿茵特训', '一、挑战四支球队，胜利会增加对应的进度。<br/>二、进度满后，可以领取这支球队的礼物。<br/>三、挑战次数每天恢复，还可以花费钻石购买一次。', 1);
