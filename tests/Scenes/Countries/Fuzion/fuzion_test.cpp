/*
 * Checks the knockout rooms of the cup: signing up, the wait between rooms, the stages with their
 * inspirations, and the pops and the bracket that show them. The walks use the whole screen, which
 * follows the responses to 1493 for the list of rooms and to 1494 for a single room; slow, refused
 * or lost responses test what happens when a poll and a tap cross. The later tests take single
 * parts: prices, button states, the bracket, the timed pops and the reading of responses.
 */
#include "Control/LayerController.h"
#include "Scenes/Countries/Fuzion/CsFuzionInfo.h"
#include "Scenes/Countries/Fuzion/CsFuzionMainLayer.h"
#include "Scenes/Countries/Fuzion/CsFuzionMatchLayer.h"
#include "Scenes/Countries/Fuzion/CsFuzionMatchView.h"
#include "Scenes/Countries/Fuzion/CsFuzionPops.h"
#include "Scenes/Countries/Fuzion/CsFuzionRoom.h"
#include "tests/Model/model_test.h"
#include "tests/Scenes/Countries/Shared/ladder_fixture.h"
#include "tests/driver/holdings.h"
#include "tests/driver/night.h"

namespace {

struct FuzionWalk : LadderWalk {
  void enter(const std::string& prepare) {
    enterHub("CsEuroCupLayer", prepare);
    press("championship");
  }
  void watchMatch() {  // the match begins without a tap
    for (const char* button : {"tiaoguo000", "jieshu000"}) {
      ASSERT_TRUE(waitFor(button, 60));
      press(button);
    }
    step(1);
  }
};

TEST_F(FuzionWalk, TheClubSignsUpWaitsPlaysAndSeesTheResult) {
  enter("");
  pressIn("room 1-0", "signUp");
  EXPECT_TRUE(shows(texts::cseurocup("fuzionTip3", 10, "5000" + texts::cseurocup("fuzionRoomText3"),
                                     texts::cseurocup("fuzionRoomName1"))));
  press("ok");
  EXPECT_EQ(sent("1426", "houseId"), "501");
  EXPECT_TRUE(shows(texts::cseurocup("fuzionMatch21")));
  picture("fuzion-waiting.png");
  // The room has three stages, each with a pause for inspirations and one match, so 1410 has gone
  // out once per stage. The free inspirations show 8 after the first is used.
  for (int stage = 1; stage <= 3; ++stage) {
    ASSERT_TRUE(waitFor("inspire", 60)) << stage;
    if (stage == 1) {
      press("inspire");
      EXPECT_EQ(text("free inspires"), texts::cseurocup("waitinfo4", 8));
    }
    watchMatch();
    EXPECT_EQ(net().count("1410"), stage);
  }
  ASSERT_TRUE(waitFor("winner", 40));
  picture("fuzion-winner.png");
  EXPECT_EQ(text("winner"), user().teamInfo.getTeamName());
  ASSERT_TRUE(waitFor("room 1-0", 60)) << "the room closes";
  step(1);
  EXPECT_TRUE(has("speed up"));
  pressIn("room 2-0", "signUp");
  // 30 minutes are three blocks of ten at 8 diamonds each, which makes 24.
  EXPECT_TRUE(shows(texts::cseurocup("fuzionTip2", 30, 24)));
  press("ok");
  EXPECT_EQ(net().count("1429"), 1);
  EXPECT_TRUE(shows(texts::cseurocup("fuzionRoomName2")) && has("ok")) << "the sign-up goes on";
  press("cancel");
  expectSameAfterNewLogin(*this);
}

TEST_F(FuzionWalk, AVictoryBringsFewerDiamondsThanASpeedUpCosts) {
  constexpr int kSpeedUp = 24;  // for the whole wait after a room
  const auto prize = [this](const char* room, const char* money) {
    return onServer(formatted("find(ask(1427).%sAwardList[1].propList, {id = %s}).num", room, money)).asInt();
  };
  // If a victory paid 24 diamonds or more, a club could pay its way from room to room at no cost.
  for (const char* room : {"melee", "fight", "top"}) EXPECT_LT(prize(room, "DIAMOND"), kSpeedUp) << room;
  // The room texts carry the amounts as fixed words, so a prize changed on the server has to be
  // changed there too.
  EXPECT_EQ(texts::cseurocup("fuzionRoomAward1"), formatted("%d欧元", prize("melee", "COIN")));
  EXPECT_EQ(texts::cseurocup("fuzionRoomAward2"), formatted("%d欧元", prize("fight", "COIN")));
  EXPECT_EQ(texts::cseurocup("fuzionRoomAward4"), formatted("%d钻石", prize("top", "DIAMOND")));
}

TEST_F(FuzionWalk, ARoomGoesOnAfterARefusedMatchOrPoll) {
  enter("");
  pressIn("room 1-0", "signUp");
  press("ok");
  ASSERT_TRUE(waitFor("inspire", 60));
  // The first 1410 is refused and the client sends a second one by itself, so this stage counts
  // two and the next one makes three.
  net().troubleOnce("1410", TestNet::Trouble::Refused);
  watchMatch();
  EXPECT_EQ(net().count("1410"), 2);
  net().troubleOnce("1494", TestNet::Trouble::Refused);
  ASSERT_TRUE(waitFor("inspire", 60));
  watchMatch();
  EXPECT_EQ(net().count("1410"), 3);
}

TEST_F(FuzionWalk, ATiredClubIsWarnedBeforeSigningUpAndAnEndedRoomCloses) {
  enter("club.euroCup.players = 2 extend(1493, function(data) data.bigMatchHouseRespVos[5].status = 4 end)");
  pressIn("room 1-0", "signUp");
  EXPECT_TRUE(shows(texts::cseurocup("ladder21")));
  // Declining the warning leads on to the ordinary question; declining that as well ends the
  // sign-up, and no 1426 is sent.
  press("cancel");
  EXPECT_TRUE(shows(texts::cseurocup("fuzionRoomName1")));
  press("cancel");
  EXPECT_EQ(net().count("1426"), 0);
  net().answer("1494", R"({"code":8341,"msg":"over"})");
  pressIn("room 4-0", "enter");
  EXPECT_EQ(text("seconds"), "10");
  step(12);
  EXPECT_TRUE(has("room 4-0") && !has("seconds"));
}

TEST_F(FuzionWalk, TheTopRoomOpensOnSundayEvening) {
  enter("");
  EXPECT_EQ(part<TextView>("room 4-0", "stage")->text(), "周日 20:00");
  setTime("2026-03-08 20:00:00");
  enter("");
  EXPECT_EQ(part<TextView>("room 4-0", "stage")->text(), texts::cseurocup("fuzionRoomStatus1") + "(7/8)");
  pressIn("room 4-0", "signUp");
  press("ok");
  EXPECT_EQ(sent("1426", "houseId"), "505");
  EXPECT_TRUE(shows(texts::cseurocup("fuzionMatch21")));
}

TEST_F(FuzionWalk, ARightRoomIsOpenInEverySecondTenMinutes) {
  // Status 1 is open and 2 is not, with the change falling exactly on the full ten minutes:
  // 10:09:59 is closed, 10:10:00 opens, 10:20:00 closes.
  for (const auto& [time, stage] : {std::pair("10:09:59", 2), {"10:10:00", 1}, {"10:20:00", 2}}) {
    setTime(formatted("2026-03-04 %s", time));
    EXPECT_EQ(onServer("ask(1493).bigMatchHouseRespVos[2].status"), stage) << time;
  }
}

// In the last second the server may still count the wait, and charge a whole block of ten minutes for it.
TEST_F(FuzionWalk, AWaitThatIsOverCannotBeSpedUp) {
  enter("club.fuzion.ready = now() + 5");
  EXPECT_TRUE(has("speed up"));
  startClock();
  step(5);
  EXPECT_FALSE(has("speed up"));
  EXPECT_EQ(net().count("1493"), 1);
  step(3);
  EXPECT_EQ(net().count("1493"), 2);
}

TEST_F(FuzionWalk, AMatchThatAPollRepeatsIsPlayedOnce) {
  goHome("");
  answerWith(1494, R"({"houseType":2,"matchGroupStatus":1,"isHouse":1,"matchId":10000011,"remainTime":9,
      "inspireCount":0,"inspireDiamond":20,"nextMatchGroup":3})");
  LayerController::getInstance()->pushSubLayer(make<CsFuzionMatchLayer>(501, 1));
  step(0.5f);
  watchMatch();
  step(20);
  EXPECT_EQ(net().count("1410"), 1);
  answerWith(1494, R"({"houseType":2,"isHouse":1,"remainTime":90,"inspireDiamond":20,"nextMatchGroup":3})");
  ASSERT_TRUE(waitFor("inspire", 30));
  press("inspire");
  EXPECT_TRUE(shows(texts::cseurocup("fuzionMatch18", 20)));
  // The prepared poll has told the client that an inspiration costs 20, but the server still keeps
  // its own count of free ones. Setting that to 0 makes both sides treat the tap as a purchase
  // before they are compared.
  onServer("merge(club.fuzion, {free = 0, inspired = {}})");
  press("ok");
  EXPECT_EQ(sent("1431", "matchGroup"), "3");
  expectSameAfterNewLogin(*this);
}

