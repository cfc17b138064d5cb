#pragma once
#include "Data/Coaches/CoachData.h"
#include "Scenes/Common/Pops/Pop.h"

// Shows a coach before and after he has gained a level or a star. A tap anywhere closes the pop.
class CoachTrainPop : public Pop {
 public:
  // Does nothing while such a pop is open.
  static void show(const CoachInstanceVo& before, const CoachInstanceVo& after);
  CoachTrainPop(const CoachInstanceVo& before, const CoachInstanceVo& after) : before_(before), after_(after) {}
  bool init() override;
  void onEnter() override;
  void close() override;

 private:
  void addStep(const std::string& from, const std::string& to);
  void addAttributes();
  void addTactic();
  float rowY(int row) const;
  void vanish() { remove(); }

  CoachInstanceVo before_, after_;
  bool closing_ = false;
};
