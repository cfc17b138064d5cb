#pragma once
#include "Scenes/Common/Pages/ScreenPage.h"
#include "Scenes/Common/Pops/Pop.h"

class TipItem;

// What the stands add to each line of the lineup: slots 1 to 4, from the forwards to the goalkeeper.
class StadiumCheer : public ScreenPage {
 public:
  static constexpr int kSlots = 4;
  explicit StadiumCheer(bool raises = true) : raises_(raises) {}  // false: the slots are only shown
  bool init() override;
  void onEnter() override;

 private:
  void openSlot(Widget* item);
  void openCheerleaders();

  bool raises_;
  Widget* root_ = nullptr;
  ControlButton* cheerleaders_ = nullptr;
  TipItem* tip_ = nullptr;
};

// The totals of the four slots.
class StadiumCheerAddPop : public Pop {
 public:
  static void addOpener(Node& screen);  // adds the button that shows this pop to the back bar
  bool init() override;
};
