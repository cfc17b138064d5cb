#pragma once
#include "Scenes/Cards/CardInfo/Actions/ActionButton.h"
#include "Scenes/Cards/CardInfo/Actions/SwitchedActions.h"

// What can be done with one of the club's players: the row of training buttons, the switch between it and the
// description, and the awakening.
class TrainingActions : public SwitchedActions {
 public:
  using SwitchedActions::SwitchedActions;
  bool init() override;
  void update();  // after he has grown, the buttons come back in place of the description

 private:
  void train(Widget* button);
  void juexingEvent();
  void newGaizaoCallback(Object* id);

  std::array<ActionButton*, cardTraining::kWays> buttons_{};
  Button* juexingBtn_ = nullptr;
  std::array<int, 7> progress_{};
};
