#pragma once
#include "Model/Home/HomeScreen/MatchShowModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Competition/Fixture.h"

// Previews and replays the fixtures of the league and the cups for the screen that holds it. While it is on stage it
// also replays the match whose id comes with "viewMatch".
class FixtureViewer : public Node {
 public:
  void onEnter() override;
  void open(const Fixture& fixture);    // its preview, or its report once it has been played
  void replay(const Fixture& fixture);  // as a plain match

 private:
  void onPreviewInfoCb(MatchShowModel& model);
  void onViewMatch(int matchId);

  MatchInfoVo previewed_;
  Pending<MatchShowModel> preview_;
};
