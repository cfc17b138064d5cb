#pragma once
#include "Scenes/Equipment/Gear/EquipTraining.h"
#include "Scenes/Equipment/Gear/GearTexts.h"
#include "tests/Scenes/Cards/Reinforce/training_fixture.h"

struct EquipCraftTest : TrainingTest {
  // The striker's socks: seven stars, level 66, identified. Two slots are remoulded, and the second of them is locked.
  static constexpr long long kSocks = 9200000055;
  static EquipmentInstanceVo& socks() { return *user().equipmentDic.at(kSocks); }

  // The Lua code in "prepare" can use them as "socks".
  void startVeteran(const std::string& prepare = "") {
    start(Account::Veteran, formatted("local socks = club.equipment[%lld] %s", kSocks, prepare));
  }
  void train(const char* screen, int tab = 0) {
    openScreen(screen, EquipToTrain{kSocks, tab});
    step(0.5f);
  }
  // Chooses this row of the open list and returns the id of its piece.
  long long pickRow(int number) {
    const auto* list = as<PickList>(LayerController::getInstance()->getCurSubLayer());
    const long long id = list ? list->listed().at(static_cast<size_t>(number - 1)) : 0;
    tap(node<Widget>(formatted("equipment %d", number))->get("tick"));
    press("queding");
    return id;
  }
  static int keptPower() { return card(kStriker).getZhanLi(); }
  static int freshPower() {
    user().calcPlayerZhanli(card(kStriker), true);
    return keptPower();
  }
};
