// What the sample shows on several screens is the same on each, and what it announces happens.
#include <map>

#include "engine/base/json.h"
#include "tests/driver/game_test.h"

namespace {

// Adds one helper to GameTest: tests ask the server by command number and compare parts of the
// answers. Clock, account and club are set through the inherited setTime, playAs and onServer, so
// a test is a few jumps in time with questions between them.
class SampleConsistency : public GameTest {
 protected:
  // The parameters are pasted as source text into the braces of a Lua table, so they may be
  // expressions that the server evaluates: responseTo(1120, "friendUid = rival(1).uid") runs
  // ask(1120, {friendUid = rival(1).uid}). Without parameters the table is empty.
  Json::Value responseTo(int command, const std::string& parameters = "") {
    return onServer(formatted("ask(%d, {%s})", command, parameters.c_str()));
  }
};

// Covers two seasons.
TEST_F(SampleConsistency, MatchesAreShownAsPlayedFromTheirKickOffOn) {
  for (const Account account : {Account::Manager, Account::Veteran}) {
    playAs(account);
    for (int day = 1; day <= 28; ++day) {
      // Hours and minutes have two digits each, because these texts are also compared as text with
      // the kick-off times below.
      for (const char* time : {"10:59", "11:00", "20:00", "20:15", "20:30"}) {
        setTime(formatted("2026-02-%02d %s:00", day, time));
        const Json::Value hub = responseTo(1195);
        for (const char* name : {"league", "faCup", "championCup"}) {
          const Json::Value& match = hub[name];
          // A null league match is not skipped: it reads as matchId 0 and time "", which counts as
          // kicked off, so the check below fails and reports it.
          if (match.isNull() && std::string(name) != "league") continue;  // the cup has been decided
          // matchId stays 0 until the match is played. For a kick-off at 20:15 both sides are
          // false at 20:00 and true at 20:15 itself.
          EXPECT_EQ(match["matchId"].asInt() > 0, match["time"].asString() <= time)
              << name << " on day " << day << " at " << time;
        }
        // Held by value, as the answer it is taken from is a temporary that is gone after this
        // statement.
        const Json::Value home = responseTo(1627)["matchList"];
        const bool played = hub["league"]["matchId"].asInt() > 0;
        // Before its kick-off today's match is the coming one, at index 1. Once played it moves to
        // index 0, and index 1 holds the next match.
        const Json::Value& shown = home[played ? 0 : 1];
        for (const char* member : {"homeName", "visitingName", "homeScore", "visitingScore"})
          EXPECT_EQ(shown[member], hub["league"][member]) << member << " on day " << day << " at " << time;
        EXPECT_EQ(shown["matchWeek"], hub["day"]);
        // The texts mean "tomorrow evening" and "this evening": the coming match must change its
        // date in the same moment in which today's match moves to index 0.
        EXPECT_EQ(home[1]["matchDate"].asString(), played ? "明晚" : "今晚");
      }
    }
  }
}

// The second argument of playAs is Lua that prepares the club. Level 20 alone does not bring the
// club into cups that are already running: both stay null at first and must be there on 14 March.
TEST_F(SampleConsistency, ANewClubTakesPartInTheCupsFromTheNextSeasonOn) {
  playAs(Account::Newcomer, "club.level = 20");
  for (const char* cup : {"faCup", "championCup"}) EXPECT_TRUE(responseTo(1195)[cup].isNull()) << cup;
  setTime("2026-03-14 10:00:00");
  for (const char* cup : {"faCup", "championCup"}) EXPECT_FALSE(responseTo(1195)[cup].isNull()) << cup;
}

TEST_F(SampleConsistency, TheClansMatchesAreDecidedOnTheirEvening) {
  playAs(Account::Veteran);
  for (int day = 2; day <= 8; ++day) {  // a week from Monday on
    for (const char* time : {"20:00", "20:50"}) {
      setTime(formatted("2026-03-%02d %s:00", day, time));
      for (int level = 1; level <= 4; ++level) {
        const Json::Value answer = responseTo(1717, formatted("type = %d", level));
        // Without this check an empty list would skip the loop below and the test would pass
        // without having compared anything.
        EXPECT_GT(answer["matchList"].size(), 1u);
        for (const Json::Value& match : answer["matchList"]) {
          const std::string date = match["matchDate"].asString(), now = formatted("03-%02d %s", day, time);
          // The first six characters of matchDate are month, day and a space, so "03-04 " gives
          // "03-04 20:50" as the moment of the decision. At "03-04 20:00" the status must not be 2
          // yet, at "03-04 20:50" it must. Comparing as text works because the numbers have two
          // digits, and only within one year.
          EXPECT_EQ(match["matchStatus"].asInt() == 2, now >= date.substr(0, 6) + "20:50") << date << " at " << now;
        }
      }
    }
  }
}

TEST_F(SampleConsistency, TheHomeScreenAndTheLadderShowTheSameScoreAndRank) {
  playAs(Account::Veteran, "table.insert(club.ladder.regular, 1820)");
  // Both answers are fetched before the clock moves again, as the remaining time is compared too.
  const Json::Value card = responseTo(1627), ladder = responseTo(1639);
  EXPECT_EQ(card["ladderScore"], ladder["newScore"]);
  EXPECT_EQ(card["ladderRankDesc"], ladder["rankDesc"]);
  EXPECT_EQ(card["ladderRemaining"], ladder["remainingTime"]);
  setTime("2026-03-04 12:30:00");
  EXPECT_EQ(responseTo(1639)["matchCount"].asInt(), ladder["matchCount"].asInt() + 3) << "one comes back each hour";
}

TEST_F(SampleConsistency, TheAssistantWorksOnceOnEachDayThatWasOrdered) {
  playAs(Account::Veteran);
  // Runs order and claim within one Lua function on the server and returns how many coins the club
  // has gained since before the order. Either text may be empty; the difference then comes from
  // the other one alone.
  const auto coinsAfter = [this](const char* order, const char* claim) {
    return onServer(
               formatted("(function() local before = club.coin %s %s return club.coin - before end)()", order, claim))
        .asInt();
  };
  const char* const order = "ask(2135, {type = 32, autoDayD = 1, manager = '30019-0-0'})";
  // Claims only if an award is waiting, so a day without work gives 0 and no error. Setting ends
  // to 0 first spares the test from waiting until the job is finished.
  const char* const claim = "if ask(2157).awardStatus == 1 then club.assistant.jobs[5].ends = 0 ask(2158) end";
  EXPECT_EQ(coinsAfter(order, claim), 80000);
  EXPECT_EQ(coinsAfter(order, claim), 0) << "paid for the days to come";
  // The two orders above were for one day each. The day of ordering has paid once, so the orders
  // still cover 5 and 6 March, and on 7 March nothing is left. The first entry must name
  // std::pair, because the element type of the list is deduced from it.
  for (const auto& [day, coins] : {std::pair(5, 80000), {6, 80000}, {7, 0}}) {
    setTime(formatted("2026-03-%02d 09:00:00", day));
    EXPECT_EQ(coinsAfter("", claim), coins) << day;
  }
  // An order for three days also pays on the day it is placed and leaves three more. They are
  // claimed together on 12 March: 3 * 80000 = 240000.
  EXPECT_EQ(coinsAfter("ask(2135, {type = 32, autoDayD = 3, manager = '30019-0-0'})", claim), 80000);
  setTime("2026-03-12 09:00:00");
  EXPECT_EQ(coinsAfter("", claim), 3 * 80000) << "also for the days on which the player was away";
}

TEST_F(SampleConsistency, TheClerkForTheFansWorksEachDayWhileHeCanBePaid) {
  // The stock of 1119 is set to 2 after the two requests, so that exactly this amount is left for
  // the days that follow.
  playAs(Account::Veteran, "ask(2236, {manager = 30022, type = 1, refreshCount = 0}) ask(2133) club.bag[1119] = 2");
  const int fans = onServer("count(1030)").asInt();
  setTime("2026-03-05 09:00:00");
  // Work is credited on the next day. On 5 March the first 90 arrive and the stock of 1119 is used
  // up. On 6 March another 90 arrive for the 5th, which makes 180, but with nothing left to pay
  // him the status falls from 2 to 1.
  EXPECT_EQ(onServer("count(1030)"), fans + 90) << "yesterday's";
  EXPECT_EQ(responseTo(2234)["sweepStatus"], 2);
  EXPECT_EQ(onServer("count(1119)"), 0);
  setTime("2026-03-06 09:00:00");
  EXPECT_EQ(onServer("count(1030)"), fans + 180);
  EXPECT_EQ(responseTo(2234)["sweepStatus"], 1);
}

TEST_F(SampleConsistency, ACareerMatchCountsTheSameInAllTaskLists) {
  for (const Account account : {Account::Newcomer, Account::Manager}) {
    playAs(account);
    // The first value is what the account has done at the start, the second what it has done after
    // the call at the end of the loop. A newcomer goes from 0 to 5; the manager has 5 already, so
    // did is called with 0 and the counts must stay.
    for (const int done : {account == Account::Newcomer ? 0 : 5, 5}) {
      // The four counts are read in one request, so they belong to the same moment.
      const Json::Value counts = onServer(R"({ask(1128).fixedTaskList[1].count, ask(2047).missionList[2].num,
          ask(2090).missionList[1].curNum, ask(1886).taskList[1].taskCount})");
      // The last two lists stop counting at three: after five matches the expected text is
      // [5,5,3,3].
      const int ofThree = std::min(done, 3);
      EXPECT_EQ(compactJson(counts), formatted("[%d,%d,%d,%d]", done, done, ofThree, ofThree));
      onServer(formatted("did('career', %d)", 5 - done));
    }
  }
}

