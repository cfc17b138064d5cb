/*
 * Pushes a pick list onto an empty layer and catches what comes back. SetUp() has to set the
 * parent layer before push() puts a list on it. Rows are then ticked by name, and confirm()
 * returns the ids that reached the opener.
 */
#pragma once
#include <optional>

#include "Control/LayerController.h"
#include "Scenes/Common/Pages/PickList.h"
#include "Util/Team/UserData.h"
#include "tests/driver/game_test.h"

// A pick list over an empty screen, and the object that has opened it.
struct PickTest : GameTest {
  using Ids = PickList::Ids;
  struct Opener : Object {
    void one(long long id) { got = Ids{id}; }
    void piece(const Ref<ConfigEquipItem>& item) { one(item->equipVo.getId()); }
    void several(const Ids& ids) { got = ids; }
    std::optional<Ids> got;
  } opener;

  void SetUp() override {
    user().setPlayerSyncFlag(0);
    user().setEquiptSyncFlag(0);
    LayerController::getInstance()->setParentLayer(show(make<Layer>()));
  }
  template <class List>
  Ref<List> push(const Ref<List>& list) {
    LayerController::getInstance()->pushSubLayer(list);
    step();
    return list;
  }
  bool isOpen() { return has("queding"); }
  Node* partOf(const std::string& row, const char* part) {
    scrollTo(row, "picks");
    return node<Widget>(row)->get(part);
  }
  void tickRow(const std::string& row) { tap(partOf(row, "tick")); }
  std::optional<Ids> confirm() {
    // Forgets earlier picks, so nullopt means that this tap handed nothing over, while an empty
    // Ids is an answer.
    opener.got.reset();
    tap("queding");
    return opener.got;
  }
};
