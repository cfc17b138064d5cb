insert into common_rule (id, type, title, "desc", status) values
  (90, 90, '资源找回', '一、前一天错过的奖励可以在这里找回，每份一次。<br/>二、完成列出的条件可以免费找回，也可以花费钻石直接找回。', 1);
