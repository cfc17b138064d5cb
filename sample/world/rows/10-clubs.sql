-- The twelve clubs from which a new player chooses. Other tables refer to a club by its icon number.
insert into common_team_club (id, name, icon, att_type, format_id, position, "desc") values
  (1, '星河竞技', 20101, 1, 3, 10, '夜空下的白色浪潮，崇尚快速传递与边路突袭。'),
  (2, '赤岭流浪者', 20508, 3, 12, 10, '来自红土山岭的硬汉，防守反击天下闻名。'),
  (3, '云顶城', 20402, 2, 9, 11, '高原豪门，耐心控球，一脚出球撕开防线。'),
  (4, '港湾联', 20318, 1, 8, 10, '码头工人创立的老牌球队，长传冲吊气势如虹。'),
  (5, '雷鸣矿工', 20506, 3, 11, 11, '铁血后防加定位球，没有人愿意来这里踢客场。'),
  (6, '银杉镇', 20317, 2, 1, 10, '小镇青训创造的奇迹，平均年龄全联赛最低。'),
  (7, '北岸灯塔', 20105, 1, 2, 10, '三叉戟永不熄灭，进攻就是最好的防守。'),
  (8, '玄岩铁骑', 20120, 3, 10, 11, '五后卫如铜墙铁壁，一次反击便能决定胜负。'),
  (9, '绿洲巡游者', 20502, 2, 6, 11, '沙漠中的绿洲，球员脚下技术细腻华丽。'),
  (10, '风车堡', 20504, 1, 4, 10, '全攻全守的信徒，场上没有固定的位置。'),
  (11, '黑曜石', 20505, 3, 5, 11, '高位逼抢如火山喷发，让对手喘不过气。'),
  (12, '曙光海鸥', 20404, 2, 7, 10, '海边长大的孩子，即兴发挥是他们的本能。');

create temp table general_club (id integer, name text, "desc" text);
insert into general_club values
  (20888, '传奇联队', '各个时代的传奇在这里重逢。'),
  (21000, '自由联盟', '没有主场的浪子，在哪里都是主角。');

insert into common_player_club (id, club_name)
select icon, name from common_team_club union all select id, name from general_club;

insert into common_player_country (id, icon, country_name)
with country(id, name) as (values
  (1, '中国'), (2, '巴西'), (3, '阿根廷'), (4, '西班牙'), (5, '意大利'), (6, '德国'), (7, '法国'), (8, '荷兰'),
  (9, '葡萄牙'), (10, '英格兰'), (11, '挪威'), (12, '塞尔维亚'), (13, '埃及'), (14, '尼日利亚'), (15, '日本'),
  (16, '土耳其'), (37, '乌拉圭'))
select id, 30000 + id, name from country;
