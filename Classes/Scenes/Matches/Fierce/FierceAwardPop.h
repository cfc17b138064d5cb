#pragma once
#include "Model/Matches/Fierce/FierceModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Boards/ClaimList.h"
#include "Scenes/Common/Pops/Pop.h"

class TipItem;

// The awards of the challenge. "allTaken" is called after the last claim, so that the screen can hide its red dot.
class FierceAwardPop : public Pop {
 public:
  static void show(const Dictionary<FierceAwardVo>& awards, const Call<>& allTaken) {
    Pop::show<FierceAwardPop>(awards, allTaken);
  }
  FierceAwardPop(const Dictionary<FierceAwardVo>& awards, const Call<>& allTaken)
      : awards_(awards), allTaken_(allTaken) {}
  bool init() override;

 private:
  void addPicture(Widget& row, const Claim& award);
  void lingquBtnCalback(const Claim& award);
  void requestLingquCb(FierceModel& model);

  Dictionary<FierceAwardVo> awards_;
  Call<> allTaken_;
  ClaimList* list_ = nullptr;
  int requestedType_ = 0;
  Pending<FierceModel> model_;
};

// The buttons for awards and rules that both screens of the challenge have. The awards are loaded after a tap.
class FierceAwards : public Object {
 public:
  void addTo(Node& screen, float depth);
  void setReady(bool ready);

 private:
  void awardCallback() { model_.ask(this, &FierceAwards::getAwardListCb, &FierceModel::awardInfo); }
  void getAwardListCb(FierceModel& model) { FierceAwardPop::show(model.awardDic, {this, &FierceAwards::hideAward}); }
  void hideAward() { setReady(false); }
  void guizeCallback();

  TipItem* dot_ = nullptr;
  Pending<FierceModel> model_;
};
