#pragma once
#include "Model/Cards/Card/Fresh.h"
#include "Model/Cards/Develop/DevelopTrial.h"
#include "Model/Cards/Reinforce/ReinforceModel.h"
#include "Model/Equipment/Package/PropertyModel.h"
#include "Net/Pending.h"
#include "Scenes/Cards/Develop/DevelopPage.h"
#include "engine/ui/controls.h"

class AttributeGains;
class DevelopPop;
class LabelCoin;

// Special training redistributes a player's potential among his attributes. A trial is paid for whether its result is
// kept or not.
class DevelopPanel : public DevelopPage {
 public:
  bool init() override;
  void onEnter() override;
  void setPotentialItems(int count) override;

 private:
  void addInfoBoard();
  void addCostBoard();
  void updateInfo(PlayerInstanceVo& player) override;
  void showAgain() { upDateBigCard(bigCardId_); }
  void onGetPropertyNum(PropertyModel& model);

  void xuanzeBtnCallback(Control* button);
  void tapFirstKind();
  void onDevelopCb(ReinforceModel& model);
  void requestDevelopSave();
  void onDevelopSaveCb(ReinforceModel& model);

  AttributeGains* attributes_ = nullptr;
  std::vector<ControlButton*> buttons_;
  Label* potential_ = nullptr;
  LabelCoin* items_ = nullptr;
  DevelopTrial trial_;
  Weak<DevelopPop> result_;
  FreshSquad squad_;
  Pending<ReinforceModel> request_;  // for a trial, or for keeping its result
  Pending<PropertyModel> count_;
};