// Only the clock is moved here, nobody signs in by a request: the experience of the days has to
// come from the passing of time, and on 8 March it must have lifted the clan from level 3 to 4.
TEST_F(SampleConsistency, AClanGainsExperienceWhenItsMembersSignIn) {
  playAs(Account::Veteran);
  for (int day = 4; day <= 8; ++day) {
    setTime(formatted("2026-03-%02d 10:00:00", day));
    EXPECT_EQ(responseTo(1708)["exp"], responseTo(1977)["corps"]["exp"]) << "at home and where they sign";
    EXPECT_EQ(responseTo(1708)["level"], day < 8 ? 3 : 4) << day;
  }
}

TEST_F(SampleConsistency, StaminaRecoversWithTime) {
  // Spends whatever exceeds 50, so that the starting amount does not depend on the account.
  onServer("spend{[TILI] = club.tili - 50}");
  setTime("2026-03-04 11:03:00");
  const Json::Value poll = responseTo(1037);
  EXPECT_EQ(poll["tili"], 60);
  // A point takes 360 seconds. Of the next one 180 seconds have already passed, so the 60 points
  // that are still lacking need 60 * 360 - 180 = 21420 seconds.
  EXPECT_EQ(poll["tiliTime"], 60 * 360 - 180);
}

// The ten points for recruiting must outlive the change of day on 5 March, when daily counts start
// again, and must be gone on Monday, 9 March.
TEST_F(SampleConsistency, TheActivityPointsOfAWeekAddUpThoseOfItsDays) {
  const int first = responseTo(1601)["propNum"].asInt();
  onServer("did('recruit', 1)");
  EXPECT_EQ(responseTo(1601)["propNum"], first + 10);
  setTime("2026-03-05 09:00:00");
  EXPECT_EQ(responseTo(1601)["propNum"], first + 10);
  setTime("2026-03-09 09:00:00");
  EXPECT_EQ(responseTo(1601)["propNum"], 0);
}

