/*
 * Turns the server's answers about the clan into records. Tables of FieldOf pair JSON members with
 * fields: read() applies a table to one record, refill() to a whole list after emptying it.
 * Handlers share their targets, so a response replaces what another one stored: the home, the
 * sign-in, the exchange and the record each make a new clanMainVo, while the home and the record
 * both fill stageDic with different keys. Where an entry holds a nested list, a second pass finds
 * that entry again by its place, which works only with keys that are positions.
 */
#include "Model/Clans/Clan/ClanModel.h"

#include "Model/Readers/Balances.h"
#include "Model/Readers/Lists.h"
#include "Util/Team/ClanUserData.h"
#include "Util/Team/UserData.h"
#include "engine/base/text.h"

namespace {

// These two stand beside the clan's header, so they are read from the top level of the home's
// response but from "corps" in the others.
constexpr FieldOf<ClanModel> kApplications[] = {FIELDS(ClanModel, EmailNewStatus, EmailNewCount)};
// The id is left out because its name varies: kHome reads it in the home's response, while
// readCorps() takes it from "corpsId". The two levels are written out because their JSON names
// differ from the fields' names.
constexpr FieldOf<ClanMainVo> kClanHeader[] = {FIELDS(ClanMainVo, Name, CorpsIcon, CorpsUid, CorpsName, CoprsChannel,
                                                      CorpsSid, Count, MaxCount, NoticeStatus, Exp, MaxExp),
                                               {"level", &ClanMainVo::mExpLevel},
                                               {"maxLevel", &ClanMainVo::mExpMaxLevel}};
constexpr FieldOf<ClanListVo> kListedClan[] = {FIELDS(ClanListVo, Id, CorpsName, Icon, Uid, Channel, Sid, TeamName,
                                                      MaxCount, Count, JoinType, JoinLevel, Level, CorpsMessage)};
constexpr FieldOf<ClanStageVo> kClanStage[] = {FIELDS(ClanStageVo, Type, Name, TopScore, LastScore)};

// Without a key the records are numbered by their place in the list; with one, the value of that
// field becomes the record's key. Clearing first removes the old records even when the response
// lacks the list.
template <class R>
void refill(Dictionary<R>& records, const Json::Value& entries, FieldsOf<R> fields, int R::*key = nullptr) {
  records.clear();
  readList(records, entries, fields, key);
}

template <class R>
void refill(std::vector<Ref<R>>& records, const Json::Value& entries, FieldsOf<R> fields) {
  records.clear();
  // Iterating over a JSON object would visit its members as if they were entries, so anything but
  // an array leaves the vector empty.
  if (!entries.isArray()) return;
  for (const Json::Value& entry : entries) read(*records.emplace_back(make<R>()), entry, fields);
}

// Dictionary keys are wider than int, and jsoncpp has no index operator for that type, so the
// place is narrowed explicitly. It must be a position in the array, not a key taken from a field.
const Json::Value& entryAt(const Json::Value& entries, long long place) { return entries[static_cast<int>(place)]; }

// Fills the leases in two steps, because remoulds come in a separate list, "playerReformAdd", that
// covers cards of several owners. Each lease then looks up its own choices there.
void readLeases(Dictionary<ClanRentPlayerVo>& leases, const Json::Value& data, const char* name) {
  static constexpr FieldOf<ClanRentPlayerVo> kLease[] = {
      FIELDS(ClanRentPlayerVo, Uid, Comment, Id, IndexId, Level, PlayerId, RentUid, RentName, Star, Status, Gradation,
             SkinId, ReformLevel, ReformCount, ReformLevel7, ReformLevel8, ReformLevel9, ReformLevel10)};
  // Pairs the type of a remould with the field that it changes: a choice of type 5, for example,
  // goes to mSelfPosition. kLease does not read these four, so they keep their initial value when
  // there is no such choice.
  static constexpr std::pair<int, int ClanRentPlayerVo::*> kRemoulded[] = {{1, &ClanRentPlayerVo::mPlayerType},
                                                                           {2, &ClanRentPlayerVo::mSkillId1},
                                                                           {5, &ClanRentPlayerVo::mSelfPosition},
                                                                           {6, &ClanRentPlayerVo::mGrowType}};
  ReformsByOwner reforms;
  readReforms(list(data, "playerReformAdd"), reforms);
  refill(leases, member(data, name), kLease);
  for (auto [place, lease] : leases) {
    // The key joins card and owner: card "17" of owner "u5" is looked up as "17-u5". It has to
    // match the form in which readReforms() stores the owners.
    const ReformChoices* choices = reforms.at(lease.getId() + "-" + lease.getUid());
    if (!choices) continue;
    for (const auto& [type, field] : kRemoulded)
      if (const ReformUserVo* choice = choices->at(pairKey(type, 0))) lease.*field = choice->getAddValue2();
  }
}

}  // namespace

