#pragma once
#include "Model/Staff/Office/ManagerModel.h"
#include "engine/ui/widgets.h"

class ClerkSmallItem;
class ThreePartLabel;

// One position of a department with the clerk who holds it. A tap on the head of an open one leads to the choice.
class ManagerSelectItem : public Widget {
 public:
  ManagerSelectItem(int department, int position);
  void setOpenData(const Ref<ManagerBuildingOpenVo>& open);  // none: the office does not have the position
  void onEnter() override;
  void updateClerkItem();  // from the club's clerks
  int getClerkId() const { return clerkId_; }

  Call<int, int> onChosen;  // the position, and another clerk than the present one

 private:
  bool isOpen() const { return open_ && open_->isOpen(); }
  void updateData(const ClerkInstanceVo* clerk);
  void onHead();
  void chooseItemCallback(int clerkId);

  int department_, position_, clerkId_ = 0;
  Ref<ManagerBuildingOpenVo> open_;
  ClerkSmallItem* head_;
  ThreePartLabel *level_, *name_, *post_, *bonus_;
};
