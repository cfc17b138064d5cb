/*
 * Page with a ranking board and a line for the own place, both filled from one answer of the
 * model.
 */
#pragma once
#include "Model/Grounds/FootballClass/FootballClassModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Boards/RankBoard.h"
#include "Scenes/Common/Pages/SubLayer.h"

class FootBallClassRankLayer : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;

 private:
  void addBottomBar();
  void updateLabel();
  void onGetRankInfoCb(FootballClassModel& model);
  void showRow(Widget& row, size_t index);

  /* 0 until the ranking arrives; a value beyond the count of ranks_ means not listed. */
  int myRank_ = 0;
  Dictionary<FootballClassRankVo> ranks_;
  Pending<FootballClassModel> request_;
  RankBoard* board_ = nullptr;
  Label *caption_ = nullptr, *place_ = nullptr;
};
