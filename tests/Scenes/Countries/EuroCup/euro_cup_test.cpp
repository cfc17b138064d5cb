/*
 * Plays through the hub of this cup and its ladder as a user would, then tests single pop-ups, the
 * choice of page and the response readers. The walks prepare the server's club and drive the
 * screens by node name; where an odd state is needed, one command's answer is replaced before the
 * request that should receive it. A ladder match runs from the match button, perhaps through a
 * question about tired players, to a timed search with 1382 and then 1383, so a count of 0 for
 * 1383 is taken as proof that no match began.
 */
#include "Control/GmControl.h"
#include "Control/LayerController.h"
#include "Data/CoreHooks.h"
#include "Model/Countries/EuroCup/CseuLadderModel.h"
#include "Model/Countries/EuroCup/CseuLineupModel.h"
#include "Model/Countries/EuroCup/CseuMainModel.h"
#include "Scenes/Countries/EuroCup/CsLadderCheckPop.h"
#include "Scenes/Countries/EuroCup/CsLadderLayer.h"
#include "Scenes/Countries/EuroCup/CsLadderPops.h"
#include "Scenes/Countries/EuroCup/CseuRankLayer.h"
#include "Scenes/Squads/Lineup/NewLineupLayer.h"
#include "Util/Phone/AudioMrg.h"
#include "Util/Team/EuroCupData.h"
#include "engine/audio/audio.h"
#include "engine/base/json.h"
#include "tests/Model/model_test.h"
#include "tests/Scenes/Countries/Shared/ladder_fixture.h"
#include "tests/driver/night.h"

