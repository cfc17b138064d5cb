#pragma once
#include "Data/Players/PlayerRelation.h"
#include "engine/ui/widgets.h"

class EquipSmallItem;

// A piece of equipment that suits a player, and what it brings him. It is shaded until he wears it.
class EquipRelationPanel : public Panel {
 public:
  EquipRelationPanel();
  // "unboundHonour": of an honour player who is bound to nobody, and so gets no bonus.
  void setRelationVo(const PlayerRelationVo& relation, bool unboundHonour);
  void setActive(bool active);

  int getRelationId() const { return relationId_; }            // that of the pieces that activate it
  int getEquipRelationId() const { return equipRelationId_; }  // that of its record

 private:
  EquipSmallItem* piece_;
  TextView *name_, *bonus_;
  ImageView *status_, *mask_;
  int relationId_ = 0, equipRelationId_ = 0;
};
