#pragma once
#include "Scenes/Cards/CardInfo/Actions/TrainingRules.h"
#include "engine/ui/widgets.h"

// A way of training on a card, with the mark for one that has come to its end.
class ActionButton : public Button {
 public:
  explicit ActionButton(const std::string& stem);  // its pictures end in "1t.png" to "3t.png"
  void loadStem(const std::string& stem) { load(stem + "1t.png", stem + "2t.png", stem + "3t.png"); }
  void show(cardTraining::Offer offer);

 private:
  ImageView* max_;
};
