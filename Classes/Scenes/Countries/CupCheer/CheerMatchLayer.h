#pragma once
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Scenes/Countries/CupCheer/CheerKind.h"

class CsCheerEightToOneView;
class CsCommonPop;
class MixedRowList;

// One match of two countries: the cheers for each of them, the matches of their clubs, and the whoops that the player
// can pay for.
class CheerMatchLayer : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;

 protected:
  CheerMatchLayer(const CheerKind& kind, const CheerMatch& match) : kind_(kind), match_(match) {}

 private:
  void addCountry(float y, TextView* (&labels)[4]);
  static void showCountry(TextView* const (&labels)[4], const std::string& name, int count, int level, int value);
  void createOneMatchPanel();

  void onEnterMatch(CsCheerModel& model);
  void startPolling();
  void getPollingMatchInfo();
  void onPollingMatchCb(CsCheerModel& model);
  void take(CsCheerModel& model);
  void startTimer();
  void refresh();
  void updateWhoops();
  void showMatch(Widget& row, size_t index);

  void matchBtnCheckCallback(Widget* box) { showTab(box == tabs_[1]); }
  void showTab(int tab);
  void whoopBtnCallback();
  void limitQuestion();
  void requestWhoopMatch();
  void onWhoopMatchCb(CsCheerModel& model);
  void cheerAwardBtnCallback();

  const CheerKind& kind_;
  CheerMatch match_;
  Ref<CsCheerModel> info_;  // the last response
  long long finishTime_ = 0;
  std::vector<Ref<CsCheerMatchVo>> matches_;  // matches that were shown once stay in the list
  Widget* panel_ = nullptr;                   // positions are relative to the middle of the window
  TextView *titles_[2] = {}, *bonus_ = nullptr, *whoops_ = nullptr, *first_[4] = {}, *second_[4] = {};
  CommonTimer* stage_ = nullptr;
  CheckBox* tabs_[2] = {};
  Widget* pages_[2] = {};
  MixedRowList* list_ = nullptr;
  CsCheerEightToOneView* bracket_ = nullptr;
  Button* whoop_ = nullptr;
  Weak<CsCommonPop> question_;  // asks whether to pay for a whoop
  Pending<CsCheerModel> request_, polling_;
};

struct CsCheerMatchLayer : CheerMatchLayer {
  explicit CsCheerMatchLayer(const CheerMatch& match) : CheerMatchLayer(kEuroCheers, match) {}
};

struct StarsCheerMatchLayer : CheerMatchLayer {
  explicit StarsCheerMatchLayer(const CheerMatch& match) : CheerMatchLayer(kStarsCheers, match) {}
};
