#pragma once
#include "Control/LayerController.h"
#include "Scenes/Grounds/Advertise/DealPage.h"
#include "tests/Scenes/Grounds/Stadium/grounds_fixture.h"

// The pages of the advertising centre, over the home screen.
class AdvertiseTest : public GroundsTest {
 protected:
  static constexpr int kFirstId = 480000;

  void home(const std::string& prepare = "") {
    playAs(Account::Manager, prepare);
    openHome();
    SchedulerUtil::getInstance()->start();
  }
  template <class T>
  T* open(const Ref<T>& page) {
    LayerController::getInstance()->pushSubLayer(page);
    step(0.2f);
    return page.get();
  }
  static bool isOpen(const Layer* page) { return LayerController::getInstance()->getCurSubLayer() == page; }
  Node* brand(int number) { return node<Widget>("listView")->widgetByTag(kFirstId + number); }
  Json::Value held(int item) { return onServer(formatted("count(%d)", item)); }
};
