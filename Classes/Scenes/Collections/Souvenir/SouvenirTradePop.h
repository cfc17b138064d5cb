#pragma once
#include "Data/Items/SouvenirData.h"
#include "Scenes/Common/Pops/Pop.h"
#include "engine/draw/armature.h"

// Shows the souvenir that a trade has given. The board grows out of a flash.
class SouvenirTradePop : public Pop {
 public:
  explicit SouvenirTradePop(const SouvenirVo& gained) : gained_(gained) {}
  bool init() override;

 private:
  void onFrameEvent(const FrameEvent& event);
  void onMovement(const MovementEvent& event);
  void grow();

  SouvenirVo gained_;
  bool isGrown_ = false;
};
