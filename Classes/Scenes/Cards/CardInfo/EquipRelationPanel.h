#pragma once
#include "Data/Records/PlayerRelationVo.h"
#include "engine/ui/widgets.h"

class EquipSmallItem;

// A piece of equipment that suits a player, with the bonus that it gives him. The panel is shaded until he wears the
// piece.
class EquipRelationPanel : public Panel {
 public:
  EquipRelationPanel();
  // "unboundHonour": the player is an honour player who is bound to nobody, and so gets no bonus.
  void setRelationVo(const PlayerRelationVo& relation, bool unboundHonour);
  void setActive(bool active);

  int getRelationId() const { return relationId_; }            // relation id of the pieces that activate the panel
  int getEquipRelationId() const { return equipRelationId_; }  // id of the relation's own record

 private:
  EquipSmallItem* piece_;
  TextView *name_, *bonus_;
  ImageView *status_, *mask_;
  int relationId_ = 0, equipRelationId_ = 0;
};
