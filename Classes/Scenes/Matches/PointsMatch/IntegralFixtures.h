#pragma once
#include "Model/Matches/PointsMatch/IntegralMatchModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Competition/MatchPreviewPop.h"
#include "Scenes/Matches/Show/ReplayMatches.h"
#include "engine/ui/widgets.h"

// Marks those matches as played that can be watched by now. Returns whether a mark has changed.
bool markPlayed(const Dictionary<IntegralSaiChenVo>& matches);

// Fills a row of the layout "integralFixture.json".
void showIntegralFixture(Widget& row, const IntegralSaiChenVo& match, float nameSize);

// The preview of a single match.
class IntegralMatchPreviewPop : public MatchPreviewPop {
 public:
  static IntegralMatchPreviewPop* show(const MatchPreViewVo& preview, const IntegralSaiChenVo& match);

 private:
  void setConfigData(const MatchPreViewVo& preview, const IntegralSaiChenVo& match);
};

// Previews a match, or replays it once it has been played.
class IntegralViewer : public Object {
 public:
  void open(Node* screen, const IntegralSaiChenVo& match, const Replayed& replayed = {});

 private:
  void onGetMatchYulanCb(IntegralMatchModel& model);

  IntegralSaiChenVo requestedMatch_;
  Pending<IntegralMatchModel> model_;
};
