/*
 * Checks cheering for a country in two cups, the euro cup and the stars league, which share their
 * rules but differ in commands, captions and some lines of text. CheerWalk plays the same walk for
 * both, with the names and commands taken from a Cup. CheerRules shows single screens or asks the
 * model with prepared answers, and the tests on CupWalk need the whole game around the screen.
 * Many of them change the server's answer between opening a question and confirming it, since
 * nothing may be sold at an old price or after its time.
 */
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Scenes/Countries/CupCheer/CheerAwardLayer.h"
#include "Scenes/Countries/CupCheer/CheerMainLayer.h"
#include "Scenes/Countries/CupCheer/CheerMatchLayer.h"
#include "Scenes/Countries/CupCheer/CsCheerEightToOneView.h"
#include "Util/Clock/SchedulerUtil.h"
#include "engine/base/clock.h"
#include "tests/Model/model_test.h"
#include "tests/Scenes/Countries/Shared/cup_fixture.h"
#include "tests/driver/holdings.h"
#include "tests/driver/night.h"

namespace {

std::string cheerText(const char* key) { return texts::cseurocup(key); }

// What differs between the cups in a walk. The name is the key under club.cheer on the server and
// also ends the name of the test, so it may hold only letters and digits. The last four members
// are commands, kept as text because the net is asked by name.
struct Cup {
  const char *name, *screen, *choose, *whoop, *buy, *levels;
};

struct CheerWalk : CupWalk, testing::WithParamInterface<Cup> {};

TEST_P(CheerWalk, CheeringBringsAPrizeTheNextDayWhichGrowsWithItsLevel) {
  setTime("2026-03-04 10:00:00");
  // The choice is stored under its day as year, month and day in two digits each, so '260304' is
  // the day set above. Country 10 has level 5, which turns a prize of 100 into 120 on the next
  // day.
  onServer(formatted("merge(club.cheer.%s, {chosen = {['260304'] = 10}, levels = {['10'] = 5}})", GetParam().name));
  setTime("2026-03-05 10:00:00");
  EXPECT_EQ(compactJson(onServer("list(club.mailGoods, function(won) return won[1].num end)")), "[120]")
      << "a fifth more than the list of prizes";
}

TEST_P(CheerWalk, ACountryCanBeCheeredForAndItsLevelRaised) {
  const Cup& cup = GetParam();
  setTime("2026-03-04 10:00:00");
  goHome(formatted("club.diamond = 1000 merge(club.cheer.%s, {chosen = {}, levels = {}, whoops = 0})", cup.name));
  openScreen(cup.screen);
  step(0.5f);
  press("enter");
  EXPECT_EQ(text("note"), cheerText("cheer6"));
  // Without a chosen country the match can be watched but not cheered at.
  EXPECT_FALSE(canTap("whoop"));
  EXPECT_TRUE(shows(texts::cseurocup("cheerNum", 6910)));
  press("back");

  EXPECT_FALSE(has("chosen"));
  press("choose", 1);
  press("ok");
  EXPECT_EQ(sent(cup.choose, "type"), "1");
  EXPECT_TRUE(has("chosen") && !has("choose"));
  press("enter", 1);
  // The second choice isn't the same in both cups: it is country 10 or country 4, and the numbers
  // of supporters and the tab among the awards depend on it.
  const bool first = sent(cup.choose, "countryId") == "10";
  EXPECT_TRUE(shows(texts::cseurocup("cheerNum", first ? 6911 : 6166)));

  press("whoop");
  press("ok");
  EXPECT_EQ(text("whoops"), texts::cseurocup("cheer4", 1, 100));
  // The first whoop costs 20 of the 1000 diamonds, and the level below costs 100 of the remaining
  // 980.
  EXPECT_EQ(user().teamInfo.getDiamond(), 980);
  picture(std::string("cheered-") + cup.name + ".png");
  press("awards");
  if (!first) press("country 2");
  press("upgrade");
  // The purchase goes through, but the list of levels that should follow it is refused.
  net().troubleOnce(cup.levels, TestNet::Trouble::Refused);
  press("ok");
  EXPECT_EQ(sent(cup.buy, "countryId"), first ? "10" : "4");
  EXPECT_EQ(user().teamInfo.getDiamond(), 880);
  EXPECT_FALSE(has("upgrade")) << "the next price is not known";
  press("awards");
  press("levels");
  EXPECT_TRUE(has("current"));
  press("awards");
  EXPECT_FALSE(has("upgrade"));
  press("back");
  // Three diamonds don't pay for another whoop, so a purchase of diamonds is offered. The balance
  // is put back to 880 afterwards, or the comparison after the new login would find a difference.
  onServer("club.diamond = 3");
  press("whoop");
  press("ok");
  EXPECT_TRUE(has("ok")) << "diamonds are offered";
  press("cancel");
  onServer("club.diamond = 880");
  expectSameAfterNewLogin(*this);
}

TEST_P(CheerWalk, TheNewDaysCountriesAreOfferedAfterMidnight) {
  setTime("2026-03-04 10:00:00");
  goHome("");
  openScreen(GetParam().screen);
  step(0.5f);
  // The caption is kept as text, so the check doesn't depend on which day of the cup this is.
  const std::string day = text("match day");
  passMidnight(*this);
  step(1);
  EXPECT_NE(text("match day"), day);
  press("choose");
  press("ok");
  EXPECT_TRUE(has("chosen"));
}

// The lambda returns the cup's name, so the tests end in "euro" and "stars" instead of a number.
INSTANTIATE_TEST_SUITE_P(Cups, CheerWalk,
                         testing::Values(Cup{"euro", "CsCheerMainLayer", "1385", "1387", "1389", "1388"},
                                         Cup{"stars", "StarsCheerMainLayer", "1554", "1558", "1557", "1556"}),
                         [](const auto& cup) { return cup.param.name; });

using CheerRules = ModelTest;

TEST_F(CheerRules, EachCupNamesItsDays) {
  const struct {
    int day;
    const char *euro, *stars;
  } days[] = {{0, "", ""},
              {1, "cheerMatch1", "cheerMatch1"},
              {3, "cheerMatch1", "cheerMatch3"},
              {4, "cheerMatch1", "finallevel1"},
              {5, "cheerMatch1", "finallevel1"},
              {6, "cheerMatch2", "finallevel2"},
              {7, "cheerMatch2", "finallevel3"},
              {8, "cheerMatch2", ""},
              {10, "cheerMatch3", ""},
              {14, "cheerMatch4", ""},
              {17, "cheerMatch5", ""},
              {22, "cheerMatch6", ""},
              {23, "cheerMatch7", ""},
              {24, "", ""}};
  for (const auto& [day, euro, stars] : days) {
    EXPECT_EQ(kEuroCheers.dayCaption(day), cheerText(euro)) << day;
    EXPECT_EQ(kStarsCheers.dayCaption(day), cheerText(stars)) << day;
  }
}

TEST_F(CheerRules, EachCupHasCommandsOfItsOwn) {
  // Calls the eight requests of one cup and joins the commands they send. Reading starts at the
  // count taken before, because the list still holds what was sent earlier.
  const auto send = [&](const CheerCommands& cup) {
    const size_t before = net().sent().size();
    ask(&CsCheerModel::getCheerInfo, cup);
    ask(&CsCheerModel::getCheerInfoByDay, cup, 1);
    ask(&CsCheerModel::chooseCountry, cup, 1, 2, 3);
    ask(&CsCheerModel::enterMatch, cup, 1, 2, true);
    ask(&CsCheerModel::getCheerLevelList, cup, 1);
    ask(&CsCheerModel::upgradeCheerLevel, cup, 1, 4);
    ask(&CsCheerModel::whoopMatch, cup, 3);
    ask(&CsCheerModel::getCheerAwardList, cup);
    std::string commands;
    for (size_t at = before; at < net().sent().size(); ++at) commands += net().sent()[at].name + " ";
    return commands;
  };
  // The commands don't follow the order of the calls, so two of them swapped in a table would show
  // here.
  EXPECT_EQ(send(kEuroCheerCommands), "1384 1391 1385 1386 1388 1389 1387 1390 ");
  EXPECT_EQ(send(kStarsCheerCommands), "1552 1553 1554 1555 1556 1557 1558 1559 ");
}

TEST_F(CheerRules, ResponsesForCheeringAreReadAndNeedTheirLists) {
  for (const char* command : {"1384", "1552"})
    answerWith(command, R"({"matchDay":4,"cheerResp":{"status":1,"list":null}})");
  // The same answer with a null list is accepted for the euro cup but is an error for the stars
  // league. The day and the status are still read in that case.
  EXPECT_EQ(ask(&CsCheerModel::getCheerInfo, kEuroCheerCommands)->getCode(), 200);
  const auto stars = ask(&CsCheerModel::getCheerInfo, kStarsCheerCommands);
  EXPECT_EQ(stars->getCode(), 0);
  EXPECT_EQ(stars->getMsg(), "list error");
  EXPECT_EQ(std::tuple(stars->getMatchDay(), stars->getCheerStatus()), std::tuple(4, 1));

  // The second country lacks its list of levels, which makes the answer an error, but the first
  // country stays readable.
  answerWith(1388, R"({"list":[{"countryId":1,"list":[{"level":0}]},{"countryId":2}]})");
  const auto levels = ask(&CsCheerModel::getCheerLevelList, kEuroCheerCommands, 1);
  EXPECT_EQ(levels->getCode(), 0);
  EXPECT_EQ(levels->cheerLevelDic.count(), 1);

  // The digit at the end of each key becomes the number of the match, so matchvo8 is found under 8
  // even though it is empty. The home club's name gets a suffix made from its server and channel.
  answerWith(1386, R"({"eightMatch":{"matchvo1":{"homeName":"lions","homeSid":3,"homeChannel":101},"matchvo8":{}}})");
  const auto match = carryOut(&CsCheerModel::enterMatch, kEuroCheerCommands, 1, 1, true);
  EXPECT_EQ(match->eightMatchDic.keys(), (std::vector<long long>{1, 8}));
  EXPECT_EQ(match->eightMatchDic.at(1)->getHomeName(), "lions_A3");
  EXPECT_EQ(match->eightMatchDic.at(8)->getMatches(), 8);

  user().teamInfo.setDiamond(70);
  answerWith(1387, R"({"shoutCount":2})");
  carryOut(&CsCheerModel::whoopMatch, kEuroCheerCommands, 1);
  EXPECT_EQ(user().teamInfo.getDiamond(), 70) << "a response without the balance leaves it";
}

TEST_F(CheerRules, TheCountriesAreLoadedAgainWhenTheCountdownOfTheChoiceEnds) {
  SchedulerUtil::getInstance()->start();
  answerWith(1384, R"({"matchDay":1,"cheerResp":{"status":1,"remainTime":3,"list":[]}})");
  show(make<CsCheerMainLayer>());
  step(0.5f);
  EXPECT_FALSE(canTap("day before") || canTap("day after"));
  // The new answer is ready before the 3 seconds run out. It has no time left itself and must not
  // start a third request.
  answerWith(1384, R"({"matchDay":1,"cheerResp":{"status":1,"remainTime":0,"list":[]}})");
  step(6);
  EXPECT_EQ(net().count("1384"), 2);
}

// Builds the answer for a match screen: its stage, whether the player has a team in the match (1
// or 0), and the seconds until the stage ends.
std::string cheeredMatch(int stage, int team, int seconds) {
  return formatted(R"({"status":%d,"isMatchTeam":%d,"matchTeamName":"lions","countryName1":"a","countryName2":"b",
                    "remainTime":%d,"maxShoutLevel":5,"eightMatch":{},"mineMatch":[{"homeName":"c"}]})",
                   stage, team, seconds);
}

