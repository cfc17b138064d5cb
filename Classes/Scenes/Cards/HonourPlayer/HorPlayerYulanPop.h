#pragma once

#include "Data/Records/PlayerInstanceVo.h"
#include "Scenes/Common/Pops/Pop.h"

// What an honour player would be, bound to a squad player. It works on copies and asks no server.
class HorPlayerYulanPop : public Pop {
 public:
  HorPlayerYulanPop(const PlayerInstanceVo& squadPlayer, const PlayerInstanceVo& honourPlayer);
  bool init() override;

 private:
  PlayerInstanceVo squad_, honour_;
  IntDictionary values_, bonuses_;
};
