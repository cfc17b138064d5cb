#pragma once
#include "Net/Pending.h"
#include "Scenes/Staff/Coach/CoachPage.h"
#include "Util/Team/ServerStamp.h"

class CoachUpgreadeItem;
class CoachUpgreadeModel;

// The training slots of the coach hall.
class StadiumCoachUpgreadeLayer : public CoachPage {
 public:
  // The selected coach is put into the first free slot, unless he is in training already.
  explicit StadiumCoachUpgreadeLayer(int selectCoachId = 0);
  ~StadiumCoachUpgreadeLayer() override;
  bool init() override;
  void onEnter() override;

 private:
  void listCb(CoachUpgreadeModel& model);

  int selectCoachId_;
  ServerStamp loadedState_;  // when the slots were loaded
  std::vector<CoachUpgreadeItem*> slots_;
  Pending<CoachUpgreadeModel> list_;
};
