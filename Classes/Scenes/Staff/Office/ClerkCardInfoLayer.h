#pragma once
#include "Data/Records/DisplayRecords.h"
#include "Model/Staff/Office/ManagerModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"

class ClerkBigItem;
class ClerkSmallItem;
class ThreePartLabel;

// What the card of an owned clerk offers.
struct ClerkCardButtons {
  bool select = false;  // closes the card and posts "ClerkSelectNotify"
  bool promote = false;
};

// One clerk: the bonus at every level and, of the club's own, the way to the next.
class ClerkCardInfoLayer : public SubLayer {
 public:
  static void open(const ClerkInstanceVo& clerk, ClerkCardButtons buttons = {});
  explicit ClerkCardInfoLayer(const ClerkInstanceVo& clerk, ClerkCardButtons buttons = {});
  bool init() override;
  void onEnter() override;
  void leftItemCb(Object* sender) override;

 private:
  // These answer the height at which they end.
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
  ClerkSmallItem* head_ = nullptr;  // with the lines: only for the club's own
  ThreePartLabel *level_ = nullptr, *bonus_ = nullptr, *cards_ = nullptr, *nextBonus_ = nullptr;
};
