// The player repeats his taps at once after a response was lost.
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Data/CoreHooks.h"
#include "Model/Squads/Cloth/ClothModel.h"
#include "Net/Pending.h"
#include "Scenes/Clans/Society/SocietyMaintenanceLayer.h"
#include "Scenes/Common/Cards/ShownCard.h"
#include "Scenes/Common/Pops/CommonPop.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Util/Team/UserData.h"
#include "tests/Scenes/Home/HomeScreen/home_fixture.h"

namespace {

constexpr int kTwoSeconds = 120;

class Repeated : public HomeTest {
 protected:
  void pressAll(const std::vector<const char*>& taps) {
    for (const char* tapped : taps) press(tapped);
  }
};

// The player repeats the same taps while the club is being loaded, and confirms when it has been loaded.
TEST_F(Repeated, AnOrderRepeatedAfterALostResponseIsCarriedOutOnce) {
  const struct {
    const char *order, *club;
    std::function<void()> open;
    std::vector<const char*> taps;
  } cases[] = {
      {"1036", "club.bag[1135] = nil club.diamond = 5000", [this] { press("zhaomu_icon"); }, {"draw 4", "Button_3"}},
      {"1942",
       "club.class.done = {0, 0, 0}",
       [this] {
         openScreen("FootballClassLayer");
         step(1);
         press("btn_zsdj");
       },
       {"duijue"}},
      {"1621",
       "club.coin, club.cards[9000000011].star = 5000000000, 6",
       [this] {
         openScreen("PreTrainLayer");
         step(1);
         pressAll({"attack", "training 4"});
         for (int row = 1; row <= 4; ++row) press("tick", row);
         press("queding");
       },
       {"ksxl"}},
      {"1290",
       "club.cards[9000000011].stamina = 40",
       [] {
         const auto card = ShownCard::owned(*user().playerDic.at(9000000011));
         card->tiliBtEnabled = true;
         openScreen("NewCardInfoLayer", card);
       },
       {"refill", "use"}}};
  for (const auto& page : cases) {
    SCOPED_TRACE(page.order);
    playAs(Account::Veteran, page.club);
    openHome();
    page.open();
    step(1);
    net().forget();
    net().setSlow("1001", kTwoSeconds);
    net().troubleOnce(page.order, TestNet::Trouble::Lost);
    pressAll(page.taps);
    EXPECT_EQ(net().count(page.order), 1);
    for (const char* tapped : page.taps) {
      if (page.taps.size() > 1 && tapped == page.taps.back()) step(4);
      if (has(tapped)) press(tapped);
    }
    step(4);
    EXPECT_EQ(net().count(page.order), 1);
    net().setSlow("1001", 0);
  }
}

// The player's finger is already on its way when the page shows the effect of the first order.
TEST_F(Repeated, NoSecondOrderIsSentBeforeThePlayerCouldSeeTheEffectOfTheFirst) {
  playAs(Account::Veteran);
  openHome();
  openScreen("ClothLayer");
  step(1);
  pressAll({"wdqyg", "kit 6002"});
  step(1);
  net().forget();
  net().troubleOnce("1608", TestNet::Trouble::Lost);
  tap("evolve");
  for (int tenths = 0; tenths < 30 && net().count("1607") == 0; ++tenths) step(0.1f);
  step(0.2f);
  tap("evolve");
  EXPECT_EQ(net().count("1608"), 1);
  step(1);
  tap("evolve");
  EXPECT_EQ(net().count("1608"), 2);
}

// The player is typing a name in a pop that another pop has opened. Both stay when the club has been loaded.
TEST_F(Repeated, ANameThatIsBeingTypedStaysWhenTheClubIsLoadedAgain) {
  openHome();
  net().setSlow("1001", kTwoSeconds);
  coreHooks.answerLost();
  step(0.5f);
  press("touch");
  press("rename");
  type("name", "云海新队");
  step(3);
  EXPECT_FALSE(user().getDoubtful());
  press("ok");
  EXPECT_EQ(sent("1291", "teamName"), "云海新队");
  EXPECT_TRUE(has("rename")) << "the first pop stays open";
}

TEST_F(Repeated, MessagesStayOpenWhenTheClubIsLoadedAgain) {
  openHome();
  net().setSlow("1001", kTwoSeconds);
  coreHooks.answerLost();
  step(0.5f);
  CommonPop::showLast("服务器维护中");
  CsCommonPop::tell("", "恭喜获得 100 钻石");
  step(3);
  EXPECT_FALSE(user().getDoubtful());
  press("ok");
  EXPECT_TRUE(has("exit"));
}

// The first throw was free. The second one costs 20 diamonds, and the player must stop once to see that.
TEST_F(Repeated, TapsInASteadyRhythmPayNothingAfterALostResponse) {
  for (const float rhythm : {0.2f, 0.5f, 0.6f, 0.65f}) {
    SCOPED_TRACE(rhythm);
    playAs(Account::Manager, "club.treasure.free, club.diamond = 1, 5000");
    openHome();
    openScreen("TreasureLayer");
    step(1);
    net().forget();
    net().troubleOnce("1679", TestNet::Trouble::Lost);
    const Vec place = seen::area(*node("btn1")).middle();
    for (float passed = 0; passed < 8; passed += rhythm) {
      tapAt(place);
      step(rhythm);
    }
    EXPECT_EQ(net().count("1679"), 1);
    step(1);
    press("btn1");
    EXPECT_EQ(net().count("1679"), 2);
  }
}

// A tap just before the page is reloaded is refused, but does not keep the page from loading its data.
TEST_F(Repeated, APageIsLoadedAgainWheneverThePlayerTaps) {
  for (int frames = 1; frames <= 12; ++frames) {
    SCOPED_TRACE(frames);
    net().answers().reset();
    playAs(Account::Manager);
    openHome();
    LayerController::getInstance()->pushSubLayer(make<SocietyMaintenanceLayer>());
    step(1);
    net().forget();
    net().troubleOnce("1263", TestNet::Trouble::Lost);
    const Vec place = seen::area(*node("chore2")).middle();
    tapAt(place);
    const int refused = phone().count("toast");
    for (int taps = 0; taps < 400 && phone().count("toast") < refused + 2; ++taps) {
      step(frames / 60.0f);
      tapAt(place);
    }
    step(2);
    EXPECT_EQ(text("actions"), "今日行动力：4/5");
    EXPECT_EQ(net().count("1263"), 1);
  }
}

// The reports of the grounds and the matches on the home screen are requested in the background.
TEST_F(Repeated, AnOrderIsAcceptedSoonThoughRequestsInTheBackgroundFail) {
  for (const char* command : {"1367", "1627"}) {
    SCOPED_TRACE(command);
    net().answers().reset();
    playAs(Account::Manager);
    net().trouble(command, TestNet::Trouble::Error500);
    openHome();
    step(60);
    coreHooks.answerLost();
    step(4);
    openScreen("ClothLayer");
    step(1);
    pressAll({"wdqyg", "kit 6002", "evolve"});
    EXPECT_EQ(net().count("1608"), 1);
    net().trouble(command, TestNet::Trouble::None);
    net().forget();
  }
}

TEST_F(Repeated, APopStaysWhileARequestInTheBackgroundHasNoResponse) {
  openHome();
  net().setSlow("1607", 20 * 60);
  Pending<ClothModel> background;
  {
    const SilentRequests silent(true);
    background.ask(&background, &Pending<ClothModel>::drop, &ClothModel::bag);
  }
  coreHooks.answerLost();
  step(4);
  press("touch");
  step(4);
  EXPECT_TRUE(has("rename"));
}

}  // namespace
