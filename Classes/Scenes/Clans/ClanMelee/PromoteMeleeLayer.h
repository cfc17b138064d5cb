/*
 * Declares the entry screen of the melee, which keeps the last loaded record of the team and goes
 * by it when a button is tapped.
 */
#pragma once
#include "Model/Clans/ClanMelee/PromoteMeleeModel.h"
#include "Scenes/Clans/Clan/ClanScreen.h"

class NewZongHeItem;
class PromoteMeleePlayerNode;

// The home screen of the melee: the player's eleven, and the button for the map.
class PromoteMeleeLayer : public ClanScreen {
 public:
  bool init() override;

 private:
  void requestEnter() override;
  void enterCb(ClanMeleeModel& model);
  void chufaBtCallback();
  void refuse(const char* why);
  void onStateCb(ClanMeleeModel& model) { team_ = model.promoteMeleeVo; }
  void promoteMeleeInfoCb(PromoteMeleeModel& model);
  void bzdwBtnCallback();
  void showRanking();
  void showRules();

  // Starts as an empty record, so a tap before the first response finds an object and not null.
  Ref<PromoteMeleeAmbInfoVo> team_ = make<PromoteMeleeAmbInfoVo>();
  Widget* body_ = nullptr;
  PromoteMeleePlayerNode* cards_ = nullptr;
  NewZongHeItem* ratings_ = nullptr;
  // home_ fills the whole screen, while state_ only replaces team_ after a refusal.
  Pending<ClanMeleeModel> home_, state_;
  Pending<PromoteMeleeModel> map_;
};
