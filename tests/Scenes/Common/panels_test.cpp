/*
 * Drives the shared parts of panels, such as countdowns, touch covers, claims, gift bars and start
 * signals, inside small host layers. A host hands its own method to the part as a callback and
 * counts the calls, so a test can tell a missing call from a repeated one. Time passes through
 * step(), which makes the order of steps and checks part of what is tested.
 */
#include "Base/Texts.h"
#include "Control/BackfroundController.h"
#include "Data/Records/GoodsExVo.h"
#include "Scenes/Common/Boards/ClaimPop.h"
#include "Scenes/Common/Events/ActivityPanel.h"
#include "Scenes/Common/Events/NewYearHbOpenEffect.h"
#include "Scenes/Common/Labels/CommonTimer.h"
#include "Scenes/Common/Pages/TouchCovers.h"
#include "Scenes/Games/Shared/Starter.h"
#include "Util/Team/ServerState.h"
#include "Util/Team/UserData.h"
#include "tests/driver/game_test.h"
#include "tests/driver/night.h"

namespace {

using Panels = GameTest;

// Counts the requests that follow the end of its countdown.
struct CountdownHost : Layer {
  bool init() override {
    timer = add(make<CommonTimer>());
    timer->thenAsk({this, &CountdownHost::ask});
    return true;
  }
  void ask() {
    ++requests;
    // This runs inside the timer's own callback, as a response would. A time of 0 says that the
    // server has not reached the end yet, while -1 leaves the timer without any answer.
    if (next >= 0) timer->setLeftTime(next);
  }
  CommonTimer* timer = nullptr;
  int requests = 0, next = 0;  // next: seconds in the next response, or -1 if it is lost
};

TEST_F(Panels, TheEndOfACountdownIsLoadedUpToThreeTimesIfTheServerIsLate) {
  startClock();
  auto* asker = show(make<CountdownHost>());
  asker->timer->setLeftTime(0);
  step(10);
  EXPECT_EQ(asker->requests, 0) << "a countdown that starts at zero sends no request";
  for (const int answer : {0, -1}) {
    asker->requests = 0;
    asker->next = answer;
    asker->timer->setLeftTime(2);
    // The countdown takes 2 seconds and the wait another 2, so the request is due at 4: none at
    // 3.5, one at 4.5. The second has come by 8.5, whether the answer was 0 or lost.
    step(3.5f);
    EXPECT_EQ(asker->requests, 0) << "the request waits 2 seconds, since the server's clock may be behind";
    step(1);
    EXPECT_EQ(asker->requests, 1);
    step(4);
    EXPECT_EQ(asker->requests, 2);
    step(100);
    EXPECT_EQ(asker->requests, 3) << "after three requests no other is sent";
  }
  asker->requests = 0;
  // The first request comes at 1 + 2 = 3 seconds and its response starts 3 new seconds, so the
  // next is due at 3 + 3 + 2 = 8. The checks at 6 and 9 seconds lie on both sides of it.
  asker->next = 3;
  asker->timer->setLeftTime(1);
  step(3.5f);
  asker->next = 0;
  step(2.5f);
  EXPECT_EQ(asker->requests, 1) << "a new time runs";
  step(3);
  EXPECT_EQ(asker->requests, 2);
  asker->timer->reset();
  step(20);
  EXPECT_EQ(asker->requests, 2);
}

TEST_F(Panels, ACaptionAndItsCountdownAreCentredTogether) {
  auto* host = show(make<Layer>());
  auto* caption = host->add(make<Label>("剩余时间", 20.0f));
  // With its anchor at the left, the caption's position is its left edge, on which the sums below
  // rely.
  caption->setAnchor(0, 0.5f);
  auto* timer = host->add(make<CommonTimer>());
  for (const long long seconds : {90061, 0}) {
    showCountdown(*caption, *timer, seconds);
    EXPECT_FLOAT_EQ(timer->position().x, caption->position().x + caption->width() + 2);
    // The left edge plus the right edge is twice the middle, so the pair is centred at 321
    // whatever its width.
    EXPECT_NEAR(caption->position().x + timer->position().x + timer->textWidth(), 642, 0.01f);
  }
  EXPECT_TRUE(shows(texts::activity("cc_show_time_0")));
}

TEST_F(Panels, ATouchCoverEndsWithItsScreen) {
  struct Host : Layer {
    void tapped() { ++taps; }
    int taps = 0;
  };
  auto* host = show(make<Host>());
  auto* screen = host->add(make<Layer>());
  auto* cover = screen->add(make<TouchCover>());
  auto* button =
      host->add(GmControl::createButton("quding001_1t.png", "quding001_2t.png", {host, &Host::tapped}), 320, 400);
  button->setName("below");
  // The step lets the tap take effect before the count is read.
  const auto tapBelow = [&] { tapAt({320, 400}), step(); };
  cover->show();
  tapBelow();
  EXPECT_EQ(host->taps, 0);
  // Button and cover share one callback. A tap that reached both would count 2, so the 1 below
  // also shows that the button got nothing.
  cover->show({host, &Host::tapped});
  tapBelow();
  EXPECT_EQ(std::exchange(host->taps, 0), 1) << "the cover calls its callback for the tap";
  // The reference keeps the screen and its cover alive after the removal, so that both can be
  // examined and added again.
  const Ref<Node> held(screen);
  screen->remove();
  EXPECT_FALSE(cover->isUp());
  host->add(held);
  tapBelow();
  EXPECT_EQ(host->taps, 0) << "a second quick tap was meant for the cover";
  // The pause outlasts the short time in which taps are still swallowed after the cover has ended.
  step(0.4f);
  tapBelow();
  EXPECT_EQ(host->taps, 1) << "the cover is gone when the screen is shown again";
}

// Counts how often the panel is loaded and how often it resumes with the content it has. With
// answers set to false no response arrives, so the panel never counts as loaded.
struct AskingPanel : ActivityPanel {
  bool init() override {
    setSceneBackground("bkg012.jpg");
    return true;
  }
  void requestInfo() override {
    ++requests;
    if (answers) noteLoaded();
  }
  void resumed() override { ++kept; }
  bool wantsInfo() const override { return wants; }
  using ActivityPanel::gain;
  using ActivityPanel::keepOnReturn;
  void closed() { ++closings; }
  int requests = 0, kept = 0, closings = 0;
  bool wants = true, answers = true;
};

TEST_F(Panels, APanelIsNotLoadedAgainWhenItKeepsItsContent) {
  auto* home = show(make<Layer>());
  auto* ground = home->add(make<Sprite>("bkg000.jpg"));
  BackfroundController::getInstance()->setBackgroundImage(ground);
  const auto panel = make<AskingPanel>();
  // Removing and adding the same object is what a return to the panel looks like. The Ref in panel
  // keeps it alive in between.
  const auto comeBack = [&] { panel->remove(), home->add(panel); };
  home->add(panel);
  // This holds for one return: the first resumes the old content, and the second makes a request
  // again.
  panel->keepOnReturn();
  comeBack();
  EXPECT_EQ(std::pair(panel->requests, panel->kept), std::pair(1, 1));
  comeBack();
  EXPECT_EQ(std::pair(panel->requests, panel->kept), std::pair(2, 1)) << "the next return loads the panel again";
  panel->wants = false;
  comeBack();
  EXPECT_EQ(std::pair(panel->requests, panel->kept), std::pair(2, 2));
  panel->answers = false;
  // From here the panel must load even though wants is still false. Without a response the need
  // remains, so two returns add two requests and bring the count from 2 to 4.
  distrustServerState();
  comeBack();
  comeBack();
  EXPECT_EQ(std::pair(panel->requests, panel->kept), std::pair(4, 2))
      << "each return loads the panel until it has a response";
}

TEST_F(Panels, GainedGoodsReachTheClubAndTheirPopCallsBack) {
  auto* panel = show(make<AskingPanel>());
  const long long before = user().teamInfo.getDiamond();
  panel->gain({}, {panel, &AskingPanel::closed});
  EXPECT_EQ(panel->closings, 1) << "without goods at once";
  panel->gain(make<GoodsVo>(3, 714, 5), {panel, &AskingPanel::closed});
  // The diamonds are added before the pop is confirmed. The callback, however, waits for the tap
  // on its button.
  EXPECT_EQ(user().teamInfo.getDiamond(), before + 5);
  step(2);
  EXPECT_EQ(panel->closings, 1);
  tap("ok");
  EXPECT_EQ(panel->closings, 2);
}

struct AwardClaims : ClaimPop {
  // Marks the award in the list directly, with no request, so the test sees the change after one
  // step.
  void claim(const Claim& award) override { list().markTaken(award.id); }
  using ClaimPop::list;
};

TEST_F(Panels, APopOfClaimsShowsHowFarEachAwardIs) {
  show(make<Layer>());
  auto* pop = Pop::show<AwardClaims>();
  pop->list().show({{.id = 4, .state = ClaimState::Ready, .text = "won", .have = 5, .need = 5},
                    {.id = 5, .text = "won more", .have = 5, .need = 9}});
  step();
  const auto* done = node<TextView>("(5/5)");
  EXPECT_EQ(done->color(), colors::green);
  EXPECT_EQ(node<TextView>("(5/9)")->color(), colors::white);
  // Award 5 has 5 of 9, so its button takes no touch, and award 4 loses its touch once it is
  // claimed.
  EXPECT_FALSE(node<Widget>("claim 5")->isTouchable());
  tap("claim 4");
  step();
  EXPECT_FALSE(node<Widget>("claim 4")->isTouchable());
  tap("closeBtn");
  EXPECT_FALSE(has("closeBtn"));
}

TEST_F(Panels, GiftsOverABarAreClaimedOrLookedInto) {
  struct Host : WidgetLayer {
    void open(int number) { opened.push_back(number); }
    std::vector<int> opened;
  };
  auto* host = show(make<Host>());
  auto* layout = host->add(make<Panel>(640.0f, 400.0f));
  for (int i = 1; i <= 3; ++i) {
    layout->add(make<Button>(), 150.0f * static_cast<float>(i), 200)->setName(formatted("btn_gift%d", i));
    layout->add(make<TextView>("", 18.0f), 150.0f * static_cast<float>(i), 120)->setName(formatted("lab%d", i));
  }
  auto* bar = layout->add(make<LoadingBar>("expbar.png"));
  bar->setName("progressBar");
  // The bar is given the layout, so the buttons, labels and progress bar must already be in it
  // under their names.
  auto* gifts = host->add(make<GiftBar>(*layout, GiftBar::Kind{}));
  gifts->onGift = {host, &Host::open};
  const Chest chests[] = {{1, 10, ClaimState::Taken}, {2, 20, ClaimState::Ready}, {3, 40, ClaimState::Locked}};
  // The percentage is measured against the last chest: 30 of 40 is 75. Three equal sections would
  // give 2.5 of 3, about 83.
  gifts->show(chests, chestPercent(ChestRule::Straight, chests, 30));
  EXPECT_EQ(bar->percent(), 75);
  EXPECT_EQ(text("lab3"), "40");
  EXPECT_FALSE(node<Widget>("btn_gift1")->isTouchable());
  // A ready chest and a locked one both report their number, while the taken one above cannot be
  // touched.
  tap("btn_gift2");
  tap("btn_gift3");
  EXPECT_EQ(host->opened, (std::vector{2, 3}));
}

TEST_F(Panels, TheRedPacketsPanelIsNotifiedAfterItsGoodsWereSeen) {
  show(make<Layer>());
  NewYearHbOpenEffect::showOpenEffect({}, {100, 200});
  // The pop comes after an animation of unknown length. An assertion ends the test here, since the
  // later steps need the button.
  ASSERT_TRUE(waitFor("ok", 5));
  EXPECT_EQ(posted("ShowRedPage"), 0);
  step(1);
  tap("ok");
  EXPECT_EQ(posted("ShowRedPage"), 1);
  EXPECT_EQ(posted("RefreshCurHb"), 1);
  EXPECT_FALSE(has("NewYearHbOpenEffect"));
}

TEST_F(Panels, TheStartSignalOfAGameCallsBackOnce) {
  struct Game : Layer {
    void begin() { ++begun; }
    int begun = 0;
  };
  auto* game = show(make<Game>());
  auto* signal = game->add(make<Starter>(), 320, 400);
  signal->onEnd({game, &Game::begin});
  signal->show();
  // One frame is too early for the callback. The count after 3 more seconds shows that it came,
  // and came once.
  step();
  EXPECT_EQ(game->begun, 0);
  step(3);
  EXPECT_EQ(game->begun, 1);
}

}  // namespace
