#pragma once
#include "Scenes/Cards/CardInfo/Actions/TrainingRules.h"
#include "engine/ui/widgets.h"

// A card's button for one kind of training, with a mark for training that is complete.
class ActionButton : public Button {
 public:
  explicit ActionButton(const std::string& stem);  // the pictures are named stem + "1t.png" to "3t.png"
  void loadStem(const std::string& stem) { load(stem + "1t.png", stem + "2t.png", stem + "3t.png"); }
  void show(cardTraining::Offer offer);

 private:
  ImageView* max_;
};
