/*
 * Declares the screen for handing training from one youth player to another. Its state falls into
 * shared player records, the costs with the numbers of items held, and plain pointers to widgets
 * that init() creates and the other methods rely on.
 */
#pragma once
#include "Data/Growth/CommonPlayerInheritConsume.h"
#include "Model/Staff/Teens/TeensModel.h"
#include "Scenes/Common/Goods/GoodsList.h"
#include "Scenes/Common/Goods/HeldItems.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Scenes/Staff/Teens/TeensHeads.h"
#include "Util/Team/ServerStamp.h"

class CardItem;
class ControlButton;
class LabelCoin;

// Passes one youth player's training on to another one. Their records are changed in place; then "done" is called.
class TeensInheritLayer : public SubLayer {
 public:
  TeensInheritLayer(const Ref<TeensPlayerVo>& source, TeensSquad squad, const Call<>& done);
  bool init() override;
  void onEnter() override;

 private:
  void showPlayers();
  void showRefund();
  void takeSquad(TeensModel& model);
  void updateCosts();
  void showCosts();
  bool lacksItems() const;

  void bigCardCallback();
  void chooseCallback(TeensPlayerVo* target);
  void inheritBtnCallback();
  void sureInheritBackCall();
  void onInheritPlayerCb(TeensModel& model);
  void showBackProp();

  const Ref<TeensPlayerVo> source_;
  // Null until a player is chosen; methods that read it test it or run after a confirmed choice.
  Ref<TeensPlayerVo> target_;
  // Holds neither the source nor promoted players, which the constructor removes.
  TeensSquad candidates_;
  const Call<> done_;
  PlayerInheritConsumeVo cost_;
  HeldItems held_;
  GoodsList refunded_;
  // True from the opening of the list of players until the next onEnter(), which then leaves the
  // costs alone.
  bool choosing_ = false;
  ServerStamp loadedState_ = ServerStamp::now();  // when the players were loaded
  Pending<TeensModel> request_;

  Widget* root_ = nullptr;
  CardItem *leftCard_ = nullptr, *rightCard_ = nullptr;
  LabelCoin* price_ = nullptr;
  ControlButton* inherit_ = nullptr;
};