TEST_F(FuzionWalk, NoInspirationIsSoldAfterTheMatchesOfTheStageHaveBegun) {
  const auto tell = [&](int status) {
    answerWith(1494, formatted(R"({"houseType":2,"isHouse":1,"remainTime":6,"matchGroupStatus":%d,"inspireDiamond":20,
                                  "nextMatchGroup":3})",
                               status));
  };
  // With 0 the purchase is confirmed as soon as the question can be tapped, and 1431 goes out.
  // With 28 a poll has reported the start of the matches by then, and the tap must send nothing.
  // The loop below also waits, up to 60 seconds, until ok can be tapped.
  for (const int seconds : {0, 28}) {
    goHome("club.fuzion.free = 0");
    tell(0);
    LayerController::getInstance()->pushSubLayer(make<CsFuzionMatchLayer>(501, 1));
    step(0.5f);
    startClock();
    press("inspire");
    tell(1);
    // Clears the requests counted so far, so that the count below belongs to this round alone.
    net().forget();
    // Other pops are in front of it.
    for (int second = 0; second < seconds || (second < 60 && !canTap("ok")); ++second) step(1);
    press("ok");
    EXPECT_EQ(net().count("1431"), seconds == 0) << seconds;
  }
}

TEST_F(FuzionWalk, APollSentBeforeTheLastFreeInspirationOffersNoOtherFreeOne) {
  const auto tell = [&](int free) {
    answerWith(1494, formatted(R"({"houseType":2,"isHouse":1,"remainTime":90,"inspireCount":%d,"inspireDiamond":20,
                                  "nextMatchGroup":3})",
                               free));
  };
  for (const auto trouble : {TestNet::Trouble::None, TestNet::Trouble::Lost}) {
    goHome("club.fuzion.free = 1");
    tell(1);
    LayerController::getInstance()->pushSubLayer(make<CsFuzionMatchLayer>(501, 1));
    step(0.5f);
    // A poll that goes out now is answered late and still reports one free inspiration, although
    // the tap below has used it up. The screen must not go by it: the next tap has to ask for 20
    // diamonds. In the second round the response to the tap is lost too.
    net().setSlow("1494", 600);
    step(7.7f);
    net().setSlow("1494", 0);
    tell(0);
    net().troubleOnce("1431", trouble);
    press("inspire");
    step(10);
    press("inspire");
    EXPECT_TRUE(shows(texts::cseurocup("fuzionMatch18", 20)));
  }
  EXPECT_EQ(net().count("1431"), 2);
}