TEST_F(CheerRules, APlayerWithATeamInTheMatchSeesItsNameAndCannotCheer) {
  for (const char* command : {"1386", "1555"}) answerWith(command, cheeredMatch(1, 1, 60));
  show(make<CsCheerMatchLayer>(CheerMatch{1, 1, 4}));
  step(0.5f);
  EXPECT_EQ(text("note"), texts::cseurocup("cheer5", "lions", "lions"));
  // Here the euro cup still shows a count of whoops, with zeros; the stars league leaves it out,
  // as checked below.
  EXPECT_EQ(text("whoops"), texts::cseurocup("cheer4", 0, 0));
  EXPECT_TRUE(shows(texts::cseurocup("cheer2", "a", "b")));
  EXPECT_FALSE(canTap("whoop"));
  show(make<StarsCheerMatchLayer>(CheerMatch{1, 1, 4}));
  step(0.5f);
  EXPECT_EQ(text("note"), texts::cseurocup("starscheer5", "lions", "lions"));
  EXPECT_FALSE(shows(texts::cseurocup("cheer4", 0, 0)));
  EXPECT_TRUE(shows("vs"));
}

TEST_F(CheerRules, APollRestartsACountdownInTheEuroCupOnly) {
  SchedulerUtil::getInstance()->start();
  // Lets a countdown of 5 seconds run out, then has the server promise 3725 more. The two steps
  // make 301 seconds, in which the first request and one poll go out. The result is the text of
  // the countdown after that poll.
  const auto countdownAfterPoll = [&](const char* command, const Ref<Layer>& screen) {
    answerWith(command, cheeredMatch(1, 0, 5));
    show(screen);
    step(8);
    answerWith(command, cheeredMatch(1, 0, 3725));
    step(293);
    EXPECT_EQ(net().count(command), 2);
    return text("stage");
  };
  EXPECT_NE(countdownAfterPoll("1386", make<CsCheerMatchLayer>(CheerMatch{1, 1, 4})), "");
  EXPECT_EQ(countdownAfterPoll("1555", make<StarsCheerMatchLayer>(CheerMatch{1, 1, 4})), "");
}

