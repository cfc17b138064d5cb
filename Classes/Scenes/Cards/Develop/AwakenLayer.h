#pragma once
#include "Model/Cards/Develop/AwakenCost.h"
#include "Model/Cards/Reinforce/ReinforceModel.h"
#include "Scenes/Common/Cards/CardItem.h"
#include "Scenes/Common/Cards/CardSlot.h"
#include "Scenes/Common/Goods/HeldItems.h"
#include "Scenes/Common/Pages/SubLayer.h"

class LabelCoin;

// Awakens a player who has seven stars and the highest level: he gets his eighth star.
//   LayerController::getInstance()->pushSubLayer(make<AwakenLayer>(cardId));
class AwakenLayer : public SubLayer {
 public:
  // "awakened" gets the card's id, in a Box<long long>, after each success.
  explicit AwakenLayer(long long cardId, const Call<Object*>& awakened = {})
      : bigCardId_(cardId), awakened_(awakened) {}
  bool init() override;
  void onEnter() override;

 private:
  LabelCoin* addCoins(const char* name, Vec place);
  void updateInfo();
  void updateCost();
  void cardItemCb();
  void setBigCard(long long id) { bigCardId_ = id; }
  void juexingBtnCallback();
  void awakeCb(ReinforceModel& model);

  long long bigCardId_, requestedId_ = 0;
  Call<Object*> awakened_;
  AwakenCost cost_;
  Widget* root_ = nullptr;
  CardSlot<CardItem>* slot_ = nullptr;
  LabelCoin* needCoins_ = nullptr;
  HeldItems held_;
  Pending<ReinforceModel> request_;
};