TEST_F(FuzionWalk, APollSentBeforeAWaitWasCutShortDoesNotBringItBack) {
  for (const auto trouble : {TestNet::Trouble::None, TestNet::Trouble::Lost}) {
    enter("club.fuzion.ready = now() + 1500");
    // As with the inspirations, a slow poll from before the payment arrives late and still reports
    // the wait that has just been bought off.
    net().setSlow("1493", 600);
    step(20);
    net().setSlow("1493", 0);
    net().troubleOnce("1429", trouble);
    press("speed up");
    press("ok");
    step(10);
    EXPECT_FALSE(has("speed up"));
  }
}

TEST(FuzionRooms, WaitingIsBoughtInBlocksOfTenMinutes) {
  // Each block begun counts in full at 8 diamonds: 600 seconds are one block, 601 are two, so 20
  // minutes for 16.
  for (const auto& [seconds, minutes, diamonds] : {std::tuple(1, 10, 8), {600, 10, 8}, {601, 20, 16}, {0, 0, 0}}) {
    const auto speedUp = CsFuzionMainLayer::speedUpFor(seconds);
    EXPECT_EQ(std::pair(speedUp.minutes, speedUp.diamonds), std::pair(minutes, diamonds)) << seconds;
  }
  // From 10000 on the number is given in units of 10000, without trailing zeros: 12345 becomes
  // 1.23W and 150000 becomes 15W, while 9999 stays as it is.
  for (const auto& [number, text] :
       {std::pair(9999, "9999"), {10000, "1W"}, {150000, "15W"}, {12345, "1.23W"}, {5, "5"}})
    EXPECT_EQ(CsFuzionRoom::shortNumber(number), text);
}

