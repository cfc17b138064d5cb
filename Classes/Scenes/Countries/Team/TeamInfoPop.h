#pragma once
#include "Model/Countries/Team/TeamVo.h"
#include "Scenes/Common/Pops/Pop.h"

// Describes a team to players who may join it. Any tap closes the pop.
class TeamInfoPop : public Pop {
 public:
  explicit TeamInfoPop(const TeamVo& team) : team_(team) {}
  bool init() override;

 private:
  TeamVo team_;
};
