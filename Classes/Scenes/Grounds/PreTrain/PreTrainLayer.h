#pragma once
#include "Scenes/Common/Pops/Pop.h"
#include "Scenes/Grounds/PreTrain/PreTrainPage.h"

// The main page of the pre-season training: the gains so far, and the three categories of training items.
class PreTrainLayer : public PreTrainPage {
 public:
  bool init() override;

 private:
  void openCategory(Widget* button);
  void openAwards();
};

// Shows the gains of the pre-season training in a pop.
class PreTrainStatePop : public Pop {
 public:
  static void show() { Pop::show<PreTrainStatePop>(); }
  bool init() override;

 private:
  void openTraining();
};
