-- Coaches, with a quality of 1 to 3. The game has portraits of twelve of them for dialogues.
insert into common_coach_info (coach_id, name, quality, coach_type, tactics_id, lua_tactics_id, "desc", image, atk_star_grow,
  def_star_grow, gk_star_grow, shemen, shemen_grow, daiqiu, daiqiu_grow, chuanqiu, chuanqiu_grow, jiewei, jiewei_grow, dingren,
  dingren_grow, qiangduan, qiangduan_grow, pujiu, pujiu_grow, vs, vs_grow, road, atk_awaken_grow, def_awaken_grow, gk_awaken_grow,
  atlas_open)
with coach(id, name, quality, type, about) as (values
  (20000002, '顾教练', 3, 1, '严谨的老帅，战术板从不离手。'), (20000003, '马克西姆', 3, 2, '防守大师，零封是他的艺术。'),
  (20000006, '裴若兰', 3, 1, '联赛最年轻的主帅，擅长用数据说话。'), (20000007, '贝内德托', 3, 1, '相信美丽足球的理想主义者。'),
  (20000009, '石万钧', 2, 2, '后卫出身，带出的防线坚不可摧。'), (20000010, '范登贝克', 3, 1, '全攻全守的传道者。'),
  (20000011, '周济川', 2, 3, '门将教练，扑点球的秘密全在笔记里。'), (20000017, '奥拉维尔', 2, 3, '北欧冷面教头，专治门前慌乱。'),
  (20000019, '唐小满', 2, 1, '边路进攻的点子王。'), (20000024, '罗德里诺', 2, 2, '体能狂人，训练场上的魔鬼。'),
  (20000028, '沈青禾', 1, 1, '青训基地走出来的新锐教练。'), (20000107, '霍夫斯特', 3, 2, '铁血军师，逆转之夜的导演。'),
  (20000201, '小谢', 1, 2, '刚拿到证书，干劲十足。'), (20000202, '老许', 1, 3, '退役门将，慈祥又唠叨。'),
  (20000203, '阿普尔顿', 1, 1, '爱讲笑话的助理教练。'), (20000204, '金成焕', 2, 1, '定位球专家，角球战术多达五十套。'),
  (20000205, '埃斯特万', 3, 3, '一代门神，退役后带出了三位国门。'), (20000206, '陆望川', 3, 2, '十年只换过一次阵型，丢球却一年比一年少。'),
  (20000210, '卡斯帕', 3, 1, '两翼齐飞的信徒，领先三球也不肯退守。'))
select id, name, quality, type, 1 + id % 10, 1 + id % 6,
  about || case type when 1 then '训练课总从射门开始，带过的前锋很少闹球荒。' when 2 then '站位、补位、造越位，每个细节都要练到成为本能。'
    else '从手型到出击的时机，门将的每个动作都要反复打磨。' end, id, 20 * quality, 18 * quality, 16 * quality,
  a, a * 8, a - 2, a * 7, a + 1, a * 8, d, d * 8, d - 1, d * 7, d + 1, d * 8, g, g * 9, g - 1, g * 8,
  case when id >= 20000205 then '高级猎头' when quality = 3 then '普通猎头、高级猎头' else '普通猎头' end, 15 * quality, 15 * quality, 15 * quality, 1
from (select *, 6 + quality * 6 + iif(type = 1, 8, 0) as a, 6 + quality * 6 + iif(type = 2, 8, 0) as d,
  5 + quality * 6 + iif(type = 3, 12, 0) as g from coach);

insert into common_coach_grow (id, add_type, star, need_star, star_name, add_value)
with recursive s(star) as (select 1 union all select star + 1 from s where star < 7),
  q(quality) as (select 1 union all select quality + 1 from q where quality < 3)
select quality * 10 + star, quality, star, star * star, substr('助理讲师名帅宗师传奇神话王者', star * 2 - 1, 2), quality * star * 10
from q, s;
insert into common_coach_awaken (id, level, need_count, level_prop, tactics_value)
with recursive l(level) as (select 1 union all select level + 1 from l where level < 7)
select level, level, (level + 1) / 2, '776-' || (level * 10), level * 15 from l;
insert into common_coach_level (id, level, level_time)
with recursive l(level) as (select 1 union all select level + 1 from l where level < 120)
select level, level, 30 * (level - 1) * level from l;
insert into common_coach_study (id, level, per_value, add_value, prop_id1, prop_num1, prop_id2, prop_num2)
with recursive l(level) as (select 1 union all select level + 1 from l where level < 40)
select level, level, level * 25, level * 2, 1065, 2 + level, 1066, level / 3 from l;

