/*
 * Works out who is injured and how long healing takes. Injury times are moments on the server's
 * clock, so the time left is a difference that turns negative after healing.
 */
#include "Scenes/Grounds/Infirmary/Injuries.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Helpers/ClockText.h"
#include "Util/Players/Injury.h"
#include "Util/Team/UserData.h"

long long healingLeft(const PlayerInstanceVo& player) {
  return player.getInjuryTime() - SchedulerUtil::getInstance()->serverTime;
}

std::string recoveryText(long long secondsLeft) {
  if (secondsLeft < 1) return texts::infirmary("infi_recovered");
  return waitText({texts::infirmary, "infi_recover_time"}, secondsLeft);
}

std::vector<Ref<PlayerInstanceVo>> injuredPlayers(long long first) {
  std::vector<Ref<PlayerInstanceVo>> injured;
  for (auto [id, player] : user().playerDic)
    if (isInjured(player)) injured.emplace_back(&player);
  std::ranges::stable_sort(injured, {}, [first](const Ref<PlayerInstanceVo>& player) {
    // false sorts before true, so the player with the id "first" leads. If no id matches, the
    // healing time alone decides.
    return std::pair(player->getId() != first, player->getInjuryTime());
  });
  return injured;
}
