#pragma once
#include "Model/Clans/Clan/ClanModel.h"
#include "Net/Pending.h"
#include "Scenes/Clans/Clan/ClanPage.h"

class ScoreChart;

// The score axis of the season's chart: a tick every 50 points.
struct ClanScoreAxis {
  static constexpr int kStep = 50;
  static constexpr double kHeight = 410;
  ClanScoreAxis(int minScore, int maxScore);
  long long tick(int row) const { return lowest + 1LL * kStep * (row - 1); }  // row 1 is the lowest
  float y(long long score) const;

  int rows = 1;
  long long lowest = kStep;
};

// The season of the player's formation as a chart, and the buttons for the rankings.
class ClanRecordLayer : public ClanPage {
 public:
  bool init() override;
  void onEnter() override;

 private:
  void onRecordInfoCb(ClanModel& model);
  void updateTop(const ClanMainVo& clan);
  void updateAxes(const ClanScoreAxis& axis, const Dictionary<ClanMatchLogVo>& matches);
  void updateMid(const ClanScoreAxis& axis, const Dictionary<ClanMatchLogVo>& matches);
  void updateSliser(const ClanScoreAxis& axis, const Dictionary<ClanStageVo>& stages);
  void rankBtnCallback();
  void honourBtnCallback();

  Widget *head_ = nullptr, *mid_ = nullptr, *area_ = nullptr;
  ScoreChart* chart_ = nullptr;
  int formation_ = 0, currentScore_ = 0;
  Pending<ClanModel> request_;
};
