#pragma once
#include "Model/Countries/Team/TeamVo.h"
#include "Scenes/Common/Pops/Pop.h"

// What a team says of itself to those who may join. Any tap closes it.
class TeamInfoPop : public Pop {
 public:
  explicit TeamInfoPop(const TeamVo& team) : team_(team) {}
  bool init() override;

 private:
  TeamVo team_;
};
