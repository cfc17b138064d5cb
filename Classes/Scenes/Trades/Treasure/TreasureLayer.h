#pragma once
#include "Base/Unfinished.h"
#include "Model/Trades/Treasure/TreasureModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Events/ActivityPanel.h"

class LabelCoin;
class TreasureAfficheLayer;

// The treasure map. A throw of the dice moves the figure, and wins goods.
class TreasureLayer : public ActivityPanel, public Unfinished {
 public:
  using ActivityPanel::ActivityPanel;
  bool init() override;
  void onEnter() override;
  void onExit() override;
  bool isUnfinished() const override { return isThrown_; }

 private:
  // ---- requests
  void requestInfo() override;
  void infoCb(TreasureModel& model);
  void requestDice(int count);
  void throwOne() { requestDice(1); }
  void throwTen() { requestDice(10); }
  void diceCb(TreasureModel& model);

  // ---- display
  void takeState(const TreasureModel& model);
  void updateTime(int seconds);
  void timerCb() { updateTime(0); }
  void updateView();
  void updateBuffs();
  void updatePrice(const char* button, int diamonds, int freeThrows);
  void refreshAwardView(const Dictionary<GoodsExVo>& goods);
  void addAfficheLayer();

  // ---- the walk
  void roleMove(int steps);
  void setWalking(bool walks);
  void moveCallback();
  void showGain();

  void storeCallback();
  void guizeCallback();

  bool isOpen_ = false;  // whether the dice can be thrown
  int CSProp_ = 0, FSProp_ = 0, score_ = 0, freeCount_ = 0, awardCount_ = 0;
  int oneDiamond_ = 0, tenDiamond_ = 0;
  int myCount_ = 1;        // number of the figure's square
  bool isThrown_ = false;  // whether the goods of the last throw still have to be shown
  GoodsList gain_;         // goods of the last throw
  Widget *panel_ = nullptr, *board_ = nullptr, *role_ = nullptr;
  CommonTimer* countdown_ = nullptr;
  LabelCoin* scoreLabel_ = nullptr;
  TreasureAfficheLayer* affiche_ = nullptr;
  Pending<TreasureModel> treasureModel_;
};
