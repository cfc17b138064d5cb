// Pages that are blocked, since the request for their data has failed.
#include "Control/Doors.h"
#include "Control/HoldRepeat.h"
#include "Control/LayerController.h"
#include "Data/CoreHooks.h"
#include "Model/Squads/Cloth/ClothModel.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Scenes/Draws/Scratch/ScratchPops.h"
#include "Scenes/Matches/Career/CareerCountryLayer.h"
#include "Util/Clock/SchedulerUtil.h"
#include "engine/scene/taps.h"
#include "tests/driver/game_test.h"

namespace {

// The constructor lets the home screen load first and only then makes requests fail, so a page
// opened afterwards gets no data and is blocked. Tests that need a loaded page switch the trouble
// off before they push it.
class BlockedPages : public GameTest {
 public:
  using Trouble = TestNet::Trouble;
  static constexpr const char* kMails = "1039";
  static constexpr Vec kOnThePage{320, 500};
  BlockedPages() {
    showHome();
    net().trouble("", Trouble::NoConnection);
  }
  // The page opens while requests fail and stays blocked, although the trouble is gone when this
  // returns. What happens to the repeated request is therefore up to the test, which sets its own
  // trouble or hold afterwards.
  void openMails() {
    openScreen("EmailListLayer");
    step(0.5f);
    net().trouble("", Trouble::None);
  }
};

TEST_F(BlockedPages, ABlockedPageCanBeLeftByItsOwnButtons) {
  Pop::show<ActivityScratchTaskPop>(5282);
  step(2);
  press("btn_confirm");
  EXPECT_FALSE(has("btn_confirm"));

  CareerCountryLayer::open(1);
  step(2);
  press("back");
  EXPECT_FALSE(has("back"));
}

TEST_F(BlockedPages, ATapOnABlockedPageShowsTheServersRefusal) {
  openMails();
  net().trouble(kMails, Trouble::Refused);
  tapAt(kOnThePage);
  step(0.2f);
  EXPECT_TRUE(shows("refused by the test"));
}

TEST_F(BlockedPages, SeveralTapsRepeatTheRequestOnceAndThePageCanBeLeft) {
  openMails();
  // Responses are held back, so the request of the first tap is still open when the other two taps
  // arrive. Three taps must add one request, not three.
  net().hold();
  const int requestsBefore = net().count(kMails);
  for (int tap = 0; tap < 3; ++tap) {
    tapAt(kOnThePage);
    step(0.2f);
  }
  EXPECT_EQ(net().count(kMails), requestsBefore + 1);
  press("back");
  EXPECT_FALSE(has("back"));
}

TEST_F(BlockedPages, TheBackKeyLeavesABlockedPageWhileItsRequestIsRepeated) {
  openMails();
  net().hold();
  tapAt(kOnThePage);
  step(0.2f);
  back();
  EXPECT_FALSE(has("back"));
}

// A small page that asks for its data on entering and again on each ask(). Both buttons end in
// onTap(), so isUsed tells whether a touch got through to either of them, and isLoaded tells
// whether a response arrived.
class PolledPage : public SubLayer {
 public:
  bool init() override {
    auto* use = add(make<Button>("updatetask_1t.png", "updatetask_2t.png"), 320, 500);
    use->setName("use");
    use->onTap(this, &PolledPage::onTap);
    auto* choose = add(make<Button>("updatetask_1t.png", "updatetask_2t.png"), 320, 400);
    choose->setName("choose");
    HoldRepeat::on(*choose, {.cancelSteps = true})->step = {this, &PolledPage::onTap};
    return true;
  }
  void onEnter() override {
    SubLayer::onEnter();
    ask();
  }
  void ask() { request_.ask(this, &PolledPage::onLoaded, &ClothModel::bag); }
  // Does nothing, since an order merely needs a method that takes its response.
  void onOrdered(ClothModel&) {}
  bool isLoaded = false, isUsed = false;

