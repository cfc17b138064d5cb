#pragma once
#include <array>

#include "Data/Competitions/CommonQualifyingData.h"
#include "Scenes/Common/Pages/ScreenPage.h"

// A new season has begun: the rank at which the last one ended fades over to the new one. A tap skips ahead.
class QualifyingAniLayer : public ScreenPage {
 public:
  enum Way { OpensHub, OverHub };  // how it comes to the season's hub in the end
  QualifyingAniLayer(const QualifyingInfoVo& current, const QualifyingInfoVo& last, Way way)
      : current_(current), last_(last), way_(way) {}
  bool init() override;
  bool backKey() override { return true; }  // it leads on by itself

 private:
  enum Status { LastSeason, NewSeason, Ended };
  std::array<Node*, 4> parts() const { return {badge_, plate_, star_, count_}; }
  void showRank(const QualifyingInfoVo& rank);
  void showLastSeasonAni();
  void showCurSeasonAni();
  void touchLayer();
  void endAni();

  QualifyingInfoVo current_, last_;
  Way way_;
  Status status_ = LastSeason;
  Widget* root_ = nullptr;
  Sprite *badge_ = nullptr, *plate_ = nullptr, *star_ = nullptr;
  TextView* count_ = nullptr;
};
