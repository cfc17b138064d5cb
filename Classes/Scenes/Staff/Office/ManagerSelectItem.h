#pragma once
#include "Model/Staff/Office/ManagerModel.h"
#include "engine/ui/widgets.h"

class ClerkSmallItem;
class ThreePartLabel;

// One position of a department, with its clerk. If the position is open, a tap on the head opens the choice of clerks.
class ManagerSelectItem : public Widget {
 public:
  ManagerSelectItem(int department, int position);
  void setOpenData(const Ref<ManagerBuildingOpenVo>& open);  // null: the office does not have the position
  void onEnter() override;
  void updateClerkItem();  // reads the clerk of this position from the club's clerks
  int getClerkId() const { return clerkId_; }

  Call<int, int> onChosen;  // called with the position, and with the id of a clerk who is not in it yet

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
