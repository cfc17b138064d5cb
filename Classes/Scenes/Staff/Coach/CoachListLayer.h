#pragma once
#include "Scenes/Staff/Coach/CoachPage.h"

// Lets the player pick one of the club's coaches, calls "chosen" with his id, and closes.
//   auto picker = make<CoachListLayer>(Call<int>(this, &CoachResetLayer::updateLeftCard));
//   picker->setResetCard(coachId_);
//   LayerController::getInstance()->pushSubLayer(picker);
class CoachListLayer : public CoachPage {
 public:
  explicit CoachListLayer(const Call<int>& chosen = {}) : chosen_(chosen) {}
  bool init() override;
  void onEnter() override;
  // The list leaves out the coaches that are passed here, since the opener has them already.
  void setTransferMaterialCard(int leftCoachId, int rightCoachId);
  void setResetCard(int leftCoachId);

 private:
  enum class Wanted { Any, TransferMaterial, ResetCard };
  bool offers(const CoachInstanceVo& coach) const;
  void panelClicked(const CoachInstanceVo& coach);

  Call<int> chosen_;
  Wanted wanted_ = Wanted::Any;
  int leftCoachId_ = 0, rightCoachId_ = 0;
  CoachGrid* grid_ = nullptr;
};
