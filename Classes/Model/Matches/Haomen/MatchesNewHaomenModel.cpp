/*
 * Reads the responses of the elite-club challenge and of the requests that show another club.
 * Entering the day and opening its record each fill a newly made object, while tricks, events and
 * viewed clubs are stored in the model's own fields. Lists that a response must have go through
 * readNeeded or readAwards, which report the failure themselves, so the callbacks just stop. After
 * a view request has succeeded, club() and shown() repackage the stored fields for other screens.
 */
#include "Model/Matches/Haomen/MatchesNewHaomenModel.h"

#include "Util/Team/UserData.h"

namespace {

using Haomen = MatchesNewHaomenModel;

constexpr FieldOf<NewHaomenEnterCbVo> kHaomenDay[] = {
    FIELDS(NewHaomenEnterCbVo, DayStatus, Opponent, Laxative, Mobilize, MatchName, MatchUid, MatchClub, AddId1, AddId2,
           Prestige),
    {"mtchIcon", &NewHaomenEnterCbVo::mMatchIcon}};
constexpr FieldOf<NewHaomenZhanjiCbVo> kHaomenRecordCounts[] = {
    FIELDS(NewHaomenZhanjiCbVo, WinNum, FailNum, AwardNum, NewStreakNum)};
// The record's "teamIcon" lands in Club, which is the dictionary key on the map. Here it is only
// an icon, so onHaomenZhanliCb reads these matches without a key.
constexpr FieldOf<NewHaomenMatchListVo> kHaomenMatch[] = {{"teamIcon", &NewHaomenMatchListVo::mClub},
                                                          FIELDS(NewHaomenMatchListVo, MatchStatus, TeamName, TeamUid)};
constexpr FieldOf<NewHaomenStatusListVo> kHaomenEffect[] = {
    FIELDS(NewHaomenStatusListVo, Id, AddPosition, AddType, Type, Num, AddCount)};
constexpr FieldOf<Haomen> kHaomenActions[] = {FIELDS(Haomen, Opponent, Laxative, Mobilize)};
constexpr FieldOf<Haomen> kHaomenEvent[] = {{"addPosition", &Haomen::mEventAddPos},
                                            {"addType", &Haomen::mEventAddType},
                                            {"type", &Haomen::mEventType},
                                            {"icon", &Haomen::mEventIcon},
                                            {"desc", &Haomen::mEventDesc}};
constexpr FieldOf<Haomen> kViewedClub[] = {
    {"icon", &Haomen::mTeamIcon},
    {"name", &Haomen::mTeamName},
    FIELDS(Haomen, Vip, Level, Privilege, CoachId, JerseysId, Fw, Mf, Df, FormatId)};

// Clears first, because honorListDic serves both the new opponent and the viewed club, and honours
// of the one must not show up with the other. Unlike readNeeded, it reports no failure if there is
// no list.
void readClubHonours(Dictionary<HonourInfoVo>& honours, const Json::Value& data) {
  honours.clear();
  readList(honours, list(data, "honorList"), kHonourInfo, &HonourInfoVo::mId);
}

}  // namespace

// Checks for the list before clearing, so the old entries survive a failure. With a key, an entry
// is found by that field: the map's club 13 is under 13. Without one, entries are stored by index.
template <class R>
bool MatchesNewHaomenModel::readNeeded(Dictionary<R>& into, const Json::Value& data, const char* name,
                                       FieldsOf<R> fields, int R::*key) {
  if (!hasList(data, name)) return fail();
  into.clear();
  readList(into, list(data, name), fields, key);
  return true;
}

bool MatchesNewHaomenModel::readAwards(Dictionary<GoodsExVo>& into, const Json::Value& data, const char* name) {
  if (!hasList(data, name)) return fail();
  parseCommonAward(list(data, name), into);
  // The id set here is the place in the dictionary, not a value from the response.
  for (auto [place, goods] : into) goods.setId(place);
  return true;
}

void MatchesNewHaomenModel::onHaomenEnterCb(const Json::Value& data) {
  setCoachSweepStatus(integer(data, "coachSweepStatus"));
  enterCbVo = make<NewHaomenEnterCbVo>();
  NewHaomenEnterCbVo& day = *enterCbVo;
  read(day, data, kHaomenDay);
  // A response without prestige means that the total in the team's state applies.
  if (member(data, "prestige").isNull()) day.setPrestige(user().teamInfo.getPrestige());
  if (!readNeeded(day.matchListDic, data, "matchList", kHaomenMapClub, &NewHaomenMatchListVo::mClub)) return;
  if (!readNeeded(day.statusListDic, data, "eventList", kHaomenEffect)) return;
  read(day, data, kHaomenDayCounts);
  if (!readNeeded(day.goalListDic, data, "goalList", kHaomenGoal, &NewHaomenGoalListVo::mType)) return;
  readClubHonours(day.honorListDic, data);
}

// The additional awards are read only if the normal ones were there. If either list is missing,
// the request fails.
void MatchesNewHaomenModel::onHaomenAwardCb(const Json::Value& data) {
  if (readAwards(awardListDic, data, "awardList")) readAwards(addAwardListDic, data, "addAawardList");
}

void MatchesNewHaomenModel::onHaomenZhanliCb(const Json::Value& data) {
  zhanjiCbVo = make<NewHaomenZhanjiCbVo>();
  if (!readNeeded(zhanjiCbVo->matchListDic, data, "matchList", kHaomenMatch)) return;
  read(*zhanjiCbVo, data, kHaomenRecordCounts);
  readNeeded(zhanjiCbVo->goalListDic, data, "awardGoalList", kHaomenGoal, &NewHaomenGoalListVo::mType);
}

// Is itself the callback of two tricks and a step in the callback of the third, so a change here
// affects all three.
void MatchesNewHaomenModel::readActions(const Json::Value& data) { read(*this, data, kHaomenActions); }

// Fills only this model's fields. The day in enterCbVo still has the former opponent and the
// former states of the tricks.
void MatchesNewHaomenModel::onHaomenHuanrenCb(const Json::Value& data) {
  setName(text(data, "name"));
  setIcon(integer(data, "icon"));
  readActions(data);
  readClubHonours(honorListDic, data);
}

// The effects go into the model's own statusListDic, not into the one of enterCbVo.
void MatchesNewHaomenModel::onHaomenNormalEventCb(const Json::Value& data) {
  read(*this, data, kHaomenEvent);
  readNeeded(statusListDic, data, "eventList", kHaomenEffect);
}

void MatchesNewHaomenModel::onHaomenChakanCb(const Json::Value& data) {
  if (!data.isObject()) return void(fail());
  // Has to come before the players are read, because getTeamIcon() below must already return the
  // icon of this club, not of the one viewed before.
  read(*this, data, kViewedClub);
  if (!readShownPlayers(data, playerListDic, {.specialClub = getTeamIcon()})) return void(fail(kListError));
  readClubHonours(honorListDic, data);
}

// The uid comes from the caller because the model doesn't store the one it was asked for.
FriendVo MatchesNewHaomenModel::club(const std::string& uid) const {
  FriendVo club;
  club.setUid(uid);
  club.setTeamName(getTeamName());
  club.setIcon(getTeamIcon());
  club.setVip(getVip());
  club.setLevel(getLevel());
  club.setPrivilege(getPrivilege());
  return club;
}

ShownLineup MatchesNewHaomenModel::shown() const {
  return {.players = playerListDic,
          .formationId = getFormatId(),
          .club = getTeamIcon(),
          .kit = getJerseysId(),
          .coachId = getCoachId(),
          .front = getFw(),
          .middle = getMf(),
          .back = getDf()};
}