TEST_F(CupWalk, APollSentBeforeACheerDoesNotBringBackTheOldPrice) {
  const auto tell = [&](int price) {
    answerWith(1386, formatted(R"({"status":1,"remainTime":3600,"maxShoutLevel":5,"shoutNeedDiamond":%d,"eightMatch":{},
                                  "mineMatch":[]})",
                               price));
  };
  answerWith(1387, R"({"shoutCount":1,"nextDiamond":40})");
  // In the second round the answer to the cheer is lost as well, so the new price of 40 has to
  // come from another load.
  for (const auto trouble : {TestNet::Trouble::None, TestNet::Trouble::Lost}) {
    tell(20);
    goHome("");
    LayerController::getInstance()->pushSubLayer(make<CsCheerMatchLayer>(CheerMatch{1, 1, 4}));
    step(0.5f);
    // The poll goes out during the next step and its answer is still on the way when the player
    // cheers. The price of 20 that it was sent for must not replace the 40 when it arrives.
    net().setSlow("1386", 600);
    step(300);
    net().setSlow("1386", 0);
    tell(40);
    net().troubleOnce("1387", trouble);
    press("whoop");
    press("ok");
    step(10);
    press("whoop");
    EXPECT_TRUE(shows(texts::cseurocup("cheerTip3", 40)));
  }
}