TEST_F(SampleConsistency, ACupsFinalIsPlayedOnItsEvening) {
  playAs(Account::Veteran);
  for (const char* time : {"10:00", "20:00"}) {
    setTime(formatted("2026-03-04 %s:00", time));
    const Json::Value final = responseTo(1392)["matchList"][0];
    EXPECT_EQ(final["matchDate"], "03-04");
    // The final has no matchId before it is played: at 10:00 both sides are false, at its kick-off
    // both are true. Comparing with a std::string compares the characters, not the pointers.
    EXPECT_EQ(final["matchId"].asInt() > 0, time == final["time"].asString()) << time;
  }
}

TEST_F(SampleConsistency, ATeamThatRegistersPlaysFromSaturdayOnAndIsPaidForItsSeason) {
  // Lua assigns the two values in order, so within becomes true and first becomes 0 before the
  // team is registered.
  playAs(Account::Veteran, "club.teamLeague.within, club.teamSeason.first = true, 0; ask(1449, {})");
  // club.mails holds bare ids, while find looks for tables with matching members. Each id is
  // therefore wrapped in a table first.
  const auto paid = [this] {
    return onServer("find(list(club.mails, function(id) return {id = id} end), {id = 1453}) ~= nil");
  };
  // The level grows by one a day from Saturday, 7 March on, so it is the day minus 6: 0 on the
  // 6th, 9 on the 15th. The prize must not come before Monday, the 16th.
  for (const auto& [day, level] : {std::pair(6, 0), {7, 1}, {8, 2}, {15, 9}}) {
    setTime(formatted("2026-03-%02d 10:00:00", day));
    EXPECT_EQ(responseTo(1448)["matchLevel"], level) << day;
    EXPECT_EQ(paid(), false) << day;
  }
  setTime("2026-03-16 10:00:00");
  EXPECT_EQ(paid(), true);
}

