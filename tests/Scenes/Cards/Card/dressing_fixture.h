#pragma once
#include "Control/LayerController.h"
#include "Util/Team/UserData.h"
#include "tests/Scenes/Home/HomeScreen/home_fixture.h"

// The dressing room and the bag, reached from the home screen.
class DressingTest : public HomeTest {
 protected:
  void enter(const char* room) {
    openHome();
    tap("CardLayer");
    step(0.5f);
    tap(room);
    step(0.5f);
  }
  template <class Screen>
  static Screen* top() {
    return as<Screen>(LayerController::getInstance()->getCurSubLayer());
  }
  // Scrolls the row named "<kind> <index + 1>" into view and returns this part of it.
  Node* partOf(const char* kind, size_t index, const char* part, const char* list = "stock") {
    const std::string row = formatted("%s %d", kind, index + 1);
    node<RowList>(list)->scrollToTop();
    step();
    scrollTo(row, list);
    return node(row)->find<Node>(part);
  }
  void confirm() {
    tap("ok");
    step(0.5f);
  }
  static long long coins() { return user().teamInfo.getCoin(); }
};
