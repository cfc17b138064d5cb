#pragma once
#include "Model/Matches/Legend/MatchesLegendModel.h"
#include "Scenes/Common/Pops/Pop.h"

// The result of a quick sweep. Its button opens the stage that the player has reached.
class LegendKuaiSaoPop : public Pop {
 public:
  static constexpr const char* kGoOn = "legendjixutiaozhan";  // notification with that stage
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
  static constexpr const char* kViewClub = "MatchLegendCheckClubBattle";  // notification with the club's uid
  explicit LegendPop(const Dictionary<LegendRankVo>& ranks);
  bool init() override;

 private:
  void showRow(Widget& row, size_t index);
  void checkClubBattle(size_t index);

  std::vector<Ref<LegendRankVo>> clubs_;
};
