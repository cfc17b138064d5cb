#pragma once
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Scenes/Countries/CupCheer/CheerKind.h"

class MixedRowList;

// The matches of one day. In each of them the player can cheer for one of two countries.
class CheerMainLayer : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;

 protected:
  explicit CheerMainLayer(const CheerKind& kind) : kind_(kind) {}

 private:
  void requestInfo() { request_.ask(this, &CheerMainLayer::onInfoCb, &CsCheerModel::getCheerInfo, kind_.commands); }
  void requestGetInfoByDay(int day) {
    request_.ask(this, &CheerMainLayer::onInfoCb, &CsCheerModel::getCheerInfoByDay, kind_.commands, day);
  }
  void onInfoCb(CsCheerModel& model);
  void onChooseCountry() { requestGetInfoByDay(day_->getMatchDay()); }
  void phaseOver();

  void showMatch(Widget& row, size_t index);
  struct Country;
  void showCountry(Widget& row, size_t index, const Country& country);
  bool mayChoose() const;

  void dayBefore();
  void dayAfter();
  void guizeCallback() { kind_.showRules(); }
  void choose1(Widget* button) { choose(button->tag(), false); }
  void choose2(Widget* button) { choose(button->tag(), true); }
  void choose(int index, bool second);
  void cheer(const CheerMatch& match);
  void enter(Widget* button);

  const CheerKind& kind_;
  Ref<CsCheerModel> day_;    // the last response
  long long loadedDay_ = 0;  // day of the last response; on a new day there are other matches
  Widget* panel_ = nullptr;  // positions are relative to the middle of the window
  TextView* title_ = nullptr;
  Button *before_ = nullptr, *after_ = nullptr;
  CommonTimer* phase_ = nullptr;
  MixedRowList* list_ = nullptr;
  Pending<CsCheerModel> request_;
};

struct CsCheerMainLayer : CheerMainLayer {
  CsCheerMainLayer() : CheerMainLayer(kEuroCheers) {}
};

struct StarsCheerMainLayer : CheerMainLayer {
  StarsCheerMainLayer() : CheerMainLayer(kStarsCheers) {}
};
