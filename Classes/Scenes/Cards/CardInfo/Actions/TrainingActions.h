#pragma once
#include "Scenes/Cards/CardInfo/Actions/ActionButton.h"
#include "Scenes/Cards/CardInfo/Actions/SwitchedActions.h"

// The buttons on the card of one of the club's players: the row of training buttons, the switch between that row and
// the description, and the awakening.
class TrainingActions : public SwitchedActions {
 public:
  using SwitchedActions::SwitchedActions;
  bool init() override;
  // If the player has been trained since the last call, this also shows the buttons instead of the description.
  void update();

 private:
  void train(Widget* button);
  void juexingEvent();
  void newGaizaoCallback(Object* id);

  std::array<ActionButton*, cardTraining::kWays> buttons_{};
  Button* juexingBtn_ = nullptr;
  std::array<int, 7> progress_{};
};
