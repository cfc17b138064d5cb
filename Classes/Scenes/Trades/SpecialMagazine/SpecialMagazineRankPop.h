#pragma once
#include "Model/Trades/SpecialMagazine/SpecialMagazineModle.h"
#include "Scenes/Common/Pops/Pop.h"

// The goods for the ranks of the magazine, and the popularity that a player needs to be ranked.
class SpecialMagazineRankPop : public Pop {
 public:
  static SpecialMagazineRankPop* show(const Dictionary<SMRankAwardVo>& awards, int baseScore, Node* parent) {
    constexpr int kOver = 5;
    return over(parent ? parent : stage::running(), make<SpecialMagazineRankPop>(awards, baseScore), kOver);
  }
  SpecialMagazineRankPop(const Dictionary<SMRankAwardVo>& awards, int baseScore)
      : rankAwardDic_(awards), ranks_(awards.keys()), baseScore_(baseScore) {}
  bool init() override;

 private:
  void fillRow(Node& row, size_t index);

  Dictionary<SMRankAwardVo> rankAwardDic_;
  std::vector<long long> ranks_;
  int baseScore_;
};
