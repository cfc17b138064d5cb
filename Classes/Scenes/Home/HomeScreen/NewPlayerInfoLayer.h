/*
 * Declares the layer together with pointers to the nodes that init() creates; they are null until
 * then, so the update methods may run only afterwards.
 */
#pragma once
#include "Control/TouchLevel.h"
#include "Scenes/Common/Goods/ExpCards.h"
#include "engine/ui/controls.h"
#include "engine/ui/widgets.h"

class NewPrivilegeLabel;

// The strip at the top of the home screen: club, level, stamina, energy and money.
class NewPlayerInfoLayer : public WidgetLayer {
 public:
  NewPlayerInfoLayer() : WidgetLayer(touchlevel::kFront) {}
  bool init() override;
  void onEnter() override;

 private:
  void updateLayer();
  void updateClub();
  void updateBars();
  void updateExperience();
  void updateSkin();
  void updateCards();
  void expUpTouchCb(Widget* mark, TouchEvent event);
  void expUpAddTouchCb() { cards_.add(); }
  void infoCallback();
  void moneyCallback(Widget* sender);

  Widget* root_ = nullptr;
  Sprite* board_ = nullptr;
  RingBar* ring_ = nullptr;
  NewPrivilegeLabel* titles_ = nullptr;
  // The skin that updateSkin() loaded last. The initial 0 equals none of the skins it accepts, so
  // the first accepted one is loaded.
  int skin_ = 0;
  ExpCards cards_;
};
