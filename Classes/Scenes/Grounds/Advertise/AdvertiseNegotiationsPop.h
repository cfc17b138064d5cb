#pragma once
#include "Model/Grounds/Advertise/AdvertiseCenterModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pops/Pop.h"

// Asks a league's sponsor for a further discount, up to 15 percent in all.
class AdvertiseNegotiationsPop : public Pop {
 public:
  static void show(int brandId, int sponorSchedule) { Pop::show<AdvertiseNegotiationsPop>(brandId, sponorSchedule); }
  AdvertiseNegotiationsPop(int brandId, int reached) : brandId_(brandId), reached_(reached) {}
  bool init() override;

 private:
  void checkBoxCallback(Widget* box);
  void choose(int percent);
  int step() const;  // the discount to ask for, in percent
  void okBtnCallback();
  void onTanpanCb(AdvertiseCenterModel& model);

  const int brandId_;
  int reached_, chosen_ = 0;  // percent
  Widget* board_ = nullptr;
  Pending<AdvertiseCenterModel> request_;
};
