#pragma once
#include "Model/Leagues/Summit/SummitMatchModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Competition/Fixture.h"
#include "engine/scene/node.h"

// Loads and shows the preview of a summit fixture.
class SummitPreview : public Object {
 public:
  void getMatchYulan(const Fixture& fixture);

 private:
  void onGetMatchYulanCb(SummitMatchModel& model);

  Fixture requestedFixture_;
  Pending<SummitMatchModel> model_;
};

// Previews and replays summit fixtures, as a child of the screen that lists them. While on stage, it also replays the
// match whose id the notification "viewMatch" brings.
class SummitViewer : public Node {
 public:
  void onEnter() override;
  void open(const Fixture& fixture);  // shows the preview, or the report of a played match

 private:
  void viewMatchCb(int matchId);

  SummitPreview preview_;
};
