#pragma once
#include "Model/Clans/ClanCompetition/ClanCompetitionModel.h"
#include "Scenes/Clans/Clan/ClanScreen.h"

class ClanMatchPages;

// The home screen of the clan's league and championship: matches, score, and the buttons for lent players, formations
// and lineup.
class ClanJinBiaoSaiLayer : public ClanScreen {
 public:
  bool init() override;

 private:
  void requestEnter() override;
  void onClanMainCb(ClanModel& model);
  void updateBtnState(bool takesPart);
  void lineupBtnCallback();
  void onLineupStateCb();
  void leaseBtnCallback();
  void batterBtnCallback();
  void recordBtnCallback();
  void ruleBtnCallback();

  ClanMatchPages* pages_ = nullptr;
  Widget* board_ = nullptr;
  ControlButton* lineup_ = nullptr;
  bool takesPart_ = false;
  Pending<ClanCompetitionModel> lineupState_;
};
