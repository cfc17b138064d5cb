#pragma once
#include "Model/Matches/Tactical/TacticalAdvanceModle.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Util/Players/TacticalCards.h"

class CardSmallItem;
class RowList;

// The way into the tactical campaign: players are recruited for it, each with a type of play. With a whole eleven its
// lineup and its maps open.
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
  PlayerInstanceVo* shownCard(size_t index) const;  // with the type that he has or would get; none outside
  PlayerInstanceVo* selectedCard() const { return shownCard(selected_); }
  bool isRecruited(const PlayerInstanceVo& card) const { return info_->recruitPlayerDic.has(card.getPlayerId()); }
  void takeRecruits(const Ref<TacticalRecruitMainVo>& from);
  size_t nextFree() const;
  void select(size_t index);
  void selectNextFree();
  void fillCard(Widget& cell, size_t index);

  // ---- what is shown of them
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
  tactical::Cards cards_;    // as the table has them
  tactical::Cards planned_;  // those not recruited yet for whom another type was chosen
  std::vector<int> ids_;     // of all cards, in the order of the grid
  size_t selected_ = 0;
  int sentId_ = 0, sentType_ = 0;
  long long endTime_ = 0;
  bool keepsState_ = false;  // it comes back from a card
  bool counts_ = false;      // what follows has not been asked for yet
  Widget *root_ = nullptr, *player_ = nullptr, *team_ = nullptr;
  ControlButton* recruit_ = nullptr;
  CardSmallItem* head_ = nullptr;
  RowList* grid_ = nullptr;
  Pending<TacticalAdvanceModle> request_;
};
