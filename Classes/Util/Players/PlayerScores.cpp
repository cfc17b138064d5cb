/*
 * Packs the fields of a card into one number, so that comparing two scores compares the fields in
 * order of weight. Each field is multiplied by a power of ten, and the player id or another small
 * number fills the lowest digits. This holds only while a field stays below the unit of the next
 * one; a player id, for instance, must be under e8 where the star starts there.
 */
#include "Util/Players/PlayerScores.h"

namespace {

// The type long long also makes the products 64 bits wide; an int could not hold them.
constexpr long long e8 = 100'000'000, e9 = 10 * e8, e10 = 10 * e9, e11 = 10 * e10, e12 = 10 * e11, e13 = 10 * e12,
                    e14 = 10 * e13, e15 = 10 * e14, e16 = 10 * e15;

// Places 1 to 11 weigh more than later ones, and 0 or below means no place.
int placed(int position) { return position <= 0 ? 0 : position <= 11 ? 2 : 1; }

// Returns the order of a position in lists, from the forwards to the goalkeeper. A position that belongs to two lines
// comes between them.
int rankOf(int selfPosition) {
  constexpr int kRanks[] = {0, 1, 3, 2, 5, 0, 4, 0, 6};
  return selfPosition >= 0 && selfPosition <= 8 ? kRanks[selfPosition] : 0;
}

// Returns whether a player suits the line or lines of a slot. Both numbers are line codes, or the sum of two: 1
// forwards, 2 midfield, 4 defence, 8 goalkeeper.
bool suits(int selfPosition, int slot) {
  // Each entry is a set of bits indexed by the player's code. Slot 1 has bits 1 and 3, so it takes
  // forwards and players of forwards and midfield.
  constexpr int kSuiting[] = {0, 0b1010, 0b1001100, 0b1001110, 0b1010000, 0, 0b1011100, 0, 0b100000000};
  return slot >= 0 && slot <= 8 && selfPosition >= 0 && selfPosition <= 8 && (kSuiting[slot] >> selfPosition & 1);
}

// Level 27 gives 20 and 7 billion. A level of 100 would reach e11, the unit of one star.
long long levelDigits(int level) { return level / 10 * e10 + level % 10 * e9; }

}  // namespace

using Score = PlayerScores::Score;

Score PlayerScores::getMajorPlayerScore(bool selected, bool inLineup, int sex, int star, int playerId) {
  return selected * e12 + inLineup * e10 + (1 - sex) * e9 + star * e8 + playerId;
}

Score PlayerScores::getMajorPlayerScore(bool selected, bool outsideLineup, int sex, int star, int level, int zonghe) {
  return selected * e15 + outsideLineup * e13 + (1 - sex) * e12 + star * e11 + levelDigits(level) + zonghe;
}

Score PlayerScores::getMajorPlayerScore2(bool selected, int position, int sex, int first, int star, int level,
                                         int playerId) {
  return placed(position) * e14 + selected * e16 + (1 - sex) * e13 + first * e12 + star * e11 + levelDigits(level) +
         playerId;
}

Score PlayerScores::getPlayerScore(int position, int star, int selfPosition, int playerId, int commentBase) {
  // Place 1 gives 98 and place 11 gives 88, so earlier places score higher, and cards without a
  // place fall below both.
  return star * e11 + (position > 0 ? 99 - position : position) * e13 + rankOf(selfPosition) * e10 + commentBase * e8 +
         playerId;
}

Score PlayerScores::getMinorPlayerScore(int sex, int star, int playerId) {
  return (1 - sex) * e9 + (8 - star) * e8 + playerId;
}

Score PlayerScores::getEattenPlayerScore(int sex, int star, int playerId) {
  // For sex 1 a higher star raises the score; for the others it lowers it, so star 3 gives 5.
  return (sex == 1 ? star * e8 + e9 : (8 - star) * e8) + playerId;
}

Score PlayerScores::getPromotePlayerScore(bool selected, int position, int star, int playerId) {
  return placed(position) * e10 + selected * e12 + star * e8 + playerId;
}

Score PlayerScores::getWoundPlayerScore(bool selected, int wound, int position, int honour, int star, int playerId) {
  return placed(wound) * e12 + selected * e13 + position * e11 + honour * e10 + star * e8 + playerId;
}

Score PlayerScores::getTalkPlayerScore(bool selected, int position, int condition, int honour, int star, int level,
                                       int playerId) {
  return placed(position) * e14 + selected * e16 + condition * e13 + honour * e12 + star * e11 + levelDigits(level) +
         playerId;
}

Score PlayerScores::getRemoudPlayerScore(bool selected, int zonghe, int playerId) {
  return selected * e14 + zonghe * e8 + playerId;
}

Score PlayerScores::getOutSidePlayerScore(bool selected, int selfPosition, int slot, int star, int level,
                                          int playerId) {
  return suits(selfPosition, slot) * e13 + selected * e15 + star * e12 + level * e10 + playerId;
}

Score PlayerScores::getFetterPlayerScore(bool selected, int star, int favourLevel, int commentBase, int playerId) {
  return star * e14 + selected * e15 + favourLevel * e13 + commentBase * e10 + playerId;
}

// Sex 0, star 2 and level 30 give 1880 - 200 - 30 = 1650; sex 1 gives 650.
Score PlayerScores::getPrividedExpScore(int sex, int level, int star) { return 1880 - 1000 * sex - 100 * star - level; }
