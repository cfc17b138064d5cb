/*
 * Holds the state of a wash from the tap to the save: the card and player shown, the stage being
 * washed, the open proposal and the requests under way. Counting items has a request slot of its
 * own, while wash and save share one.
 */
#pragma once
#include "Model/Equipment/Package/PropertyModel.h"
#include "Net/Pending.h"
#include "Scenes/Cards/Relation/RelationBonus.h"
#include "Scenes/Cards/Relation/RelationGroups.h"
#include "Scenes/Cards/Relation/RelationTab.h"
#include "Scenes/Common/Cards/CardItem.h"
#include "Scenes/Common/Cards/CardSlot.h"

class LabelCoin;
class Pop;

// Rolls new values for a player's relation bonuses. A wash only proposes them; they count once they are saved in the
// pop.
class RelationWashPanel : public RelationTab {
 public:
  bool init() override;
  void onEnter() override;
  void updateBigCard(long long card);

 private:
  struct Row {
    Label* name;
    RelationBonus bonus;
    std::array<ControlButton*, 2> buttons;
  };
  void addRow(int stage, float below);
  void showRow(int stage, bool honourPlayer);
  void updatePropNum(int count);

  void bigCardCallback();
  void washBtnCallback(Control* button);
  void requestWashSave();
  void onPropertyNumCb(PropertyModel& model);
  void onWashCb(RelationModel& model);
  void onWashSaveCb(RelationModel& model);

  long long card_ = 0;
  int playerId_ = 0, washStage_ = 0;
  CardSlot<CardItem>* slot_ = nullptr;
  LabelCoin* count_ = nullptr;
  // Indexed by stage - 1.
  std::array<Row, 2> rows_{};
  Pending<PropertyModel> counting_;
  // Weak, because the user can close the pop before the page does.
  Weak<Pop> proposal_;
  Pending<RelationModel> washing_;
};
