#pragma once
#include "Control/GmControl.h"
#include "Model/Clans/ClanCompetition/ClanCompetitionModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/ScreenPage.h"

// The four places for the players whom the user offers to his clan.
class ClanRentPanel : public ScreenPage {
 public:
  bool init() override;
  void onEnter() override;

 private:
  void requestRentOutList();
  void onRentOutListCb(ClanCompetitionModel& model);
  void updatePanel();

  void cardTouchEvent();
  void cardSelectedCallback(long long cardId);
  void backTouchEvent(Widget* button);
  void onRentOutCb();
  void tongbuCallback();
  void onSaveCb();

  struct Slot {
    ImageView* widget;
    Node* card;  // parent of the offered player's card
  };
  std::vector<Slot> slots_;
  Dictionary<ClanRentPlayerVo> offered_;
  Widget* ground_ = nullptr;
  ControlButton* sync_ = nullptr;
  Pending<ClanCompetitionModel> request_;
};
