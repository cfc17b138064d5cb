#pragma once
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Scenes/Countries/CupCheer/CheerKind.h"

class MixedRowList;

// The levels at which the player can cheer for the two countries of a match, and the awards for the ranks of the
// cheering.
class CheerAwardLayer : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;

 protected:
  CheerAwardLayer(const CheerKind& kind, const CheerMatch& match) : kind_(kind), match_(match) {}

 private:
  enum Tab { Levels, Awards };
  void addLevels();
  void awardBtnCheckCallback(Widget* box) {
    request_.drop();  // drops the request of the other page
    showTab(box == tabs_[Awards] ? Awards : Levels);
  }
  void showTab(Tab tab);

  void requestCheerLevelInfo() {
    request_.ask(this, &CheerAwardLayer::onCheerLevelInfoCb, &CsCheerModel::getCheerLevelList, kind_.commands,
                 match_.type);
  }
  void onCheerLevelInfoCb(CsCheerModel& model);
  void cheerTypeTouchEvent(Widget* tab);
  void updateCheerLevelPanel();
  void showLevel(Widget& row, size_t index);
  void addPrice(Widget& row, size_t index, const CsCheerLevelAwardVo& level);
  bool mayUpgrade(int countryId) const;
  void upgradeCheerLevelCallback(Widget* button);
  void upgrade(int countryId);
  void onUpgradeCheerLevel(CsCheerModel& model);

  void onCheerAwardInfoCb(CsCheerModel& model);
  void showAward(Widget& row, size_t index);

  const CheerKind& kind_;
  CheerMatch match_;
  Ref<CsCheerModel> levels_, awards_;  // the last responses
  Tab tab_ = Levels;
  int country_ = 0;  // the country whose levels are shown, 0 or 1
  CheckBox* tabs_[2] = {};
  Widget* pages_[2] = {};  // positions are relative to the middle of the window
  TextView* countries_[2] = {};
  MixedRowList* lists_[2] = {};
  Pending<CsCheerModel> request_;
};

struct CsCheerAwardLayer : CheerAwardLayer {
  explicit CsCheerAwardLayer(const CheerMatch& match) : CheerAwardLayer(kEuroCheers, match) {}
};

struct StarsCheerAwardLayer : CheerAwardLayer {
  explicit StarsCheerAwardLayer(const CheerMatch& match) : CheerAwardLayer(kStarsCheers, match) {}
};
