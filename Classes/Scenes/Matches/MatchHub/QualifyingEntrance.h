#pragma once
#include "Model/Leagues/Qualifying/QualifyingModel.h"
#include "Net/Pending.h"

// Requests the state of the season, and opens the screen that fits.
class QualifyingEntrance : public Object {
 public:
  void enter() { info_.ask(this, &QualifyingEntrance::qualifyingInfoCb, &QualifyingModel::getMainInfo); }

 private:
  void qualifyingInfoCb(QualifyingModel& model);

  Pending<QualifyingModel> info_;
};
