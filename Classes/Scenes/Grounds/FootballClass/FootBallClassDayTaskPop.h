/*
 * Loads tasks into a list and carries claims from it to the model and back.
 */
#pragma once
#include "Model/Grounds/FootballClass/FootballClassModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Boards/ClaimList.h"
#include "Scenes/Common/Pops/Pop.h"

// The homework of the day.
class FootBallClassDayTaskPop : public Pop {
 public:
  bool init() override;
  void onEnter() override;

 private:
  void enterCb(FootballClassModel& model);
  void claim(const Claim& task);
  void lignquAwardCb(FootballClassModel& model);

  ClaimList* list_ = nullptr;
  // Id of the task last sent for claiming; lignquAwardCb marks its row.
  int claimed_ = 0;
  Pending<FootballClassModel> request_;
};
