#pragma once
#include "Base/Unfinished.h"
#include "Data/Competitions/CommonQualifyingData.h"
#include "Scenes/Common/Pages/ScreenPage.h"

// Shows both clubs of a match for three seconds before the pick.
class QualifyingVsLayer : public ScreenPage, public Unfinished {
 public:
  QualifyingVsLayer(const QualifyingInfoVo& own, const QualifyingInfoVo& other) : own_(own), other_(other) {}
  bool init() override;
  bool backKey() override { return true; }  // the match has begun

 private:
  void endEnter();
  void enterMatch();

  QualifyingInfoVo own_, other_;
  Widget* versus_ = nullptr;
};
