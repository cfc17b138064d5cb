// The league's results depend on the club's strength, and never change afterwards.
#include <map>

#include "engine/base/files.h"
#include "engine/base/json.h"
#include "sample/server/answers.h"
#include "tests/driver/game_test.h"

namespace {

using LeagueStrength = GameTest;

// Each of the two new clubs plays a season of the amateur league, and logs in every day.
TEST_F(LeagueStrength, StarsWinClearlyMoreThanBeginnersAndArePromoted) {
  std::map<std::string, int> wins;
  // Both clubs start as newcomers on the same day and differ only in their cards, so the
  // difference in wins comes from strength.
  for (const std::string team : {"beginners", "stars"}) {
    setTime("2026-03-07 10:00:00");  // first day of the season
    playAs(Account::Newcomer, "club.level = 20");
    if (team == "stars") onServer("for _, card in pairs(club.cards) do card.level, card.star = 70, 7 end");
    // Days 7 to 20 make 14 evenings, one for each match of the season, which is why wins, draws
    // and defeats must add up to 14.
    for (int day = 7; day <= 20; ++day) {
      setTime(formatted("2026-03-%02d 21:00:00", day));
      // Emptying the mails each evening leaves only what arrives after the last match, so the
      // prize found below belongs to the end of this season.
      onServer("club.mails = {}");
    }
    const Json::Value row = onServer("find(ask(1200).rankList, {uid = club.uid})");
    wins[team] = row["win"].asInt();
    EXPECT_EQ(row["win"].asInt() + row["draw"].asInt() + row["fail"].asInt(), 14);

    setTime("2026-03-21 10:00:00");
    // The place stored for the finished season has to equal the rank read from the table on the
    // last evening.
    EXPECT_EQ(onServer("club.seasons.league[14].own.place"), row["rank"]);
    EXPECT_EQ(onServer("club.league.level"), team == "stars" ? 4 : 5);
    // The list is joined and padded with spaces so that 1105 is found only as a whole number, also
    // at either end and not inside a longer one.
    EXPECT_EQ(onServer("(' ' .. table.concat(club.mails, ' ') .. ' '):find(' 1105 ') ~= nil"), team == "stars")
        << "the last two clubs of the amateur league get no prize";
  }
  EXPECT_GE(wins["stars"], 2 * wins["beginners"]);
  EXPECT_GT(wins["beginners"], 0);
}

TEST_F(LeagueStrength, InEachSeasonTheStrongestClubWinsAtLeastTwiceAsOftenAsAWeakOne) {
  playAs(Account::Newcomer, "club.level = 20");
  // The dates lie 14 days apart and are the last days of six seasons in a row, so the rule is not
  // proved by one lucky draw of results.
  for (const std::string lastDay :
       {"2026-03-20", "2026-04-03", "2026-04-17", "2026-05-01", "2026-05-15", "2026-05-29"}) {
    setTime(lastDay + " 21:00:00");
    // Replaces the club's stored power and reads the wins from the table computed for it, on the
    // same evening. The level is set to 5 in each call because the table asked for is that of the
    // amateur league.
    const auto winsWith = [this](int power) {  // in percent of the best rival's
      onServer(formatted("(function() club.league.level, club.morningPower = 5, {[0] = %d} end)()", power));
      return onServer("find(ask(1200).rankList, {uid = club.uid}).win").asInt();
    };
    const int weak = winsWith(70);
    EXPECT_GT(weak, 0) << lastDay;
    EXPECT_GE(winsWith(100), 2 * weak) << lastDay;
  }
}

// The club was saved by an older version, which did not store its power. Its players change every day, and it is not
// used on some days.
TEST_F(LeagueStrength, AResultThatWasSeenStaysTheSameOnAllScreens) {
  playAs(Account::Manager, "club.morningPower = nil");
  std::map<std::string, std::string> seen;  // the scores, by match
  const auto see = [&seen](const std::string& match, const Json::Value& home, const Json::Value& away) {
    const std::string score = formatted("%d:%d", home.asInt(), away.asInt());
    // emplace keeps an existing entry. The first sight of a match stores its score and compares it
    // with itself; each later sight compares with the first one, so one changed score fails.
    EXPECT_EQ(seen.emplace(match, score).first->second, score) << match;
  };
  // Days such as 10, 11 and 14 are left out, so their matches are first seen on a later day. The
  // list also crosses from one season into the next between 20 and 21.
  for (const int day : {4, 5, 6, 7, 8, 9, 12, 13, 16, 19, 20, 21, 23}) {
    for (const char* time : {"09:00", "21:00"}) {
      setTime(formatted("2026-03-%02d %s:00", day, time));
      // The level jumps about within 1 to 60: day 4 gives 148 % 60 + 1 = 29 and day 5 gives 185 %
      // 60 + 1 = 6. A result computed again from the present cards would be likely to change.
      onServer(formatted("for _, card in pairs(club.cards) do card.level = %d end", day * 37 % 60 + 1));
      const int season = onServer("ask(1195).fall").asInt();
      for (const Json::Value& week : onServer("ask(1102, {leagueLevel = 1, leagueGroup = 1}).leagueMatch")) {
        const Json::Value& match = week["matchList"][0];
        ASSERT_EQ(match["status"], 1) << "the club's own match";
        // A matchId below 1 marks a match without a result, and storing its score would clash with
        // the real one later.
        if (match["matchId"].asInt() < 1) continue;
        see(formatted("league %d/%d", season, week["week"].asInt()), match["homeScore"], match["visitingScore"]);
        const Json::Value replay = onServer(formatted("ask(1104, {matchId = %d}).matchLog", match["matchId"].asInt()));
        EXPECT_EQ(replay["atkScore"], match["homeScore"]);
        EXPECT_EQ(replay["defScore"], match["visitingScore"]);
      }
      // This index is inside the server's Lua, where lists start at 1, so it is the first match.
      // The key has the same form as above, which makes this screen's score compare with the
      // league table's.
      const Json::Value last = onServer("ask(1627).matchList[1]");
      see(formatted("league %d/%d", last["fall"].asInt(), last["matchWeek"].asInt()), last["homeScore"],
          last["visitingScore"]);

      // The number of the cup goes into the keys, as the same week or place returns in the next
      // cup with other scores.
      const int cup = onServer("(require('Competition/seasons').progress('chamCup'))").asInt();
      const Json::Value stages = onServer("ask(1196, {group = 1})");
      for (const Json::Value& week : stages["chamCupMatch"]) {
        const Json::Value& match = week["matchList"][0];
        if (match["matchId"].asInt() > 0)
          see(formatted("cup %d/%d", cup, week["week"].asInt()), match["homeScore"], match["visitingScore"]);
      }
      for (const char* half : {"chamCupFinalMatch", "chamCupFinalMatch2"})
        for (const std::string& place : stages[half].getMemberNames())
          for (const char* leg : {"1", "2"}) {
            // A tie holds both legs in one object, with 1 or 2 at the end of each field name, and
            // each leg is checked once it has a matchId.
            const Json::Value& tie = stages[half][place];
            if (tie[std::string("matchId") + leg].asInt() > 0)
              see(formatted("cup %d %s %s leg %s", cup, half, place.c_str(), leg), tie[std::string("homeScore") + leg],
                  tie[std::string("visitingScore") + leg]);
          }
    }
  }
  // Guards against a run that passes because hardly any match was found.
  EXPECT_GT(seen.size(), 28u);
}

// Each day the sample server starts again. On some days the player only looks at the results. The club was last saved
// by an older version, which did not store its power, and has already shown the first day's result.
TEST_F(LeagueStrength, AResultThatWasSeenStaysTheSameAfterARestart) {
  // Each server below is new but uses this same directory, so what must survive a restart has to
  // be saved there.
  const std::string clubs = files::writableDirectory() + "clubs";
  std::string seen;
  // Day 8 comes twice: the first server shows results and then loses the stored power, and the
  // second must show the same results on the same evening.
  for (const int day : {8, 8, 9, 10, 11, 12, 13, 14, 15, 16, 17, 18}) {
    setTime(formatted("2026-03-%02d 21:00:00", day));
    sample::Answers server(TestNet::world(), "http://127.0.0.1/", clubs);
    server.choose(Account::Manager);
    const Json::Value scores =
        server.run(R"(list(ask(1102, {leagueLevel = 1, leagueGroup = 1}).leagueMatch, function(week)
      local match = week.matchList[1]
      return match.matchId > 0 and match.homeScore .. ":" .. match.visitingScore or nil
    end))");
    std::string results;
    for (const Json::Value& score : scores) results += score.asString() + " ";
    // The scores are joined in the order of the weeks, so the earlier text must be the beginning
    // of the new one: after "2:1 " the text "2:1 0:3 " is fine, but "1:1 0:3 " is not. Later weeks
    // may only be added at the end.
    EXPECT_EQ(results.substr(0, seen.size()), seen) << day;
    if (seen.empty()) server.run("club.day, club.morningPower = '2026-03-07', nil");
    // The cards change after the results are read, on days 9, 12, 15 and 18, and alternate between
    // 7 stars and 1. The days between only look at the results.
    if (day % 3 == 0) server.run(formatted("for _, card in pairs(club.cards) do card.star = %d end", day % 2 ? 7 : 1));
    seen = results;
  }
}

TEST_F(LeagueStrength, AWeakClubIsOutOfTheChampionsCupAndGetsThePrizeOfItsStage) {
  setTime("2026-03-13 10:00:00");
  playAs(Account::Newcomer, "club.level = 20");
  constexpr int kPlaying = 1, kOut = 2;
  for (int day = 14; day <= 27; ++day) {
    setTime(formatted("2026-03-%02d 21:00:00", day));
    const Json::Value hub = onServer("ask(1195)");
    // The group stage covers the six evenings from 14 to 19; from the 20th on the club is out and
    // has no cup fixture any more.
    const bool inGroup = day < 20;
    EXPECT_EQ(hub["championCupStatus"], inGroup ? kPlaying : kOut) << day;
    EXPECT_EQ(hub["championCup"].isNull(), !inGroup) << day;
  }
  setTime("2026-03-28 10:00:00");
  // The final place 6 selects entry 6 of the award list, and the mailed goods must equal that
  // entry.
  EXPECT_EQ(onServer("club.seasons.chamCup[14].own.place"), 6);
  EXPECT_EQ(onServer("club.mailGoods[1198]"), onServer("ask(1198).cupAward[6].awardList"));
}

}  // namespace
