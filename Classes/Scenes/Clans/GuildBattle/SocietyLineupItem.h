#pragma once
#include "Model/Clans/GuildBattle/GuildBattleRecords.h"
#include "engine/ui/widgets.h"

class CommonZonghe;

// A club in the lineup of the guild battle, with its three ratings. It reports taps to the screen, which then sets its
// status.
class SocietyLineupItem : public Widget {
 public:
  enum class Status { Normal, Selected, ExchangeTarget };

  explicit SocietyLineupItem(const Call<SocietyLineupItem*>& tapped) : tapped_(tapped) {}
  bool init() override;
  void setData(const SocietyLineupVo& club);
  void setItemStatus(Status status);

 private:
  void panelTouchEvent(Widget*, TouchEvent event);
  void showPlate(bool lit) { plate_->load(lit ? "so_item2.png" : "so_item1.png"); }

  Call<SocietyLineupItem*> tapped_;
  Status status_ = Status::Normal;
  ImageView *plate_ = nullptr, *mark_ = nullptr;
  TextView* name_ = nullptr;
  CommonZonghe* ratings_ = nullptr;
};
