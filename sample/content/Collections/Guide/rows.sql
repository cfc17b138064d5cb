-- The best skill of each line, which a fully developed player has.
insert into common_skill_data (id, name, "desc", icon, type, type_rate, add_value1, add_value2, add_value3, rate,
  level_limit, action, add_type, quality, fetter_att)
with best(line, name, about, attribute) as (values
  (1, '一击制胜', '任何角度都能一脚致命。', 5), (2, '绿茵大师', '每一次触球都在改写比赛。', 7),
  (3, '叹息之墙', '没有人能从他身边突破。', 9), (4, '一夫当关', '球门在他身后固若金汤。', 14))
select 450000 + line, name, about || '效果提升', 8001 + 10 * line, line, 20, 20, 28, 38, 30, 20, 1, line, 9, attribute from best;
