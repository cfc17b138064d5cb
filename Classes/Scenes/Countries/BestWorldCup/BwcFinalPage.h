/*
 * Shows a single match and passes its button's tap on to the cup.
 */
#pragma once
#include "Scenes/Countries/BestWorldCup/BwcPhasePage.h"

class BwcFinalPage : public BwcPhasePage {
 public:
  explicit BwcFinalPage(BestWorldCupLayer& cup);
  void show(const BWCMainInfoVo& info) override;

 private:
  void finalMatchShowBtnCallBack() { cup().watch(); }
};
