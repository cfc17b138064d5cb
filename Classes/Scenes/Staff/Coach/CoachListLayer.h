#pragma once
#include "Scenes/Staff/Coach/CoachPage.h"

// Picks one of the club's coaches, hands his id back and closes.
//   auto picker = make<CoachListLayer>(Call<int>(this, &CoachResetLayer::updateLeftCard));
//   picker->setResetCard(coachId_);
//   LayerController::getInstance()->pushSubLayer(picker);
class CoachListLayer : public CoachPage {
 public:
  explicit CoachListLayer(const Call<int>& chosen = {}) : chosen_(chosen) {}
  bool init() override;
  void onEnter() override;
  // The coaches that the opener has already are left out.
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
