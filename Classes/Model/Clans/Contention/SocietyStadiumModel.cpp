/*
 * Reads the answers about the contention into the model's records: the society's own record, the
 * map of stadiums, the defence of one stadium, rankings, news and foes. The tables at the top pair
 * answer keys with fields, and several are shared between handlers. The handlers for the map, the
 * defence and the ranking list first check that their main list is an array and fail before they
 * change anything. NewStadiumMatchModel reuses the tables for an answer with a slightly different
 * layout.
 */
#include "Model/Clans/Contention/SocietyStadiumModel.h"

#include "Model/Readers/Balances.h"

namespace {

constexpr FieldOf<StadiumMatchMainVo> kSocietyRecord[] = {
    FIELDS(StadiumMatchMainVo, Club, DayStatus, ClubSid, ClubChannel, Type, TypeName, Score, ChairmanName, ChairmanSid,
           ChairmanChannel, OneCount, TwoCount, ThreeCount, FourCount, MatchStatus)};
// MyStatus has to stay last: NewStadiumMatchModel reads only the fields before it, so a field
// added after it would be left out there.
constexpr FieldOf<ClubListVo> kContender[] = {FIELDS(ClubListVo, Rank, Sid, Channel, Club, Type, TypeName, MyStatus)};
// Covers the base class of both the board and the defence, so each of these is read in two passes:
// this table, then its own.
constexpr FieldOf<ContentionStateVo> kState[] = {
    FIELDS(ContentionStateVo, DayStatus, RemainTime, FreeCount, DiamondCount, ClubAdd),
    {"remainTimeStatus", &ContentionStateVo::mTimeStatus}};
constexpr FieldOf<StadiumBoardVo> kBoard[] = {FIELDS(StadiumBoardVo, Type, Title, TitleStatus, Fighting)};
// The pairs below cover keys that differ from the field names. The key club is the home club's
// icon, while the holder comes from FiledClub.
constexpr FieldOf<SocietyStadiumInfoVo> kStadium[] = {
    FIELDS(SocietyStadiumInfoVo, ClickStatus, TargetStatus, EnemyStatus, StrikeStatus, FiledClub, Rank, MyStatus,
           Channel),
    {"id", &SocietyStadiumInfoVo::mStadiumId},
    {"name", &SocietyStadiumInfoVo::mStadiumName},
    {"level", &SocietyStadiumInfoVo::mStadiumLevel},
    {"club", &SocietyStadiumInfoVo::mClubIcon},
    {"percent", &SocietyStadiumInfoVo::mNaijiu},
    {"serverId", &SocietyStadiumInfoVo::mSid}};
constexpr FieldOf<SocietyTypeVo> kCommand[] = {FIELDS(SocietyTypeVo, Type, Status, MaxCount, Count, Diamond)};
constexpr FieldOf<StadiumDefenceVo> kDefence[] = {
    FIELDS(StadiumDefenceVo, RootersLevel, GuildStatus, MyStatus, Channel),
    {"name", &StadiumDefenceVo::mStadiumName},
    {"level", &StadiumDefenceVo::mStadiumLevel},
    {"club", &StadiumDefenceVo::mClubId},
    {"filedStatus", &StadiumDefenceVo::mFieldStatus},
    {"serverId", &StadiumDefenceVo::mSid}};
// The keys must match the answer letter for letter, teamLelve included. Here durable is the
// maximum and newDurable what is left of it.
constexpr FieldOf<StadiumContentionVo> kPosition[] = {FIELDS(StadiumContentionVo, Id, Channel, Sid, StrikeStatus),
                                                      {"uid", &StadiumContentionVo::mDefendUId},
                                                      {"teamName", &StadiumContentionVo::mDefendName},
                                                      {"durable", &StadiumContentionVo::mDurableMax},
                                                      {"newDurable", &StadiumContentionVo::mCurDurable},
                                                      {"teamLelve", &StadiumContentionVo::mLimitLevel},
                                                      {"clubStatus", &StadiumContentionVo::mLimitChairman},
                                                      {"positionStatus", &StadiumContentionVo::mPosStatus}};
constexpr FieldOf<SoStadiumContentionRankVo> kRanked[] = {
    FIELDS(SoStadiumContentionRankVo, Rank, Name, Score, Channel, Sid, Club, TypeName, MyStatus)};
constexpr FieldOf<SocietyMessageVo> kMessage[] = {
    FIELDS(SocietyMessageVo, Id, Type, Content, UpdateTime, MatchStatus, Diamond)};
constexpr FieldOf<SocietyRevengeListVo> kFoe[] = {FIELDS(SocietyRevengeListVo, Club, Name, Channel, Sid)};

}  // namespace