// Serves the responses that wrap the header in "corps", those of signing in and of the exchange.
void ClanModel::readCorps(const Json::Value& data) {
  const Json::Value& corps = member(data, "corps");
  read(*this, corps, kApplications);
  // A new record drops what this header does not carry, such as the notice and the rank, until the
  // home is read again. Whoever still holds the old Ref keeps the old record.
  clanMainVo = make<ClanMainVo>();
  read(*clanMainVo, corps, kClanHeader);
  clanMainVo->setId(integer(corps, "corpsId"));
}

void ClanModel::onClanMainCb(const Json::Value& data) {
  // "joinStatus" goes to MyJoinStatus here, while onClanJoinCb() stores a member of the same name
  // in JoinStatus. The two must stay apart, since their values mean different things.
  static constexpr FieldOf<ClanModel> kStatus[] = {
      FIELDS(ClanModel, CorpsStatus, Diamond, MatchStatus, MatchRank, RankScore, CorpsMatchStatus),
      {"joinStatus", &ClanModel::mMyJoinStatus}};
  static constexpr FieldOf<ClanMainVo> kHome[] = {FIELDS(ClanMainVo, Id, CorpsNotice, Rank, RankDesc)};
  static constexpr FieldOf<ClanListVo> kRanked[] = {FIELDS(ClanListVo, Rank, RankDesc)};
  static constexpr FieldOf<ClanMatchInfoVo> kMatch[] = {
      FIELDS(ClanMatchInfoVo, Id, Type, MatchDate, MatchLevel, MatchGroup, HomeId, HomeIcon, HomeScore, HomeName,
             HomeWin, VisitingId, VisitingIcon, VisitingScore, VisitingName, VisitingWin, HomeFormation,
             VisitingFormation, SeasonWeek)};
  read(*this, data, kStatus);
  read(*this, data, kApplications);
  clanMainVo = make<ClanMainVo>();
  read(*clanMainVo, data, kClanHeader);
  read(*clanMainVo, data, kHome);

  // This has to run before the next loop, which adds the ranks to the records it creates and
  // relies on their keys being places in "corpsList".
  onClanSearchCb(data);
  for (auto [place, clan] : corpsListDic) read(clan, entryAt(data["corpsList"], place), kRanked);
  // Keyed by type, so that the last match, the next one and the championship can each be fetched
  // directly by ClanMatchInfoVo::Kind.
  refill(matchInfoDic, member(data, "matchList"), kMatch, &ClanMatchInfoVo::mType);
  refill(stageDic, member(data, "rankList"), kClanStage, &ClanStageVo::mLastScore);

  readCommittedCards(list(data, "idList"));
  // The contenders live in the shared ClanUserData, so the entries of an earlier response must be
  // cleared here.
  auto& contenders = ClanUserData::getInstance()->jinBiaoSaiIdDic;
  contenders.clear();
  // Id and formation together form the key: id "12" in formation 2 gives "12-2". The value is 1
  // for each entry, so only the key's presence carries information.
  for (const Json::Value& entry : list(data, "jinBiaoSaiIdList"))
    contenders.set(formatted("%s-%d", text(entry, "id"), integer(entry, "formation")), make<Box<int>>(1));
}

void ClanModel::onClanIconListCb(const Json::Value& data) {
  static constexpr FieldOf<ClanIconVo> kEmblem[] = {{"iconId", &ClanIconVo::mId}, FIELDS(ClanIconVo, Icon)};
  refill(iconDic, member(data, "iconList"), kEmblem);
}

// Also used for the list in the home's response. Ranks are not read here, so the clans of a plain
// search keep the initial rank of 1.
void ClanModel::onClanSearchCb(const Json::Value& data) {
  refill(corpsListDic, member(data, "corpsList"), kListedClan);
}
void ClanModel::onClanJoinCb(const Json::Value& data) { setJoinStatus(integer(data, "joinStatus")); }
void ClanModel::onClanCreateCb(const Json::Value& data) { storeBalances(data, {FIELDS(TeamInfoVo, Diamond)}); }

void ClanModel::onClanMemberCb(const Json::Value& data) {
  static constexpr FieldOf<ClanMemberVo> kMember[] = {
      FIELDS(ClanMemberVo, Uid, TeamName, Level, Icon, CorpsType, Channel, Sid, Score, Fw, Mf, Df)};
  setMyCorpsType(integer(data, "myCorpsType"));
  refill(memberDic, member(data, "teamList"), kMember);
}

