#pragma once
#include "Model/Home/Delegation/FansClerkModel.h"
#include "Net/Pending.h"
#include "Scenes/Home/Delegation/ClerkHead.h"
#include "Scenes/Home/Delegation/ClerkService.h"
#include "Util/Clock/SecondsLeft.h"

class HelpCounter;
struct HelpChoice;

// A clerk does the day's task for the fans. Its awards can be claimed while the task is still running.
class FansClerkService : public ClerkService {
 public:
  explicit FansClerkService(NewHelpPop& pop) : ClerkService(pop, kFans) {}
  void select() override;  // the list marks the entry only when the server has reported the service as open
  void request() override { model_.ask(this, &FansClerkService::fensiInfoCb, &FansClerkModel::getFsInfo); }
  void leave() override { unschedule(&FansClerkService::updateFsTime); }

 private:
  void fensiInfoCb(FansClerkModel& model);
  void takeOver(const FansClerkModel& model);
  bool asksForClerk() const;
  void showPrices(Widget& holder) const;

  void wireOrder(Widget& panel);
  void showOrder();
  void showQuote();
  void selectClerkBtnCb();
  void selectClerkCb(const ClerkIds& clerks);
  void selectTypeBtnCb(Widget* button);
  void selectTypeCb(const HelpChoice& type);
  void fsCost();
  void fsCostCb(FansClerkModel& model);
  void fsSaodangBtnCb();
  void fsTaskCb(FansClerkModel& model);

  void fsCheckBoxCb(Widget* box, CheckBox::Event event);
  void switchedCb(DelegationModel& model);
  void showSwitch() { switchBox_->setSelected(state_.getAutoAssigned() == 1); }

  void wireTask(Widget& panel);
  void showTask();
  void updateFsTime();
  bool goesOnTomorrow() const;
  void showAwards();
  void fsAward() { model_.ask(this, &FansClerkService::fsAwardCb, &FansClerkModel::getFsAward); }
  void fsAwardCb(FansClerkModel& model);

  Pending<FansClerkModel> model_;
  Pending<DelegationModel> switch_;
  HelpFsMainVo state_;        // its order is the player's current choice
  FansOrder requestedOrder_;  // order whose price was requested last
  FansOrder priced_;          // order whose price is shown
  bool switchingOn_ = false;
  SecondsLeft leftSeconds_;
  int fsRefreshTicks_ = 0;

  Widget* orderBlock_ = nullptr;
  ClerkHead head_;
  HelpCounter* counter_ = nullptr;
  CheckBox* switchBox_ = nullptr;  // box on the visible panel
  TextView* fsTimeLabel_ = nullptr;
  Node* awardIcons_ = nullptr;
};
