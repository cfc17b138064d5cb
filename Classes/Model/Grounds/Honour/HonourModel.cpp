/*
 * Fills the model for the honour hall, either for the player's own club or for another one.
 * Another club's response is read in steps: the team's values, then the player shown, then the
 * titles and badges through the same callback as for the own club. badgeDic is shared by all badge
 * responses, but its key is the position for the badges on show and the badge id for the full
 * list.
 */
#include "Model/Grounds/Honour/HonourModel.h"

#include "Data/Club/TeamClub.h"
#include "Data/Players/PlayerData.h"
#include "Model/Readers/Lists.h"

namespace {

constexpr FieldOf<HonourModel> kTitles[] = {
    FIELDS(HonourModel, RegTime, ChamCup, FaCup, SuperLeague, GradeALeague, GradeBLeague, GradeCLeague, ThreeStatus,
           PlayerId, PlayerInstanceId, LeagueFall),
    {"uefaCup", &HonourModel::mGradeLianmen},
    {"kuafuCount", &HonourModel::mCrossServerTop}};
constexpr FieldOf<BadgeListlVo> kBadge[] = {FIELDS(BadgeListlVo, Uid, Num, Position), {"bageId", &BadgeListlVo::mId}};

}  // namespace

void HonourModel::onViewMyHonourCb(const Json::Value& data) {
  read(*this, data, kTitles);
  readPlaces(member(data, "badgeList"));
}

void HonourModel::getTeamInfoCb(const Json::Value& data) {
  static constexpr FieldOf<HonourModel> kTeam[] = {
      {"equipAddLevel", &HonourModel::mColectLevel},      {"equipAddTitle", &HonourModel::mAcheieveName},
      {"equipAddProp", &HonourModel::mColectDot},         {"equipAddPre", &HonourModel::mColectPer},
      {"achievementLevel", &HonourModel::mAcheieveLevel}, {"achievementScore", &HonourModel::mAcheieveScore}};
  read(*this, data, kTeam);
  readPlaces(member(data, "badgeList"));
}

void HonourModel::readPlaces(const Json::Value& badges) {
  // A response without a badge array keeps the old badges, whereas an empty array removes them
  // all.
  if (!badges.isArray()) return;
  badgeDic.clear();
  readList<BadgeListlVo>(badgeDic, badges, kBadge, &BadgeListlVo::mPosition);
  for (auto [place, badge] : badgeDic) BadgeInfo::getInstance()->getBadgeInfoById(badge.getId(), badge);
}

void HonourModel::onViewFriendHonourCb(const Json::Value& data) {
  constexpr FieldOf<HonourModel> kTeam[] = {FIELDS(HonourModel, Club, TeamName, CoachId, Zhanli, FormatId),
                                            {"front", &HonourModel::mFwZonghe},
                                            {"mid", &HonourModel::mMfZonghe},
                                            {"back", &HonourModel::mDfZonghe}};
  // This check comes before any reading, so a refused response changes nothing in the model.
  if (!hasList(data, "playerList")) return void(fail("list error"));
  read(*this, data, kTeam);
  // The team's values must be read by now, because readHomePlayer looks up the club through
  // getClub().
  readHomePlayer(member(data, "playerVo"));
  onViewMyHonourCb(data);
}

void HonourModel::readHomePlayer(const Json::Value& shown) {
  constexpr FieldOf<PlayerInstanceVo> kCard[] = {FIELDS(PlayerInstanceVo, PlayerId, Level, Gradation, SkinId, Star),
                                                 {"star", &PlayerInstanceVo::mHonourStar},
                                                 {"zhanli2", &PlayerInstanceVo::mZonghe}};
  constexpr FieldOf<PlayerInstanceVo> kYouth[] = {FIELDS(PlayerInstanceVo, Club, ClubAdd),
                                                  {"icon", &PlayerInstanceVo::mImage},
                                                  {"playerName", &PlayerInstanceVo::mName},
                                                  {"academyPosition", &PlayerInstanceVo::mSelfPosition}};
  constexpr int kAsInTable = 2;
  const int id = integer(shown, "playerId");
  PlayerData::getInstance()->getPlayerInfoById(id, playerVo);
  // Reading the card may overwrite the star from the player table, so it is saved for the case
  // below that goes back to the table's values.
  const int tableStar = playerVo.getStar();
  read(playerVo, shown, kCard);
  // The response has the value times 100, and the division drops the rest: 8567 becomes 85.
  playerVo.setZonghe(playerVo.getZonghe() / 100);
  if (integer(shown, "type") == kAsInTable) {
    playerVo.setLevel(1);
    playerVo.setGradation(0);
    playerVo.setStar(tableStar);
    playerVo.setZonghe(playerVo.getCommentBase());
  }
  if (integer(shown, "academyStatus") == 1) {
    read(playerVo, shown, kYouth);
    playerVo.setAcademyId(1);
  }
  // A player who belongs to the shown club itself has no fixed club, so both club members take
  // that club's icon. This comes last to override what the table or the response gave.
  if (!PlayerData::playsForOwnClub(id)) return;
  TeamClubVo club;
  TeamClub::getInstance()->getTeamClubById(getClub(), club);
  playerVo.setClub(club.getIcon());
  playerVo.setClubAdd(club.getIcon());
}

void HonourModel::badgeInfoCb(const Json::Value& data) {
  setUpdateZhanli(integer(data, "status"));
  const Json::Value& badges = member(data, "list");
  if (!badges.isArray()) return;
  badgeDic.clear();
  readList<BadgeListlVo>(badgeDic, badges, kBadge, &BadgeListlVo::mId);
  // Sort numbers fall in the dictionary's order: with three badges they are 3, 2 and 1.
  int order = static_cast<int>(badges.size());
  for (auto [id, badge] : badgeDic) badge.setSortIdx(order--);
}
