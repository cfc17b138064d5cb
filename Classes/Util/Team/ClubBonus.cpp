/*
 * Sums the bonuses from the club's dictionaries and the tables into totals on UserData. The
 * methods that fill the totals of buildings, badges, posters and souvenirs start from zero, so
 * they can be repeated and must be called again after their dictionary changes. Totals by line
 * have slots 0 to 3, while totals by attribute have a slot for each kind and the overall sum in
 * slot 8. handPlayerColData() differs: it adds to what is there.
 */
#include "Data/Competitions/CulturalTourismData.h"
#include "Data/Grounds/CommonCheerleadingData.h"
#include "Data/Grounds/FitnessCenterData.h"
#include "Data/Grounds/StadiumCheerData.h"
#include "Data/Items/PosterData.h"
#include "Data/Items/SouvenirData.h"
#include "Data/Records/PlayerInstanceVo.h"
#include "Data/Records/TeamRecords.h"
#include "Util/Helpers/Util.h"
#include "Util/Power/Outfit.h"
#include "Util/Team/UserData.h"

// The sums of the bonuses of the club's buildings, staff and collections. A row that is missing in the tables adds
// nothing.

namespace {

using power::indexOf;

// The slot is the kind's place in "kinds": the third kind goes to slot 2. An unlisted kind is
// dropped, and the list must not be longer than "values".
void addKind(KindValues& values, std::span<const int> kinds, int kind, int value) {
  const auto found = std::ranges::find(kinds, kind);
  if (found != kinds.end()) values[static_cast<size_t>(found - kinds.begin())] += value;
}

}  // namespace

// Sets up all twelve pairs of line and cheer, the same keys that caleStadiumCheerAddZhanli() walks
// through.
void UserData::initStadiumCheerData() {
  stadiumCheerDic.clear();
  for (int line = 1; line <= 4; ++line)
    for (int cheer = 1; cheer <= 3; ++cheer) stadiumCheerDic.set(pairKey(line, cheer), make<StadiumCheerVo>());
}

void UserData::caleBadgeAddZhanli() {
  int sums[4] = {};
  for (auto [line, badges] : badgeAddDic) {
    // indexOf() is negative for an unknown line, which would index outside the array.
    if (indexOf(static_cast<int>(line)) < 0) continue;
    for (auto [kind, value] : badges) sums[indexOf(static_cast<int>(line))] += value.value;
  }
  // These slots must match the order of indexOf(), from attack in slot 0 to the goalkeeper in slot
  // 3.
  setBadgeAddFW(sums[0]);
  setBadgeAddMF(sums[1]);
  setBadgeAddDF(sums[2]);
  setBadgeAddGK(sums[3]);
}

void UserData::caleStadiumCheerAddZhanli() {
  stadiumCheerAdd = stadiumCheerPer = {};
  for (int line = 1; line <= 4; ++line)
    for (int cheer = 1; cheer <= 3; ++cheer) {
      // Lines are plain numbers from 1 to 4 here, not the bits 1, 2, 4 and 8, so the slot is the
      // line minus 1. Entries without a positive id add nothing.
      const StadiumCheerVo* grade = stadiumCheerDic.at(pairKey(line, cheer));
      if (!grade || grade->getId() <= 0) continue;
      stadiumCheerAdd[static_cast<size_t>(line - 1)] += grade->getTotleAdd();
      stadiumCheerPer[static_cast<size_t>(line - 1)] += grade->getTotlePer();
    }
}

void UserData::caleCheerleadingAddZhanli() {
  cheerleadingAdd = cheerleadingPer = {};
  // Here the lines are bits, and indexOf() turns them into slots.
  for (const int line : {1, 2, 4, 8}) {
    const Box<int>* grade = cheerleadingDic.at(line);
    if (!grade || grade->value <= 0) continue;
    CheerleaderVo row;
    CommonCheerleadingData::getInstance()->getCheerLeadingInfo(line, grade->value, row);
    cheerleadingAdd[static_cast<size_t>(indexOf(line))] += row.getAdd();
    cheerleadingPer[static_cast<size_t>(indexOf(line))] += row.getPer();
  }
}

void UserData::caleFitnessCenterAddZhanli() {
  fitnessCenterAdd = {};
  for (auto [type, grade] : fitnessCenterDic) {
    if (grade.value <= 0) continue;
    FitnessCenterVo row;
    FitnessCenterData::getInstance()->getFCInfoByTypeAndLevel(static_cast<int>(type), grade.value, row);
    // A row covers a range of grades that starts at GradeMin. With AttNum 5, GradeMin 11 and
    // AttSum 50, grade 13 gives 5 + 5 * 2 + 50 = 65.
    const int value = row.getAttNum() + row.getAttNum() * (grade.value - row.getGradeMin()) + row.getAttSum();
    // The overall sum takes the value even if its kind is not listed and addKind() drops it.
    fitnessCenterAdd[8] += value;
    addKind(fitnessCenterAdd, power::kKinds, row.getAttType(), value);
  }
}

