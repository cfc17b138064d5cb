#pragma once
#include "Model/Qualifying/QualifyingModel.h"
#include "Net/Pending.h"

// What the door "QualifyingAniLayer" takes; "QualifyingLayer" takes the present QualifyingInfoVo.
struct QualifyingSeasonChange {
  Ref<QualifyingInfoVo> current, previous;
};

// Asks how the season stands, and opens the screen that fits.
class QualifyingEntrance : public Object {
 public:
  void enter() { info_.send(this, &QualifyingEntrance::qualifyingInfoCb, &QualifyingModel::getMainInfo); }

 private:
  void qualifyingInfoCb(QualifyingModel& model);

  Pending<QualifyingModel> info_;
};
