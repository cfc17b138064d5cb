#include "Base/StringHelp.h"
#include "Control/BackfroundController.h"
#include "Data/Records/GoodsExVo.h"
#include "Scenes/Activities/Activity/ActivityPanel.h"
#include "Scenes/Common/Goods/PropertyPop.h"
#include "Scenes/Common/Labels/AnimatedLabels.h"
#include "Scenes/Common/Labels/CommonTimer.h"
#include "Scenes/Common/Pages/TouchCovers.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Team/UserData.h"
#include "tests/driver/game_test.h"

namespace {

using Panels = GameTest;

// Asks again when its countdown ends; the answer has no time left.
struct CountdownHost : Layer {
  bool init() override {
    timer = add(make<CommonTimer>());
    timer->onRunOut({this, &CountdownHost::ask});
    label = add(make<DownCountLabel>("left"));
    label->onRunOut({this, &CountdownHost::askLabel});
    return true;
  }
  void ask() {
    ++asked;
    timer->setLeftTime(0);
  }
  void askLabel() {
    ++askedLabel;
    label->leftTime = next;
    label->updateTime();
  }
  CommonTimer* timer = nullptr;
  DownCountLabel* label = nullptr;
  int asked = 0, askedLabel = 0, next = 0;
};

TEST_F(Panels, ACountdownThatEndsAsksOnceAndAnAnswerWithoutTimeAsksNothing) {
  auto* asker = show(make<CountdownHost>());
  asker->timer->setLeftTime(0);
  asker->label->updateTime();
  step(3);
  EXPECT_EQ(asker->asked + asker->askedLabel, 0);
  asker->timer->setLeftTime(2);
  EXPECT_EQ(asker->timer->leftTime(), 2);
  asker->next = 3;
  asker->askLabel();
  asker->askedLabel = 0;
  SchedulerUtil::getInstance()->serverTime += 2;
  step(5);
  EXPECT_EQ(asker->asked, 1);
  EXPECT_EQ(asker->askedLabel, 1);
  asker->next = 0;
  step(8);
  EXPECT_EQ(asker->asked, 1);
  EXPECT_EQ(asker->askedLabel, 2) << "a new time after the end runs, too";
}

TEST_F(Panels, ACaptionAndItsCountdownStandInTheMiddle) {
  auto* host = show(make<Layer>());
  auto* caption = host->add(make<Label>("剩余时间", 20.0f));
  caption->setAnchor(0, 0.5f);
  auto* timer = host->add(make<CommonTimer>());
  for (const long long seconds : {90061, 0}) {
    showCountdown(*caption, *timer, seconds);
    EXPECT_FLOAT_EQ(timer->position().x, caption->position().x + caption->width() + 2);
    EXPECT_NEAR(caption->position().x + timer->position().x + timer->textWidth(), 642, 0.01f);
  }
  EXPECT_TRUE(shows(StringHelp::get("activity.xml", "cc_show_time_0")));
}

TEST_F(Panels, ACoverEndsWithItsScreen) {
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
  const auto tapBelow = [&] { tapAt({320, 400}), step(); };
  cover->show();
  tapBelow();
  EXPECT_EQ(host->taps, 0);
  cover->show({host, &Host::tapped});
  tapBelow();
  EXPECT_EQ(std::exchange(host->taps, 0), 1) << "the cover tells of the tap";
  const Ref<Node> held(screen);
  screen->remove();
  EXPECT_FALSE(cover->isUp());
  host->add(held);
  tapBelow();
  EXPECT_EQ(host->taps, 1) << "it does not come back with the screen";
}

struct AskingPanel : ActivityPanel {
  bool init() override {
    setSceneBackground("bkg012.jpg");
    return true;
  }
  void requestInfo() override { ++asked; }
  void resumed() override { ++kept; }
  bool wantsInfo() const override { return wants; }
  using ActivityPanel::gain;
  using ActivityPanel::keepOnReturn;
  void closed() { ++told; }
  int asked = 0, kept = 0, told = 0;
  bool wants = true;
};

TEST_F(Panels, APanelKeepsWhatItShowsWhenItSaysSo) {
  auto* home = show(make<Layer>());
  auto* ground = home->add(make<Sprite>("bkg000.jpg"));
  BackfroundController::getInstance()->setBackgroundImage(ground);
  const auto panel = make<AskingPanel>();
  const auto comeBack = [&] { panel->remove(), home->add(panel); };
  home->add(panel);
  panel->keepOnReturn();
  comeBack();
  EXPECT_EQ(std::pair(panel->asked, panel->kept), std::pair(1, 1));
  comeBack();
  EXPECT_EQ(std::pair(panel->asked, panel->kept), std::pair(2, 1)) << "the next time it asks again";
  panel->wants = false;
  comeBack();
  EXPECT_EQ(std::pair(panel->asked, panel->kept), std::pair(2, 2));
}

TEST_F(Panels, GoodsAreGainedShownAndToldOf) {
  auto* panel = show(make<AskingPanel>());
  const long long before = user().teamInfo.getDiamond();
  const auto diamonds = make<GoodsExVo>();
  diamonds->setGoodsType(3);
  diamonds->setGoodsId(714);
  diamonds->setGoodsNum(5);
  GoodsList goods;
  panel->gain(goods, {panel, &AskingPanel::closed});
  EXPECT_EQ(panel->told, 1) << "without goods at once";
  goods.push_back(diamonds);
  panel->gain(goods, {panel, &AskingPanel::closed});
  EXPECT_EQ(user().teamInfo.getDiamond(), before + 5);
  step(2);
  EXPECT_EQ(panel->told, 1);
  tap("ok");
  EXPECT_EQ(panel->told, 2);
}

}  // namespace
