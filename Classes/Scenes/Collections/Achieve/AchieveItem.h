#pragma once
#include "Model/Collections/Achieve/AchieveModel.h"
#include "engine/ui/widget.h"

// The tile of one category of achievements.
class AchieveItem : public Widget {
 public:
  AchieveItem(const AchieveInfoVo& category, const Call<int>& open);  // "open" gets the category's type

 private:
  void touchCallBack() { open_(type_); }

  int type_;
  Call<int> open_;
};
