#pragma once
#include "Model/Clans/Clan/ClanModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pops/Pop.h"

class RankBoard;

// The two rankings of the clans' formations.
class ClanRankPop : public Pop {
 public:
  static ClanRankPop* show(int formation) { return Pop::show<ClanRankPop>(formation); }
  explicit ClanRankPop(int formation);
  void onEnter() override;

 private:
  void requestRankInfo();
  void onRankInfoCb(ClanModel& model);
  void fillRow(Widget& row, size_t index);

  const int formation_;
  int myRank_ = 0;
  Dictionary<ClanRankVo> clans_;
  RankBoard* ranks_;
  TextView* ownRank_;
  Pending<ClanModel> request_;
};
