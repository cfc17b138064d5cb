#pragma once
#include "Scenes/Cards/CardInfo/CardMode.h"
#include "Util/Power/Power.h"

// The numbers on the cards of the club's players.
namespace cardValues {

// All that goes into the bar of one attribute.
struct Terms {
  int base = 0, training = 0;
  int growth = 0;      // points by sublimation and favour
  double percent = 0;  // by relations, skin and sublimation
  double stadium = 0;  // percent
  int glory = 0, gloryPercent = 0;
  int collection = 0, badge = 0, equipment = 0, coach = 0;
  int spiritPercent = 0;
  int rate = 0;                     // 1/10000, by the place in the lineup and by super training
  double flat = 0;                  // by the same, and by fight spirits and buildings
  int wound = 100, position = 100;  // percent that is left
  int club = 0;                     // 1/10000
};

// "First": of a record that is only looked at, without what comes from the club as a whole.
CardBar firstBar(const Terms& terms);
CardBar ownedBar(const Terms& terms);
CardBar firstHonourBar(const Terms& terms);
CardBar honourBar(const Terms& terms);
CardBar gloryBar(const Terms& terms);

CardBars firstBars(const PlayerInstanceVo& player, const CardPlace& place);
CardBars ownedBars(const PlayerInstanceVo& player, const CardPlace& place);
CardBars firstHonourBars(const PlayerInstanceVo& player, const CardPlace& place);
CardBars honourBars(const PlayerInstanceVo& player, const CardPlace& place);
CardBars gloryBars(const PlayerInstanceVo& player, const CardPlace& place);
CardBars bareBars(const PlayerInstanceVo& player, const CardPlace& place);  // attributes and additions, no more

int rating(const PlayerInstanceVo& player, const CardPlace& place);

// What a favour brings to the bars of a squad that keeps its own.
power::Bond bondAt(int favourLevel, const PlayerInstanceVo& player);
int favourLevel(int playerId);  // of a player whom the user has: at least 1

}  // namespace cardValues
