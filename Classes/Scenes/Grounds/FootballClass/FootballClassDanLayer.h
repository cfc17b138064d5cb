#pragma once
#include "Data/Competitions/FootballClassRank.h"
#include "Model/Grounds/FootballClass/FootballClassModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"

// The ranks that the club has reached, and the next one. A duel is played at the chosen rank.
class FootballClassDanLayer : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;

 private:
  enum Barrier { Reached = 0, Next = 1, Further = 2 };

  void enterCb(FootballClassModel& model);
  void collectRanks();
  void showRow(Widget& row, size_t index);
  void showStars(Widget& bar, const FCDanInfoVo& rank) const;
  void scrollTo(size_t index, float seconds = 0);
  void tableCellTouched(size_t index);
  void duiJueBtCallback();
  void notificationCallback(Object* duel);

  FCMainInfoVo info_;
  Dictionary<FCDanInfoVo> ranks_;  // all ranks of the table
  std::vector<Ref<FCDanInfoVo>> shown_;
  size_t chosen_ = 0;
  Pending<FootballClassModel> request_;
  Widget* root_ = nullptr;
  RowList* list_ = nullptr;
};
