/*
 * Translates the round numbers of a season record into what the screens need. league and the three
 * cup functions give the hub its texts, and the cup ones also a tag for the stage to open. stageOf
 * builds the stage of a fixture from the same record in another numbering, and today uses it for
 * each of the day's matches.
 */
#include "Scenes/Leagues/League/SeasonStages.h"

#include "Base/Texts.h"
#include "Scenes/Common/Competition/CompetitionTexts.h"
#include "Scenes/Common/Competition/MatchStage.h"
#include "Scenes/Leagues/Cups/CupWishes.h"

namespace seasonStages {
namespace {

std::string round(int number) { return texts::match("lun", number); }

// Names one of the six legs from the round of sixteen to the semi-finals, counted from 0.
std::string knockOutLeg(int leg) {
  // Each round has two legs: leg 3 gives kRounds[1] and round 2. The callers must keep leg within
  // 0 to 5, as 6 would read past the array.
  constexpr const char* kRounds[] = {"18juesai", "14juesai", "12juesai"};
  return texts::match(kRounds[leg / 2]) + round(leg % 2 + 1);
}

// Maps the hub's level to the round number used for fixtures: 1 to 12 stay, 13 becomes 16, 14
// becomes 18 and 15 becomes 19. Anything else gives 0.
int championsRound(int level) {
  if (level >= 1 && level <= 12) return level;
  if (level == 13) return 16;
  return level == 14 || level == 15 ? level + 4 : 0;
}

}  // namespace

std::string league(const SeasonVo& season) {
  const int level = season.getLeagueLevel();
  if (level == 0) return texts::match("nozige");
  const std::string key = formatted("leaguelevel%d", level);
  // Levels 1 and 5 are named without a group. Level 3, group 2, rank 4 fills "leaguelevel3" with 2
  // and 4.
  if (level == 1 || level == 5) return texts::match(key, season.getLeagueRank());
  return texts::match(key, season.getLeagueGroup(), season.getLeagueRank());
}

std::optional<Reached> associationCup(int level, int group) {
  using enum AssociationCupWish::Stage;
  // Seven seats share a letter: seats 1 to 7 give 1, seat 8 gives 2.
  const int seat = matchStage::seat(group), letter = (seat + 6) / 7;
  const std::string code = matchStage::seatName(seat);
  if (level < 1 || level > 11) return {};
  if (level == 1) return Reached{texts::match("zuzige", code), kQualification};
  // Each stage counts its rounds from 1 again, so level 4 is round 3 here and level 5 is round 1
  // of the next stage.
  if (level <= 4) return Reached{texts::match("zuyusai", code) + round(level - 1), kPreliminaries};
  if (level <= 7) return Reached{texts::match("zufusai", groupLetter(letter)) + round(level - 4), kIntermediate};
  if (level <= 9) return Reached{texts::match("zujuesai") + round(level - 7), kFinal};
  return Reached{texts::match("zongjuesai"), kFinal};
}

std::optional<Reached> championsCup(int level, int group) {
  using enum ChampionsCupWish::Stage;
  // Levels 14 and 15 are qualification although they are numbered after the final, so they are
  // left to the last line.
  if (level < 1 || level > 15) return {};
  if (level <= 6) return Reached{texts::match("xiaozu", groupLetter(group)) + round(level), kGroups};
  // Levels 7 to 12 become legs 0 to 5; level 10 is leg 3, the second leg of "14juesai".
  if (level <= 12) return Reached{knockOutLeg(level - 7), kKnockOut};
  if (level == 13) return Reached{texts::match("chamzongjuesai"), kFinal};
  return Reached{texts::match(level == 14 ? "chamzige1" : "chamzige2"), kQualification};
}

std::optional<Reached> allianceCup(int level) {
  using enum AllianceCupWish::Stage;
  if (level < 1 || level > 10) return {};
  if (level <= 3) return Reached{texts::match("lun2", level), kKnockOut};
  if (level <= 9) return Reached{knockOutLeg(level - 4), kIntermediate};
  return Reached{texts::match("zongjuesai"), kFinal};
}

Fixture::Stage stageOf(const SeasonVo& season, int competition) {
  using Stage = Fixture::Stage;
  const int fall = season.getFall();
  switch (competition) {
    case SeasonVo::kLeague:
      return {Stage::kLeague, season.getLeagueGroup(), season.getLeagueLevel(), season.getDay(), fall};
    case SeasonVo::kAssociationCup:
      return {Stage::kAssociationCup, season.getFaCupGroup(), season.getFaCupLevel(), 0, fall};
    case SeasonVo::kChampionsCup: {
      // Up to level 6 the group of the group stage counts, from level 7 the separate final group.
      const int level = season.getChampionCupLevel();
      const int group = level <= 6 ? season.getChampionCupGroup() : season.getChampionCupFinGroup();
      return {Stage::kChampionsCup, group, championsRound(level), 0, fall};
    }
    case SeasonVo::kAllianceCup: {
      // Through level 3 the club's own group is used, after that only its half: group 11 at level
      // 5 gives half 2 and round 5. Level 10 becomes round 13.
      const int level = season.getLmCupLevel(), group = season.getLmCupGroup(), half = group <= 8 ? 1 : 2;
      return {Stage::kAllianceCup, level <= 3 ? group : half, level == 10 ? 13 : level, 0, fall};
    }
    default:
      return {.fall = fall};
  }
}

std::vector<Fixture> today(const SeasonVo& season) {
  constexpr int kAmateurFixture = 2;
  std::vector<Fixture> fixtures;
  // The key is the number of the competition. It selects both the stage and the title, "match1"
  // for key 1.
  for (auto [key, match] : season.cupMatchDic) {
    Fixture& fixture = fixtures.emplace_back(fixtureOf(match, stageOf(season, static_cast<int>(key))));
    fixture.title = texts::match(formatted("match%d", key));
    // Only a league match of the amateur kind is unwatchable. It is then also set to not played,
    // whatever fixtureOf found.
    fixture.unwatchable = key == SeasonVo::kLeague && match.getMatches() == kAmateurFixture;
    if (fixture.unwatchable) fixture.played = false;
  }
  return fixtures;
}

}  // namespace seasonStages