 private:
  void onLoaded(ClothModel&) { isLoaded = true; }
  void onTap() { isUsed = true; }
  Pending<ClothModel> request_;
};

TEST_F(BlockedPages, APageStaysBlockedWhenASilentRequestFailsToo) {
  const Ref<PolledPage> page = make<PolledPage>();
  LayerController::getInstance()->pushSubLayer(page);
  step(0.5f);
  {
    // The guard lives until the end of the block, so just this ask() is silent.
    const SilentRequests silent(true);
    page->ask();
  }
  step(0.2f);
  touch("use");
  EXPECT_FALSE(page->isUsed);
  // With the connection back, the next touch is spent on repeating the request: it loads the page
  // but must not reach the button. The touch after that does.
  net().trouble("", Trouble::None);
  touch("use");
  EXPECT_TRUE(page->isLoaded && !page->isUsed);
  press("use");
  EXPECT_TRUE(page->isUsed);
}

// The page asked silently for news just before the response to an order was lost, and that request hangs.
TEST_F(BlockedPages, ARequestForNewsWithoutAResponseDoesNotKeepAPageFromLoadingItsData) {
  net().trouble("", Trouble::None);
  const Ref<PolledPage> page = make<PolledPage>();
  LayerController::getInstance()->pushSubLayer(page);
  step(0.5f);
  // The response is slow just for the silent request. The delay is removed before answerLost(), so
  // a request that follows can be answered in time.
  net().setSlow("1607", 60 * 60);
  {
    const SilentRequests silent(true);
    page->ask();
  }
  net().setSlow("1607", 0);
  // Loading on entry has already set this, so it is cleared to prove that a new response came.
  page->isLoaded = false;
  coreHooks.answerLost();
  step(2);
  EXPECT_TRUE(page->isLoaded);
}

TEST_F(BlockedPages, APageIsBlockedHoweverOftenItsSilentRequestHasFailed) {
  net().trouble("", Trouble::None);
  const Ref<PolledPage> page = make<PolledPage>();
  LayerController::getInstance()->pushSubLayer(page);
  step(0.5f);
  net().trouble("1607", Trouble::Lost);
  {
    const SilentRequests silent(true);
    page->ask();
  }
  for (int second = 0; second < 10; ++second) {
    SchedulerUtil::getInstance()->updatePerMinute();  // other requests are answered
    step(1);
  }
  // The count includes the request on entry and the silent one, so more than 3 means that the page
  // has repeated it by itself.
  EXPECT_GT(net().count("1607"), 3);
  // This request is not silent. Its failure must block the page in spite of the silent failures
  // before it.
  page->ask();
  step(0.2f);
  touch("use");
  EXPECT_FALSE(page->isUsed);
}

TEST_F(BlockedPages, ATapOnABlockedPageDoesNotCountAsAStepOfAHeldButton) {
  const Ref<PolledPage> page = make<PolledPage>();
  LayerController::getInstance()->pushSubLayer(page);
  step(0.5f);
  touch("choose");
  EXPECT_FALSE(page->isUsed);
}

TEST_F(BlockedPages, ARepeatedRequestIsSentAgainIfAnOrderOvertakesItsResponse) {
  const Ref<PolledPage> page = make<PolledPage>();
  LayerController::getInstance()->pushSubLayer(page);
  step(0.5f);
  net().trouble("", Trouble::None);
  net().setSlow("1607", 60);
  // The page is blocked, so this touch repeats its request, which is counted in requestsBefore and
  // still waits for its slow response when the order goes out. The order makes that response
  // outdated, hence exactly one more request.
  touch("use");
  const int requestsBefore = net().count("1607");
  Pending<ClothModel> order;
  {
    const taps::CausedByTap byTap(true);
    order.send(page.get(), &PolledPage::onOrdered, &ClothModel::use, 1);
  }
  step(3);
  EXPECT_EQ(net().count("1607"), requestsBefore + 1);
  EXPECT_TRUE(page->isLoaded);
}

}  // namespace
