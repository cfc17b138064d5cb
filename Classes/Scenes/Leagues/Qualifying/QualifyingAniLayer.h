#pragma once
#include <array>

#include "Data/Competitions/CommonQualifyingData.h"
#include "Scenes/Common/Pages/ScreenPage.h"

// Shown at the beginning of a new season: the rank at the end of the last season fades into the new one. A tap skips
// ahead.
class QualifyingAniLayer : public ScreenPage {
 public:
  // Whether this screen has to open the season's home screen at its end, or lies above it.
  enum Way { OpensHub, OverHub };
  QualifyingAniLayer(const QualifyingInfoVo& current, const QualifyingInfoVo& last, Way way)
      : current_(current), last_(last), way_(way) {}
  bool init() override;
  bool backKey() override { return true; }  // the screen closes automatically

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
