insert into common_rule (id, type, title, "desc", status) values
  (87, 87, '足球课堂', '一、花费足球币参加知识对决，每次五道题，答得越快得分越高。<br/>二、在自己的段位获胜可以得到星星，星星足够后升段。<br/>三、每四小时可以领取一次足球币。<br/>四、每周一按排名发放奖励。', 1);