TEST_F(CheerRules, NoCheerIsSoldAfterTheMatchHasReachedItsNextStage) {
  // Opens the question in stage 3, lets more than eleven minutes pass with the server now
  // reporting the given stage, and confirms. The result is the number of cheers sent by that
  // confirmation alone.
  const auto whoopsAfter = [&](int stage) {
    setTime("2026-03-04 19:50:00");
    // The wall clock has just been set, and the server's time has to agree with it before the
    // screen is shown.
    SchedulerUtil::getInstance()->serverTime = wallClock::seconds();
    answerWith(1386, cheeredMatch(3, 0, 0));
    show(make<CsCheerMatchLayer>(CheerMatch{1, 1, 4}));
    step(0.5f);
    press("whoop");
    answerWith(1386, cheeredMatch(stage, 0, 0));
    leapTo(*this, "2026-03-04 20:01:20");
    net().forget();
    press("ok");
    return net().count("1387");
  };
  // The same time passes in both calls, so the difference comes from the reported stage and not
  // from the clock.
  EXPECT_EQ(whoopsAfter(4), 0);
  EXPECT_EQ(whoopsAfter(3), 1);

  answerWith(1386, cheeredMatch(3, 0, 60));
  show(make<CsCheerMatchLayer>(CheerMatch{1, 1, 4}));
  step(0.5f);
  net().forget();
  press("whoop");
  // The countdown of 60 seconds is over by the server's time, though no answer has told the screen
  // of a new stage.
  SchedulerUtil::getInstance()->serverTime += 60;
  press("ok");
  EXPECT_EQ(net().count("1387"), 0) << "also before the next response";
}

