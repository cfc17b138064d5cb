#pragma once
#include "Data/Players/PlayerSkillProp.h"
#include "Model/Cards/Reinforce/ReinforceModel.h"
#include "Scenes/Common/Cards/CardItem.h"
#include "Scenes/Common/Cards/CardSlot.h"
#include "Scenes/Common/Goods/CostStrip.h"
#include "Scenes/Common/Pages/SubLayer.h"

class LabelCoin;
class SkillInfoItem;

// Strengthens the first skill of a player of seven stars or more, level by level.
//   LayerController::getInstance()->pushSubLayer(make<SkillBreakLayer>(cardId));
class SkillBreakLayer : public SubLayer {
 public:
  explicit SkillBreakLayer(long long cardId) : playerUid_(cardId) {}
  bool init() override;
  void onEnter() override;

 private:
  void addBoard(Node& sheet);
  const PlayerInstanceVo* player() const;
  void updateInfo();
  void updatePropLabel();

  void cardItemCb();
  void setBigCard(long long id) { playerUid_ = id; }
  void guizeBtnCb();
  void breakCallback();
  void onSkillBreakCb(ReinforceModel& model);

  long long playerUid_, requestedId_ = 0;
  PlayerSkillPropVo next_;  // all 0 without a player, and at the top level
  CardSlot<CardItem>* slot_ = nullptr;
  SkillInfoItem* skill_ = nullptr;
  Node* tip_ = nullptr;
  CostStrip* icons_ = nullptr;
  Label* counts_[2] = {};
  LabelCoin *coins_ = nullptr, *price_ = nullptr;
  ControlButton* button_ = nullptr;
  HeldItems held_;
  Pending<ReinforceModel> request_;
};
