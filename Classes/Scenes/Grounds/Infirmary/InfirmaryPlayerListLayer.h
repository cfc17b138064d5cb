#pragma once
#include "Scenes/Common/Pages/PickList.h"

// Lets the player choose the patient for a bed.
class InfirmaryPlayerListLayer : public PickList {
 public:
  InfirmaryPlayerListLayer(long long occupant, long long inOtherBed, const Call<long long>& done)
      : occupant_(occupant), inOtherBed_(inOtherBed), done_(done) {}
  bool init() override;

 private:
  bool fetch() override {  // builds the list again, since players may have healed
    build();
    return true;
  }
  void gather() override;
  void showRow(Widget& row, const Pick& pick) override;
  void chosen(const Ids& ids) override;

  long long occupant_, inOtherBed_;
  Call<long long> done_;
};
