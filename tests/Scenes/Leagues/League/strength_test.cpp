// The league's results depend on the club's strength, and never change afterwards.
#include <map>

#include "engine/base/json.h"
#include "tests/driver/game_test.h"

namespace {

using LeagueStrength = GameTest;

// Each of the two new clubs plays a season of the amateur league, and logs in every day.
TEST_F(LeagueStrength, StarsWinClearlyMoreThanBeginnersAndArePromoted) {
  std::map<std::string, int> wins;
  for (const std::string team : {"beginners", "stars"}) {
    setTime("2026-03-07 10:00:00");  // first day of the season
    playAs(Account::Newcomer, "club.level = 20");
    if (team == "stars") onServer("for _, card in pairs(club.cards) do card.level, card.star = 70, 7 end");
    for (int day = 7; day <= 20; ++day) {
      setTime(formatted("2026-03-%02d 21:00:00", day));
      onServer("club.mails = {}");
    }
    const Json::Value row = onServer("find(ask(1200).rankList, {uid = club.uid})");
    wins[team] = row["win"].asInt();
    EXPECT_EQ(row["win"].asInt() + row["draw"].asInt() + row["fail"].asInt(), 14);

    setTime("2026-03-21 10:00:00");
    EXPECT_EQ(onServer("club.seasons.league[14].own.place"), row["rank"]);
    EXPECT_EQ(onServer("club.league.level"), team == "stars" ? 4 : 5);
    EXPECT_EQ(onServer("(' ' .. table.concat(club.mails, ' ') .. ' '):find(' 1105 ') ~= nil"), team == "stars")
        << "the last two clubs of the amateur league get no prize";
  }
  EXPECT_GE(wins["stars"], 2 * wins["beginners"]);
  EXPECT_GT(wins["beginners"], 0);
}

// The club was saved by an older version, which did not store its power. Its players change every day, and it is not
// used on some days.
TEST_F(LeagueStrength, AResultThatWasSeenStaysTheSameOnAllScreens) {
  playAs(Account::Manager, "club.morningPower = nil");
  std::map<std::string, std::string> seen;  // scores of the club's matches, by season and week
  const auto see = [&seen](const Json::Value& season, const Json::Value& week, const Json::Value& match) {
    const std::string key = formatted("season %d, week %d", season.asInt(), week.asInt());
    const std::string score = formatted("%d:%d", match["homeScore"].asInt(), match["visitingScore"].asInt());
    EXPECT_EQ(seen.emplace(key, score).first->second, score) << key;
  };
  for (const int day : {4, 5, 6, 7, 8, 9, 12, 13, 16, 19, 20, 21, 23}) {
    for (const char* time : {"09:00", "21:00"}) {
      setTime(formatted("2026-03-%02d %s:00", day, time));
      onServer(formatted("for _, card in pairs(club.cards) do card.level = %d end", day * 37 % 60 + 1));
      const Json::Value season = onServer("ask(1195).fall");
      for (const Json::Value& week : onServer("ask(1102, {leagueLevel = 1, leagueGroup = 1}).leagueMatch")) {
        const Json::Value& match = week["matchList"][0];
        ASSERT_EQ(match["status"], 1) << "the club's own match";
        if (match["matchId"].asInt() < 1) continue;
        see(season, week["week"], match);
        const Json::Value replay = onServer(formatted("ask(1104, {matchId = %d}).matchLog", match["matchId"].asInt()));
        EXPECT_EQ(replay["atkScore"], match["homeScore"]);
        EXPECT_EQ(replay["defScore"], match["visitingScore"]);
      }
      const Json::Value last = onServer("ask(1627).matchList[1]");
      see(last["fall"], last["matchWeek"], last);
    }
  }
  EXPECT_GT(seen.size(), 28u);
}

}  // namespace