insert into common_coach_hall (id, level, "desc", coin, level_time, diamond, icon)
with recursive l(level) as (select 1 union all select level + 1 from l where level < 12)
select level, level, level || '级：' || case when level in (1, 3, 5, 9) then '开放新的教练席位' when level = 7 then '开放教练和进修席位'
  when level in (4, 10, 12) then '开放新的进修席位' when level = 11 then '开放新的招募席位' else '更宽敞的训练场地' end, 20000 * level * level, 5 * level * level,
  1, level from l;
-- Type 1: places in the team of coaches, 2: for training, 3: for recruiting.
insert into common_coach_hall_bit (id, type, coach_type, level)
with recursive p(place) as (select 1 union all select place + 1 from p where place < 6)
select type * 10 + place, type, place, min(12, 1 + (place - 1) * iif(type = 2, 3, 2))
from p, (select 1 as type union all select 2 union all select 3) where place < 6 or type = 3;

-- The office staff of four departments: post 1 is the head, post 2 the assistant.
insert into common_manager_building (id, level, open_level, "desc", coin, level_time, diamond, icon)
with recursive l(level) as (select 1 union all select level + 1 from l where level < 9)
select level, level, level, level || '级：' || case level when 1 then '开设技术部和商业部' when 2 then '开设球探室'
  when 3 then '增设技术部助理和医疗室' when 4 then '商业部增设助理' when 5 then '球探室增设助理' when 8 then '医疗室增设助理'
  else '更宽敞的办公环境' end, 15000 * level * level, 4 * level * level, 1, level from l;
create temp table department (id integer, name text, type integer, gain text, about text);
insert into department values
  (1, '技术部', 1, '教练加成', '教练加成提升'), (2, '球探室', 3, '招募折扣', '招募花费降低'),
  (3, '商业部', 2, '球场收入', '球场收入提升'), (4, '医疗室', 7, '伤病减轻', '伤病影响减轻');
insert into common_manager_building_position (id, level, department, position, "desc")
with recursive l(level) as (select 1 union all select level + 1 from l where level < 20)
select level * 100 + d.id * 10 + p.position, level, d.id, p.position, name || iif(p.position = 1, '主管', '助理')
from l, department d, (select 1 as position, 0 as opens union all select 2, 5) p where level > opens;
insert into common_manager_info (manager_id, name, "desc", icon, department, department_name, position, position_name, type, add_type,
  add_min_type, add_value, add_grow, add_name, add_desc1, add_desc2, max_level, add_condition, coin, diamond, road, assistant_type)
with clerk(id, name, department, position, about) as (values
  (30001, '程一帆', 1, 1, '能把录像看上一百遍。'), (30002, '苏念', 1, 2, '笔记永远整整齐齐。'), (30003, '钱多多', 3, 1, '每一分钱都要花在刀刃上。'),
  (30004, '安娜贝尔', 3, 2, '预算表格的艺术家。'), (30005, '千里眼', 2, 1, '跑遍七大洲的老球探。'), (30006, '陆小鹿', 2, 2, '社交达人，认识每一位经纪人。'),
  (30007, '白大夫', 4, 1, '起死回生的康复专家。'), (30008, '温暖', 4, 2, '按摩手法一流。'),
  (30009, '韩观海', 1, 1, '对手的每一次定位球，他都画过图。'), (30010, '米兰达', 1, 2, '从跑动数据里读出故事的人。'),
  (30011, '罗小川', 1, 2, '剪辑比赛录像又快又准。'), (30012, '乔纳森', 1, 1, '相信细节决定冠军。'),
  (30013, '马尔科', 2, 1, '在街头球场发现过三位国脚。'), (30014, '方一苇', 2, 2, '看一次热身就知道深浅。'),
  (30015, '金满堂', 3, 1, '谈判桌上从不先眨眼。'), (30016, '许诺', 3, 2, '让每一张球票都物有所值。'),
  (30017, '华济民', 4, 1, '三十年队医，手到病除。'), (30018, '艾米', 4, 2, '营养餐也能做得很好吃。'))
select c.id, c.name, c.about, c.id, d.id, d.name, c.position, iif(c.position = 1, '主管', '助理'), d.type, iif(d.id = 4, c.position, 0),
  2, 40, 15, gain, d.about, '', 7, '任职后生效', 50000, 100, '职员招募', c.position
from clerk c join department d on d.id = c.department;
insert into common_manager_level (level, need_count)
with recursive l(level) as (select 1 union all select level + 1 from l where level < 7) select level, level * level from l;
