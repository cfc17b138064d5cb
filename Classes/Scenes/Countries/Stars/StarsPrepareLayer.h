#pragma once
#include "Model/Countries/Stars/StarsPrepareModel.h"
#include "Scenes/Countries/Shared/CupLadderLayer.h"

class LabelCoin;
extern const CupLadderKind kStarsLadder;

// The preparation of the stars league. Some matches are free; the others cost diamonds.
class StarsPrepareLayer : public CupLadderWith<StarsPrepareModel> {
 public:
  StarsPrepareLayer() : CupLadderWith(kStarsLadder) {}
  void onEnter() override;

 private:
  void gzBtnCallback() override;
  void jiangliBtnCallback() override;

  void buildPage(Page page) override;
  void buildSelectPage();
  void buildRunningPage();
  void buildResultPage();
  void updatePage(Page page) override;
  void updateMatches();
  void updateWinners();

  void matchBtnCallback();
  void enterMatch();

  static constexpr int kWinners = 3;
  Button* match_ = nullptr;  // only on the running page, like the next four widgets
  LabelCoin* price_ = nullptr;
  TextView *free_ = nullptr, *none_ = nullptr, *left_ = nullptr;
  TextView *winners_[kWinners] = {}, *time_ = nullptr;  // only on the page of results
};