TEST(FuzionRooms, TheButtonsOfARoomDependOnItsStateAndTheClubs) {
  using Look = CsFuzionRoom::Look;
  // A look lists the sign-up button, the enter button, the text of the stage, and the flags counts
  // and orange. A signed-up club, user 1, can enter in status 1 and 2; kind 4 lets others enter in
  // status 2 as well. An unknown status such as 9 looks like status 0, even for a signed-up club.
  const struct {
    int kind, status, user;
    Look look;
  } cases[] = {{1, 0, 0, {Look::Dimmed, Look::Hidden, "fuzionRoomStatus0", false, false}},
               {4, 0, 0, {Look::Dimmed, Look::Hidden, nullptr, false, true}},
               {1, 1, 1, {Look::Hidden, Look::Active, "fuzionRoomStatus4", true, true}},
               {1, 1, 0, {Look::Active, Look::Hidden, "fuzionRoomStatus1", true, true}},
               {1, 1, 2, {Look::Dimmed, Look::Hidden, "fuzionRoomStatus1", true, true}},
               {2, 2, 1, {Look::Hidden, Look::Active, "fuzionRoomStatus5", false, true}},
               {2, 2, 0, {Look::Dimmed, Look::Hidden, "fuzionRoomStatus2", false, false}},
               {4, 2, 0, {Look::Dimmed, Look::Active, "fuzionRoomStatus2", false, false}},
               {1, 3, 1, {Look::Hidden, Look::Hidden, "fuzionRoomStatus3", false, false}},
               {1, 4, 0, {Look::Dimmed, Look::Hidden, "fuzionRoomStatus6", false, true}},
               {1, 9, 1, {Look::Dimmed, Look::Hidden, "fuzionRoomStatus0", false, false}}};
  for (const auto& [kind, status, userStatus, look] : cases) {
    FuzionRoomVo room;
    room.setStatus(status);
    room.setUserStatus(userStatus);
    room.setOpenTime("8 pm");
    const Look is = CsFuzionRoom::lookOf(kind, room);
    EXPECT_EQ(std::string(is.stage ? is.stage : ""), look.stage ? look.stage : "") << kind << " " << status;
    EXPECT_EQ(std::tuple(is.signUp, is.enter, is.counts, is.orange),
              std::tuple(look.signUp, look.enter, look.counts, look.orange))
        << kind << " " << status << " " << userStatus;
  }
}

using FuzionParts = GameTest;

TEST_F(FuzionParts, ABracketMarksTheWinnerOfAByeAndNoneForADraw) {
  Dictionary<CseuMatchVo> half, last;
  CseuMatchVo& bye = half.need(1);
  // The visitor's uid and the match id of -1 make this a bye. The home club goes on with 3:0
  // although no score of a visitor was set.
  bye.setHomeName("lions"), bye.setHomeUid(user().getUid()), bye.setVisitingUid("-1"), bye.setMatchId(-1),
      bye.setHomeScore(3);
  // This entry appears as match 7; with no scores set it is level and names no winner.
  last.need(1).setMatchId(5);
  const auto screen = make<WidgetLayer>();
  screen->add(make<CsFuzionMatchView>(), 320, 480)->updateData(half, {}, last);
  show(screen);
  EXPECT_TRUE(shows("lions") && shows("3:0") && has("home goes on") && !has("visiting goes on"));
  EXPECT_EQ(node("match 1")->find<TextView>("home")->color(), (Color{255, 168, 0})) << "the club itself";
  EXPECT_EQ(node("match 7")->find<TextView>("winner")->text(), "");
}

