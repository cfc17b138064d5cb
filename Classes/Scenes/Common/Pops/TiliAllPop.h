#pragma once
#include "Model/Equipment/Package/PropertyModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pops/Pop.h"

// Asks whether to refill the stamina of the whole lineup with drinks. "use" sends the request; it is only called if the
// club has enough drinks.
class TiliAllPop : public Pop {
 public:
  static TiliAllPop* show(int needed, const Call<>& use);
  bool init() override;
  void onEnter() override;

 private:
  void onGetPropety(PropertyModel& model);
  void useBtnCallback();
  Label* message_ = nullptr;
  int needed_ = 0;
  enum { Unknown, Enough, TooFew } state_ = Unknown;
  Call<> use_;
  Pending<PropertyModel> count_;
};
