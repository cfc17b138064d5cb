#pragma once
#include "Model/Countries/Team/TeamModel.h"
#include "Net/Pending.h"
#include "Util/Team/UserData.h"
#include "engine/scene/layer.h"

// For screens that only a club within a team can open. Founds a team, unless the club has one.
inline void joinTeam() {
  static Pending<TeamModel> founding;
  static struct : Object {
    void done() {}
  } founder;
  founding.drop();
  founding.send(&founder, &decltype(founder)::done, &TeamModel::create, 3, std::string("绿茵同盟"));
  user().setCorpsTeamStatus(OwnTeamVo::kLeads);
}

template <class T>
Ref<T> inTeam() {
  joinTeam();
  return make<T>();
}