namespace {

struct EuroCupWalk : LadderWalk {
  void enter(const std::string& prepare) { enterHub("CsEuroCupLayer", prepare); }
};

TEST_F(EuroCupWalk, TheClubPlaysOnTheLadderForACountry) {
  enter("club.euroCup.phase = 'ladder' club.euroCup.country = 0 club.euroCup.score = 1000");
  EXPECT_EQ(audio::music(), "euro0.mp3");
  EXPECT_TRUE(shows(onServer("thisWeek()").asString())) << "when the ladder is open";
  // The points to spend are a second number beside the ladder score: the match adds 8 to them
  // while the score goes from 1000 to 1025.
  const int toSpend = onServer("club.euroScore").asInt();
  press("ladder");
  choose("country 4");
  EXPECT_TRUE(shows(texts::cseurocup("ladder5", "西班牙")));
  press("ok");
  EXPECT_EQ(sent("1378", "countryId"), "4");
  EXPECT_EQ(text("own rank"), texts::cseurocup("ladder7", 19));

  playMatch();
  EXPECT_EQ(net().count("1382") + net().count("1383"), 2);
  EXPECT_EQ(text("scoreLabel"), texts::cseurocup("ladder8", 1025));
  EXPECT_EQ(onServer("club.euroScore"), toSpend + 8);

  press("xuepin");
  press("ok");
  EXPECT_FALSE(canTap("xuepin"));
  press("exchange");
  press("ok");
  EXPECT_EQ(sent("1379", "countryId"), "4");
  EXPECT_TRUE(has("country 4"));
  press("btn_text_jl");
  EXPECT_TRUE(shows("x420"));
  expectSameAfterNewLogin(*this);
}

TEST_F(EuroCupWalk, AClubWithTiredPlayersMayStillPlayALadderMatch) {
  enter("club.euroCup.phase = 'ladder' club.euroCup.players = 2");
  press("ladder");
  press("match");
  press("ok");
  EXPECT_TRUE(has("tactics") || !has("own rank")) << "the lineup";
  back();
  step(0.5f);
  onServer("club.euroCup.players = 3");
  press("match");
  EXPECT_TRUE(shows(texts::cseurocup("ladder22")));
  press("cancel");
  EXPECT_TRUE(has("seconds"));
  tapAt({500, node("seconds")->parent()->box().y + 50});
  // Six seconds is about what an undisturbed search needs, so a search still running unseen would
  // show up as a 1383.
  step(6);
  EXPECT_FALSE(has("seconds"));
  EXPECT_EQ(net().count("1383"), 0) << "the search was given up";
}

TEST_F(EuroCupWalk, NoMatchBeginsWhileTheClubIsLoadedAgain) {
  enter("club.euroCup.phase = 'ladder'");
  press("ladder");
  net().setSlow("1001", 600);
  coreHooks.answerLost();
  press("match");
  step(7);
  EXPECT_EQ(net().count("1383"), 0);
}

TEST_F(EuroCupWalk, AShortageOffersAPurchaseAndARefusalIsShown) {
  enter("club.euroCup.phase = 'ladder'");
  press("ladder");
  // Code 304 with data becomes an offer to buy what is missing, while the 500 further down shows
  // its message and leaves the ladder open. Declining the offer sends no other 1379, so the two
  // taps on exchange are the two requests counted.
  net().answer("1379", R"({"code":304,"msg":"short","data":{"count":1,"diamond":20,"num":10,"goodsId":1}})");
  press("exchange");
  press("ok");
  EXPECT_TRUE(has("cancel"));
  press("cancel");
  net().answer("1379", R"({"code":500,"msg":"closed"})");
  press("exchange");
  press("ok");
  EXPECT_TRUE(shows("closed") && has("own rank"));
  EXPECT_EQ(net().count("1379"), 2);
}

TEST_F(EuroCupWalk, AnOpenOfferBuysNothingAfterTheLadderHasEnded) {
  enter("club.euroCup.phase = 'ladder'");
  const std::string running = onServer("ask(1377, {})").toStyledString();
  for (const char* offer : {"xuepin", "exchange"}) {
    SCOPED_TRACE(offer);
    // Parsed afresh on each pass, since the pass before set matchStatus to 2. This answer leaves
    // the ladder five seconds; the ended one may be put in place only after the offer is open, or
    // the ladder would open on its result.
    Json::Value ladder = parseJson(running);
    ladder["remainingTime"] = 5;
    answerWith(1377, ladder.toStyledString());
    press("ladder");
    startClock();
    press(offer);
    ladder["matchStatus"] = 2;
    answerWith(1377, ladder.toStyledString());
    step(10);
    ASSERT_TRUE(has("winner"));
    press("ok");
    EXPECT_EQ(net().count("1380") + net().count("1379"), 0);
    press("back");
  }
}

TEST_F(EuroCupWalk, EachPhaseOpensItsButtonsOrSaysWhyTheyAreClosed) {
  // A null text marks a button that must be closed; otherwise the button can be tapped and answers
  // with that text. With match 3 and ladder 0 the ladder button works but shows maintip6.
  struct Case {
    int match, ladder, cheer, final;
    const char *button, *says;
  };
  const Case cases[] = {{0, 0, 1, 1, "ladder", nullptr},    {3, 0, 1, 1, "ladder", "maintip6"},
                        {4, 1, 1, 1, "ladder", "maintip7"}, {4, 2, 1, 1, "cheering", "maintip5"},
                        {1, 2, 1, 1, "finals", "maintip1"}, {2, 1, 1, 1, "preparation", "maintip4"}};
  goHome("");
  for (const Case& phase : cases) {
    answerWith(1400, formatted(R"({"matchStatus":%d,"ladderStatus":%d,"cheerStatus":%d,"finalStatus":%d})", phase.match,
                               phase.ladder, phase.cheer, phase.final));
    openScreen("CsEuroCupLayer");
    step(1);
    EXPECT_EQ(canTap(phase.button), phase.says != nullptr) << phase.button;
    if (phase.says) {
      press(phase.button);
      EXPECT_TRUE(shows(texts::cseurocup(phase.says))) << phase.says;
    }
    press("back");
    step(4);
  }
}

TEST_F(EuroCupWalk, TheFinalsOpenThePhaseOfTheTeams) {
  enter("");
  // Replaced after the hub is open, so the new phase is seen only once the return from the scorers
  // makes the hub ask again.
  answerWith(1400, R"({"finalStatus":2,"matchStatus":1,"ladderTeamStatus":2,"cheerStatus":0,"ladderStatus":2})");
  press("scorers");
  press("back");
  EXPECT_TRUE(has("preparation") && !has("ladder"));
  EXPECT_EQ(EuroCupData::getInstance()->getMatchStatus(), 1);
  press("race table");
  EXPECT_EQ(phone().count("showWebViewWithBrowser"), 1);
  net().answer("1433", R"({"code":200,"msg":"","data":{}})");
  press("race table");
  EXPECT_EQ(phone().count("showWebViewWithBrowser"), 1);
}

TEST_F(EuroCupWalk, TheTopScorersAreListedWithTheirClubs) {
  // The channel picks the letter after the name and sid the number: 101 and 7 give _A7, 4 and 7
  // give _S7, and without both the name stays bare. Rank 0 is shown as no rank.
  answerWith(1409, R"({"rankvo":{"rank":0,"teamName":"own","sid":7,"channel":101},"rankList":[
      {"rank":4,"teamName":"lions","sid":7,"channel":4,"playerId":10030101},{"rank":5,"teamName":"bears"}]})");
  show(make<CseuRankLayer>());
  step(0.5f);
  EXPECT_TRUE(shows("own_A7") && shows("lions_S7") && shows("bears") && shows(texts::match("cupranknone")));
  const auto* fourth = node("scorer 1")->find<TextView>("jinqiu");
  const auto* fifth = node("scorer 2")->find<TextView>("jinqiu");
  EXPECT_EQ(fourth->color(), colors::white);
  EXPECT_EQ(fifth->color(), colors::black);
}