TEST_F(SampleConsistency, WeeklyEventsAlsoHappenForAPlayerWhoIsAwayOnTheirDay) {
  playAs(Account::Veteran, R"(club.teamLeague.within, club.teamSeason.first = true, 0; ask(1449, {})
                              ask(1285, {type = 1}) club.zoruv.saved = 70)");
  setTime("2026-03-06 10:00:00");
  // Once cheered, topStatus is 0; it must be 1 again in the following week, which the end of the
  // test checks.
  responseTo(1286, "matchId = 31, type = 1");
  EXPECT_EQ(responseTo(1278)["sfList"][0]["topStatus"], 0);
  EXPECT_EQ(responseTo(1277)["allStatus"], 2);
  const int score = onServer("club.score").asInt();
  EXPECT_EQ(responseTo(1448)["matchLevel"], 0);
  // Jumps from Friday to Tuesday without any request between. The start on Saturday, the award on
  // Sunday and the return of the savings must all be caught up when the server is next asked.
  setTime("2026-03-10 10:00:00");
  EXPECT_EQ(responseTo(1277)["allStatus"], 1) << "Sunday's award of the guild battle";
  EXPECT_EQ(responseTo(1278)["eightList"][0]["matchTime"], "2026-03-04") << "played last week";
  EXPECT_EQ(responseTo(1448)["matchLevel"], 4) << "the league has begun on Saturday";
  // The days from 7 to 10 March are four, which gives 4 * 865 = 3460. The level of the team above
  // is 4 for the same reason.
  EXPECT_EQ(onServer("club.score"), score + 4 * 865) << "the daily award for rank nine in the world";
  EXPECT_EQ(onServer("club.mailGoods[2093][1].num"), 70) << "savings that were not taken out at the weekend";
  setTime("2026-03-13 10:00:00");
  EXPECT_EQ(responseTo(1278)["sfList"][0]["topStatus"], 1) << "cheered again";
}

TEST_F(SampleConsistency, ASeasonBringsThePrizeThatItsPageShows) {
  playAs(Account::Veteran, "club.mails = {}");
  setTime("2026-03-13 21:00:00");  // the last evening of the summit's season
  // Finds the player's own rank in his summit group, then the award for that level and rank. This
  // has to be read before the season changes, since the ranking it rests on belongs to the season
  // that ends.
  const Json::Value promised = onServer(R"((function()
    local rank = find(ask(2228, {level = club.summit.level, group = club.summit.group}).rankList, {uid = club.uid}).rank
    return find(ask(2225).awardList, {level = club.summit.level, no = rank}).propList
  end)())");
  setTime("2026-03-14 09:00:00");
  const Json::Value won = responseTo(1040, "newsId = 2225")["list"];
  // Must hold before the loop, which uses the same index for both lists.
  ASSERT_EQ(won.size(), promised.size());
  for (Json::ArrayIndex n = 0; n < won.size(); ++n) {
    EXPECT_EQ(won[n]["id"], promised[n]["id"]);
    EXPECT_EQ(won[n]["num"], promised[n]["num"]);
  }
}

TEST_F(SampleConsistency, AWeeksRankingPaysOnMondayWhatItsPageShows) {
  playAs(Account::Manager);
  std::map<int, std::string> promised;
  // The band of ranks that includes the player's own is kept as compact text under the number of
  // the ranking. The same number is the key of the mail that brings the prize on Monday.
  for (const int ranking : {2293, 2298}) {
    const Json::Value page = responseTo(ranking);
    for (const Json::Value& band : page["succList"])
      if (band["topRank"] <= page["myRank"] && page["myRank"] <= band["lastRank"])
        promised[ranking] = compactJson(band["propList"]);
  }
  setTime("2026-03-09 09:00:00");
  for (const auto& [ranking, prize] : promised)
    EXPECT_EQ(compactJson(onServer(formatted("club.mailGoods[%d]", ranking))), prize);
  // If no band had matched, the loop above would have had less to compare and still passed. Both
  // rankings must have promised something.
  EXPECT_EQ(promised.size(), 2u);
}

