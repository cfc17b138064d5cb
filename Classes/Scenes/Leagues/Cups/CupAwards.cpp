/*
 * Turns an award level into the title and picture of its band, separately for each cup.
 */
#include "Scenes/Leagues/Cups/CupAwards.h"

#include "Base/Texts.h"

PrizeBand MatchCupGuanjunAward::band(int level) {
  return {.title = texts::match(formatted("gjaward%d", bandUpTo(level, 6))), .picture = cupOf("gj_award%d.png", level)};
}

PrizeBand MatchCupLianmengAward::band(int level) {
  // The band is the index, so the limit of 6 given to bandUpTo() must stay the last index here.
  // Band 6 takes gjaward7.
  constexpr const char* kKeys[] = {"", "gjaward1", "gjaward2", "gjaward3", "lmaward4", "lmaward5", "gjaward7"};
  return {.title = texts::match(kKeys[bandUpTo(level, 6)]), .picture = cupOf("lm_award%d.png", level)};
}

PrizeBand MatchCupZuxieAward::band(int level) {
  return {.title = texts::match(formatted("award%d", bandUpTo(level, 7))), .picture = cupOf("zx_award%d.png", level)};
}
