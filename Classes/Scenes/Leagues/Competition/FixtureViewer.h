#pragma once
#include "Model/Home/HomeScreen/MatchShowModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Competition/Fixture.h"

// Previews and replays the fixtures of the league and the cups, as a child of the screen that lists them. While on
// stage, it also replays the match whose id the notification "viewMatch" brings.
class FixtureViewer : public Node {
 public:
  void onEnter() override;
  void open(const Fixture& fixture);    // shows the preview, or the report of a played match
  void replay(const Fixture& fixture);  // replays the match without a report

 private:
  void onPreviewInfoCb(MatchShowModel& model);
  void onViewMatch(int matchId);

  MatchInfoVo previewed_;
  Pending<MatchShowModel> preview_;
};
