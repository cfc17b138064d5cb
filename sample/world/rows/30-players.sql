-- Eleven players of each club: keeper, four defenders, three midfielders, three forwards. Player 3 of club 2 has the id
-- 10030203. The tenth player is the club's star, with at least five stars.
create temp table squad (club integer, place integer, star integer, country integer, name text);
insert into squad values
  (1, 1, 5, 1, '顾长风'), (1, 2, 4, 1, '秦朗'), (1, 3, 5, 2, '贝尔托'), (1, 4, 4, 1, '韩子骁'), (1, 5, 3, 1, '叶知秋'),
  (1, 6, 5, 1, '沈岳川'), (1, 7, 6, 14, '奥兰戈'), (1, 8, 4, 1, '陆星野'), (1, 9, 5, 1, '林海东'), (1, 10, 7, 1, '陈啸天'),
  (1, 11, 6, 3, '罗西奥'),
  (2, 1, 5, 37, '托兰诺'), (2, 2, 4, 1, '石破岳'), (2, 3, 5, 6, '格伦多'), (2, 4, 3, 11, '维纳姆'), (2, 5, 4, 1, '罗铁生'),
  (2, 6, 4, 5, '卡尔索'), (2, 7, 5, 1, '杜思远'), (2, 8, 3, 12, '帕拉文'), (2, 9, 6, 8, '维尔克'), (2, 10, 5, 5, '莫兰提'),
  (2, 11, 3, 1, '贺兰川'),
  (3, 1, 4, 1, '白云起'), (3, 2, 5, 4, '索尔温'), (3, 3, 4, 1, '唐砚秋'), (3, 4, 3, 4, '巴列托'), (3, 5, 4, 1, '江照野'),
  (3, 6, 6, 9, '费尔加诺'), (3, 7, 5, 1, '温如玉'), (3, 8, 4, 12, '科斯马洛'), (3, 9, 4, 1, '方逐日'),
  (3, 10, 5, 7, '埃利诺特'), (3, 11, 3, 2, '雷迦'),
  (4, 1, 3, 9, '马尔文托'), (4, 2, 4, 6, '海默尔'), (4, 3, 5, 1, '郑沧浪'), (4, 4, 4, 5, '乌戈林'), (4, 5, 3, 1, '陶定波'),
  (4, 6, 5, 2, '里瓦多斯'), (4, 7, 4, 1, '潘渡川'), (4, 8, 3, 4, '塞贡纳'), (4, 9, 5, 37, '凯罗兹'), (4, 10, 5, 1, '苏扬帆'),
  (4, 11, 6, 5, '丹提诺'),
  (5, 1, 6, 1, '铁木岩'), (5, 2, 5, 6, '布鲁诺克'), (5, 3, 5, 1, '彭重山'), (5, 4, 4, 10, '杰拉克'), (5, 5, 4, 1, '石定坤'),
  (5, 6, 3, 10, '沃尔加特'), (5, 7, 4, 1, '邢烈山'), (5, 8, 3, 5, '马托维'), (5, 9, 4, 10, '霍尔本'), (5, 10, 5, 1, '雷震霄'),
  (5, 11, 3, 12, '奥斯塔克'),
  (6, 1, 4, 1, '林雪原'), (6, 2, 3, 11, '伊萨伦'), (6, 3, 4, 1, '穆清寒'), (6, 4, 3, 8, '汉尼克'), (6, 5, 4, 1, '佟青松'),
  (6, 6, 4, 11, '艾利安德'), (6, 7, 6, 1, '裴照雪'), (6, 8, 4, 11, '尼尔斯塔'), (6, 9, 5, 11, '斯文加德'), (6, 10, 5, 1, '冷锋行'),
  (6, 11, 4, 5, '卡特里诺'),
  (7, 1, 4, 15, '桐生岸'), (7, 2, 4, 9, '德拉蒙托'), (7, 3, 3, 1, '程望海'), (7, 4, 4, 6, '罗根堡'), (7, 5, 5, 1, '夏侯磊'),
  (7, 6, 5, 7, '菲奥兰'), (7, 7, 4, 1, '江逐流'), (7, 8, 3, 5, '巴尔扎诺'), (7, 9, 6, 10, '科林伍'), (7, 10, 5, 1, '汪海潮'),
  (7, 11, 5, 5, '马泰奥里'),
  (8, 1, 5, 1, '赵铁城'), (8, 2, 6, 12, '博格丹诺'), (8, 3, 4, 1, '屠云岭'), (8, 4, 5, 4, '卡瓦列诺'), (8, 5, 4, 1, '呼延烈'),
  (8, 6, 4, 12, '佐兰奇'), (8, 7, 3, 1, '慕容渡'), (8, 8, 4, 12, '斯塔诺夫'), (8, 9, 3, 4, '德米洛'), (8, 10, 5, 1, '拓跋锋'),
  (8, 11, 5, 16, '埃尔多恩'),
  (9, 1, 3, 13, '哈桑提'), (9, 2, 4, 14, '奥马里昂'), (9, 3, 4, 1, '沙千帆'), (9, 4, 3, 13, '贾马尔丁'), (9, 5, 4, 1, '骆行舟'),
  (9, 6, 5, 13, '萨利姆诺'), (9, 7, 4, 1, '祁连朔'), (9, 8, 6, 16, '塔里克森'), (9, 9, 4, 14, '法鲁卡'), (9, 10, 5, 1, '甘露生'),
  (9, 11, 4, 13, '尤瑟夫提'),
  (10, 1, 4, 8, '范德霍姆'), (10, 2, 4, 8, '彼得科伦'), (10, 3, 3, 1, '田野望'), (10, 4, 5, 8, '霍斯特曼'), (10, 5, 3, 1, '麦青禾'),
  (10, 6, 5, 8, '克莱恩特'), (10, 7, 4, 1, '时雨生'), (10, 8, 4, 8, '洛本森'), (10, 9, 5, 8, '德弗里恩'), (10, 10, 5, 1, '风无痕'),
  (10, 11, 6, 8, '扬森特'),
  (11, 1, 4, 1, '墨沉渊'), (11, 2, 5, 14, '奥布里克'), (11, 3, 4, 1, '夜无眠'), (11, 4, 4, 14, '扎卡里昂'), (11, 5, 3, 1, '乌林答'),
  (11, 6, 6, 1, '玄青子'), (11, 7, 4, 14, '卡隆达'), (11, 8, 5, 37, '奥尼克斯'), (11, 9, 4, 15, '影山疾'), (11, 10, 5, 3, '科尔马诺'),
  (11, 11, 4, 1, '凌绝顶'),
  (12, 1, 5, 1, '鹿鸣野'), (12, 2, 3, 2, '席尔维诺'), (12, 3, 4, 1, '晨曦远'), (12, 4, 4, 2, '蒙特罗斯'), (12, 5, 3, 1, '安渡海'),
  (12, 6, 4, 2, '加布里恩'), (12, 7, 5, 1, '黎初晓'), (12, 8, 6, 2, '若昂迪诺'), (12, 9, 4, 2, '阿莱桑德'), (12, 10, 5, 1, '欧阳逐浪'),
  (12, 11, 5, 2, '佩德里安');

