#include "Util/Clock/PlayTime.h"

#include "Base/ConfigInfo.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Helpers/Util.h"
#include "Util/Phone/FunctionUtil.h"
#include "Util/Team/UserData.h"

namespace {

bool stop(int pop) {
  ConfigInfo::getInstance()->setRealNameShowPop(pop);
  return true;
}

}  // namespace

bool playTime::mayMinorsPlay(long long seconds) {
  TimeVo now;
  Util::getTime(seconds, now);
  return now.getWeekDay() >= 5 && now.getHour() == 20;
}

playTime::Stop playTime::stopAtLogin() {
  const ConfigInfo& config = *ConfigInfo::getInstance();
  if (config.getOfficialStatus() != 1) return Stop::None;
  const int realName = user().getRealNameStatus();
  if (config.getAntiAddictionOpen() == 1 && realName == kMinor) {
    if (config.getRealNameDayTime() >= kMinorDay) return Stop::MinorsDay;
    if (config.getTeePlayTimeStatus() == 1) return Stop::MinorsTime;
  }
  if (config.getRealNameOpen() != 1) return Stop::None;
  const float played = config.getRealNameTotlteTime();
  if (config.getTouristStatus() == 1) return played >= kGuestTotal ? Stop::Guest : Stop::None;
  const bool wasAsked = config.getRealNamePopStatus() != 0;
  return realName == kUnnamed && (played >= kUnnamedTotal || !wasAsked) ? Stop::Unnamed : Stop::None;
}

bool SchedulerUtil::checkRealNameStatus() {
  using namespace playTime;
  const ConfigInfo& config = *ConfigInfo::getInstance();
  if (config.getOfficialStatus() == 1) {
    const int guest = config.getTouristStatus(), realName = user().getRealNameStatus();
    if (guest == 1 && config.getRealNameTotlteTime() >= kGuestTotal) return stop(1);
    if (guest == 0 && config.getRealNameDayTime() >= kMinorDay && realName == kMinor) return stop(3);
    if (guest == 0 && config.getRealNameTotlteTime() >= kUnnamedTotal && realName == kUnnamed) return stop(2);
    if (guest != 0 || realName != kMinor) return false;
  } else if (FunctionUtil::getInstance()->getRealNameStatus() >= kAdultAge) {
    return false;
  }
  return !mayMinorsPlay(serverTime) && stop(4);
}
