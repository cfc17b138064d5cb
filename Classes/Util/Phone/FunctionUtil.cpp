#include "Util/Phone/FunctionUtil.h"

#include "Base/ConfigInfo.h"
#include "Util/Phone/Host.h"
#include "engine/base/settings.h"
#include "engine/base/single.h"
#include "engine/base/text.h"

namespace {

std::string ownKey(const char* name) {
  const ConfigInfo& config = *ConfigInfo::getInstance();
  return format("%d-%d-%s", config.getLatestServerId(), config.getUid(), name);
}

void store(const char* name, long long value) {
  settings::setText(ownKey(name), std::to_string(value));
  settings::flush();
}

}  // namespace

FunctionUtil* FunctionUtil::getInstance() { return single<FunctionUtil>(); }

void FunctionUtil::quitGame(const std::string& text) { host::call("javaQuitGame", text); }

void FunctionUtil::setLoginCumulativeTime(int time) { store("loginCumulativeTime", time); }
int FunctionUtil::getLoginCumulativeTime() const { return toInt(settings::getText(ownKey("loginCumulativeTime"))); }
void FunctionUtil::setLoginFinishTime(long long seconds) { store("loginEnabledTime", seconds); }
long long FunctionUtil::getLoginFinishTime() const { return toLong(settings::getText(ownKey("loginEnabledTime"))); }
