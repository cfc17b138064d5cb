#pragma once
#include "Model/Home/Assistant/HelpTrainModel.h"
#include "Net/Pending.h"
#include "Scenes/Home/Help/AssistantService.h"

// Base of the career and the team service. The player ticks one chore, orders it at its price, and claims the result
// later.
class ChoreService : public AssistantService {
 protected:
  using AssistantService::AssistantService;
  Pending<HelpTrainModel>& pendingModel() const;
  static void setBusy(int chore, bool busy);  // while the assistant does a chore, the chore's own screens refuse it

  void wireOrder(Widget& panel, std::initializer_list<const char*> choreBoxes);
  void showOrder();  // updates the boxes, the controls of the ticked chore, the price and the button
  void requestLingqu();

  virtual bool isLocked(int chore) const = 0;
  virtual void showChore() = 0;  // only the controls of the ticked chore take touches
  virtual bool isComplete() const = 0;
  virtual long long price() const = 0;
  virtual void claimed(const HelpTrainModel& model) = 0;

  HelpUserVo helpUser_;

 private:
  void levelCheckBoxCb(Widget* box, CheckBox::Event event);
  void requestSaodang();
  void saodangCb(HelpTrainModel& model);
  void lingquCb(HelpTrainModel& model);

  Widget* orderPanel_ = nullptr;
  std::vector<CheckBox*> choreBoxes_;  // the tag of each box is its chore
};