TEST_F(CupWalk, NoCheerLevelIsSoldAfterTheMatchHasBegun) {
  answerWith(1386, cheeredMatch(2, 0, 60));
  answerWith(1388, R"({"list":[{"countryId":4,"list":[{"level":1,"status":2,"needDiamond":50}]}]})");
  goHome("");
  startClock();
  LayerController::getInstance()->pushSubLayer(make<CsCheerMatchLayer>(CheerMatch{1, 1, 4}));
  step(0.5f);
  press("awards");
  press("upgrade");
  press("ok");
  // Before the match a level can be bought; this one purchase must remain the only one.
  EXPECT_EQ(net().count("1389"), 1);
  press("upgrade");
  // The remaining 60 seconds pass with the question open. Neither its confirmation nor a new
  // attempt may send anything.
  step(60);
  press("ok");
  press("upgrade");
  press("ok");
  EXPECT_EQ(net().count("1389"), 1);
}

TEST_F(CupWalk, AfterALostResponseNoCheerLevelIsOfferedAtItsOldPrice) {
  const auto price = [&](int level, int diamonds) {
    answerWith(1388, formatted(R"({"list":[{"countryId":4,"list":[{"level":%d,"status":2,"needDiamond":%d}]}]})", level,
                               diamonds));
  };
  price(1, 100);
  goHome("");
  LayerController::getInstance()->pushSubLayer(make<CsCheerAwardLayer>(CheerMatch{1, 1, 4}));
  step(0.5f);
  // The server's next list already has level 2 at 200, as it would after a purchase that was
  // carried out but whose answer got lost.
  price(2, 200);
  net().troubleOnce("1389", TestNet::Trouble::Lost);
  // The load after the lost answer fails too, so for a while the price is unknown and the button
  // has to be hidden. A later load brings it back with the new price.
  net().troubleOnce("1388", TestNet::Trouble::Refused);
  press("upgrade");
  press("ok");
  step(3);
  EXPECT_FALSE(has("upgrade"));
  step(10);
  press("upgrade");
  EXPECT_TRUE(shows(texts::cseurocup("cheerTip4", 200, 2)));
}

TEST_F(CupWalk, TheLevelsOfCheeringCanBeOpenedWhileThePrizesFailToLoad) {
  goHome("");
  LayerController::getInstance()->pushSubLayer(make<StarsCheerAwardLayer>(CheerMatch{1, 1, 4}));
  step(0.5f);
  // The trouble lasts, unlike troubleOnce, so the prizes don't arrive at all and the way back to
  // the levels must not wait for them.
  net().trouble("1559", TestNet::Trouble::Lost);
  press("awards");
  press("levels");
  EXPECT_TRUE(canTap("country 2"));
}

TEST_F(CupWalk, ThePrizesOfCheeringAreShownEvenIfTheFirstResponseWasLost) {
  goHome("");
  LayerController::getInstance()->pushSubLayer(make<StarsCheerAwardLayer>(CheerMatch{1, 1, 4}));
  step(0.5f);
  net().troubleOnce("1559", TestNet::Trouble::Lost);
  press("awards");
  EXPECT_FALSE(has("row 1"));
  // No button is pressed here; the screen has to ask for the prizes again by itself.
  step(3);
  EXPECT_TRUE(has("row 1"));
}

