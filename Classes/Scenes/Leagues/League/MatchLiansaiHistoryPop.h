/*
 * Declares a pop that lists the records handed to show.
 */
#pragma once
#include "Model/Leagues/Competition/CompetitionRecords.h"
#include "Scenes/Common/Pops/Pop.h"

// The winners of the league's past seasons.
class MatchLiansaiHistoryPop : public Pop {
 public:
  static MatchLiansaiHistoryPop* show(const Dictionary<HistoryRankVo>& seasons) {
    return Pop::show<MatchLiansaiHistoryPop>(seasons);
  }
  explicit MatchLiansaiHistoryPop(const Dictionary<HistoryRankVo>& seasons);
  bool init() override;

 private:
  void showRow(Widget& row, size_t index);
  // In the order of the dictionary; showRow's index points into it, so it must not change while
  // the list is shown.
  std::vector<Ref<HistoryRankVo>> seasons_;
};
