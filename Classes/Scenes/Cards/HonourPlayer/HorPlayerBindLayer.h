#pragma once

#include "Model/Cards/HonourPlayer/HonourPlayerModel.h"
#include "Net/Pending.h"
#include "Scenes/Cards/CardInfo/CardDoors.h"
#include "Scenes/Common/Cards/CardItem.h"
#include "Scenes/Common/Cards/CardSlot.h"
#include "Scenes/Common/Pages/SubLayer.h"

class CostStrip;

// Binds an honour player (right) to a squad player (left). The result can be previewed, and a bind can be undone.
class HorPlayerBindLayer : public SubLayer {
 public:
  // If the wish's tab is 1, its honour player stays, and a squad player is chosen for him.
  explicit HorPlayerBindLayer(const PlayerWish& wish = {}) : wish_(wish), honourFixed_(wish.tab == 1) {}
  bool init() override;
  void onEnter() override;

 private:
  struct Pair {
    long long squad = 0, honour = 0;
  };

  void addBoard();
  PlayerInstanceVo* squadPlayer() const;
  PlayerInstanceVo* honourPlayer() const;
  bool hasPair() const { return squadPlayer() && honourPlayer(); }
  bool isBound() const;
  bool anyInLineup() const;

  void leftCardCallback();
  void rightCardCallback();
  void updateLeftCard(long long id);
  void updateRightCard(long long id);
  void clearBtnCallback();
  void yulanBtnCallback();
  void checkBoxEvent(Widget* box);
  void showPair();
  void updateCost();
  void updateRelation();

  void bindBtnCallback();
  void bindCb(HonourPlayerModel& model);
  void cancelBtnCallback();
  void requestRemove();
  void removeCb(HonourPlayerModel& model);
  void renewHonourCard(int boundPlayerId);

  PlayerWish wish_;
  bool honourFixed_;
  Pair shown_, sent_;
  Widget* root_ = nullptr;
  CardSlot<CardItem>*left_ = nullptr, *right_ = nullptr;
  CheckBox *equipBox_ = nullptr, *relationBox_ = nullptr;
  ControlButton *bind_ = nullptr, *unbind_ = nullptr;
  CostStrip* costs_ = nullptr;
  Pending<HonourPlayerModel> request_;
};
