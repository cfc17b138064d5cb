insert into common_rule (id, type, title, "desc", status) values
  (97, 97, '集字交换', '一、可以用多余的字，换取其他玩家发布的字。<br/>二、最多同时发布三个交换，发布时先交出自己的字。<br/>三、没有换出的字可以随时收回。', 1);
