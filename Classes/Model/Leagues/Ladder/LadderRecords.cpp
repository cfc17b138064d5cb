#include "Model/Leagues/Ladder/LadderRecords.h"

#include "engine/base/json.h"

long long LadderMainInfo::regain() {
  constexpr int kHour = 3600;
  if (getMatchCount() >= kFullCount || getMatchStatus() != kRegular) {
    setCountTime(kHour - 1);
    return -1;
  }
  const long long untilFull = getCountTime() + (kFullCount - 1LL - getMatchCount()) * kHour;
  if (getCountTime() > 0) {
    --mCountTime;
  } else {
    ++mMatchCount;
    setCountTime(kHour - 1);
  }
  return untilFull;
}

Ref<LadderRoleVo> readLadderRole(const Json::Value& data, const std::string& side) {
  auto role = make<LadderRoleVo>();
  role->setUid(text(data, side + "Uid"));
  role->setName(text(data, side + "Name"));
  role->setIcon(integer(data, side + "Icon"));
  role->setChannel(integer(data, side + "Channel"));
  role->setSid(integer(data, side + "Sid"));
  role->setScore(integer(data, side + "Score"));
  role->setRank(integer(data, side + "Rank"));
  return role;
}
