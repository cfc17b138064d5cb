local NOTICES = {
  {
    id = 1, jump = 0, title = "联赛开球时间",
    desc = "各位教练，联赛每晚 20:30 开球，业余联赛每天 14:00 开球。赛季结束后，排名奖励会寄到你的邮箱。冠军奖杯在等你。",
    prop1Id = COIN, prop1Type = 3, prop2Id = 981, prop2Type = 3,
  },
  {
    id = 2, jump = 6, title = "巨星招募",
    desc = "首次购买必得五星球员，十连招募每次都有。人品值满了以后，下一次招募也一定是五星。",
  },
  {id = 3, jump = 1, title = "生涯赛双倍欧元", desc = "周末两天，生涯赛的欧元奖励翻倍。记得先补满体力，再带队出征。"},
  {
    id = 4, jump = 0, title = "更新说明",
    desc = "一、训练页面重新布置，十项训练一目了然。\n二、比赛回放可以查看双方阵型。\n三、优化了部分手机上的画面流畅度。",
  },
}

function login.notices(data) data.noticeList = NOTICES end
answer[1047] = function() return NOTICES end
