#pragma once
#include "Scenes/Cards/FightSpirit/WornSpirits.h"
#include "engine/ui/widgets.h"

// A small hexagon that shows in which slots a player wears fight spirits; a tap on it opens their screen.
class FightSpiriteEquipLittle : public WidgetLayer {
 public:
  explicit FightSpiriteEquipLittle(int layerType);
  // "spirits": all that the player's squad has
  void setCofigInfo(long long playerId, const Dictionary<FightSpiritVo>& spirits);
  const Dictionary<FightSpiritVo>& wearDic() const { return wearDic_; }

 private:
  void tapped();

  Widget* hexagon_;
  SpiritWearer wearer_;
  Dictionary<FightSpiritVo> wearDic_;
};
