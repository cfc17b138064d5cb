/*
 * Declares the egg page, which keeps the last response together with values derived from it, so
 * that taps can be judged without asking the server first.
 */
#pragma once
#include "Model/Countries/WorldCup/WorldGoldenEggModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"

class Ticker;
class TouchCover;

// Nine eggs, which the player smashes to win what is in them.
class WorldGoldenEgg : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;

 private:
  void addEggs();
  void requestEnter();
  void enterCb(WorldGoldenEggModel& model);
  void refreshView();
  void createCell(Widget& line, size_t index);

  void eggImgClick(Widget* egg);
  void animationCallback(Node* egg);
  void zaBtnClick();
  void refuse();
  void smash(int position);
  void eggImgClickCB(WorldGoldenEggModel& model);
  void jiangliBtnClick();
  void guizeBtnEvent();

  Ref<WorldGoldenEggModel> info_ = make<WorldGoldenEggModel>();  // the last response
  // Both are false until a response arrives; they are never true together.
  bool isOpen_ = false, isOver_ = false;
  // Kept in range by enterCb(): the count is at least 0, the percentage 0 to 100.
  int remainCount_ = 0, percent_ = 0;
  Pending<WorldGoldenEggModel> request_;
  Widget* form_ = nullptr;
  Ticker* winners_ = nullptr;
  TextView* remaining_ = nullptr;
  TouchCover* cover_ = nullptr;
};