// These are the same three settings that clanNoticeModify() sends.
void ClanModel::onClanManageCb(const Json::Value& data) {
  static constexpr FieldOf<ClanModel> kSettings[] = {FIELDS(ClanModel, CorpsMessage, JoinType, JoinLevel)};
  read(*this, data, kSettings);
}

void ClanModel::onClanApprovalInfoListCb(const Json::Value& data) {
  using Vo = ClanApprovalInfoVo;
  static constexpr FieldOf<Vo> kApplication[] = {FIELDS(Vo, NewId, Level, TeamName, Fw, Mf, Df),
                                                 {"icon", &Vo::mTeamIcon},
                                                 {"uid", &Vo::mTeamUid},
                                                 {"sid", &Vo::mTeamSid},
                                                 {"channel", &Vo::mTeamChannel}};
  refill(approvalDic, member(data, "list"), kApplication);
  // Id is the index in the list, so the third application gets 2. An answer to an application
  // needs NewId instead, the server's number.
  for (auto [place, application] : approvalDic) application.setId(static_cast<int>(place));
}

// Of the sign-in requests, only this one returns the club's new balances. The others return awards, which are added to
// what the club has.
void ClanModel::onClanSignCb(const Json::Value& data) {
  storeBalances(data, {FIELDS(TeamInfoVo, Coin, Diamond, Tili)});
  praseSignData(data);
}

// Handles the sign-in overview and the award for a count directly, and the sign-in itself through
// onClanSignCb(), which stores the balances first.
void ClanModel::praseSignData(const Json::Value& data) {
  static constexpr FieldOf<ClanSignInfoVo> kKind[] = {
      FIELDS(ClanSignInfoVo, AddNum, CorpsNum, Exp, PropId, PropNum, SignStatus, Type)};
  static constexpr FieldOf<ClanSignMsgVo> kLine[] = {{"type", &ClanSignMsgVo::mSignType},
                                                     {"score", &ClanSignMsgVo::mAdd},
                                                     FIELDS(ClanSignMsgVo, TeamName, Channel, Sid)};
  static constexpr FieldOf<ClanSignAwardVo> kAward[] = {FIELDS(ClanSignAwardVo, Count, Id, NeedCount, SignStatus)};
  readCorps(data);
  // Relies on readCorps() having just created clanMainVo, which is null before the first response
  // with a header.
  setTotleNum(clanMainVo->getMaxCount());
  setSignNum(integer(data, "signCount"));
  setCallStatus(integer(data, "emailStatus"));

  refill(signInfoDic, member(data, "signList"), kKind);
  // Each pass overwrites the one before, so statuses 1, 1, 2 leave 2. An empty list leaves the
  // earlier status in place.
  for (auto [place, kind] : signInfoDic) setSignStatus(kind.getSignStatus());
  refill(signLogArr, member(data, "signLogList"), kLine);
  const Json::Value& awards = member(data, "signCountList");
  refill(signAwardDic, awards, kAward);
  // The table covers only plain fields, so the awards inside each entry are read in a second pass,
  // matched by place.
  for (auto [place, award] : signAwardDic)
    parseCommonAward(member(entryAt(awards, place), "awardList"), award.awardDic);
}

// Serves both opening the exchange and giving fragments, so each gift also refreshes requests and
// log.
void ClanModel::praseDebrisExchangeData(const Json::Value& data) {
  static constexpr FieldOf<ClanDebriseInfoVo> kState[] = {FIELDS(ClanDebriseInfoVo, AwardStatus, ExchangeStatus)};
  static constexpr FieldOf<ClanTeamListVo> kLine[] = {FIELDS(ClanTeamListVo, GiveChannel, GiveSid, GiveTeamName, Sid,
                                                             Channel, CorpsNum, DebrisId, TeamName, DebrisName, Type)};
  static constexpr FieldOf<ClanDebrisVo> kRequest[] = {
      FIELDS(ClanDebrisVo, Channel, DebrisId, GiveNum, GiveStatus, MyStatus, NeedNum, Num, Sid, TeamName, Uid)};
  readCorps(data);
  // Starting from a new record also empties awardDic, so awards of an earlier response cannot be
  // mistaken for new ones.
  debriseInfoVo = make<ClanDebriseInfoVo>();
  read(*debriseInfoVo, data, kState);
  refill(debriseInfoVo->teamListArr, member(data, "teamList"), kLine);
  refill(debriseInfoVo->debrisDic, member(data, "debrisList"), kRequest);
  parseCommonAward(member(data, "awardList"), debriseInfoVo->awardDic);
}

