#pragma once
#include "Model/Matches/Legend/MatchesLegendModel.h"
#include "Scenes/Common/Pops/Pop.h"

// What a quick sweep has brought. Its button leads on to the stage that the player has reached.
class LegendKuaiSaoPop : public Pop {
 public:
  static constexpr const char* kGoOn = "legendjixutiaozhan";  // with that stage
  explicit LegendKuaiSaoPop(const LegendSweep& sweep) : sweep_(sweep) {}
  bool init() override;

 private:
  void addLevel(Node& on, float y);
  void jixutiaozhanEvent();

  const LegendSweep sweep_;
};

// The ranking of the tower.
class LegendPop : public Pop {
 public:
  static constexpr const char* kViewClub = "MatchLegendCheckClubBattle";  // with its uid
  explicit LegendPop(const Dictionary<LegendRankVo>& ranks);
  bool init() override;

 private:
  void showRow(Widget& row, size_t index);
  void checkClubBattle(size_t index);

  std::vector<Ref<LegendRankVo>> clubs_;
};
