#pragma once
#include "Model/Matches/Career/PlayerCareerPveModel.h"
#include "Scenes/Matches/Career/PlayerCareerSaoDangPop.h"

class SweepList;

// What several sweeps have brought: experience, coin, and the drops of one after the other. It offers to sweep again.
// Posts "closeSaodangPop" when it opens and when it is closed: the moments for an offer of the scouts.
class PlayerCareerSaoDangResultPop : public CareerSweepPop {
 public:
  static PlayerCareerSaoDangResultPop* show(Node* screen, const CareerSweep& sweep, PlayerCareerPveModel& result);
  PlayerCareerSaoDangResultPop(const CareerSweep& sweep, PlayerCareerPveModel& result)
      : CareerSweepPop(sweep), result_(&result) {}
  bool init() override;
  void close() override;

 private:
  void addPay(const char* captionKey, int amount, float x, bool doubled);
  void addLevel();
  void showNewLevel();
  void addSweeps();
  void addSweep(size_t index);

  Ref<PlayerCareerPveModel> result_;
  SweepList* sweeps_ = nullptr;
};
