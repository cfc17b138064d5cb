/*
 * Checks the grounds: collecting coins, upgrading and entering buildings, reading the news, and
 * the lesson that leads a newcomer there. A test on the Grounds fixture typically calls arrive()
 * with the state it wants, reaches a building by visit() or beginUpgrade(), and compares the
 * screen, the client's team data and the requests sent. net() holds, refuses or loses answers,
 * while passOnServer() lets hours pass at once. The rules for the bubble and the price are checked
 * without a screen, and GroundsLesson starts from the login instead.
 */
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Scenes/Clans/Society/SocietyLayer.h"
#include "Scenes/Common/Tutorial/NewbieHelper.h"
#include "Scenes/Grounds/Honour/CommonHonourLayer.h"
#include "Scenes/Grounds/Stadium/StadiumSceneModify.h"
#include "Scenes/Grounds/Stadium/StadiumSite.h"
#include "Scenes/Grounds/Stadium/StadiumTexts.h"
#include "Scenes/Staff/Coach/StadiumCoachLayer.h"
#include "Scenes/Staff/Teens/TeensLayer.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "tests/Scenes/Grounds/Stadium/grounds_fixture.h"
#include "tests/Scenes/Start/Login/road.h"

namespace {

class Grounds : public GroundsTest {
 protected:
  // The building's panel stays open afterwards, so callers that go on to another building press
  // close first.
  void beginUpgrade(const std::string& building) {
    visit(building);
    press("shengji");
    press("upgrade");
  }
  // Moves the ends of all works back on the server and the client's clock forward by the same
  // time. With only one of the two, client and server would disagree on whether a work has ended.
  // The step gives the screen time to notice.
  void passOnServer(int seconds) {
    onServer(formatted("for name, at in pairs(club.grounds.ends) do club.grounds.ends[name] = at - %d end", seconds));
    SchedulerUtil::getInstance()->serverTime += seconds;
    step(1.5f);
  }
  // The works on the infirmary end, but the request for its new level is refused.
  void endWorksUnseen() {
    arrive();
    beginUpgrade("infirmary");
    press("close");
    // Only one refusal is planned, so the next request for the level succeeds, whether the client
    // repeats it by itself or a tap causes it. It has to be set before the time passes, since the
    // end of the work sends the request.
    net().troubleOnce("1231", TestNet::Trouble::Refused);
    passOnServer(64 * 60);
    step(3);
    EXPECT_EQ(text("infirmary level"), "3");
  }
};

TEST_F(Grounds, CoinsAreCollectedAndTheButtonRestsUntilTheNextTick) {
  arrive();
  const long long before = team().getCoin();
  EXPECT_EQ(node<ImageView>("coin bubble")->pictureName(), "sd_msg1.png");
  // While the first answer is held back, a second touch ends on the stadium. It must neither
  // collect again nor fall through to 1168, which would finish an upgrade of the stadium.
  net().hold();
  tap("stadium");
  node<Widget>("stadium")->sendTouch(TouchEvent::Ended);
  net().release();
  step(0.5f);
  EXPECT_EQ(net().count("1166"), 1);
  EXPECT_EQ(net().count("1168"), 0);
  EXPECT_NEAR(team().getCoin() - before, 1.055 * 120 * 320, 30) << "two hours at 320 a minute, 5.5 % more by a clerk";
  EXPECT_EQ(text("gain"), formatted("+%lld", team().getCoin() - before));
  EXPECT_FALSE(has("coin bubble"));
  step(2.5f);
  EXPECT_EQ(text("ouyuan"), std::to_string(onServer("club.coin").asInt64()));
  press("stadium");
  EXPECT_FALSE(canTap("lingqu"));
  step(30);
  // Covers and uncovers the grounds once, because the button for collecting must still work after
  // another layer was open.
  LayerController::getInstance()->pushSubLayer(make<Layer>());
  LayerController::getInstance()->popSubLayer();
  step(0.5f);
  press("lingqu");
  EXPECT_EQ(net().count("1166"), 2);
}

TEST_F(Grounds, NoConstructionIsOfferedBeforeTheBuildingsHaveBeenLoaded) {
  openHome();
  // The refusal has to be in place before the grounds ask for their buildings, so this test does
  // not use arrive(), which opens them at once.
  net().trouble("1165", TestNet::Trouble::Refused);
  press("StadiumSceneModify");
  visit("stadium");
  EXPECT_FALSE(has("jianzao"));
}

TEST_F(Grounds, EachBuildingIsUpgradedFinishedForDiamondsAndCancelled) {
  // Each row gives the requests that start and finish an upgrade and the level before it. The
  // stadium goes from 8 to 9, then starts on 10, and stays at 9 because that second upgrade is
  // cancelled. No work is thus left running when the next building has its turn.
  const struct {
    Building building;
    const char *upgrade, *finish;
    int level;
    bool asks;  // more than 200 diamonds
  } cases[] = {{Building::Stadium, "1167", "1168", 8, true},    {Building::CoachHall, "1203", "1204", 9, true},
               {Building::Infirmary, "1232", "1233", 3, false}, {Building::Advertising, "1789", "1790", 2, false},
               {Building::FanShop, "1872", "1873", 5, false},   {Building::Office, "1924", "1925", 7, true}};
  // With coins collected just now, a tap on the stadium opens its buttons instead of collecting.
  // The last two amounts are the fans that the advertising centre and the fan shop require.
  arrive(
      "club.coin = 90000000 club.diamond = 9000 club.grounds.collected = now() club.grounds.office = 7 "
      "club.bag[1030], club.fanShop.fans = 9000, 20000");
  for (const auto& [building, upgrade, finish, level, asks] : cases) {
    const BuildingKind& kind = kindOf(building);
    const std::string name = kind.name;
    SCOPED_TRACE(name);
    const long long coins = team().getCoin();
    beginUpgrade(name);
    EXPECT_EQ(net().count(upgrade), 1);
    EXPECT_EQ(team().getCoin(), coins - kind.level(level + 1).coins);
    EXPECT_TRUE(has(name + " scaffold"));
    // Right after the start the price is the full time of the work, at one diamond a minute.
    EXPECT_EQ(text("price"), texts::stadium("needzuanshi", kind.level(level + 1).minutes));
    press("finish");
    // An expensive finish only opens a question at first, so its request may not have been sent
    // yet; a cheap one is sent at once.
    EXPECT_EQ(net().count(finish), !asks);
    if (asks) press(kind.asksOnSmallBoard ? "quding001_1t" : "ok");
    EXPECT_EQ(team().getDiamond(), onServer("club.diamond").asInt());
    EXPECT_EQ(team().*kind.teamLevel, level + 1);
    EXPECT_EQ(text(name + " level"), std::to_string(level + 1));
    EXPECT_EQ(text("next level"), formatted("Lv%d", level + 2));
    EXPECT_FALSE(has(name + " scaffold"));

    press("upgrade");
    press("close");
    // The entry filedtime must exist while a work is running and go when it is cancelled, as
    // checked below.
    EXPECT_TRUE(TipUtil::getInstance()->hasKey("filedtime"));
    press(name);
    step(2);
    press("quxiao");
    press("ok");
    // All buildings share request 1230, so its type has to name the one whose work is cancelled.
    EXPECT_EQ(net().last("1230")["type"], std::to_string(static_cast<int>(building)));
    EXPECT_FALSE(has(name + " scaffold"));
    EXPECT_FALSE(TipUtil::getInstance()->hasKey("filedtime"));
    EXPECT_EQ(text(name + " level"), std::to_string(level + 1));
  }
}

TEST_F(Grounds, AnUpgradeNeedsTheFansThatItsPanelNames) {
  for (const char* building : {"advertising centre", "fan shop"}) {
    // Both amounts lie just under what is needed: 1900 is refused here, while 2000 is enough for
    // the advertising centre below.
    arrive("club.coin = 90000000 club.bag[1030], club.fanShop.fans = 1900, 9900");
    beginUpgrade(building);
    EXPECT_TRUE(shows("球迷不足"));
    EXPECT_FALSE(has(building + std::string(" scaffold")));
  }
  arrive("club.coin = 90000000 club.bag[1030] = 2000");
  beginUpgrade("advertising centre");
  EXPECT_TRUE(has("advertising centre scaffold"));
}

TEST_F(Grounds, TheStadiumEarnsFromTheEndOfItsUpgradeAlsoWhileThePlayerIsAway) {
  // The work ended three hours ago while nobody was logged in, so level 3 has been earning for 180
  // minutes although the stored level is still 2. Only a lower limit is checked, because coins
  // from before the end may come on top.
  onServer("club.grounds.stadium, club.grounds.ends.stadium = 2, now() - 3 * HOUR");
  EXPECT_GE(onServer("tonumber(ask(1166).coin)").asInt(),
            3 * onServer("60 * row('common_field', {level = 3, club_id = club.club}).produce_coin").asInt());
}

TEST_F(Grounds, AConstructionIsShownEvenIfTheResponseToItsStartWasLost) {
  for (const auto& [building, order] : {std::pair("infirmary", "1232"), {"fan shop", "1872"}}) {
    arrive();
    // Unlike a refused order, a lost one was carried out by the server, so the client has to find
    // out about the work by itself.
    net().troubleOnce(order, TestNet::Trouble::Lost);
    beginUpgrade(building);
    step(2);
    EXPECT_TRUE(has(building + std::string(" scaffold")));
  }
}

TEST_F(Grounds, TheRedDotForConstructionFollowsWhatIsStillBeingBuilt) {
  const auto counted = [] { return TipUtil::getInstance()->hasKey("filedtime"); };
  arrive("club.diamond = 9000");
  beginUpgrade("infirmary");
  press("finish");
  EXPECT_FALSE(counted()) << "finished for diamonds";
  press("close");
  const auto left = [] {
    long long seconds = 0;
    TipUtil::getInstance()->getLeftTime("filedtime", seconds);
    return seconds;
  };
  beginUpgrade("infirmary");
  press("close");
  // The entry holds the time to the earliest end, so the longer work on the fan shop must not push
  // it back.
  const long long first = left();
  beginUpgrade("fan shop");
  press("close");
  EXPECT_LE(left(), first) << "the fan shop takes longer";
  press("back");
  press("StadiumSceneModify");
  EXPECT_TRUE(counted()) << "both constructions are loaded from the server";
  passOnServer(48 * 3600);
  step(3);
  EXPECT_FALSE(has("fan shop scaffold"));
  EXPECT_FALSE(counted()) << "the player has seen both constructions end";
}

TEST_F(Grounds, AQuickSecondTapOnUpgradeDoesNotPayToFinishIt) {
  arrive();
  visit("infirmary");
  press("shengji");
  // The finish button appears where upgrade was, so a point is tapped and not a name. The answer
  // is held for 0.6 seconds to show that the pause counts from the change of the button and not
  // from the first tap: a tap 0.1 seconds after the change does nothing, one a second later sends
  // 1233.
  const Vec place = seen::area(*node("upgrade")).middle();
  net().hold();
  tapAt(place);
  step(0.6f);
  net().release();
  step(0.1f);
  EXPECT_TRUE(has("finish"));
  tapAt(place);
  EXPECT_EQ(net().count("1233"), 0);
  step(1);
  tapAt(place);
  EXPECT_EQ(net().count("1233"), 1);
}

TEST_F(Grounds, AHastySecondTapOnABuildingLeavesItsButtonsOpen) {
  arrive();
  const Vec place = seen::area(*node("fan shop")).middle();
  tapAt(place);
  step(0.2f);
  // A tap on an open building closes its buttons, as the last press shows, but one that comes 0.2
  // seconds after the first has to be ignored.
  tapAt(place);
  step(0.4f);
  EXPECT_TRUE(has("jinru"));
  press("fan shop");
  EXPECT_FALSE(has("jinru"));
}

TEST_F(Grounds, AfterALostResponseTheUpgradeIsShownAndNotOfferedAgain) {
  arrive();
  net().troubleOnce("1232", TestNet::Trouble::Lost);
  beginUpgrade("infirmary");
  // The panel was not closed, so it has to learn of the work by itself and take back its offer.
  step(3);
  EXPECT_FALSE(has("upgrade"));
  EXPECT_TRUE(has("infirmary scaffold"));
}

TEST_F(Grounds, AConstructionFollowsTheServersClockAndItsEndUnlocksOtherBuildings) {
  arrive("club.grounds.stadium = 2 club.grounds.office = 0 club.grounds.collected = now()");
  EXPECT_TRUE(has("office lock"));
  beginUpgrade("stadium");  // takes 54 minutes
  press("close");
  passOnServer(27 * 60);
  // 27 of the 54 minutes have passed. The text is compared without its last digit, because the
  // steps of the test use up a few seconds of the remaining 27 minutes.
  EXPECT_NEAR(node<LoadingBar>("stadium bar")->percent(), 50, 0.5);
  EXPECT_TRUE(text("stadium time").starts_with("0天 00:26:5")) << text("stadium time");
  // Earlier requests are dropped from the count, so the 1 below means that the end of the work
  // loads the buildings exactly once. That load brings level 3, which opens the office for
  // construction.
  net().forget();
  passOnServer(27 * 60);
  step(3);
  EXPECT_EQ(net().count("1165"), 1);
  EXPECT_EQ(text("stadium level"), "3");
  EXPECT_TRUE(has("office offer"));
}

TEST_F(Grounds, TheStateAtTheEndOfAConstructionComesFromTheServer) {
  arrive();
  beginUpgrade("infirmary");
  // The client expects the end, but the server says that the work goes on for another 90 seconds.
  // These round up to two minutes and so to two diamonds.
  net().answer("1231", R"({"code":200,"data":{"status":1,"level":3,"levelTime":90}})");
  passOnServer(64 * 60);
  EXPECT_EQ(text("price"), texts::stadium("needzuanshi", 2)) << "the server's rest, not the whole time again";
  press("close");

  net().trouble("1231", TestNet::Trouble::Refused);
  passOnServer(90);
  step(3);
  EXPECT_EQ(net().count("1231"), 2);
  visit("infirmary");
  // The rest has run out, so the work must not be offered for viewing any more, even though its
  // new level is still unknown.
  EXPECT_FALSE(has("chakan"));

  net().trouble("1231", TestNet::Trouble::None);
  // Counting up from 3 would give 4, so a 5 on the label can only come from this answer.
  net().answer("1231", R"({"code":200,"data":{"status":0,"level":5}})");
  visit("coach hall");
  press("jinru");
  EXPECT_TRUE(as<StadiumCoachLayer>(LayerController::getInstance()->getCurLayer()));
  press("back");
  step(1.5f);
  EXPECT_EQ(text("infirmary level"), "5");
  EXPECT_EQ(net().count("1165"), 1) << "the return sends no other request";
}

TEST_F(Grounds, TheEndOfAConstructionIsLoadedAgainAfterARefusal) {
  endWorksUnseen();
  // Nothing is touched during these seconds; the client has to repeat the request on its own.
  step(10);
  EXPECT_EQ(text("infirmary level"), "4");
}

TEST_F(Grounds, ATapOnABuildingLoadsTheEndOfItsConstructionAfterARefusal) {
  endWorksUnseen();
  // The first tap is spent on loading the new level, and only the second opens the building's
  // buttons.
  press("infirmary");
  EXPECT_EQ(text("infirmary level"), "4");
  EXPECT_FALSE(has("infirmary scaffold"));
  press("infirmary");
  EXPECT_TRUE(has("jinru"));
}

TEST_F(Grounds, RefusedOrdersChangeNothingOnTheGrounds) {
  arrive("club.coin = 5 club.diamond = 5 club.grounds.office = 8 club.grounds.ends.infirmary = now() + HOUR");
  beginUpgrade("office");
  EXPECT_TRUE(shows(texts::stadium("noopen3", 9)));
  // The client checks this condition itself, so no request goes out. The orders after it fail for
  // want of coins or diamonds, and cancelling must leave both the buildings and the amounts as
  // they were.
  EXPECT_EQ(net().count("1924"), 0);
  press("close");
  beginUpgrade("coach hall");
  press("cancel");
  EXPECT_TRUE(canTap("upgrade"));
  press("close");
  visit("infirmary");
  press("chakan");
  press("finish");
  press("cancel");
  press("close");
  net().trouble("1166", TestNet::Trouble::Refused);
  visit("stadium");
  EXPECT_TRUE(has("coin bubble"));
  EXPECT_FALSE(has("coach hall scaffold"));
  EXPECT_TRUE(has("infirmary scaffold"));
  EXPECT_EQ(team().getCoin(), 5);
  EXPECT_EQ(team().getDiamond(), 5);

  press("back");
  // An answer without data must not overwrite the levels already known with zeros.
  net().trouble("1165", TestNet::Trouble::EmptyData);
  press("StadiumSceneModify");
  EXPECT_EQ(team().getCoachHallLevel(), 9);
}

TEST_F(Grounds, BuildingsCanBeEnteredOnlyWhenTheServerAllowsIt) {
  arrive();
  net().trouble("1301", TestNet::Trouble::Refused);
  // The types are the server's numbers for the buildings and are sent as text. Each refusal has to
  // leave the player on the grounds, from where the next building is tried.
  const std::pair<const char*, const char*> kinds[] = {
      {"office", "1"}, {"infirmary", "2"}, {"fan shop", "4"}, {"advertising centre", "5"}};
  for (const auto& [building, type] : kinds) {
    visit(building);
    press("jinru");
    EXPECT_EQ(net().last("1301")["type"], type);
    EXPECT_TRUE(has("grounds"));
  }
  // The fan shop depends on the level of the advertising centre: at level 1 a tap only explains
  // this and shows no buttons.
  arrive("club.grounds.advertising = 1");
  visit("fan shop");
  EXPECT_TRUE(shows(texts::ballfanStore("shop_on_open")));
  EXPECT_FALSE(has("jinru"));
}

TEST_F(Grounds, FinishedCardsAreCollectedBeforeABuildingOpens) {
  arrive("club.facilities.centres[1].made = 4", Account::Veteran);
  visit("infirmary");
  EXPECT_EQ(text("gain"), "+3");
  // The tap that collects the cards is used up by that and must not open the buttons as well.
  EXPECT_FALSE(has("infirmary badge") || has("jinru"));
  step(2);
  EXPECT_EQ(node<ImageView>("training badge")->pictureName(), "tasktip4.png");
  visit("club");
  EXPECT_EQ(text("gain"), "+4");
  AuditUtil::getInstance()->setAuditFlag(1);
  press("club");
  EXPECT_TRUE(shows(texts::stadium("teensnotopen")));
  // AuditUtil is a single shared instance, so the flag stays set until it is put back, and the
  // club would remain closed for the press below.
  AuditUtil::getInstance()->setAuditFlag(0);
  press("club");
  EXPECT_TRUE(has("fitness"));
}

TEST_F(Grounds, TheHousesLeadToTheirScreensAndBack) {
  arrive("", Account::Veteran);
  const int groundsZ = LayerController::getInstance()->getCurLayer()->z();
  const auto opens = [this](const char* house) {
    visit(house);
    return LayerController::getInstance()->getCurLayer();
  };
  Layer* society = opens("society");
  EXPECT_TRUE(as<SocietyLayer>(society));
  EXPECT_EQ(society->z(), groundsZ);
  press("back");
  EXPECT_TRUE(as<CommonHonourLayer>(opens("honour")));
  press("back");
  EXPECT_TRUE(as<TeensLayer>(opens("teens")));
  press("back");
  EXPECT_TRUE(has("grounds"));
  // One load in all: coming back from the three houses uses the buildings that are already known.
  EXPECT_EQ(net().count("1165"), 1);
}

TEST_F(Grounds, TheBuildingsCanBeEnteredWhileTheClubsNewsFailToLoad) {
  net().trouble("1367", TestNet::Trouble::Lost);
  arrive("", Account::Veteran);
  visit("society");
  EXPECT_TRUE(as<SocietyLayer>(LayerController::getInstance()->getCurLayer()));
}

TEST_F(Grounds, BelowTheirLevelTheGroundsAreClosedAndLoadNothing) {
  // One level below the 28 at which GroundsLesson is led to the grounds.
  arrive("club.level = 27");
  EXPECT_EQ(net().count("1165"), 0);
  press("stadium");
  EXPECT_TRUE(has("stadium lock"));
  EXPECT_FALSE(has("jianzao"));
  for (const std::string house : {"society", "honour", "club", "teens"}) {
    visit(house);
    // The key of each text is the house's name followed by "open", as in "societyopen", so a new
    // house in this list needs a text of that form.
    EXPECT_TRUE(shows(texts::stadium((house + "open").c_str()))) << house;
  }
}

TEST_F(Grounds, ALikeBringsItsRewardOnce) {
  arrive();
  const long long coins = team().getCoin();
  press("news");
  tap(node("news 1")->find("praiseBt"));
  step(3);
  EXPECT_EQ(net().last("1369")["id"], "1002");
  EXPECT_EQ(team().getCoin(), coins + 2000);
  press("ok");
  step(1);
  EXPECT_EQ(text("likes left"), texts::stadium("newscount", 2));
  EXPECT_EQ(node("news 1")->find("praiseLabel")->shownText(), "139");
  EXPECT_FALSE(node("news 1")->find<Widget>("praiseBt")->isTouchable());
  // A second like, for another piece of news, shows that the first has locked only its own button.
  pressIn("head news", "praiseBt");
  EXPECT_EQ(node("head news")->find("praiseLabel")->shownText(), "650");
  press("ok");
  scrollTo("news 6", "news list");
  EXPECT_FALSE(node("news 6")->find("praiseBt")->isVisible()) << "its id is below 1000";
  press("back");
  // Both likes count, at 2000 coins each, and the total outside the news has to include them.
  EXPECT_EQ(text("ouyuan"), std::to_string(coins + 4000));
}

TEST(GroundsRules, TheCoinBubbleAndThePriceToFinishFollowTheTime) {
  StadiumVo level;
  // At 10 coins a minute, 3605 seconds make 600.8, just short of the limit of 601, and 3606
  // seconds reach it, which changes the picture. After 3599 seconds there is no bubble yet.
  level.setProduceCoin(10);
  level.setMaxCoin(601);
  EXPECT_STREQ(StadiumSite::bubbleAfter(level, 3599), nullptr);
  EXPECT_STREQ(StadiumSite::bubbleAfter(level, 3605), "sd_msg1.png");
  EXPECT_STREQ(StadiumSite::bubbleAfter(level, 3606), "sd_msg2.png");
  // Each minute begun costs 3: 120 seconds are two minutes and cost 6, one second more makes it 9,
  // and 90061 seconds count as 1502 minutes, 4506.
  const std::pair<long long, long long> prices[] = {{1, 3}, {120, 6}, {121, 9}, {90061, 4506}};
  for (const auto& [seconds, price] : prices) EXPECT_EQ(BuildingPop::finishPrice(3, seconds), price) << seconds;
}

class GroundsLesson : public Road {
 protected:
  // Plays the lesson as a newcomer would, tapping where the hand points, or a fixed place while a
  // speech is shown, until the help step moves from 21 to 22. The club is prepared before the
  // login, which loads it.
  void follow() {
    onServer("club.level = 28 club.step = 21 club.grounds.stadium = 0");
    toLogin();
    enter();
    expectHome();
    step(2);
    // Twelve hints are the limit, so a lesson that hangs ends the loop and fails at the check of
    // the step below.
    for (int hints = 0; hints < 12 && user().getHelpStep() == 21; ++hints) {
      ASSERT_TRUE(has("speech") || has("here")) << "at stage " << NewbieHelper::getInstance()->getSubHelpStep();
      const Vec ring = has("speech") ? Vec{320, 200} : NewbieHelper::middleOf(*node("here"));
      // If the hand missed the button, the tap that follows it would miss as well and the lesson
      // could not go on.
      if (has("build") && has("here")) EXPECT_TRUE(node("build")->contains(ring));
      if (net().count("1167") > 0) EXPECT_TRUE(has("build") || has("speech")) << "the hand points at nothing";
      tapAt(ring);
      step(1);
    }
    EXPECT_EQ(user().getHelpStep(), 22);
    tap("close");
  }
};

TEST_F(GroundsLesson, TheLessonLeadsFromTheHomeScreenToTheFirstStadium) {
  follow();
  EXPECT_EQ(net().count("1167"), 1);
  EXPECT_TRUE(has("stadium scaffold"));
}

TEST_F(GroundsLesson, TheLessonEndsEvenAfterALostResponse) {
  net().troubleOnce("1167", TestNet::Trouble::Lost);
  follow();
  // The start of the work got no response, so the scaffold appears only after the client has asked
  // again, which can take a while.
  EXPECT_TRUE(waitFor("stadium scaffold"));
}

}  // namespace
