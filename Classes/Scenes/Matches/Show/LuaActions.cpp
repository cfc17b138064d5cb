// The functions by which the match scripts act on the game.
#include "Data/Names/Tabs.h"
#include "Model/Home/HomeScreen/LogToServerModel.h"
#include "Scenes/Matches/Show/LevelUp.h"
#include "Scenes/Matches/Show/LuaHelp.h"
#include "Scenes/Matches/Show/WonCards.h"
#include "Util/Phone/AudioMrg.h"
#include "Util/Phone/Channel.h"
#include "Util/Team/PropertyUtil.h"
#include "Util/Team/UserData.h"
#include "engine/scene/stage.h"
#include "engine/script/values.h"

namespace {

void exitMatch() { LuaHelp::getInstance()->leave(); }

// Called after a lost match. The home screen then shows hints on how to get stronger.
void matchFailHelp() {
  user().setHelpPop(true);
  exitMatch();
  goToTab(tab::kHome);
}

void updateCardData(int kind, long long id, int tableId) { addWonCard(kind, id, tableId, 1); }
void updateProperty(int type, int id, int count) { PropertyUtil::updateProperty(type, id, count); }
void updateSynCardFlag(int flag) {
  if (flag == 1) user().setPlayerSyncFlag(1);
}
void submitSdkData() { SdkUtil::getInstance()->submitSdkExtendDataLvUp(); }
void logCareerMatch(int type, int multiple) { make<LogToServerModel>()->mainLogToServer(type, multiple); }
void setHelpStep(int step) { user().setHelpStep(step); }
void careerMatchEnds() { checkStepGuideCareerMatch({520, stage::window().height / 2 - 332}); }
void playMusic(const std::string& file) { AudioMrg::getInstance()->playMusic(file); }
void iosGoogleAnalyticsLevel() {}  // empty, since no such service is connected

}  // namespace

#define OFFER(name) script::offer(state, #name, name)

void LuaHelp::offerActions(lua_State* state) {
  OFFER(exitMatch);
  OFFER(matchFailHelp);
  OFFER(updateCardData);
  OFFER(updateProperty);
  OFFER(updateSynCardFlag);
  OFFER(showLevelupTips);
  OFFER(submitSdkData);
  OFFER(logCareerMatch);
  OFFER(setHelpStep);
  OFFER(playMusic);
  OFFER(iosGoogleAnalyticsLevel);
  script::offer(state, "checkStepGuideCareerMatch", careerMatchEnds);
}
