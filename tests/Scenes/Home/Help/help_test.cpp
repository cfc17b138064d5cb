// The pop of the help, its topics, and the lesson on the assistant.
#include "tests/Scenes/Home/Help/help_test.h"

#include <algorithm>

#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Data/Club/CommonOpenLevel.h"
#include "Data/Club/HelpInfo.h"
#include "Scenes/Cards/Reinforce/NewReinforceLayer.h"
#include "Scenes/Common/Labels/TipItem.h"
#include "Scenes/Common/Tutorial/HelpWish.h"
#include "Scenes/Common/Tutorial/NewbieHelper.h"
#include "Scenes/Start/Setting/SettingPops.h"
#include "engine/ui/rows.h"

namespace {

// Searches the whole tree below the node, because a setting pop can lie on a screen without
// becoming the current layer.
bool holdsSettingPop(Node& node) {
  return as<SettingPop>(&node) ||
         std::ranges::any_of(node.children(), [](const Ref<Node>& child) { return holdsSettingPop(*child); });
}

class Help : public HelpTest {
 protected:
  // Joins the digits of the services with a visible red dot, in ascending order: dots on the third
  // and fifth give "35", and no dots give an empty text.
  std::string dots() {
    std::string marked;
    for (const char* service : {"1", "2", "3", "4", "5", "6"})
      for (const Ref<Node>& child : node(std::string("service") + service)->children())
        if (auto* tip = as<TipItem>(child.get()); tip && tip->getIsVisible()) marked += service;
    return marked;
  }
};

TEST_F(Help, TheButtonOfATopicOpensItsScreen) {
  // Level 41 is one below the level 42 that an entry further down asks for, so that entry is shown
  // but can't be used.
  playAs(Account::Manager, "club.level = 41");
  goHome();
  press("help");
  press("找助理");
  EXPECT_TRUE(shows("助理尚未开放"));
  EXPECT_EQ(net().count("2055"), 0);
  press("查看帮助");
  EXPECT_TRUE(shows("大量球队经验"));
  EXPECT_FALSE(part("entry 4", "go")->isVisible()) << "this entry opens no screen";
  // Pressing the open tab folds it and brings the list of topics back, which the next press needs.
  press("guides");
  EXPECT_TRUE(has("查看帮助")) << "the open tab folds";
  press("guides");
  press("我要变强");
  EXPECT_TRUE(shows("42级开放"));
  EXPECT_FALSE(part("entry 4", "go")->isTouchable());
  pressIn("entry 1", "go");
  EXPECT_TRUE(as<NewReinforceLayer>(LayerController::getInstance()->getCurLayer()));
  press("back");
  EXPECT_FALSE(has("guides"));
}

TEST_F(Help, EveryButtonOfEveryTopicOpensAScreen) {
  playAs(Account::Veteran);
  for (int topic = 1; topic <= 7; ++topic) {
    Dictionary<HelpInfoVo> entries;
    HelpInfo::getInstance()->getHelpInfoByType(topic, 1, entries);
    ASSERT_FALSE(entries.empty());
    int place = 0;
    for (auto [id, entry] : entries) {
      // The place counts entries without a screen too, as they also take up a row. So it has to
      // grow before such an entry is skipped.
      const std::string row = "entry " + std::to_string(++place);
      if (entry.getJumpTo() == 0) continue;
      SCOPED_TRACE(entry.getDesc());
      goHome();
      const Layer* home = LayerController::getInstance()->getCurLayer();
      openScreen("NewHelpPop", HelpWish{HelpWish::kGuide, topic});
      step(0.5f);
      // Rows after the fourth may lie outside the visible part, where a tap would miss them.
      if (place > 4) node<RowList>("rows")->scrollToEnd();
      step();
      tap(part(row, "go"));
      step();
      EXPECT_FALSE(has("guides"));
      // Most screens replace the current layer, but a setting pop lies on top of the home screen
      // and leaves it current. Either result counts as opened.
      EXPECT_TRUE(LayerController::getInstance()->getCurLayer() != home || holdsSettingPop(*stage::running()));
      step(2);
    }
  }
}

TEST_F(Help, TheHelpOpensAtGettingStrongerAfterALostMatch) {
  user().setAffiche(true);
  user().setHelpPop(true);
  stage::run(GmHomeScene::scene());
  step(2);
  EXPECT_TRUE(shows("输了比赛别灰心"));
  EXPECT_TRUE(shows("经验手册"));
  back();
  EXPECT_FALSE(has("guides"));
}

TEST_F(Help, TheHelpAfterALostMatchWaitsUntilTheTutorialHasSpoken) {
  user().setAffiche(true);
  user().setHelpPop(true);
  user().setHelpStep(10);
  stage::run(GmHomeScene::scene());
  step(2);
  EXPECT_TRUE(has("speech"));
  EXPECT_FALSE(has("guides"));
  // The wish for the help pop is not set again here. It must have outlived the first visit, during
  // which the tutorial was speaking.
  user().setHelpStep(100);
  stage::run(GmHomeScene::scene());
  step(2);
  EXPECT_TRUE(has("guides"));
}

TEST_F(Help, AVisitToTheAssistantRemovesTheRedDotOfTheDay) {
  openAssistant();
  EXPECT_EQ(TipUtil::getInstance()->getCoachAwardStatus(), 0);
  press("close");
  goHome();
  EXPECT_EQ(TipUtil::getInstance()->getCoachAwardStatus(), 0);
  net().forget();
  press("help");
  EXPECT_TRUE(has("找助理"));
  // After a visit the same day, the help opens at its topics and doesn't ask for news. The
  // assistant's page is loaded when the player turns to it.
  EXPECT_EQ(net().count("2055"), 0);
  press("找助理");
  EXPECT_EQ(net().count("2056"), 1);
  press("生涯助理");
  EXPECT_EQ(net().count("2056"), 1) << "this page is already open";
}

TEST_F(Help, TheFirstServiceWithNewsIsOpened) {
  openAssistant();
  const struct {
    // Each bit stands for a service, the lowest for the first. So 6 is 2 + 4, the second and
    // third: the second is opened and the third keeps its dot. Likewise 20 is 4 + 16, the third
    // and fifth. With 0 the first service is opened.
    int openTab;
    const char *asked, *dots;
    // No dot for the opened service: its own response removes it.
  } cases[] = {{0, "2056", ""}, {6, "1603", "3"}, {20, "2058", "5"}};
  for (const auto& one : cases) {
    SCOPED_TRACE(one.openTab);
    press("close");
    answerWith("2055", "\"openTab\":" + std::to_string(one.openTab));
    TipUtil::getInstance()->createTimeEvent("helptime2", -1);
    net().forget();
    press("help");
    EXPECT_EQ(net().count(one.asked), 1);
    EXPECT_EQ(dots(), one.dots);
    EXPECT_EQ(TipUtil::getInstance()->getAssistantAwardStatus(), one.openTab != 0);
    EXPECT_EQ(TipUtil::getInstance()->hasKey("helptime2"), one.openTab != 0);
  }
}

TEST_F(Help, TheEndOfACountdownDoesNotReplaceAnotherPanel) {
  openAssistant();
  // 3725 seconds are 1 hour, 2 minutes and 5 seconds.
  answerWith("1603", R"("matchStatus":2,"matchTime":3725)");
  press("赛事陪练");
  EXPECT_EQ(text("countdown"), "01:02:05");
  press("生涯助理");
  // The countdown has two seconds left when the player turns to the topics. The five seconds below
  // let it run out; it must neither ask for its panel again nor cover the entries.
  answerWith("1603", R"("matchStatus":2,"matchTime":2)");
  press("赛事陪练");
  press("guides");
  net().forget();
  step(5);
  EXPECT_EQ(net().count("1603"), 0);
  EXPECT_TRUE(has("entry 1"));
}

TEST_F(Help, ALateResponseFillsItsOwnPanelButReplacesNoOther) {
  const char* const kCareer = "普通比赛";
  openAssistant();
  const struct {
    const char *opened, *back;
  } cases[] = {{nullptr, nullptr}, {"guides", "assistant"}, {"赛事陪练", "生涯助理"}};
  for (const auto& [opened, back] : cases) {
    SCOPED_TRACE(opened ? opened : "nothing");
    press("close");
    // The first request fails once, and the page gets its content from a later attempt. The cases
    // differ in what the player opens in the meantime.
    net().troubleOnce("2056", TestNet::Trouble::Refused);
    openScreen("NewHelpPop", HelpWish{HelpWish::kAssistant});
    step(1);
    EXPECT_FALSE(shows(kCareer));
    if (opened) press(opened);
    // Long enough for the repeated request to be answered. The content then appears by itself if
    // nothing else was opened; otherwise it is there when the player turns back.
    step(12);
    EXPECT_EQ(shows(kCareer), !opened);
    if (back) press(back);
    EXPECT_TRUE(shows(kCareer));
  }
}

TEST_F(Help, AServiceWithoutAResponseDoesNotBlockTheOthersOrTheHelp) {
  const char *const kCareer = "普通比赛", *const kTrainer = "豪门挑战";
  openAssistant();
  const struct {
    int openTab;  // services with news, one bit for each
    const char *fails, *opened, *shown, *used;
  } cases[] = {{0, "2055", "assistant", kCareer, "box2"},
               {0, "2056", "赛事陪练", kTrainer, "preview"},
               {2, "1603", "生涯助理", kCareer, "box2"},
               {16, "2157", "生涯助理", kCareer, "box2"}};
  for (const auto& [openTab, fails, opened, shown, used] : cases) {
    SCOPED_TRACE(fails);
    press("close");
    answerWith("2055", "\"openTab\":" + std::to_string(openTab));
    // This trouble lasts until it is taken back at the end of the case, so repeated requests fail
    // as well.
    net().trouble(fails, TestNet::Trouble::Lost);
    openScreen("NewHelpPop", HelpWish{HelpWish::kAssistant});
    step(0.5f);
    press(opened);
    EXPECT_TRUE(shows(shown));
    // Seeing the panel is not enough: something waiting for the lost response could still lie on
    // top and catch the taps.
    EXPECT_TRUE(canTap(used));
    press("guides");
    EXPECT_TRUE(has("entry 1"));
    net().trouble(fails, TestNet::Trouble::None);
  }

  press("close");
  for (const char* lost : {"2056", "1603"}) net().trouble(lost, TestNet::Trouble::Lost);
  openScreen("NewHelpPop", HelpWish{HelpWish::kAssistant});
  step(0.5f);
  press("赛事陪练");
  // From here both services answer again. The first may load late, but it must not take the place
  // of the page chosen since; pressing that page again loads it.
  for (const char* lost : {"2056", "1603"}) net().trouble(lost, TestNet::Trouble::None);
  step(5);
  EXPECT_FALSE(shows(kCareer)) << "the player has chosen another page";
  press("赛事陪练");
  EXPECT_TRUE(shows(kTrainer));
}

TEST_F(Help, TheLessonOnTheHelpEndsAtTheAssistant) {
  // The level is read from the game's data, so the lesson still starts if the level at which the
  // help opens is changed there.
  const int level = CommonOpenLevel::getInstance()->getOpenLevelByType(27);
  playAs(Account::Manager, "club.step = 27 club.level = " + std::to_string(level));
  TipUtil::getInstance()->setFensiHelpTip(0);
  stage::run(GmHomeScene::scene());
  step(2);
  ASSERT_TRUE(has("here"));
  tapAt(NewbieHelper::middleOf(*node("here")));
  step(1);
  EXPECT_FALSE(has("here"));
  // The step has to move past 27, or the lesson would start again on the next visit to the home
  // screen.
  EXPECT_GT(user().getHelpStep(), 27);
  EXPECT_TRUE(shows("普通比赛"));
  press("close");
  EXPECT_TRUE(canTap("help"));
}

}  // namespace
