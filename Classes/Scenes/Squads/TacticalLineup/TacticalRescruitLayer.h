#pragma once
#include "Model/Matches/Tactical/TacticalAdvanceModle.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Util/Players/TacticalCards.h"

class CardSmallItem;
class RowList;

// The first screen of the tactical campaign. Players are recruited here, each with a type of play. Once there are
// eleven, the campaign's lineup and maps can be opened.
class TacticalRescruitLayer : public SubLayer {
 public:
  static constexpr int kEleven = 11;
  bool init() override;
  void onEnter() override;

 private:
  void addPanels();
  void addCards();
  void requestEnter();
  void enterCb(TacticalAdvanceModle& model);
  void stageCb(TacticalAdvanceModle& model);

  // ---- the cards
  // with the player's present or planned type; null for an unknown index
  PlayerInstanceVo* shownCard(size_t index) const;
  PlayerInstanceVo* selectedCard() const { return shownCard(selected_); }
  bool isRecruited(const PlayerInstanceVo& card) const { return info_->recruitPlayerDic.has(card.getPlayerId()); }
  void takeRecruits(const Ref<TacticalRecruitMainVo>& from);
  size_t nextFree() const;
  void select(size_t index);
  void selectNextFree();
  void fillCard(Widget& cell, size_t index);

  // ---- the shown values
  void showAll();
  void updatePlayeAddInfo();
  void showBestAttributes(const PlayerGrowTypeVo& type);
  void updateTeamAdd();
  void updateTime();

  // ---- buttons
  void lookAtCard();
  void recruitOrCallBack();
  void chooseType();
  void selectPlayerTypeCb(int type);
  void recruit(const PlayerInstanceVo& card, int type);
  void recruitPlayerCb(TacticalAdvanceModle& model);
  void callbackPlayerCb();
  void askForBattle();
  void jumpMatchScne();
  void zhenrongBtnCallback();

  Ref<TacticalRecruitMainVo> info_ = make<TacticalRecruitMainVo>();
  tactical::Cards cards_;    // all cards, with the values of the config table
  tactical::Cards planned_;  // cards not recruited yet for which the player chose another type
  std::vector<int> ids_;     // of all cards, in the order of the grid
  size_t selected_ = 0;
  int sentId_ = 0, sentType_ = 0;
  long long endTime_ = 0;
  bool keepsState_ = false;  // the player is looking at a card, so the next entry doesn't load again
  bool counts_ = false;      // the countdown is running; at its end the next stage is requested
  Widget *root_ = nullptr, *player_ = nullptr, *team_ = nullptr;
  ControlButton* recruit_ = nullptr;
  CardSmallItem* head_ = nullptr;
  RowList* grid_ = nullptr;
  Pending<TacticalAdvanceModle> request_;
};