create temp table person (id integer, club integer, place integer, star integer, country integer, name text);
insert into person
select 10030000 + s.club * 100 + place, icon, place, star, country, s.name
from squad s join common_team_club c on c.id = s.club;
-- Six players without a club of the league; the game's code uses their ids.
insert into person values
  (10007915, 20888, 11, 7, 2, '阿斯特隆'), (10007938, 20888, 7, 7, 1, '司马惊鸿'), (10008660, 20888, 3, 7, 5, '维加里昂'),
  (10008856, 20888, 1, 7, 1, '独孤守'), (10021280, 21000, 10, 7, 4, '奥里昂诺'), (10021498, 21000, 6, 7, 1, '诸葛星河');
-- Other players without a club of the league: beginners and veterans.
insert into person values
  (10031301, 21000, 1, 1, 1, '小门神'), (10031302, 21000, 3, 1, 1, '阿壮'), (10031303, 21000, 5, 2, 10, '皮特森'),
  (10031304, 21000, 4, 1, 1, '田小七'), (10031305, 21000, 8, 2, 2, '内托尼'), (10031306, 21000, 9, 1, 1, '飞毛腿'),
  (10031307, 21000, 11, 2, 14, '恩库拉'), (10031308, 21000, 2, 2, 1, '周凌云'), (10031309, 21000, 7, 3, 3, '达科塔'),
  (10031310, 21000, 8, 3, 1, '宋予安'), (10031311, 21000, 10, 2, 1, '高远行'), (10031312, 21000, 1, 3, 1, '马千里'),
  (10031313, 20888, 9, 8, 37, '老船长'), (10031314, 20888, 4, 8, 1, '石镇山'), (10031315, 20888, 1, 8, 6, '铁手施密茨');

insert into common_player_data (player_id, id, battle_id, image, name, "desc", grow_type, player_type, club, club_add,
  club_name, position, comment_base, star, shemen, daiqiu, chuanqiu, jiewei, dingren, qiangduan, liliang, jishu, sudu,
  pujiu, vs, zhikong, sex, legend, road, skill1, skill2, skill3, disposition, country, honor_status, honor_star, relation1,
  relation2, relation3, relation4, relation5, equip1, equip2, birthday, height, death, produce_status)
