#include "Scenes/Common/Tutorial/NewbieHelper.h"

#include "Control/LayerController.h"
#include "Data/Club/CommonOpenLevel.h"
#include "Data/Names/Tabs.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Tutorial/NewbieHelperClick.h"
#include "Scenes/Common/Tutorial/NewbieHelperOpen.h"
#include "Scenes/Common/Tutorial/NewbieHelperPop.h"
#include "Util/Team/UserData.h"
#include "engine/base/single.h"
#include "engine/scene/node.h"

namespace {

constexpr int kOpening = 13;  // the last lesson of the fixed chain; later ones come with the team's level

int openLevel(int feature) { return CommonOpenLevel::getInstance()->getOpenLevelByType(feature); }

}  // namespace

NewbieHelper* NewbieHelper::getInstance() { return single<NewbieHelper>(); }

void NewbieHelper::checkHelpStep(int step, Vec point) {
  if (!checkCurHelper(step) || mSubHelpStep != 0) return;
  mHelpStep = step;
  if (step == kOpening) NewbieHelperOpen::show();
  NewbieHelperPop::show(step, 0, point);
}

bool NewbieHelper::checkHelpStepWithLevel(int step, Vec point) {
  if (!checkCurHelper(step) || mSubHelpStep != 0) return false;
  const int level = user().teamInfo.getLevel();
  const HelpLevelOpenVo* opened = CommonOpenLevel::getInstance()->getAllLevelOpenDic().at(level);
  const bool byRecord = opened && opened->getType() == step;
  if (!byRecord && !((step == 29 || step == 31) && level == openLevel(step))) return false;
  mHelpStep = step;
  NewbieHelperClick::show(step * 100, point, true);
  return true;
}

bool NewbieHelper::goesOn(int step, int sub) {
  if (mHelpStep != step || sub != mSubHelpStep + 1) return false;
  if (sub == 1 && step > kOpening && !checkCurHelper(step)) return false;  // it has ended, and left the player there
  mSubHelpStep = sub;
  return true;
}

void NewbieHelper::checkHelpStep(int step, int sub, Vec point) {
  if (goesOn(step, sub)) NewbieHelperPop::show(step, sub, point);
}

void NewbieHelper::checkSubHelpStep(int step, int sub, Vec point) {
  if (goesOn(step, sub)) NewbieHelperClick::show(step * 100 + sub, point, true);
}

bool NewbieHelper::checkCurHelper(int step) const { return user().getHelpStep() == step; }

int NewbieHelper::following() const {
  return mHelpStep > kOpening ? CommonOpenLevel::getInstance()->getNextHelpStep(mHelpStep) : mHelpStep + 1;
}

void NewbieHelper::endCurHelpStep() {
  user().setHelpStep(mHelpStep == 6 ? 9 : following());
  mSubHelpStep = 0;
  goToTab(tab::kHome);
}

void NewbieHelper::endCurHelpStep2() {
  endCurHelpStep3();
  LayerController::getInstance()->popSubLayer();
}

void NewbieHelper::endCurHelpStep3() {
  user().setHelpStep(following());
  mSubHelpStep = 0;
}

void NewbieHelper::checkEnterGuide(int feature) { NewbieHelperEnterPop::show(feature); }

Vec NewbieHelper::middleOf(const Node& shown) { return shown.toWorld(shown.size().middle()); }
Vec NewbieHelper::backButton() { return {80, barButtonY()}; }