TEST_F(SampleConsistency, AMailKeepsItsDateAndASeasonOfTheLeagueBringsItsPrize) {
  onServer("club.mails = {2}");
  // Maps the id of each mail to the date it shows. The answer gets a name because the loop walks a
  // part of it, which must stay alive until the loop ends.
  const auto times = [this] {
    std::map<std::string, std::string> all;
    const Json::Value answer = responseTo(1039);
    for (const Json::Value& mail : answer["data"]) all[mail["id"].asString()] = mail["addTime"].asString();
    return all;
  };
  const auto before = times();
  ASSERT_EQ(before.size(), 1u);
  setTime("2026-03-06 09:00:00");  // the season's last day
  EXPECT_FALSE(times().contains("1105"));
  // The date must be the one from before the jump: a mail keeps the time of its arrival and does
  // not take on the time of the request.
  EXPECT_EQ(times()["2"], before.at("2"));
  setTime("2026-03-07 09:00:00");
  EXPECT_EQ(times()["1105"], "03-07 09:00");
}

TEST_F(SampleConsistency, TheHistoryNamesTheWinnersOfTheLeagueAndTheFinals) {
  // With equal scores this names the visitors, so it is meant for matches that have a winner.
  const auto winner = [](const Json::Value& match) {
    return match[match["homeScore"].asInt() > match["visitingScore"].asInt() ? "homeName" : "visitingName"];
  };
  for (const auto& [account, prepare, cupsWon] :
       {std::tuple(Account::Manager, "", 1), {Account::Newcomer, "club.level = 20", 0}}) {
    // Sets the clock back before the account is loaded, since the pass before has left it at 14
    // March.
    setTime("2026-03-04 10:00:00");
    playAs(account, prepare);
    const Json::Value before = responseTo(1288);
    // The keys are the names of the lists in answer 1133, so one loop can compare them. Each
    // winner is noted while his season still runs, because later answers show the next one.
    std::map<std::string, Json::Value> champions;
    setTime("2026-03-06 21:00:00");
    champions["rankList"] = responseTo(1103, "leagueLevel = 1, leagueGroup = 1")["leagueRank"][0]["teamName"];
    setTime("2026-03-12 21:00:00");
    champions["faCupList"] = winner(responseTo(1193, "cupGroup = 1")["fMatch"]["matchvo7"]);
    champions["chamCupList"] = winner(responseTo(1197)["matchvo1"]);
    setTime("2026-03-14 09:00:00");
    const Json::Value history = responseTo(1133), titles = responseTo(1288);
    for (const auto& [list, name] : champions) EXPECT_EQ(history[list][0]["teamName"], name) << list;
    for (const char* cup : {"faCup", "chamCup"}) EXPECT_EQ(titles[cup].asInt() - before[cup].asInt(), cupsWon) << cup;
  }
}

TEST_F(SampleConsistency, APlayerWhoIsAwayForTwoSeasonsGetsThePrizesOfBoth) {
  for (const auto& [account, won] :
       {std::pair(Account::Manager, 2), {Account::Newcomer, 1}}) {  // a newcomer starts with the next season
    setTime("2026-03-04 10:00:00");
    playAs(account, "club.level, club.mails = 20, {}");
    const Json::Value before = responseTo(1288);
    setTime("2026-03-30 10:00:00");
    const Json::Value history = responseTo(1133), titles = responseTo(1288);
    for (const auto& [cup, list, prizes] : {std::tuple("faCup", "faCupList", 1194), {"chamCup", "chamCupList", 1198}}) {
      EXPECT_EQ(titles[cup].asInt() - before[cup].asInt(), won) << cup;
      // Index 0 of the history is the latest season. The manager, with won = 2, must be named in
      // both; the newcomer, with won = 1, only at index 0, as he was in no cup in the season
      // before.
      for (int ago = 0; ago < 2; ++ago)
        EXPECT_EQ(history[list][ago]["teamName"] == onServer("club.teamName"), ago < won) << cup << " " << ago;
      // The goods of all cup wins are counted together: if the first award had three goods, the
      // manager would need 6 and the newcomer 3.
      EXPECT_EQ(onServer(formatted("#club.mailGoods[%d]", prizes)),
                won * static_cast<int>(responseTo(prizes)["cupAward"][0]["awardList"].size()));
    }
  }
}

