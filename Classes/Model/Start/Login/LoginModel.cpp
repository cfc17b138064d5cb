/*
 * Turns the response of the game login into the team's state, either at the first login or when
 * the club is loaded again during play. Both paths let LoginParser write into the shared user()
 * and call fail() if a required section is missing. The first login may end early, before there is
 * a team to read. A reload also puts the new values into the old record objects and then computes
 * the powers again.
 */
#include "Model/Start/Login/LoginModel.h"

#include "Base/ConfigInfo.h"
#include "Data/Coaches/CoachData.h"
#include "Data/Items/FightSpiritData.h"
#include "Data/Items/SouvenirData.h"
#include "Data/Records/EquipmentInstanceVo.h"
#include "Data/Records/PlayerInstanceVo.h"
#include "Model/Start/Login/LoginParser.h"
#include "Model/Start/Update/Packages.h"
#include "Util/Clock/PlayTime.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Power/ManagerUtil.h"
#include "Util/Team/UserData.h"

namespace {

constexpr int kStoryFinished = 100, kTeamMade = 3;

// The euro cup's squad keeps its positions in the club's own records. The response to the login doesn't contain them.
constexpr FieldOf<PlayerInstanceVo> kEuroPlace[] = {FIELDS(PlayerInstanceVo, Position2, ZhanLi2, Zonghe2)};
constexpr FieldOf<EquipmentInstanceVo> kEuroWearer[] = {FIELDS(EquipmentInstanceVo, Pid2)};

// Other objects may hold records of the club, so the old records stay and get the new values. Only the fields in the
// last parameter keep their old values.
template <class R>
void keepRecords(Dictionary<R> TeamSession::*records, const TeamSession& before, FieldsOf<R> notInResponse = {}) {
  // This refers to the live dictionary, so the loop below walks over a copy while set() changes
  // the original. Ids found only in the old state aren't visited and so don't return.
  Dictionary<R>& now = user().*records;
  for (auto [id, fresh] : Dictionary<R>(now)) {
    Ref<R> record((before.*records).at(id));
    // A new id has no old record, and a section that was left unread still has the same object;
    // neither needs copying. Otherwise the excepted fields go from old to fresh before the whole
    // record goes back: an old Position2 of 4 survives while the other fields change.
    if (record && record != &fresh) {
      copy(fresh, *record, notInResponse);
      *record = fresh;
    }
    now.set(id, record ? record : Ref<R>(&fresh));
  }
}

}  // namespace

void LoginModel::loginCallback(const Json::Value& data) {
  mStep = integer(data, "step");
  // A response without legendStep counts as a finished story, so the login goes on.
  mLegendStep = member(data, "legendStep").isNull() ? kStoryFinished : integer(data, "legendStep");
  mClub = integer(data, "club");

  user().setResourceStatus(integer(data, "resourcesStatus"));
  user().setMyResourceStatus(integer(data, "myResourcesStatus"));
  user().setRealNameStatus(integer(data, "realNameStatus"));
  ConfigInfo& config = *ConfigInfo::getInstance();
  config.setRealNameOpen(integer(data, "antiAddictionStatus"));
  // The server counts half minutes, the game minutes.
  config.setRealNameDayTime(static_cast<float>(number(data, "dayPlayTime")) * 0.5f);
  // A total of 90 from the server becomes 45 minutes.
  config.setRealNameTotlteTime(static_cast<float>(number(data, "totalPlayTime")) * 0.5f);
  config.setRealNameAward(integer(data, "antiAddictionAwardStatus"));
  config.setAntiAddictionOpen(integer(data, "antiAddictionBranchStatus"));
  config.setTeePlayTimeStatus(integer(data, "teenagerPlayTimeStatus"));
  LoginParser parser(data, *this);
  // Needed here although readAll() reads the clock too, because the returns below can end the
  // login before that.
  parser.readClock();

  if (playTime::stopAtLogin() != playTime::Stop::None || mLegendStep != kStoryFinished) return;
  user().setHelpStep(mStep);
  // At steps 0 to 2 there is no team yet, so the other sections aren't read and this isn't a
  // failure.
  if (mStep < kTeamMade) {
    mTeamName = text(data, "teamName");
    return;
  }
  beginTrial();
  if (!parser.readAll()) fail();
}

void LoginModel::onClubReloaded(const Json::Value& data) {
  long long& clock = SchedulerUtil::getInstance()->serverTime;
  const long long now = clock;
  // Has to be taken before readAll(), which replaces records in user(); keepRecords() finds the
  // old objects through it.
  const TeamSession before = user();
  const bool isWhole = LoginParser(data, *this).readAll();
  clock = now;  // if the clock jumped, it could miss midnight
  if (!isWhole) return void(fail());
  const auto keepAll = [&before](auto... records) { (keepRecords(records, before), ...); };
  keepRecords(&TeamSession::playerDic, before, kEuroPlace);
  keepRecords(&TeamSession::equipmentDic, before, kEuroWearer);
  keepAll(&TeamSession::teensPlayerDic, &TeamSession::honourRecordDic, &TeamSession::honourCardDic,
          &TeamSession::fightSpiritDic, &TeamSession::playerSkinDic, &TeamSession::coachDic, &TeamSession::managerDic,
          &TeamSession::posterDic, &TeamSession::souvenirDic);
  addUpPowers();
}

// The coach bonus is updated before the powers of the players are calculated, and is skipped if
// the club has no coaches.
void LoginModel::addUpPowers() {
  if (!user().coachDic.empty()) ManagerUtil::getInstance()->updateCoachBonus();
  user().updatePlayersZhanli();
  user().calcAllPlayerZhanli();
}