void ClanModel::onClanRentOutListCb(const Json::Value& data) {
  static constexpr FieldOf<ClanModel> kCounts[] = {FIELDS(ClanModel, CurrNum, LimitNum)};
  read(*this, data, kCounts);
  readLeases(rentListDic, data, "rentOutList");
  // The list is optional in this response; without it the committed cards are not touched.
  if (hasList(data, "idList")) readCommittedCards(list(data, "idList"));
}

void ClanModel::onClanRentInListCb(const Json::Value& data) {
  static constexpr FieldOf<ClanModel> kCounts[] = {FIELDS(ClanModel, CurrNum, LimitNum, MaxPage)};
  read(*this, data, kCounts);
  readLeases(rentInListDic, data, "rentInList");
  // rentListDic now holds the clan's offers and no longer the player's own, which
  // onClanRentOutListCb() puts into the same dictionary. CurrNum and LimitNum are shared in the
  // same way.
  readLeases(rentListDic, data, "rentList");
}

void ClanModel::onClanRecordInfoCb(const Json::Value& data) {
  static constexpr FieldOf<ClanModel> kChart[] = {FIELDS(ClanModel, MinScore, MaxScore, Formation, Season)};
  // The spelling "coprs" is the server's and must stay. Beware of the names: "coprsName" is the
  // clan and goes to mName, while "teamName" is the club beside it and goes to mCorpsName.
  static constexpr FieldOf<ClanMainVo> kClan[] = {
      FIELDS(ClanMainVo, Id, Rank, RankDesc, Count, MaxCount, OneCount, TwoCount, ThreeCount, FourCount),
      {"coprsIcon", &ClanMainVo::mCorpsIcon},
      {"coprsName", &ClanMainVo::mName},
      {"teamUid", &ClanMainVo::mCorpsUid},
      {"teamName", &ClanMainVo::mCorpsName},
      {"teamChannel", &ClanMainVo::mCoprsChannel},
      {"teamSid", &ClanMainVo::mCorpsSid}};
  static constexpr FieldOf<ClanMatchLogVo> kPoint[] = {FIELDS(ClanMatchLogVo, Count, Score, WinStatus, FallStatus)};
  read(*this, data, kChart);
  clanMainVo = make<ClanMainVo>();
  read(*clanMainVo, data, kClan);
  // Keyed by the upper end of each band here, unlike the home's response, which keys the same
  // dictionary by LastScore.
  refill(stageDic, member(data, "rankList"), kClanStage, &ClanStageVo::mTopScore);
  refill(matchLogDic, member(data, "matchLogList"), kPoint);
}

void ClanModel::onClanRankInfoCb(const Json::Value& data) {
  static constexpr FieldOf<ClanRankVo> kRanked[] = {
      FIELDS(ClanRankVo, Id, Rank, CorpsIcon, CorpsName, TeamUid, TeamName, TeamChannel, TeamSid, Score, Formation)};
  setMyRank(integer(data, "myRank"));
  refill(rankDic, member(data, "rankList"), kRanked);
}

void ClanModel::onClanHonourRankInfoCb(const Json::Value& data) {
  using Club = ClanMatchOrderVo;
  static constexpr FieldOf<ClanHonourRankVo> kClan[] = {FIELDS(ClanHonourRankVo, CorpsId, CorpsName, Formation, Icon,
                                                               Rank, Score, Season, TeamChannel, TeamName, TeamSid,
                                                               TeamUid)};
  // Fills the same record type as the batting lists, but this response uses other names; its
  // "rank" is stored in mType.
  static constexpr FieldOf<Club> kClub[] = {FIELDS(Club, TeamIcon, Level, TeamUid, TeamName, Score),
                                            {"rank", &Club::mType},
                                            {"sid", &Club::mTeamSid},
                                            {"channel", &Club::mTeamChannel},
                                            {"memberType", &Club::mCorpsType},
                                            {"forward", &Club::mFw},
                                            {"midfielder", &Club::mMf},
                                            {"defender", &Club::mDf}};
  const Json::Value& clans = member(data, "rankList");
  refill(honourRankDic, clans, kClan);
  // "memeber" is the server's spelling. The clans are keyed by place, which leads back to the
  // entry that holds their members.
  for (auto [place, clan] : honourRankDic) readList(clan.memberDic, member(entryAt(clans, place), "memeber"), kClub);
}
