// Part of TipUtil: its requests.
#include <cstdlib>

#include "Data/Names/Codes.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"

namespace {

constexpr int kRest = 60;  // seconds without a request after a failure, since each failure shows a message

// After a failure at 1000, requests rest up to 1059 and may go out again at 1060. The absolute
// difference keeps a clock that was set far back from prolonging the rest.
bool isResting(long long failedAt) { return std::llabs(serverNow() - failedAt) < kRest; }
int diamonds() { return user().teamInfo.getDiamond(); }

}  // namespace

// Windows 1, 2 and 3 each have a flag that stops further requests once their response has arrived.
// Another number counts as already asked, so nothing is sent.
void TipUtil::handleLingTili(int window) {
  const int asked = window == 1   ? getNoonLingTili()
                    : window == 2 ? getMiddleLingTili()
                    : window == 3 ? getNightLingTili()
                                  : 1;
  if (getLoginOk() && !asked && !isResting(failedAt_.tili))
    timedPoll_.send(this, &TipUtil::onGetLingTiliStatusCb, &PollingModel::getLingTiliStatus);
}

void TipUtil::onGetLingTiliStatusCb(PollingModel& model) {
  // The window flags stay unset on failure, so a later call asks again after the rest.
  if (model.getCode() != code::kSuccess) return void(failedAt_.tili = serverNow());
  const int status = model.getAddTiliStatus();
  setLingTiliCount(status != 0 && status != 2);
  // The flag follows the type in the response, not the window that was passed to handleLingTili.
  if (model.getAddTiliType() == 1) setNoonLingTili(1);
  if (model.getAddTiliType() == 2) setMiddleLingTili(1);
  if (model.getAddTiliType() == 3) setNightLingTili(1);
}

void TipUtil::handleDati() {
  if (getLoginOk() && !getNightDati() && !isResting(failedAt_.dati))
    timedPoll_.send(this, &TipUtil::onGetDatiStatusCb, &PollingModel::getDatiStatus);
}

void TipUtil::onGetDatiStatusCb(PollingModel& model) {
  if (model.getCode() != code::kSuccess) return void(failedAt_.dati = serverNow());
  const int status = model.getAnswerStatus();
  // Statuses 0, 2 and 3 give no dot; others give 1.
  setDatiCount(status != 0 && status != 2 && status != 3);
  setNightDati(1);
}

void TipUtil::handleUserTip() {
  if (getLoginOk() && getNeedRequestUserTip() && !isResting(failedAt_.user))
    tipPoll_.send(this, &TipUtil::userTipCb, &PollingModel::getUserTip);
}

void TipUtil::userTipCb(PollingModel& model) {
  if (model.getCode() != code::kSuccess) return void(failedAt_.user = serverNow());
  // Cleared only on success. After a failure the request stays due.
  setNeedRequestUserTip(0);
  setSignStatus(model.getSignStatus());
  setRichStatus(model.getRichStatus());
  setTowerStatus(model.getTowerStatus());
  setCupStatus(model.getCupStatus());
  setPveStatus(model.getPveStatus());
  setFiledTime(model.getFiledTime());
  setCoinTime(model.getCoinTime());
  setRechargeStatus(model.getRechargeStatus());
  setConsStatus(model.getConsStatus());
  setBootStatus(model.getBootStatus());
  setEqStatus(model.getEqStatus());
  setPlayerStatus(model.getPlayerStatus());
  setSocietyMaintenance(model.getActionCount());
  setCoachJinjieStatus(model.getCoachStatus());
  setBusinessStatus(model.getBusinessStatus());
  setCoachAwakeStatus(model.getCoachAwakeStatus());
  // Below level 20 the count is 0 and getStatus is not asked.
  setSaishiCount(user().teamInfo.getLevel() >= 20 && getStatus("Saishi"));
  // The seconds count from the arrival of this response, since createTimeEvent stores the current
  // server time as the start.
  createTimeEvent("filedtime", getFiledTime());
  createTimeEvent("cointime", getCoinTime());
  removeAllCoach();
  int slot = 0;
  // The slot is raised before use, so three entries become coachtime1 to coachtime3, the numbering
  // that removeFamily and hasRunOut expect.
  for (int seconds : model.coachList) createTimeEvent("coachtime" + std::to_string(++slot), seconds);
  setOldDiamond(diamonds());
}

void TipUtil::handleRechargeCostTip() {
  if (!getLoginOk()) return;
  // Spending is noted even away from the home page; the request then waits there until the page is
  // shown.
  if (checkDiamondCost()) setNeedRequestCostTip(1);
  if (getHomePage() && getNeedRequestCostTip() && !isResting(failedAt_.cost))
    tipPoll_.send(this, &TipUtil::rechargeCostTipCb, &PollingModel::getRechargeCostTip);
}

void TipUtil::rechargeCostTipCb(PollingModel& model) {
  if (model.getCode() != code::kSuccess) return void(failedAt_.cost = serverNow());
  setRechargeStatus(model.getRechargeStatus());
  setConsStatus(model.getConsStatus());
  setBootStatus(model.getBootStatus());
  setDirectCostStatus(model.getDirectCostStatus());
  setSingleRechargeStatus(model.getSingleRechargeStatus());
  // The new baseline is taken together with clearing the request. Without it, checkDiamondCost
  // would report the same spending again and cause another request.
  setOldDiamond(diamonds());
  setNeedRequestCostTip(0);
}

void TipUtil::handleDebrisTip() {
  if (getLoginOk() && getHomePage() && getNeedRequestDebrisTip() && !isResting(failedAt_.debris))
    tipPoll_.send(this, &TipUtil::debrisTipCb, &PollingModel::getDebrisTip);
}

void TipUtil::debrisTipCb(PollingModel& model) {
  if (model.getCode() != code::kSuccess) return void(failedAt_.debris = serverNow());
  setNeedRequestDebrisTip(0);
  setEqStatus(model.getEqStatus());
  setPlayerStatus(model.getPlayerStatus());
  setCoachJinjieStatus(model.getCoachStatus());
  setLevelStatus(model.getLevelStatus());
  setCoachAwakeStatus(model.getCoachAwakeStatus());
}

// Also moves the baseline when nothing was spent. With 500 stored, a balance of 700 raises it to
// 700 and gives false; 650 then gives true and leaves 700 in place until a response has been
// handled.
bool TipUtil::checkDiamondCost() {
  if (diamonds() < getOldDiamond()) return true;
  setOldDiamond(diamonds());
  return false;
}
