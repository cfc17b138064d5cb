#pragma once
#include "engine/ui/widgets.h"

class LabelCoin;
class RecruitTimer;
struct RecruitVo;

// The poster of one kind of draw in the recruit tab.
class RecruitCell : public ImageView {
 public:
  enum Kind { Star = 1, Top = 2, Ten = 3, Club = 4 };

  explicit RecruitCell(Kind kind);
  Kind kind() const { return kind_; }
  Widget* touchArea() const { return touchArea_; }  // its tag is the kind
  const char* questionKey() const;                  // key under which "do not ask again" is stored

  void showStatus(const RecruitVo& status);
  void showDayCount(int count);
  void setFreeIn(long long seconds);
  void showPaidTitle();  // after a single draw that was paid for

  bool hasStatus() const { return hasStatus_; }
  int cost() const { return cost_; }  // diamonds
  bool isFree() const;

 private:
  struct Look;
  const Look& kindLook() const;
  void showTitle(int variant);
  void showGift(const RecruitVo& status);

  Kind kind_;
  bool hasStatus_ = false;
  int cost_ = 0;
  Widget* touchArea_ = this;
  ImageView* title_ = nullptr;
  LabelCoin* price_ = nullptr;
  RecruitTimer* timer_ = nullptr;
  Node *gift_ = nullptr, *counter_ = nullptr;
};
