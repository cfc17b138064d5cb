/*
 * Handles the replies about the club's coaches and keeps the loaded list apart from the team
 * state. A list reply fills only coachListDic, and takeCoachList() has to follow it before the
 * team state has the new coaches. A transfer or a reset skips that step and writes through
 * changeOwnedCoach() to the coaches already owned.
 */
#include "Model/Staff/Coach/CoachModel.h"

#include "Model/Readers/Balances.h"
#include "Model/Readers/Totals.h"
#include "Util/Power/CoachUtil.h"
#include "Util/Team/UserData.h"
#include "engine/base/json.h"

namespace {

constexpr FieldOf<CoachListVo> kTransferredCoach[] = {
    FIELDS(CoachListVo, CoachId, Position),      {"coachLevel", &CoachListVo::mLevel},
    {"coachStar", &CoachListVo::mStar},          {"coachNum", &CoachListVo::mNum},
    {"masteryFormat", &CoachListVo::mFormatId1}, {"masteryLevel", &CoachListVo::mFormatLevel1},
    {"adeptFormat", &CoachListVo::mFormatId2},   {"adeptLevel", &CoachListVo::mFormatLevel2}};

// Copies "fields" of a response into a coach of the club. His awakening stays, unless "fields" has it.
void changeOwnedCoach(const Json::Value& entry, Fields<CoachListVo> fields) {
  CoachInstanceVo* coach = user().coachDic.at(integer(entry, "coachId"));
  if (!coach) return;
  CoachListVo changed;
  // This must come before read(), so that an awakening level in the response can still overwrite
  // the copied one.
  changed.setAwakeLevel(coach->getAwakeLevel());
  read(changed, entry, fields);
  changed.applyTo(*coach);
}

}  // namespace

void CoachModel::onCoachListCb(const Json::Value& data) {
  const Json::Value& coaches = member(data, "coachList");
  // A club never loses its coaches, so a missing list is an error.
  if (!coaches.isArray() && !user().coachDic.empty()) return void(fail());
  // A failed reply has returned by now, so it leaves the old list and match status intact. A club
  // without coaches gets here even if the list is missing.
  setLuaMatchStatus(integer(data, "luaMatchStatus"));
  coachListDic.clear();
  readList(coachListDic, coaches, kCoachListEntry, &CoachListVo::mCoachId);
}

// Works from coachListDic as the last list reply left it, and drops the club's former coaches. It
// can be const because it changes only shared state outside the model.
void CoachModel::takeCoachList() const {
  UserData& club = user();
  club.coachDic.clear();
  for (auto [id, entry] : coachListDic)
    if (const auto coach = entry.makeCoach(); coach->getCoachId() != 0) club.coachDic.set(id, coach);
  // This runs after the loop, when coachDic holds the new coaches.
  club.updateCoachBattleDic();
  CoachUtil::getInstance()->setSyncCoachListFlag(0);
  CoachUtil::getInstance()->setHasGetAllCoach(true);
}

void CoachModel::onCoachEvolveCb(const Json::Value& data) { num = totalIn(data, "num"); }

void CoachModel::onCoachForamtStudyCb(const Json::Value& data) {
  formatPropNum1 = totalIn(data, "propNum1");
  formatPropNum2 = totalIn(data, "propNum2");
}

void CoachModel::onCoachForamtResetCb(const Json::Value& data) { storeBalances(data, {FIELDS(TeamInfoVo, Diamond)}); }

void CoachModel::onCoachNewTransferCb(const Json::Value& data) {
  storeBalances(data, {FIELDS(TeamInfoVo, Coin)});
  parseCommonAward(member(data, "costPropList"), costPropDic);
  parseCommonAward(member(data, "returnPropList"), returnPropDic);
  // Both coaches of a transfer change, so each side is looked up by its own id, and a side that
  // the club does not own is skipped.
  for (const char* side : {"sourceCoach", "targetCoach"}) changeOwnedCoach(member(data, side), kTransferredCoach);
}

void CoachModel::onCoachAwakeCb(const Json::Value& data) {
  num = totalIn(data, "num");
  // Only the first item of the list is counted.
  if (const Json::Value& items = list(data, "propList"); !items.empty()) awakeNum = totalIn(*items.begin(), "num");
}

void CoachModel::onCoachResetCb(const Json::Value& data) {
  parseCommonAward(member(data, "propList"), resetPropDic);
  // The goods take their dictionary key as id, in place of the one they were read with.
  for (auto [place, goods] : resetPropDic) goods.setId(static_cast<int>(place));
  changeOwnedCoach(member(data, "coachRespVo"), kCoachListEntry);
}
