#pragma once
#include "Model/Staff/Office/ManagerModel.h"
#include "engine/ui/widgets.h"

class ClerkSmallItem;
class LabelAtlasCoin;
class ThreePartLabel;

// One offer in the recruitment of clerks. Empty until updateData() is called.
class ClerkRecruitItem : public Widget {
 public:
  bool init() override;
  void updateData(const ClerkRecruitVo& offer);

  Call<int> onHead;  // called with the clerk's id
  Call<int> onSign;  // called with the offer's id

 private:
  void showPrice(const ClerkRecruitVo& offer);
  void headTapped() { onHead(clerkId_); }
  void signTapped() { onSign(recruitId_); }

  int recruitId_ = 0, clerkId_ = 0;
  ClerkSmallItem* head_ = nullptr;
  ThreePartLabel* post_ = nullptr;
  LabelAtlasCoin* price_ = nullptr;
  Button* sign_ = nullptr;
};
