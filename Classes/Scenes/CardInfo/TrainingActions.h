#pragma once
#include "Scenes/CardInfo/ActionButton.h"

class CardScreen;
class InfoPage;

// What can be done with one of the club's players: the row of training buttons, the switch between it and the
// description, and the awakening.
class TrainingActions : public Widget {
 public:
  TrainingActions(CardScreen& screen, InfoPage& page) : screen_(screen), page_(page) {}
  bool init() override;
  void update();  // after he has grown, the buttons come back in place of the description
  void showButtons() { describe(false); }

 private:
  void describe(bool describes);
  void switchTapped(Widget* button);
  void train(Widget* button);
  void juexingEvent();
  void newGaizaoCallback(Object* id);

  CardScreen& screen_;
  InfoPage& page_;
  std::array<ActionButton*, cardTraining::kWays> buttons_{};
  Button *jianjieBtn_ = nullptr, *peiyangBtn_ = nullptr, *juexingBtn_ = nullptr;
  std::array<int, 7> progress_{};
};
