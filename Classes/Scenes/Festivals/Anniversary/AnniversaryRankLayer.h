#pragma once
#include "Model/Festivals/Anniversary/ActivityAnniversaryModle.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/PlainTabs.h"

// The clubs with the most points of the anniversary: today, and in total.
class AnniversaryRankLayer : public PlainTabs {
 public:
  bool init() override;

 private:
  enum Tab { Day = 0, All = 1 };
  void entered(int tag) override;
  void onGetRankInfoCb(ActivityAnniversaryModle& model);
  void showRank(Widget& row, size_t index);

  Dictionary<AnniversaryRankVo> ranks_;
  int ownRank_ = 0, shownTab_ = Day;
  RowList* rows_ = nullptr;
  TextView *rank_ = nullptr, *score_ = nullptr, *limit_ = nullptr;
  Pending<ActivityAnniversaryModle> model_;
};
