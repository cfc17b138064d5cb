#pragma once
#include "Base/StringHelp.h"
#include "Control/LayerController.h"
#include "Scenes/Common/Pages/PickList.h"
#include "Scenes/Home/HomeScreen/GmHomeScene.h"
#include "Util/Team/UserData.h"
#include "tests/driver/game_test.h"

// The screens behind the training hub, and those that a player's card leads to.
class TrainingWalk : public GameTest {
 protected:
  static constexpr long long kStriker = 9000000040;  // a player of seven stars

  // The Lua code in "prepare" can use the striker as "card".
  void playWithStriker(Account account, const std::string& prepare = "") {
    playAs(account,
           formatted(
               "local card = merge(club.cards[%lld], {level = 67, tq = 164, ts = 10, skillBreach = 6, attack = 8}); %s",
               kStriker, prepare));
  }

  void openFromHub(int entry) {
    showHome();
    press("ReinforceLayer");
    tap(top()->child(entry));
    step(1);
  }
  void open(const Ref<Layer>& screen) {
    showHome();
    LayerController::getInstance()->pushSubLayer(screen);
    step(1);
  }
  float pace() const override { return 1; }
  // Ticks these cards in the open list and confirms.
  void pick(const PickList::Ids& ids, const std::string& rowName = "player") {
    const auto* list = as<PickList>(top());
    ASSERT_TRUE(list);
    const PickList::Ids listed = list->listed();
    for (const long long id : ids) {
      const std::string row = formatted("%s %d", rowName, std::ranges::find(listed, id) - listed.begin() + 1);
      scrollTo(row, "picks");
      ASSERT_TRUE(has(row));
      tap(node<Widget>(row)->get("tick"));
    }
    press("queding");
  }
  bool says(const char* key, const char* table = "reinforce.xml") { return shows(StringHelp::get(table, key)); }
  int held(int item) { return onServer(formatted("count(%d)", item)).asInt(); }
  static Node* top() { return LayerController::getInstance()->getCurSubLayer(); }
  static PlayerInstanceVo& card(long long id = kStriker) { return *user().playerDic.at(id); }
};
