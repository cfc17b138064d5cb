#pragma once
#include "Model/Equipment/Package/PropertyModel.h"
#include "Model/Squads/Lineup/TiliModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pops/Pop.h"

// Gives one player stamina drinks: one, or as many as he needs for full stamina.
//   Pop::show<TiliPop>(player.getId(), player.getTili(), Call<int>(this, &Page::showStamina));
class TiliPop : public Pop {
 public:
  static constexpr int kFull = 100;

  TiliPop(long long playerId, int stamina, const Call<int>& refilled = {})
      : playerId_(playerId), stamina_(stamina), refilled_(refilled) {}
  bool init() override;
  void onEnter() override;

 private:
  void onGetPropety(PropertyModel& model);
  void refill(Control* button);
  void onAddTiliCallback(TiliModel& model);
  void showNumbers();

  const long long playerId_;
  int stamina_, drinks_ = 0;
  const Call<int> refilled_;
  Label *drinksLabel_ = nullptr, *staminaLabel_ = nullptr;
  ControlButton *use_ = nullptr, *fillUp_ = nullptr;
  Pending<PropertyModel> count_;
  Pending<TiliModel> refill_;
};
