#pragma once
#include "Model/Cards/Reinforce/ReinforceModel.h"
#include "Model/Cards/Remould/SkinChoice.h"
#include "Net/Pending.h"
#include "Scenes/Cards/Remould/RemouldSelectPop.h"
#include "Scenes/Common/Pages/SubLayer.h"

class CardSmallItem;
class LabelCoin;
class RemouldCostPanel;
class RemouldPage;

// The remould of one card, stage by stage. The senior remould is a second page below the first.
class PlayerRemouldLayer : public SubLayer {
 public:
  explicit PlayerRemouldLayer(long long cardId) : cardId_(cardId) {}
  bool init() override;
  void onEnter() override;

 private:
  PlayerInstanceVo* player() const;
  void chooseCardCallback();
  void setRemoldPlayer(long long cardId);
  void showPlayer();
  void showHead();

  void onListTouch(Widget*, TouchEvent event);
  void settle();
  void onArrow();
  void turnTo(RemouldPage* page, float seconds);
  void onStage(RemouldPage& page, int position);
  void showStage();

  void selectBtnCallback();
  void onChoice(const RemouldChoice& choice);
  void remouldBtnCallback();
  void onRemould(ReinforceModel& model);
  void onSeniorRemould(ReinforceModel& model);
  void advance();
  void showCard();

  long long cardId_;
  RemouldChoice choice_;  // for the selected stage
  RemouldHeld held_;      // the card's value at that stage when the choice was made
  RemouldPage *normal_ = nullptr, *senior_ = nullptr, *shown_ = nullptr;

  ListView* list_ = nullptr;
  Button* arrow_ = nullptr;
  CardSmallItem* head_ = nullptr;
  Node* emptyHead_ = nullptr;
  RemouldCostPanel* panel_ = nullptr;
  LabelCoin* coinCost_ = nullptr;
  ControlButton* button_ = nullptr;
  Pending<ReinforceModel> request_;  // while it is open, card, page and stage can't be changed
};
