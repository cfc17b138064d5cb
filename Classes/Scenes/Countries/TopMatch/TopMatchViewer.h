#pragma once
#include "Model/Countries/TopMatch/WorldCupTopMatchModel.h"
#include "Net/Pending.h"
#include "engine/scene/node.h"

// Opens the preview of a match, or the replay if it was played.
class TopMatchViewer : public Object {
 public:
  TopMatchViewer(Node& screen, int stage) : screen_(screen), stage_(stage) {}
  void open(const Ref<TopMatchMatchVo>& match, int group = 0);

 private:
  void onYulanCb(WorldCupTopMatchModel& model);

  Node& screen_;
  int stage_, group_ = 0;
  Ref<TopMatchMatchVo> requestedMatch_;
  Pending<WorldCupTopMatchModel> preview_;
};
