// What the sample tells on several screens is the same on each, and what it announces comes.
#include "engine/base/json.h"
#include "tests/driver/game_test.h"

namespace {

class ToldTwice : public GameTest {
 protected:
  // The parameters are the inside of a Lua table: asked(1717, "type = 2") runs ask(1717, {type =
  // 2}).
  Json::Value asked(int command, const std::string& parameters = "") {
    return onServer(format("ask(%d, {%s})", command, parameters.c_str()));
  }
};

// Two seasons, from any day on.
TEST_F(ToldTwice, EachDaysMatchesAreAheadUntilTheirKickOffAndPlayedAfterIt) {
  for (const Account account : {Account::Manager, Account::Veteran}) {
    playAs(account);
    for (int day = 1; day <= 28; ++day) {
      for (const char* time : {"10:59", "11:00", "20:00", "20:15", "20:30"}) {
        setTime(format("2026-02-%02d %s:00", day, time));
        const Json::Value hub = asked(1195);
        for (const char* name : {"league", "faCup", "championCup"}) {
          const Json::Value& match = hub[name];
          // A cup may be missing, but the league may not: its null match has the id 0 and an empty
          // time, so the check below fails.
          if (match.isNull() && std::string(name) != "league") continue;  // it has been decided
          // Times have the form HH:MM, so comparing the texts compares the times. A match at 11:00
          // has no id at 10:59 and must have one at 11:00.
          EXPECT_EQ(match["matchId"].asInt() > 0, match["time"].asString() <= time)
              << name << " on day " << day << " at " << time;
        }
        const Json::Value home = asked(1627)["matchList"];
        const bool played = hub["league"]["matchId"].asInt() > 0;
        // Entry 1 is the coming match. Today's league match stands there until its kick-off and
        // moves to entry 0 afterwards, when entry 1 is tomorrow's.
        const Json::Value& shown = home[played ? 0 : 1];
        for (const char* member : {"homeName", "visitingName", "homeScore", "visitingScore"})
          EXPECT_EQ(shown[member], hub["league"][member]) << member << " on day " << day << " at " << time;
        EXPECT_EQ(shown["matchWeek"], hub["day"]);
        EXPECT_EQ(home[1]["matchDate"].asString(), played ? "明晚" : "今晚");
      }
    }
  }
}

TEST_F(ToldTwice, TheClansMatchesAreDecidedOnTheirEvening) {
  playAs(Account::Veteran);
  for (int day = 2; day <= 8; ++day) {  // a week from Monday on
    for (const char* time : {"20:00", "20:50"}) {
      setTime(format("2026-03-%02d %s:00", day, time));
      for (int level = 1; level <= 4; ++level) {
        for (const Json::Value& match : asked(1717, format("type = %d", level))["matchList"]) {
          const std::string date = match["matchDate"].asString(), now = format("03-%02d %s", day, time);
          // The first six characters are the day with its space. A match of "03-04 " must be
          // undecided at "03-04 20:00" and have status 2 from "03-04 20:50" on.
          EXPECT_EQ(match["matchStatus"].asInt() == 2, now >= date.substr(0, 6) + "20:50") << date << " at " << now;
        }
      }
    }
  }
}

}  // namespace