// The society's record comes first through the shared handler. The description and the list of
// contenders are added here only, so a plain onStaClubInfoCb leaves both as they were.
void SocietyStadiumModel::onGetMainInfoCb(const Json::Value& data) {
  onStaClubInfoCb(data);
  mainInfo.setMatchDesc(text(data, "matchDesc"));
  readList(mainInfo.clubListDic, list(data, "clubList"), kContender);
}

void SocietyStadiumModel::onStaClubInfoCb(const Json::Value& data) { read(mainInfo, data, kSocietyRecord); }

// Shares rankDic with onGetRankListCb, so the dictionary belongs to whichever ranking was answered
// last. Only this handler sets MyRank.
void SocietyStadiumModel::onRankInfoCb(const Json::Value& data) {
  setMyRank(integer(data, "myRank"));
  readList(rankDic, list(data, "rankList"), kRanked);
}

void SocietyStadiumModel::onGetStadiumInfoCb(const Json::Value& data) {
  // Checked before the first read, so a failed answer leaves the previous board, stadiums and
  // commands untouched.
  if (!member(data, "filedList").isArray()) return void(fail());
  read(board, data, kState);
  read(board, data, kBoard);
  readList(stadiumDic, list(data, "filedList"), kStadium);
  // Keyed by type, so a command is found by its SocietyTypeVo value, such as 3 for kFocus,
  // whatever the order of the list.
  readList(typeDic, list(data, "typeList"), kCommand, &SocietyTypeVo::mType);
}

// Updates just the level and its bonus in the defence already loaded, then the balances. The
// level's key here is rooterLevel, unlike the field's name.
void SocietyStadiumModel::onUpgradeRootersCb(const Json::Value& data) {
  defence.setRootersLevel(integer(data, "rooterLevel"));
  defence.setClubAdd(integer(data, "clubAdd"));
  storeBalances(data, {FIELDS(TeamInfoVo, Coin, Diamond)});
}

void SocietyStadiumModel::onGetStadiumDefendInfoCb(const Json::Value& data) {
  if (!member(data, "positionList").isArray()) return void(fail());
  read(defence, data, kState);
  read(defence, data, kDefence);
  readList(positionDic, list(data, "positionList"), kPosition);
}

void SocietyStadiumModel::onGetRankListCb(const Json::Value& data) {
  if (!member(data, "rankList").isArray()) return void(fail());
  readList(rankDic, list(data, "rankList"), kRanked);
}

void SocietyStadiumModel::newsCb(const Json::Value& data) {
  setClubStatus(integer(data, "clubStatus"));
  setClubName(text(data, "clubName"));
  // Keyed by the message's id, so an entry can be found without knowing its place in the list.
  readList(newsDic, list(data, "list"), kMessage, &SocietyMessageVo::mId);
}

void SocietyStadiumModel::revengeListCb(const Json::Value& data) { readList(revengeDic, list(data, "list"), kFoe); }

void SocietyStadiumModel::takeDiamonds(const Json::Value& data) { storeBalances(data, {FIELDS(TeamInfoVo, Diamond)}); }

void NewStadiumMatchModel::onGetMainInfoCb(const Json::Value& data) {
  read(mainInfo, data, kSocietyRecord);
  // This answer spells the key with a capital T. The line follows the table's read so that its
  // value is the one that stays.
  mainInfo.setType(integer(data, "Type"));
  // Reads Rank to TypeName, the six fields ahead of MyStatus in the table, and takes no MyStatus
  // from this answer.
  readList(mainInfo.clubListDic, list(data, "clubList"), Fields(kContender).before(&ClubListVo::mMyStatus));
}