TEST_F(SampleConsistency, WhatChangesEachDayOrWeekIsAnotherOneNextTime) {
  // Each page is a Lua expression that reduces an answer to its ids, with the first date on which
  // these must differ. The first page changes on Monday, the other three on the next day.
  constexpr struct {
    const char *shown, *next;
  } kPages[] = {{"list(ask(1349).list, function(star) return star.playerId end)", "2026-03-09"},
                {"list(ask(1792, {type = 1}).brandList, function(brand) return brand.id end)", "2026-03-05"},
                {"list(ask(1792, {type = 2}).brandList, function(brand) return brand.id end)", "2026-03-05"},
                {"list(ask(1881).goodsList, function(offer) return offer.goods.id end)", "2026-03-05"}};
  for (const auto& [shown, next] : kPages) {
    setTime("2026-03-04 10:00:00");
    playAs(Account::Manager);
    const Json::Value before = onServer(shown);
    setTime("2026-03-04 23:59:00");
    EXPECT_EQ(onServer(shown), before) << shown;
    setTime(formatted("%s 00:01:00", next));
    EXPECT_NE(onServer(shown), before) << shown;
  }
}

TEST_F(SampleConsistency, WhatIsSoldOutTodayCanBeBoughtTomorrow) {
  // Each kind of goods has a statement that buys the whole daily amount and an expression that
  // tells how much can still be bought. For stamina that number is taken from an error: spending
  // 999 fails, and select(2, pcall(...)) picks the error value, whose data has the count.
  constexpr struct {
    const char *what, *buy, *left;
    int most;
  } kGoods[] = {
      {"goods for the fan shop", "ask(1887, {goodsId = 90017, goodsNum = 60})",
       "list(ask(1881).goodsList, function(offer) return offer.goods.id == 90017 and offer.remainNum or nil end)[1]",
       60},
      {"stamina", "for _ = 1, 3 do ask(1034, {goodsId = 9}) end", "select(2, pcall(spend, {[TILI] = 999})).data.count",
       3}};
  for (const auto& [what, buy, left, most] : kGoods) {
    setTime("2026-03-04 10:00:00");
    playAs(Account::Manager, "club.vip, club.fanShop.store[1] = 0, {}");
    EXPECT_EQ(onServer(left), most) << what;
    onServer(buy);
    EXPECT_EQ(onServer(left), 0) << what;
    // One minute after midnight is enough: the amount depends on the date, not on 24 hours having
    // passed since the purchase.
    setTime("2026-03-05 00:01:00");
    EXPECT_EQ(onServer(left), most) << what;
  }
}

TEST_F(SampleConsistency, TheChampionOfAllServersIsTheSameInTheRankingAndInHisHall) {
  for (const Account account : {Account::Manager, Account::Newcomer}) {
    setTime("2026-03-06 20:00:00");
    playAs(account);
    const Json::Value final = responseTo(1334)["matchvo1"];
    // The side is the beginning of member names, so "home" leads to homeUid and homeName of the
    // winner.
    const std::string side = final["homeScore"].asInt() > final["visitingScore"].asInt() ? "home" : "visiting";
    const auto titles = [&] {
      return responseTo(1289, formatted("friendUid = '%s'", final[side + "Uid"].asCString()))["kuafuCount"].asInt();
    };
    // Counted before Monday, when the title is added, as the champion may already have won others.
    const int before = titles();
    setTime("2026-03-09 09:00:00");
    EXPECT_EQ(responseTo(1330, "fall = 4")["rankList"][0]["teamName"], final[side + "Name"]);
    EXPECT_EQ(titles(), before + 1);
  }
}

TEST_F(SampleConsistency, TheLastSummitChampionIsStillListedInTheNextSeason) {
  const Json::Value before = responseTo(2227)["rankList"][0];
  setTime("2026-03-14 09:00:00");
  // The new season takes index 0, so the champion who stood there must now be found at index 1.
  const Json::Value after = responseTo(2227)["rankList"][1];
  for (const char* same : {"season", "teamName", "score"}) EXPECT_EQ(after[same], before[same]) << same;
}

