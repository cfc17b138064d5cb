/*
 * Saves play times as decimal text in the settings, under keys from clubSettingKey(). Setter and
 * getter must pass the same name, or the saved time is not found again.
 */
#include "Util/Phone/FunctionUtil.h"

#include "Base/ClubSettingKey.h"
#include "Util/Phone/App.h"
#include "engine/base/settings.h"
#include "engine/base/single.h"
#include "engine/base/text.h"

namespace {

void store(const char* name, long long value) { settings::setText(clubSettingKey(name), std::to_string(value)); }

}  // namespace

FunctionUtil* FunctionUtil::getInstance() { return single<FunctionUtil>(); }

void FunctionUtil::quitGame(const std::string& text) { app::javaQuitGame(text); }

// Called every half minute of play.
void FunctionUtil::setLoginCumulativeTime(int time) {
  store("loginCumulativeTime", time);
  settings::flushAside();
}
int FunctionUtil::getLoginCumulativeTime() const {
  return toInt(settings::getText(clubSettingKey("loginCumulativeTime")));
}
void FunctionUtil::setLoginFinishTime(long long seconds) {
  // The stored name differs from the method's: "loginEnabledTime" holds the finish time, and
  // renaming it would lose values already saved.
  store("loginEnabledTime", seconds);
  settings::flush();
}
long long FunctionUtil::getLoginFinishTime() const {
  return toLong(settings::getText(clubSettingKey("loginEnabledTime")));
}
