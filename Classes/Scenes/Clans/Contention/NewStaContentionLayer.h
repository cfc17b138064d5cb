#pragma once
#include "Model/Clans/Contention/SocietyStadiumModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Scenes/Common/Pops/Pop.h"

// The first screen of the stadium contention: the record of the player's society, and the four societies on the map.
class NewStaContentionLayer : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;

 private:
  void requestMainInfo();
  void onMainInfoCb(SocietyStadiumModel& model);
  void showAccess(int matchStatus);
  void showContender(ImageView& slot, ClubListVo* society);
  void enterBtnCallback();
  void rankBtnCallback();
  void clubTouchEvent(Widget* touch);
  void guizeBtnTouchEvent();

  Widget* page_ = nullptr;
  ControlButton* enter_ = nullptr;
  int mapType_ = 0;
  Pending<SocietyStadiumModel> request_;
};

// The record of another society, which is found by its rank.
class NewStaClubInfoPop : public Pop {
 public:
  static NewStaClubInfoPop* show(int rank);
  explicit NewStaClubInfoPop(int rank) : rank_(rank) {}
  bool init() override;
  void onEnter() override;

 private:
  void onInfoCb(SocietyStadiumModel& model);

  int rank_;
  Widget* root_ = nullptr;
  Pending<SocietyStadiumModel> request_;
};
