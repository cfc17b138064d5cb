#pragma once
#include "Scenes/Common/Events/PacketOpening.h"
#include "Scenes/Common/Goods/GoodsList.h"

// Opens a red packet that was tapped, and shows its goods. When the player closes it, "ShowRedPage" and "RefreshCurHb"
// are posted. The caller has to add the goods to the club's data.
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