TEST_F(SampleConsistency, TheHomeScreenCountsTheSameTitlesAsTheHall) {
  const Json::Value home = responseTo(1627)["honorRoom"], hall = responseTo(1288);
  for (const char* title :
       {"kuafuCount", "chamCup", "faCup", "uefaCup", "superLeague", "gradeALeague", "gradeBLeague", "gradeCLeague"})
    EXPECT_EQ(home[title], hall[title]) << title;
}

TEST_F(SampleConsistency, TheTrebleIsShownOnlyIfAllThreeTitlesWereWonInOneSeason) {
  // Only the place in the league is changed, the other two titles stay as they are. Second place
  // must therefore be enough to put the light out.
  for (const auto& [place, shines] : {std::pair(1, 1), {2, 0}}) {
    onServer(formatted("club.seasons.league[12].own.place = %d", place));
    EXPECT_EQ(responseTo(1288)["threeStatus"], shines) << place;
  }
}

TEST_F(SampleConsistency, AVisitToThePlayersOwnClubShowsTheSameAsHisHall) {
  const Json::Value hall = responseTo(1288), visited = responseTo(1289, "friendUid = theClub().uid");
  for (const char* same : {"regTime", "faCup", "threeStatus", "leagueFall", "badgeList"})
    EXPECT_EQ(visited[same], hall[same]) << same;
  EXPECT_EQ(visited["playerVo"]["playerId"], hall["playerId"]);
  // The integer division drops the last two digits of zhanli2, so 8734 would count as 87. Only the
  // whole rating is compared.
  EXPECT_EQ(visited["playerVo"]["zhanli2"].asInt() / 100, onServer("powers().cards[9000000010].rating").asInt());
}

TEST_F(SampleConsistency, TheSubstitutesAndTheHallOfARivalFitItsEleven) {
  for (const Account account : {Account::Newcomer, Account::Manager}) {
    playAs(account);
    for (const char* rival : {"friendUid = rival(1).uid", "friendUid = rival(56).uid"}) {
      const Json::Value lineup = responseTo(1120, rival), hall = responseTo(1289, rival);
      const Json::Value &players = lineup["playerList"], &shown = hall["playerVo"];
      EXPECT_EQ(hall["coachId"], lineup["coachId"]);
      // The places used below are fixed: 0 to 10 are the eleven, 11 to 15 the substitutes. With
      // another size the indices would mean other players.
      ASSERT_EQ(players.size(), 16);
      // The player shown in the hall must be the one at index 9 of the lineup.
      for (const char* same : {"playerId", "level", "star", "gradation"})
        EXPECT_EQ(shown[same], players[9][same]) << same;
      for (int place = 11; place < 16; ++place)
        for (const char* value : {"level", "star"})
          EXPECT_LE(players[place][value].asInt(), players[0][value].asInt()) << value << " of substitute " << place;
    }
  }
}

TEST_F(SampleConsistency, TheScorersOfTheLeaguePlayForItsClubsAndScoreNoMoreThanThem) {
  // The season ends on 6 March. On the morning of the 7th the next one has no goals yet, on that
  // evening it has.
  for (const auto& [time, hasBegun] :
       {std::pair("2026-03-06 21:00:00", true), {"2026-03-07 10:00:00", false}, {"2026-03-07 21:00:00", true}}) {
    setTime(time);
    std::map<std::string, int> goals;
    const Json::Value table = responseTo(1103, "leagueLevel = 1, leagueGroup = 1")["leagueRank"];
    for (const Json::Value& club : table) goals[club["uid"].asString()] = club["goal"].asInt();
    const Json::Value ranking = responseTo(1350, "matchType = 1");
    EXPECT_EQ(!ranking["sheList"].empty(), hasBegun) << time;
    EXPECT_EQ(ranking["shevo"]["num"].asInt() > 0, hasBegun) << time;
    // Takes each scorer's goals off those of his club. A club with 7 goals and scorers with 4 and
    // 3 ends at 0; one more goal gives -1 and fails. A uid that is not in the table starts at 0,
    // so a scorer from another club fails as well.
    for (const Json::Value& scorer : ranking["sheList"])
      EXPECT_GE(goals[scorer["uid"].asString()] -= scorer["num"].asInt(), 0) << time << compactJson(scorer);
  }
}