TEST(EuroLadder, TheLaddersPageDependsOnThePhaseAndTheChosenCountry) {
  const struct {
    int status, country;
    CupLadderLayer::Page page;
  } cases[] = {{0, 4, CupLadderLayer::Select}, {1, 0, CupLadderLayer::Select}, {1, 4, CupLadderLayer::Running},
               {2, 0, CupLadderLayer::Result}, {3, 4, CupLadderLayer::NoPage}, {4, 4, CupLadderLayer::NoPage}};
  for (const auto& [status, country, page] : cases) {
    CupLadderVo ladder;
    ladder.setMatchStatus(status);
    ladder.setCountryId(country);
    EXPECT_EQ(CupLadderLayer::pageOf(ladder, kEuroLadder), page) << status << " " << country;
  }
  // Pairs of a place and its scroll value, -1 outside 1 to 50. The ends are held at 0 and 100, and
  // the values between fit (place - 5) * 2.5 cut to a whole number: 25 gives 50, and 40 gives
  // 87.5, so 87.
  expectScrolls(kEuroLadder, {{0, -1}, {1, 0}, {10, 0}, {11, 15}, {25, 50}, {40, 87}, {41, 100}, {50, 100}, {51, -1}});
  EXPECT_EQ(kEuroLadder.placeOf(5, {}), (Vec{164, 744}));
}

using EuroCupPops = GameTest;

TEST_F(EuroCupPops, BothButtonsOfTheQuestionBeforeAMatchLeadOn) {
  showHome();
  // Static, because the callback is a plain function pointer: a lambda turned into one by + can't
  // capture a local counter.
  static int matches = 0;
  const auto ask = [] {
    CsLadderCheckPop::show(
        "tired?", true, +[] { ++matches; });
  };
  ask();
  back();
  EXPECT_FALSE(shows("tired?"));
  EXPECT_EQ(matches, 0) << "the back key starts no match";
  ask();
  tapAt({5, 5});
  press("cancel");
  EXPECT_FALSE(shows("tired?"));
  EXPECT_EQ(matches, 1);
  ask();
  press("ok");
  EXPECT_TRUE(as<NewLineupLayer>(LayerController::getInstance()->getCurSubLayer()));
  EXPECT_EQ(matches, 1);
}