void UserData::caleCulturalTourismAddZhanli() {
  constexpr int kAllLines = 16;
  culturalTourismAdd = {};
  culturalTourismPer = {};
  CulturalTourismData* tables = CulturalTourismData::getInstance();
  for (auto [key, area] : culturalTourismDic) {
    // AddType 1 is an area that counts by its level; the other types are stories, numbered one
    // lower in the tables.
    if (area.getAddType() != 1) {
      const auto* story = tables->getStoriesData().at(config::keyOf(area.getAddType() - 1, area.getType()));
      if (!story) continue;
      const auto add = Util::split(story->getAdd(), "-");
      if (add.size() != 4) continue;
      const int line = toInt(add[3]), place = line == kAllLines ? 4 : indexOf(line);
      if (place >= 0) culturalTourismPer[static_cast<size_t>(place)] += toInt(add[2]) * 10;
    } else if (area.getLevel() > 0) {
      const auto* level = tables->getCTAddeData().at(config::keyOf(area.getType(), area.getLevel()));
      if (!level) continue;
      power::eachThree(level->getAward(), '|', [&](int way, int kind, int value) {
        if (way != 1) return;
        culturalTourismAdd[8] += value;
        addKind(culturalTourismAdd, power::kKinds, kind, value);
      });
    }
  }
}

void UserData::calePosterAddZhanli() {
  constexpr int kTopQuality = 10;
  constexpr int PosterQualityUpVo::*kValues[] = {&PosterQualityUpVo::mPart1Value, &PosterQualityUpVo::mPart2Value,
                                                 &PosterQualityUpVo::mPart3Value, &PosterQualityUpVo::mPart4Value};
  posterAdd = {};
  PosterData* tables = PosterData::getInstance();
  for (auto [id, poster] : posterDic) {
    const PosterDataVo* data = tables->getPosterDataById(poster.getId());
    if (!data) continue;
    const bool whole = poster.getCompose() >= 1;
    const int quality = data->getQuality();
    // A poster that is not composed uses the row of its basic quality, and only a composed one
    // uses the quality it has reached.
    const PosterQualityUpVo* up = tables->getQualityUpData(quality, whole ? poster.getQuality() : quality);
    const PosterQualityUpVo* top = whole ? tables->getQualityUpData(quality, kTopQuality) : nullptr;
    const int parts[] = {data->getPart1(), data->getPart2(), data->getPart3(), data->getPart4()};
    for (size_t line = 0; line < 4; ++line) {
      // A composed poster counts for all four lines; otherwise each part counts only in state 2.
      const bool counts =
          whole || tables->getPartState(poster.getPosition(), static_cast<int>(line) + 1, parts[line]) == 2;
      if (up && counts) posterAdd[line] += up->*kValues[line];
      // Each stage adds the top row once more: 40 from the present quality, 100 from the top row
      // and stage 2 give 240.
      if (top) posterAdd[line] += top->*kValues[line] * poster.getStage();
    }
  }
}

void UserData::caleSouvenirAddZhanli() {
  SouvenirData* tables = SouvenirData::getInstance();
  int sum = 0;
  for (auto [id, souvenir] : souvenirDic) {
    // A souvenir without a place is skipped, and its stored values stay as they were.
    const SouvenirVo* kind = souvenir.getPosition1() > 0 ? tables->souvenirDic().at(souvenir.getCommonId()) : nullptr;
    if (!kind) continue;
    SouvenirLevelVo level;
    tables->getSouvenirInfo(kind->getQuality(), kind->getCell(), souvenir.getLevel(), level);
    // The values are also written back to the souvenir itself, not only summed.
    souvenir.setQuality(kind->getQuality());
    souvenir.setCell(kind->getCell());
    souvenir.setAddValue(level.getAddValue());
    sum += level.getAddValue();
  }
  setSouvenirAdd(sum);
}

void UserData::calcClothAddValue() {
  // Without kits clothAddDic is left as it is.
  if (clothBagDic.empty()) return;
  // Stays 0 if no kit has status 1.
  int worn = 0;
  for (auto [place, kit] : clothBagDic)
    if (kit.getUserStatus() == 1) worn = kit.getDebrisId();
  power::addUpKits(clothBagDic, teamInfo.getClub(), worn, clothAddDic);
}

// Nothing is cleared here, so repeating a call counts its value twice.
void UserData::handPlayerColData(int kind, int value) { addKind(playerCollectAdd, power::kShownKinds, kind, value); }