TEST_F(SampleConsistency, ANewMonthOfTheLadderHasNoMatchesOfTheLastOne) {
  playAs(Account::Veteran);
  // Shows that there are matches to lose; otherwise the check after the change of month would
  // prove nothing.
  EXPECT_GT(responseTo(1639)["matchLogList"][0]["matchList"].size(), 1u);
  setTime("2026-04-01 09:00:00");
  const Json::Value logs = responseTo(1639)["matchLogList"];
  // A log without matches still has one entry, hence 1 and not 0.
  for (const Json::Value& log : logs) EXPECT_EQ(log["matchList"].size(), 1u);
}

TEST_F(SampleConsistency, AnExperienceCardDoublesTheExperienceOfTheCareerForADay) {
  // A Lua expression, not an id: it is pasted into the parameters and looks up a match of the club
  // that the account has.
  const char* const match = "row('common_player_pve_match', {club = club.club, category_id = 501}).match_id";
  const auto won = [&] { return responseTo(1075, formatted("matchId = %s", match))["experience"].asInt(); };
  const int usual = won();
  responseTo(2239, "day = 1");
  EXPECT_EQ(won(), 2 * usual);
  // The card was for one day, so the match must bring the usual experience again on the next one.
  setTime("2026-03-05 10:01:00");
  EXPECT_EQ(won(), usual);
}

TEST_F(SampleConsistency, TheManagersPageShowsTheSameNumbersAsItsCollections) {
  const Json::Value page = responseTo(2248), showroom = responseTo(2242), achievements = responseTo(1482);
  EXPECT_EQ(page["equipAddProp"], showroom["propNum"]);
  EXPECT_EQ(page["equipAddPre"], showroom["pre"]);
  EXPECT_EQ(page["achievementScore"], achievements["score"]);
  EXPECT_EQ(page["achievementLevel"], achievements["level"]);
}

// Requests every response that needs no parameters, for an unchanged club. Each club must have one name, one level and
// one strength, and in each ranking the player's own club must be at its own rank.
constexpr const char* kContradictions = R"((function()
  local registry, club, known, faults = require "club/registry", theClub(), {}, {}
  local stored = require("club/clubs").on(club.server)
  local NAMES = {name = {"teamName"}, level = {"level"}, front = {"front", "fw", "forward"},
                 middle = {"mid", "mf", "midfielder"}, back = {"back", "df", "defender"}}
  local OTHER_LEVELS = {[1485] = "of achievements", [1708] = "of clans", [1716] = "of clans"}
  local function compare(command, uid, team)
    known[uid] = known[uid] or {}
    for what, names in pairs(NAMES) do
      local told = team[names[1]] or team[names[2]] or team[names[3]]
      local before = known[uid][what]
      if told and not (what == "level" and OTHER_LEVELS[command]) then
        known[uid][what] = before or {told = told, command = command}
        if before and before.told ~= told then
          faults[#faults + 1] = ("%s of %s: %s in %s, %s in %s"):format(what, uid, told, command, before.told, before.command)
        end
      end
    end
  end
  local function look(command, data)
    local uid = data.uid or data.teamUid
    if uid and data.teamName and not data.playerId then compare(command, uid, data) end
    for place, entry in ipairs(type(data.myRank) == "number" and data.rankList or {}) do
      local other = entry.uid or entry.teamUid
      if other and tostring(other):find("-") and (other == club.uid) ~= ((entry.rank or place) == data.myRank) then
        faults[#faults + 1] = ("rank %s in %s, where %s stands at %s"):format(data.myRank, command, other, place)
      end
    end
    for _, part in pairs(data) do
      if type(part) == "table" then look(command, part) end
    end
  end
  for command = 1000, 2400 do
    if registry.has(tostring(command)) then
      local good, data = pcall(registry.answer, tostring(command), {}, club)
      if good and type(data) == "table" then look(command, data) end
      for name in next, club do
        if stored[name] == nil then club[name] = nil end
      end
      merge(club, copy(stored))
    end
  end
  return faults
end)())";

// The script keeps the first name, level and strengths told for each uid and reports a later
// answer that differs, with both commands. Requests that raise an error are passed over. After
// each command the club is set back to its stored state, so that no request changes what the next
// one sees.
TEST_F(SampleConsistency, AClubIsTheSameOnEveryScreen) {
  for (const Account account : {Account::Manager, Account::Veteran}) {
    playAs(account);
    // Every contradiction becomes a failure of its own and the loop goes on, so one run lists them
    // all. An empty list passes.
    for (const Json::Value& fault : onServer(kContradictions)) ADD_FAILURE() << fault.asString();
  }
}

}  // namespace
