#pragma once
#include "Model/Leagues/Summit/SummitMatchModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Competition/Fixture.h"
#include "engine/scene/node.h"

// Asks for the preview of a summit fixture and shows it.
class SummitPreview : public Object {
 public:
  void getMatchYulan(const Fixture& fixture);

 private:
  void onGetMatchYulanCb(SummitMatchModel& model);

  Fixture asked_;
  Pending<SummitMatchModel> model_;
};

// Previews and replays summit fixtures for the screen that holds it. While it is on stage it also replays the match
// whose id comes with "viewMatch".
class SummitViewer : public Node {
 public:
  void onEnter() override;
  void open(const Fixture& fixture);  // its preview, or its report once it has been played

 private:
  void viewMatchCb(int matchId);

  SummitPreview preview_;
};
