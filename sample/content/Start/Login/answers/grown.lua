-- Members of a developed club's login response that no feature keeps in the club's state. The features' login functions
-- run after this one. When a feature adds one of these members itself, remove it here.
return function(data, club)
  merge(data, {
    lotteryCount = 2, bargodCount = 1, starNum = 118,
    mallVipStatus = 1,
    clubAdd = 1500, leagueRank = 3,
    guildStatus = 1, clubAddId = club.icon,
  })

  data.recruitPlayerList = {}

  data.timeList = {{startTime = "12:30:00", endTime = "13:30:00"}, {startTime = "20:00:00", endTime = "21:00:00"}}

  data.teamList = {{teamUid = "3-100777"}}
end
