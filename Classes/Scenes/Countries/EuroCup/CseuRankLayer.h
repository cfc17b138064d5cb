#pragma once
#include "Model/Countries/EuroCup/CseuMainModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"

// The top scorers of the euro cup, and below them the one of the player's club.
class CseuRankLayer : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;

 private:
  void onRankInfoCb(CseuMainModel& model);
  void updateSelfInfo(const CseuBootRankVo& own);
  void showRow(Widget& row, size_t index);

  Pending<CseuMainModel> request_;
  Dictionary<CseuBootRankVo> ranks_;
  RowList* rows_ = nullptr;
  Widget* own_ = nullptr;
};
