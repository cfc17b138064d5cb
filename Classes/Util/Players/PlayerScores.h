/*
 * Declares static functions that each turn the fields of a card into one number for sorting.
 * Scores from different functions weigh the fields differently, so only scores from the same
 * function can be compared.
 */
#pragma once
#include "Util/Players/ScoreSort.h"

// The scores by which lists sort player cards. There is one for each kind of list.
struct PlayerScores : ScoreSort {
  using Score = long long;
  static Score getMajorPlayerScore(bool selected, bool inLineup, int sex, int star, int playerId);
  // The second flag has the opposite sense to the one in the shorter overload: here a card outside
  // the lineup scores higher, there a card inside it. The number of arguments alone picks the
  // overload.
  static Score getMajorPlayerScore(bool selected, bool outsideLineup, int sex, int star, int level, int zonghe);
  static Score getMajorPlayerScore2(bool selected, int position, int sex, int first, int star, int level, int playerId);
  static Score getPlayerScore(int position, int star, int selfPosition, int playerId, int commentBase);
  static Score getMinorPlayerScore(int sex, int star, int playerId);
  static Score getEattenPlayerScore(int sex, int star, int playerId);
  static Score getPromotePlayerScore(bool selected, int position, int star, int playerId);
  static Score getWoundPlayerScore(bool selected, int wound, int position, int honour, int star, int playerId);
  static Score getTalkPlayerScore(bool selected, int position, int condition, int honour, int star, int level,
                                  int playerId);
  static Score getRemoudPlayerScore(bool selected, int zonghe, int playerId);
  static Score getOutSidePlayerScore(bool selected, int selfPosition, int slot, int star, int level, int playerId);
  static Score getFetterPlayerScore(bool selected, int star, int favourLevel, int commentBase, int playerId);
  static Score getPrividedExpScore(int sex, int level, int star);
};
