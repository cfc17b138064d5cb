#pragma once
#include "Model/Staff/Office/ManagerModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Cards/DisplayRecords.h"
#include "Scenes/Common/Pages/SubLayer.h"

class ClerkBigItem;
class ClerkSmallItem;
class ThreePartLabel;

// The buttons on the card of an owned clerk.
struct ClerkCardButtons {
  bool select = false;  // closes the card and posts "ClerkSelectNotify"
  bool promote = false;
};

// One clerk: the bonus at every level and, if the club owns the clerk, the progress to the next level.
class ClerkCardInfoLayer : public SubLayer {
 public:
  static void open(const ClerkInstanceVo& clerk, ClerkCardButtons buttons = {});
  explicit ClerkCardInfoLayer(const ClerkInstanceVo& clerk, ClerkCardButtons buttons = {});
  bool init() override;
  void onEnter() override;
  void leftItemCb(Object* sender) override;

 private:
  // These functions return the y of their lower edge.
  float addBoard();
  float addDescription(float y);
  void addProgress(float y);
  void showClerk();
  void jinjieBtnCallback();
  void evolveCb(ManagerModel& model);
  void promotionShown() { busy_ = false; }
  void okBtnCallback();
  void chanchuBtnCallback();

  ClerkInstanceVo clerk_;
  ClerkCardButtons buttons_;
  bool busy_ = false;
  Pending<ManagerModel> promotion_;
  ClerkBigItem* card_ = nullptr;
  ClerkSmallItem* head_ = nullptr;  // null unless the club owns the clerk, like the labels below
  ThreePartLabel *level_ = nullptr, *bonus_ = nullptr, *cards_ = nullptr, *nextBonus_ = nullptr;
};
