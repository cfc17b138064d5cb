#pragma once
#include "Model/Leagues/Cups/CupRankModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/MixedRowList.h"
#include "Scenes/Common/Pages/SubLayer.h"

// The best scorers and the most assists of the season in one competition, with the club's own best player below.
class CupRankLayer : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;

 private:
  void addTabs(float top);
  void addPanel(float top);
  void createMatchTypePanel(float top);
  const CupStatistic& statistic() const { return type_ == CupStatistic::kScorers ? scorers_ : assists_; }

  bool requestRankInfo(int matchType);
  void onRankInfoCb(CupRankModel& model);
  void updateRankData();
  void updateSelfInfo(const CupRankVo& own);
  void showRow(Widget& row, size_t index);
  void selectedPanelEvent(Widget* box);

  void showMatchType(int matchType);
  void showMatchTypePanel(bool open);
  void closeMatchTypePanel() { showMatchTypePanel(false); }
  void matchTypeBtnTouch() { showMatchTypePanel(!competitions_->isVisible()); }
  void selectedMatchTypeEvent(Widget* box);

  void historyRankBtnTouch();
  void onHistoryInfoCb(CupRankModel& model);

  int type_ = CupStatistic::kScorers, historyType_ = 0;  // statistic that is shown; statistic of the requested history
  // Competition of the rows; competition on the button, which changes as soon as a request is sent.
  int matchType_ = 1, named_ = 1;
  CupStatistic scorers_, assists_;
  std::vector<CheckBox*> tabs_, competitionBoxes_;  // a box's tag is its type
  TextView *season_ = nullptr, *competition_ = nullptr, *history_ = nullptr;
  ImageView *arrow_ = nullptr, *heading_ = nullptr, *own_ = nullptr;
  MixedRowList* list_ = nullptr;
  Widget* competitions_ = nullptr;
  Pending<CupRankModel> model_;
};
