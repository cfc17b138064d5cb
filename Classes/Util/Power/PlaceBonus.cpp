/*
 * Looks up the bonuses that depend on where a player stands. Many of the lookups turn the position
 * into a line code (1, 2, 4 or 8) and then, with indexOf(), into an index from 0 to 3 for
 * forwards, midfield, defence and goalkeeper. placeBonus() gathers the line bonuses into one flat
 * value and one rate. gloryOf() instead reads its conditions and values from texts.
 */
#include "Data/Records/PlayerInstanceVo.h"
#include "Data/Records/TeamRecords.h"
#include "Util/Power/PlayerPower.h"
#include "Util/Team/UserData.h"

// The part of the club's bonuses that a player gets for his position in the lineup.

namespace {

using power::indexOf;

// Slots 0 to 7 follow the order of kKinds, so kind 14 reads slot 6. Slot 8 answers for kind 0, and
// an unknown kind gives 0.
int ofKind(const KindValues& values, const PlayerInstanceVo* player, int kind) {
  if (!player || !isStarter(player->getPosition())) return 0;
  if (kind == 0) return values[8];
  const auto* found = std::ranges::find(power::kKinds, kind);
  return found == std::end(power::kKinds) ? 0 : values[static_cast<size_t>(found - power::kKinds)];
}

// Slot 8 is accepted besides the eight attribute slots; fullPower() reads it for the player's
// power.
int ofSlot(const KindValues& values, int position, int slot) {
  return isStarter(position) && slot >= 0 && slot <= 8 ? values[static_cast<size_t>(slot)] : 0;
}

// An index outside 0 to 3 leaves both outputs as they were, so callers must initialise them.
void ofLine(const LineValues& points, const LineValues& rates, int index, int& add, int& per) {
  if (index < 0 || index > 3) return;
  add = points[static_cast<size_t>(index)];
  per = rates[static_cast<size_t>(index)];
}

}  // namespace

// Works in tenths of a percent. With values of 30, 20 for the club and 10 for the icon, a player
// gets 3.0, 5.0 or 6.0 percent. The last part needs the middle one: his club must be the most
// frequent, with more than 5 players, and also the team's icon.
double UserData::getPercentByClubSkill(const Card* player, int kind) {
  const ClubSkillAddVo* skill = player ? clubSkillAddDic.at(kind) : nullptr;
  if (!skill) return 0;
  int value = skill->getAddValue1();
  if (player->getClubAdd() == getMaxNumClubId() && getMaxNumClub() > 5) {
    value += skill->getAddClubValue();
    if (player->getClubAdd() == teamInfo.getIcon()) value += skill->getAddValue2();
  }
  return value / 10.0;
}

int UserData::getClubAddValueWithParam(int position, int clubId, int value) {
  return isStarter(position) && clubId > 0 ? value : 0;
}

int UserData::getPlayerBadgeAdd(int position, int formationId) {
  const int sums[] = {getBadgeAddFW(), getBadgeAddMF(), getBadgeAddDF(), getBadgeAddGK()};
  const int index = indexOf(getPlayerPosByPosAndFora(position, formationId));
  return index < 0 ? 0 : sums[index];
}

// The slot follows the display order of kShownKinds, so slot 1 reads kind 7 and not 6. There is no
// slot for a total here.
int UserData::getPlayerShowBadgeAdd(int position, int formationId, int slot) {
  if (!isStarter(position) || slot < 0 || slot >= 8) return 0;
  const IntDictionary* badges = badgeAddDic.at(power::digitsOf(formationName(formationId)).at(position));
  return badges ? numberIn(badges->at(power::kShownKinds[slot])) : 0;
}

int UserData::getPlayerCollectAdd(int position, int slot) { return ofSlot(playerCollectAdd, position, slot); }
int UserData::getEquipCollectAdd(int position, int slot) { return ofSlot(equipCollectAdd, position, slot); }

void UserData::getStadiumCheerAllAdd(int line, int& add, int& per) {
  ofLine(stadiumCheerAdd, stadiumCheerPer, line, add, per);
}

void UserData::getPlayerStadiumCheerAdd(int& add, int& per, int position, int formationId) {
  if (!isStarter(position)) return;
  // A formation below 1 stands for the team's current one; standOf() relies on this when it passes
  // 0.
  const int formation = formationId < 1 ? teamInfo.getformationId() : formationId;
  getStadiumCheerAllAdd(indexOf(power::linesOf(formationName(formation)).at(position)), add, per);
}

void UserData::getCheerleadingAllAdd(int line, int& add, int& per) {
  ofLine(cheerleadingAdd, cheerleadingPer, line, add, per);
}

void UserData::getCheerleadingAdd(int& add, int& per, int position, int formationId) {
  getCheerleadingAllAdd(indexOf(getPlayerPosByPosAndFora(position, formationId)), add, per);
}

int UserData::getFitnessCenterAdd(const Card* player, int kind) { return ofKind(fitnessCenterAdd, player, kind); }
int UserData::getCulturalTourismAdd(const Card* player, int kind) { return ofKind(culturalTourismAdd, player, kind); }

int UserData::getCulturalTourismPer(int position, int formationId) {
  if (!isStarter(position)) return 0;
  const int index = indexOf(getPlayerPosByPosAndFora(position, formationId));
  // Entry 4 goes to every starter, even when his line is not found; the others belong to one line
  // each.
  return culturalTourismPer[4] + (index < 0 ? 0 : culturalTourismPer[static_cast<size_t>(index)]);
}

void UserData::getPosterAdd(int& add, int position, int formationId) {
  const int index = indexOf(getPlayerPosByPosAndFora(position, formationId));
  if (index >= 0) add = posterAdd[static_cast<size_t>(index)];
}

UserData::PlaceBonus UserData::placeBonus(int position, int formationId) {
  // The zeros are needed, because the getters below write nothing for a position without a line.
  int cheer = 0, cheerRate = 0, leading = 0, leadingRate = 0, poster = 0;
  getPlayerStadiumCheerAdd(cheer, cheerRate, position, formationId);
  getCheerleadingAdd(leading, leadingRate, position, formationId);
  getPosterAdd(poster, position, formationId);
  return {poster + cheer + leading + (isStarter(position) ? getSouvenirAdd() : 0),
          cheerRate + getCulturalTourismPer(position, formationId) + leadingRate};
}

int power::buildingBonus(UserData& club, const PlayerInstanceVo& player, int kind) {
  return club.getFitnessCenterAdd(&player, kind) + club.getCulturalTourismAdd(&player, kind);
}

// An entry is kind, way and value; way 1 gives points and way 2 percent. "20-2-3@5-1-40" adds 3
// percent to each of the eight kinds and 40 points to kind 5. Other ways are skipped.
UserData::Glory UserData::gloryOf(const Card& player) {
  Glory all;
  const auto take = [&](const std::string& additions) {
    power::eachThree(additions, '@', [&](int kind, int way, int value) {
      if (way != 1 && way != 2) return;
      Kinds<int>& sums = way == 1 ? all.points : all.percent;
      for (const int each : power::kKinds)
        if (kind == each || kind == power::kAllKinds) sums.add(each, value);
    });
  };
  for (auto [key, glory] : gloryAddDic) {
    if (checkPlayerPos(player, glory.getPos())) take(glory.getAddition());
    // The home part comes on top of the first one, and has its own condition on the position.
    if (glory.getIsHomeTeam() != 0 && checkPlayerPos(player, glory.getMainPos())) take(glory.getMainAddition());
  }
  return all;
}
