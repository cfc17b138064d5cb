/*
 * Loads a country team's squad into EuroCupData. The team comes first, because the players' form
 * needs its club id; coaches, remoulds and pieces follow, then the players, each rated as he is
 * read, and at last recompute runs. If the cup is led, pieces and players start from the user's
 * own records, which are shared and not copied. What holds only for this squad goes into separate
 * fields, such as pid2 and position2.
 */
#include "Model/Squads/EuroSquad/CseuPrepareModel.h"

#include "Model/Readers/CardReader.h"
#include "Model/Readers/CoachReader.h"
#include "Model/Readers/EquipmentReader.h"
#include "Model/Readers/Lists.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Team/EuroCupData.h"
#include "Util/Team/ServerState.h"
#include "engine/base/json.h"

namespace {

void readTeam(const Json::Value& data, EuroCupData& cup) {
  cup.setCountryName(text(data, "countryName"));
  cup.setCountryId(integer(data, "countryId"));
  cup.setCountryIcon(integer(data, "countryIcon"));
  cup.setChannel(integer(data, "channel"));
  cup.setSid(integer(data, "sid"));
  cup.setTeamName(text(data, "teamName"));
  cup.setUid(text(data, "uid"));
  cup.setTacit(integer(data, "tacit"));
  cup.setHeadCoach(integer(data, "headCoach"));
  cup.setAtkTactics(integer(data, "atkTactics"));
  cup.setDefTactics(integer(data, "defTactics"));
  cup.setFormationId(integer(data, "formatId"));
  cup.setFriendCount(integer(data, "friendCount"));
  cup.setFriendDiamond(integer(data, "friendDiamond"));
  cup.setClubId(integer(data, "clubId"));
  cup.setFiledLevel(integer(data, "filedLevel"));
}

void readCoaches(const Json::Value& entries, EuroCupData& cup) {
  static constexpr FieldOf<CoachListVo> kCoach[] = {FIELDS(CoachListVo, CoachId, Level, Star, Position, Num)};
  cup.coachDic.clear();
  for (const Json::Value& entry : entries) {
    CoachListVo listed;
    read(listed, entry, kCoach);
    const auto coach = listed.makeCoach();
    cup.coachDic.set(coach->getCoachId(), coach);
  }
  // Has to wait until the dictionary holds all coaches of this answer.
  cup.clacCoachInfo();
}

// The head coach's equipment keeps the club's own records. The list only says who wears it in this squad.
void readPieces(const Json::Value& entries, EuroCupData& cup) {
  cup.equipmentDic.clear();
  if (cup.isLed())
    for (auto [id, piece] : user().equipmentDic) cup.equipmentDic.set(id, Ref(&piece));
  for (const Json::Value& entry : entries) {
    const Ref<EquipmentInstanceVo> listed = readPiece(entry);
    // Say the user owns piece 5 and the list brings 5 and 9: 5 stays the user's record, 9 is added
    // as listed, and both get their wearer in pid2.
    if (!cup.equipmentDic.has(listed->getId())) cup.equipmentDic.set(listed->getId(), listed);
    cup.equipmentDic.at(listed->getId())->setPid2(listed->getPid());
  }
  // The caller passes the raw member, so that an absent list can be told from an empty one: only a
  // real array clears the flag.
  if (entries.isArray()) cup.setEquiptSyncFlag(0);
}

// The head coach's players keep the club's own records, too. A player who is missing from the list keeps his position.
void readPlayers(const Json::Value& entries, EuroCupData& cup) {
  cup.playerDic.clear();
  cup.setPlayerSyncFlag(0);
  cup.setServerState(serverState());
  cup.setPlayerBattleSyncFlag(1);
  if (cup.isLed())
    for (auto [id, owned] : user().playerDic) {
      cup.playerDic.set(id, Ref(&owned));
      // These start from the club's values, so a player whom the list leaves out has them too.
      // They are separate fields because owned is the user's own object, whose club values must
      // stay.
      owned.setZhanLi2(owned.getZhanLi());
      owned.setZonghe2(owned.getZonghe());
    }
  const CardForm form{.fields = cardFields::kShort,
                      .specialClub = AuditUtil::getClubIconId(cup.getClubId()),
                      .remould = CardForm::Never,
                      .senior = CardForm::Never};
  for (const Json::Value& entry : entries) {
    const Ref<PlayerInstanceVo> listed = readCard(entry, form);
    if (!cup.playerDic.has(listed->getId())) cup.playerDic.set(listed->getId(), listed);
    // Either the user's own record or the listed card, whichever the squad keeps; writing to
    // listed alone would miss the former.
    PlayerInstanceVo& player = *cup.playerDic.at(listed->getId());
    player.setPosition2(listed->getPosition());
    cup.calcPlayerZhanli(player, true);
  }
}

bool onLineupInfoCb(const Json::Value& data) {
  EuroCupData& cup = *EuroCupData::getInstance();
  readTeam(data, cup);
  readRecruits(list(data, "recruitPlayerList"));
  readCoaches(list(data, "coachList"), cup);
  readEquipRemoulds(list(data, "equipReformAtt"), cup.equipRemouldDic);
  readPieces(member(data, "equipList"), cup);
  readPlayers(list(data, "playerList"), cup);
  cup.recompute();
  return true;
}

}  // namespace

// No command is given for takeOff, which keeps its default.
constinit const LineupRequests CseuPrepareModel::kRequests{
    .load = 1397, .save = 1401, .swap = 1402, .loaded = &onLineupInfoCb};