TEST_F(EuroCupPops, ASearchTakesAFewSecondsAndGivesUpAfterNine) {
  show(make<Layer>());
  Pop::show<CsLadderPop>();
  step(6.2f);
  EXPECT_EQ(posted("CsLadderPop"), 1);
  net().trouble("1382", TestNet::Trouble::Refused);
  Pop::show<CsLadderPop>();
  // The clock shows the second under way: at 8.5 it reads 9, and one second later the search is
  // over without a second post.
  step(8.5f);
  EXPECT_EQ(text("seconds"), "9");
  step(1);
  EXPECT_TRUE(shows(texts::cseurocup("ladder16")) && !has("seconds"));
  EXPECT_EQ(posted("CsLadderPop"), 1);
}

TEST_F(EuroCupPops, TwoQuickTapsThatGiveUpTheSearchReachNothingBehindIt) {
  struct Behind : Layer {
    void tapped() { ++taps; }
    int taps = 0;
  };
  auto* behind = show(make<Behind>());
  // This first search is opened only to measure a point outside its box. The button then goes to
  // that point, and the second search is opened last so that it lies on top.
  Pop* search = Pop::show<CsLadderPop>();
  step(1);
  const Vec corner{500, node("seconds")->parent()->box().y + 50};
  search->close();
  behind->add(GmControl::createButton("quding001_1t.png", "quding001_2t.png", {behind, &Behind::tapped}), corner);
  Pop::show<CsLadderPop>();
  step(1);
  tapAt(corner);
  tapAt(corner);
  EXPECT_FALSE(has("seconds"));
  EXPECT_EQ(behind->taps, 0);
  // After half a second the same tap gets through, which proves that the button was really under
  // the point.
  step(0.5f);
  tapAt(corner);
  EXPECT_EQ(behind->taps, 1);
}

using EuroCupResponses = ModelTest;

TEST_F(EuroCupResponses, AMissingListIsADataErrorAndAnEmptyOneIsNot) {
  const int diamonds = user().teamInfo.getDiamond();
  // Of two entries with rank 2 the later one is kept. The answer has no diamond member, so the
  // user's diamonds stay as they were instead of turning to 0.
  answerWith(1377, R"({"matchStatus":1,"countryList":[],"rankList":[{"rank":2,"uid":"a"},{"rank":2,"uid":"b"}]})");
  const auto info = carryOut(&CseuLadderModel::info);
  EXPECT_EQ(user().teamInfo.getDiamond(), diamonds);
  EXPECT_EQ(info->ladder.rankDic.at(2)->getUid(), "b");
  answerWith(1377, R"({"countryList":[{"id":3,"countryId":9}]})");
  EXPECT_EQ(ask(&CseuLadderModel::info)->getMsg(), "data error");
  answerWith(1424, "{}");
  EXPECT_EQ(carryOut(&CseuLadderModel::checkTili, true)->getPlayerStatus(), CseuLadderModel::Ready);
  answerWith(1409, R"({"rankvo":{"rank":3}})");
  EXPECT_EQ(ask(&CseuMainModel::getRankInfo)->getMsg(), "data error");
  // The lineup is keyed by position and takes tili from power; the absent number reads as -1.
  answerWith(1408, R"({"zhanli":70,"playerList":[{"playerId":10030101,"position":3,"power":80}]})");
  const auto lineup = carryOut(&CseuLineupModel::lineupSync);
  EXPECT_EQ(lineup->lineupDic.at(3)->getTili(), 80);
  EXPECT_EQ(lineup->lineupDic.at(3)->getNumber(), -1);
}

}  // namespace
