#pragma once
#include "Scenes/Common/Events/PacketOpening.h"
#include "Scenes/Common/Goods/GoodsList.h"

// A packet that was tapped is opened, and its goods are shown. The panel hears "ShowRedPage" and "RefreshCurHb" when
// the player has seen them. The goods are booked by the panel.
//   NewYearHbOpenEffect::showOpenEffect(model.awards, packet->toWorld(packet->size().middle()));
class NewYearHbOpenEffect : public PacketOpening {
 public:
  static void showOpenEffect(const GoodsList& goods, Vec from) { Pop::show<NewYearHbOpenEffect>(goods, from); }
  NewYearHbOpenEffect(const GoodsList& goods, Vec from) : goods_(goods), from_(from) {}
  bool init() override;

 private:
  void opened() override;
  void okBtnCallback();

  GoodsList goods_;
  Vec from_;
};
