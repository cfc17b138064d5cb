#pragma once
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Scenes/Cards/CardInfo/CardDoors.h"
#include "Scenes/Cards/Reinforce/NewReinforceLayer.h"
#include "Scenes/Cards/Reinforce/ReinforceTexts.h"
#include "Scenes/Common/Cards/AttributeGains.h"
#include "Scenes/Common/Pages/PickList.h"
#include "Scenes/Common/Tutorial/NewbieHelper.h"
#include "Scenes/Home/HomeScreen/GmHomeScene.h"
#include "Util/Team/UserData.h"
#include "tests/driver/game_test.h"

struct TrainingTest : GameTest {
  static constexpr long long kBack = 9000000002;       // four stars, level 36, grade 6
  static constexpr long long kPlaymaker = 9000000007;  // six stars, level 58, grade 8
  static constexpr long long kStriker = 9000000010;    // seven stars, level 67, attack sublimated to 5, locked

  static PlayerInstanceVo& card(long long id) { return *user().playerDic.at(id); }

  // Logs in with this account and shows the home screen.
  void start(Account account, const std::string& prepare = "", int lesson = 100) {
    playAs(account, prepare);
    user().setHelpStep(lesson);
    showHome();
  }
  void open(int tab, long long id = 0) {
    openScreen("NewReinforceLayer", PlayerWish{.id = id, .tab = tab});
    step(0.5f);
  }
  // Opens the list behind "slot", ticks these players and confirms.
  void choose(const std::string& slot, const PickList::Ids& ids) {
    tap(slot);
    step(0.5f);
    auto* list = as<PickList>(LayerController::getInstance()->getCurSubLayer());
    ASSERT_TRUE(list);
    for (const long long id : ids) {
      const PickList::Ids listed = list->listed();
      const std::string row = formatted("player %d", int(std::ranges::find(listed, id) - listed.begin()) + 1);
      scrollTo(row, "picks");
      tap(node<Widget>(row)->get("tick"));
    }
    tap("queding");
    step(0.5f);
  }
  // Taps a second time before the response arrives, and expects that only one request is sent.
  void tapTwice(const std::string& button, const std::string& command) {
    const int before = net().count(command);
    net().hold();
    tap(button);
    node<Control>(button)->send(ControlEvent::TouchUpInside);
    net().release();
    step(0.5f);
    EXPECT_EQ(net().count(command), before + 1);
  }
  bool toasts(const char* key) { return shows(texts::reinforce(key)); }
  std::string behind(const std::string& value) {
    const Node* label = node(value);
    return label && !label->children().empty() ? label->children().front()->shownText() : "";
  }
  int gainBehind(const std::string& value) { return std::atoi(behind(value).c_str()); }
};
