#pragma once
#include "Model/Matches/Career/PlayerCareerPveModel.h"
#include "Scenes/Matches/Career/PlayerCareerSaoDangPop.h"

class SweepList;

// The result of several sweeps: experience, coins, and the drops of one sweep after the other. The user can sweep again
// from here. Posts "closeSaodangPop" when it opens and when it closes, so that the scouts' offer can be shown at these
// moments.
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