TEST_F(CheerRules, OnlyTheLevelOfTheOwnCountryCanBeRaisedAndOnlyBeforeItsMatch) {
  const struct {
    int team, teamCountry, cheered, stage;
    // Only country 7 has a level in the answer. Without a team the cheered country counts, so 7
    // may be raised in stages 0 and 2 but not in 3, and 0 or 8 never. With a team its own country
    // counts: 7 may be raised even while cheering for 8, but a team of country 8 gains nothing
    // from cheering for 7.
    bool may;
  } cases[] = {{0, 0, 7, 0, true},  {0, 0, 7, 2, true}, {0, 0, 7, 3, false}, {0, 0, 0, 1, false},
               {0, 0, 8, 1, false}, {1, 7, 8, 1, true}, {1, 8, 7, 1, false}, {1, 0, 7, 1, false}};
  for (const auto& [team, teamCountry, cheered, stage, may] : cases) {
    answerWith(1388, formatted(R"({"isMatchTeam":%d,"matchTeamCountryId":%d,"list":[{"countryId":7,"list":[
                               {"level":1,"status":2}]}]})",
                               team, teamCountry));
    show(make<CsCheerAwardLayer>(CheerMatch{1, 1, cheered, stage}));
    step(0.5f);
    EXPECT_EQ(node<Widget>("upgrade")->isTouchable(), may) << team << teamCountry << cheered << stage;
  }
}

TEST_F(CheerRules, TheStarsLeagueSwapsTheLinesOfTheFirstLevel) {
  const std::string levels = R"({"list":[{"countryId":7,"list":[{"level":0,"param1":11,"param2":22}]}]})";
  answerWith(1388, levels);
  answerWith(1556, levels);
  // Returns the whole text of the first row, so the positions of 11 and 22 in it tell the order of
  // the two lines.
  const auto linesOf = [&](const Ref<Layer>& screen) {
    show(screen);
    step(0.5f);
    return text("row 1");
  };
  const std::string euro = linesOf(make<CsCheerAwardLayer>(CheerMatch())),
                    stars = linesOf(make<StarsCheerAwardLayer>(CheerMatch()));
  EXPECT_LT(euro.find("11"), euro.find("22"));
  EXPECT_LT(stars.find("22"), stars.find("11"));
  EXPECT_NE(stars.find(cheerText("starscheerAward5")), std::string::npos);
}

TEST_F(CheerRules, TheBracketOfEightMarksTheClubThatGoesOn) {
  auto* bracket = show(make<WidgetLayer>())->add(make<CsCheerEightToOneView>(), 320, 500);
  EXPECT_EQ(node("tie 8")->find("home")->shownText(), cheerText("finaltext1"));
  Dictionary<CsCheerMatchVo> matches;
  CsCheerMatchVo& match = matches.need(3);
  // The visiting uid of -1 means no opponent, so that side gets no club and the home club goes on.
  // With match id -1 the tie shows its score, 2:0.
  match.setHomeName("lions"), match.setVisitingUid("-1"), match.setMatchId(-1), match.setHomeScore(2);
  matches.need(8).setHomeName("tigers");
  bracket->updateData(matches);
  step();
  EXPECT_EQ(node("tie 3")->find("result")->shownText(), "2:0");
  EXPECT_TRUE(has("home goes on") && shows("tigers"));
  EXPECT_FALSE(has("visiting goes on") || node("tie 3")->find("visiting"));
  // The reference still points into the dictionary, so the next update sees the change. With match
  // id 0 the tie shows its time instead of the score.
  match.setMatchId(0), match.setMatchTime("21:30");
  bracket->updateData(matches);
  EXPECT_EQ(node("tie 3")->find("result")->shownText(), "21:30");
}

}  // namespace
