#pragma once
#include "Scenes/Common/Pages/PlayerPickList.h"

// Chooses up to two spare copies of a player, with as many stars as he has, to be used up for his next star.
//   const Call<const Ids&> chosen(this, &EvolvePanel::setMaterials);
//   pushSubLayer(make<EvolveMaterialListLayer>(player, materials_, chosen));
class EvolveMaterialListLayer : public PlayerPickList {
 public:
  EvolveMaterialListLayer(const Card& player, const Ids& placed, const Call<const Ids&>& then);
  bool init() override { return setUp("qylb", "playerRow.json"); }

 private:
  Score scoreOf(const Card& player, bool ticked) const override;
  void fetchFailed() override { showPicks(); }  // lists nobody: the old data may still contain copies that are used up
  void chosen(const Ids& ids) override { then_(ids); }

  long long uid_;
  int playerId_, star_;
  Call<const Ids&> then_;
};
