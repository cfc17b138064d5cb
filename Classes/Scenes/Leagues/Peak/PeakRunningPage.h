#pragma once
#include <deque>

#include "Scenes/Leagues/Peak/PeakPage.h"

class LabelCoin;
class RowList;

// The score of both sides, the latest matches, and the buttons to inspire and to challenge.
class PeakRunningPage : public PeakPage {
 public:
  bool init() override;
  void update(const PeakArenaVo& arena) override;  // new matches queue up behind those that are not shown yet
  void updateInspire(const PeakArenaVo& arena);
  void feedNext();
  Call<> onInspire, onChallenge;

 private:
  void addFeed();
  void addButtons();
  void updateSides(const PeakArenaVo& arena);
  void updateCost(const PeakArenaVo& arena);
  void showMatch(Widget& row, size_t index);
  void inspireTapped() { onInspire(); }
  void challengeTapped() { onChallenge(); }

  std::deque<Ref<PeakMatchVo>> waiting_, shown_;
  Widget* sides_ = nullptr;
  RowList* feed_ = nullptr;
  Button* inspire_ = nullptr;
  TextView *inspires_ = nullptr, *bonus_ = nullptr, *free_ = nullptr, *score_ = nullptr, *rank_ = nullptr;
  LabelCoin* price_ = nullptr;
};