TEST_F(FuzionParts, TheNewsOfARoomShowEachSecondOfTheCountdownOnce) {
  const auto screen = make<WidgetLayer>();
  auto* news = screen->add(make<CsFuzionWaitInfo>(), 320, 480);
  show(screen);
  Dictionary<CseuWaitVo> before, now;
  for (int place = 1; place <= 2; ++place) now.need(place).setTeamName(formatted("club %d", place));
  news->updateInfo(before, now);
  // Two clubs are new against the empty dictionary and give two entries; the same list again gives
  // none. The 1 passed in after 1.1 seconds repeats what the local countdown has reached, so 2, 1
  // and 0 appear once each.
  news->updateInfo(now, now);
  news->updateTime(2);
  step(1.1f);
  news->updateTime(1);
  step(2.2f);
  const auto* list = node<ListView>("news");
  EXPECT_EQ(list->count(), 2 + 1 + 3);
  EXPECT_EQ(posted("CsFuzionMatchPop"), 1);
}

TEST_F(FuzionParts, TheEntryPopStaysUntilItIsClosed) {
  show(make<Layer>());
  Pop::show<CsFuzionEntryPop>();
  step(16);
  EXPECT_EQ(text("message"), texts::cseurocup("entryPop6"));
  step(10);
  EXPECT_EQ(posted("CsFuzionEntryPop"), 1);
  EXPECT_TRUE(has("message"));
}

TEST_F(FuzionParts, APauseCountsDownAndClosesAndARunningStageReportsItsEndOnce) {
  show(make<Layer>());
  Pop::show<CsFuzionMatchPop>(2, CsFuzionMatchPop::Waiting);
  EXPECT_TRUE(shows(texts::cseurocup("fuzionMatch9")));
  step(2.1f);
  EXPECT_EQ(text("seconds"), "0");
  step(1);
  EXPECT_FALSE(has("seconds"));
  EXPECT_EQ(posted("CsFuzionMatchPop"), 1);

  // While a stage plays, the seconds count up from 1 instead of down and stop at 30, where the end
  // is reported; 28.1 seconds are not yet enough. CsFuzionMatchPop stays at the one post of the
  // pause above.
  Pop::show<CsFuzionMatchPop>(0, CsFuzionMatchPop::Playing);
  EXPECT_TRUE(shows(texts::cseurocup("fuzionMatch22")));
  EXPECT_EQ(text("seconds"), "1");
  step(28.1f);
  EXPECT_EQ(posted("CsFuzionMatchLayerWait"), 0);
  step(5);
  EXPECT_EQ(text("seconds"), "30");
  EXPECT_EQ(posted("CsFuzionMatchLayerWait"), 1);
  EXPECT_EQ(posted("CsFuzionMatchPop"), 1);
}

using FuzionResponses = ModelTest;

TEST_F(FuzionResponses, SigningUpChangesOnlyTheCurrencyThatItWasPaidWith) {
  const long long coins = user().teamInfo.getCoin();
  answerWith(1426, R"({"tili":33,"propId":714,"propNum":77})");
  carryOut(&CsFuzionModel::fuzionBaoming, 501);
  EXPECT_EQ(std::pair(user().teamInfo.getTili(), user().teamInfo.getDiamond()), std::pair(33, 77));
  // Under propId 714 the 77 became the diamonds; under 760 the 5 must not end up in the coins.
  answerWith(1426, R"({"tili":32,"propId":760,"propNum":5})");
  carryOut(&CsFuzionModel::fuzionBaoming, 501);
  EXPECT_EQ(user().teamInfo.getCoin(), coins);
  answerWith(1427, R"({"meleeAwardList":[{"topRank":1}],"fightAwardList":[],"beyondAwardList":[]})");
  const auto awards = ask(&CsFuzionModel::getFuzionAwardList);
  EXPECT_EQ(awards->getMsg(), "data error");
  EXPECT_TRUE(awards->awardDic.empty());
  // The numbering has a gap at 2, and matchvo3 behind it is not taken over.
  answerWith(1494, R"({"matchvoOne":{"matchvo1":{"homeName":"a"},"matchvo3":{"homeName":"b"}}})");
  EXPECT_EQ(carryOut(&CsFuzionModel::enterRoom, 501, false)->house.matchOneDic.keys(), std::vector<long long>{1});
}

}  // namespace
