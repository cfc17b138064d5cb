#pragma once
#include "Model/Clans/Clan/ClanModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pops/Pop.h"

// Shows a clan with its message to applicants. If the clan accepts the player at once, its home screen replaces the top
// screen.
class ClanJoinPop : public Pop {
 public:
  static ClanJoinPop* show(const ClanListVo& clan) { return Pop::show<ClanJoinPop>(clan); }
  explicit ClanJoinPop(const ClanListVo& clan);

 private:
  void requestClanJoin() { request_.ask(this, &ClanJoinPop::onClanJoinCb, &ClanModel::clanJoin, clanId_); }
  void onClanJoinCb(ClanModel& model);

  const int clanId_;
  Pending<ClanModel> request_;
};
