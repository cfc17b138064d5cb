#pragma once
#include "Model/Leagues/CrossServer/CrossServerModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/MixedRowList.h"
#include "Scenes/Common/Pages/SubLayer.h"

// The club's qualifying matches. While they are being played, the screen loads them again a minute after each response.
class CrossServerRuweiLayer : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;

 private:
  void getPollingInfo();
  void onGetRuweiInfoCb(CrossServerModel& model);
  void updateRuweiInfo(const CrossServerModel& model);
  void showRow(Widget& row, size_t index);

  int status_ = 0;
  Dictionary<CrossServerRuweiVo> matches_;
  TextView *message_ = nullptr, *footnote_ = nullptr;
  MixedRowList* list_ = nullptr;
  Pending<CrossServerModel> entry_, poll_;
};
