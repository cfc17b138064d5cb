/*
 * Works out how many ladder matches have come back as time passes, and builds a club's record from
 * fields that share a prefix.
 */
#include "Model/Leagues/Ladder/LadderRecords.h"

#include "engine/base/json.h"

long long LadderMainInfo::regain(long long seconds) {
  constexpr int kHour = 3600;
  if (getMatchCount() >= kFullCount || getMatchStatus() != kRegular) {
    setCountTime(kHour - 1);
    return -1;
  }
  long long next = getCountTime() - seconds;
  // With 8 matches, 0 seconds to go and 1 passed, next is -1 and the result 3600; the loop then
  // makes it 9 matches and 3599 seconds.
  const long long untilFull = next + 1 + (kFullCount - 1LL - getMatchCount()) * kHour;
  // A long pause can bring back several matches; the count stops at kFullCount.
  for (; next < 0 && getMatchCount() < kFullCount; next += kHour) ++mMatchCount;
  setCountTime(static_cast<int>(std::max(next, 0LL)));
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
