#pragma once
#include "Model/Leagues/League/MatchCupModel.h"
#include "Scenes/Common/Pages/MixedRowList.h"
#include "Scenes/Common/Pops/Pop.h"

// The winners of past seasons in the league, the association cup and the champions cup. A tap outside closes the pop.
class CupMatchHistoryPop : public Pop {
 public:
  static CupMatchHistoryPop* show(const CupHistory& history) { return Pop::show<CupMatchHistoryPop>(history); }
  explicit CupMatchHistoryPop(const CupHistory& history) : history_(history) {}
  bool init() override;

 private:
  void honorBtCallback(Control* button) { jumpByTag(button->tag()); }
  void jumpByTag(int tab);
  void showRow(Widget& row, size_t index);

  const CupHistory history_;
  std::vector<Ref<HistoryRankVo>> rows_;
  std::vector<ControlButton*> tabs_;
  Sprite *heading_ = nullptr, *empty_ = nullptr;
  MixedRowList* list_ = nullptr;
};
