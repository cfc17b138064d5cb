#pragma once

#include "Data/Records/PlayerInstanceVo.h"
#include "Scenes/Common/Pops/Pop.h"

// A preview of an honour player after he is bound to a squad player. The pop works on copies, and sends no request.
class HorPlayerYulanPop : public Pop {
 public:
  HorPlayerYulanPop(const PlayerInstanceVo& squadPlayer, const PlayerInstanceVo& honourPlayer);
  bool init() override;

 private:
  PlayerInstanceVo squad_, honour_;
  IntDictionary values_, bonuses_;
};
