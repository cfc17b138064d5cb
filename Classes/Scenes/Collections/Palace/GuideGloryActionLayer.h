#pragma once
#include <vector>

#include "Model/Collections/Palace/GuideGloryPalaceModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"

// One club of the palace: its honoured players, the slots that the user fills, and the goal levels that the filled
// slots activate.
class GuideGloryActionLayer : public SubLayer {
 public:
  explicit GuideGloryActionLayer(const GuideGloryItemVo& club) : club_(club) {}
  bool init() override;
  void onEnter() override;

 private:
  void onGetMainInfoCb(GuideGloryPalaceModel& model);
  void showHonoured();
  void showSlots();
  void updateGoals();  // also updates the club's bonuses

  void showCardCallback(Widget* head);
  void chooseCardCallback(Widget* head);
  void choosePlayer(const GuideGloryFormVo& offer);
  void onChoosePlayerCb(GuideGloryPalaceModel& model);
  long long placedId() const;  // card in the chosen slot; 0: the slot is empty

  GuideGloryItemVo club_;
  std::vector<int> honoured_;            // player id for each slot
  Dictionary<PlayerInstanceVo> placed_;  // the user's cards, by slot
  bool active_ = false, fetches_ = true;
  int chosenSlot_ = -1;
  Pending<GuideGloryPalaceModel> request_;
  Widget *head_ = nullptr, *team_ = nullptr;
};
