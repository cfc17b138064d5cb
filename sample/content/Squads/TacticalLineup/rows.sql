insert into common_rule (id, type, title, "desc", status) values
  (132, 132, '征程招募', '一、招募球员组成征程阵容，最多23名。<br/>二、可以为球员选择类型，不同的类型带来不同的加成。<br/>三、这些球员只参加战术征程，不会加入俱乐部。', 1);