with place(place, position, type1, type2, line, about) as (values
    (1, 8, 10, 11, 4, '他站在门线上，射手就开始怀疑人生。'),
    (2, 4, 8, 8, 3, '边路飞翼，攻守转换时总是第一个到位。'),
    (3, 4, 7, 9, 3, '禁区里的空中堡垒，头球解围从不失手。'),
    (4, 4, 7, 7, 3, '贴身紧逼的专家，前锋最不想遇见的人。'),
    (5, 6, 8, 6, 3, '既能守住边路，也能内收中场串联。'),
    (6, 2, 4, 5, 2, '全队的大脑，一脚直塞就能改变比赛。'),
    (7, 2, 6, 5, 2, '不知疲倦的抢断机器，跑动覆盖全场。'),
    (8, 3, 5, 4, 2, '插上的时机刁钻，常在禁区弧顶一锤定音。'),
    (9, 1, 2, 3, 1, '边路爆点，变向过人让后卫连连失位。'),
    (10, 1, 1, 1, 1, '天生的射手，只需要半步空间。'),
    (11, 1, 3, 2, 1, '回撤能组织，前插能破门，无所不能。')),
  -- A player can also play at the position that he has in his club's formation.
  formation(id, defenders, midfielders) as (values
    (1, 3, 5), (2, 3, 4), (3, 4, 3), (4, 4, 2), (5, 3, 6), (6, 4, 5), (7, 4, 4), (8, 4, 4), (9, 4, 5), (10, 5, 4), (11, 5, 4),
    (12, 5, 3)),
  fielded(club, number, position_in_formation) as (
    select icon, place, case when place = 1 then 8 when place <= 1 + defenders then 4
      when place <= 1 + defenders + midfielders then 2 else 1 end
    from common_team_club c join formation f on f.id = c.format_id, place),
  built as (
    select p.*, position | coalesce(f.position_in_formation, 0) as position, line, about, iif(p.id % 3 = 0, type2, type1) as type,
      44 + star * 6 + (p.id * 7 + p.id / 100) % 5 as base from person p join place using (place)
      left join fielded f on f.club = p.club and f.number = p.place),
  -- The best players are honour players, except for those who are trained by the sample's own club.
  rated as (
    select b.*, (base - 5) * (base - 5) * 63 / 1000 as sum, star >= 7 and b.id <> 10030110 and club <> 20888 as honour,
      g.shemen + g.daiqiu + g.chuanqiu + g.jiewei + g.diangren + g.qiangduan + g.pujiu + g.vs as shares
    from built b join common_player_grow_type g on g.type = b.type)
select r.id, r.id, r.id, r.id, r.name, about, 3 + r.star, r.type, r.club, r.club, c.club_name, position, base, r.star,
  sum * g.shemen / shares, sum * g.daiqiu / shares, sum * g.chuanqiu / shares, sum * g.jiewei / shares,
  sum * g.diangren / shares, sum * g.qiangduan / shares, sum * g.liliang / shares, sum * g.jishu / shares,
  sum * g.sudu / shares, sum * g.pujiu / shares, sum * g.vs / shares, sum * g.zhikong / shares,
  0,
  case when r.star = 8 then 1 when r.club = 20888 then 2 when r.star = 7 then 3 when r.star = 6 then 5 when r.id % 17 = 0 then 6
    else 0 end,
  case when r.star < 4 then '球探招募、生涯赛掉落' when r.star < 6 then '巨星招募、球员碎片合成' else '限时招募、荣誉商城' end,
  8000 + line * 10 + r.id % 9 + 1, 0, 0, 1 + r.id % 3, r.country, r.honour, r.honour,
  r.id * 10 % 1000000 + 1, r.id * 10 % 1000000 + 2, 0, 0, 0, r.id * 10 % 1000000 + 6, r.id * 10 % 1000000 + 7,
  1984 + r.id % 21, 168 + r.place % 4 * 5 + r.id % 9, r.star = 8, 1
from rated r join common_player_grow_type g on g.type = r.type join common_player_club c on c.id = r.club;

-- The players in the presentation of a club: its star, and six others with four or five stars. There are pictures for
-- their names.
create temp table presented as
select club, 10030000 + club * 100 + place as id, row_number() over (partition by club order by place) as n
from squad where star in (4, 5) and place <> 10;
update common_team_club as c set
  player_id = 10030010 + id * 100, equipment_id = 3115,
  one = (select p.id from presented p where p.club = c.id and n = 1),
  two = (select p.id from presented p where p.club = c.id and n = 2),
  three = (select p.id from presented p where p.club = c.id and n = 3),
  four = (select p.id from presented p where p.club = c.id and n = 4),
  five = (select p.id from presented p where p.club = c.id and n = 5),
  six = (select p.id from presented p where p.club = c.id and n = 6);
