#pragma once
#include "Scenes/Cards/CardInfo/CardMode.h"
#include "Util/Power/Power.h"

// The numbers on the cards of the club's players.
namespace cardValues {

// All that goes into the bar of one attribute.
struct Terms {
  int base = 0, training = 0;
  int growth = 0;      // points from sublimation and favour
  double percent = 0;  // from relations, skin and sublimation
  double stadium = 0;  // percent
  int glory = 0, gloryPercent = 0;
  int collection = 0, badge = 0, equipment = 0, coach = 0;
  int spiritPercent = 0;
  int rate = 0;                     // 1/10000, from the lineup position and super training
  double flat = 0;                  // points from lineup position, super training, fight spirits and buildings
  int wound = 100, position = 100;  // percent that remains with an injury, or in an unsuitable position
  int club = 0;                     // set bonus in 1/10000
};

// Functions with "first" in their name are for a record that is only looked at. They leave out some bonuses of the club
// as a whole, such as those of fight spirits.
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
// Returns attributes and training only, without any bonus.
CardBars bareBars(const PlayerInstanceVo& player, const CardPlace& place);

int rating(const PlayerInstanceVo& player, const CardPlace& place);

// Returns what a favour level adds to the bars, for a squad that has favour levels of its own.
power::Bond bondAt(int favourLevel, const PlayerInstanceVo& player);
int favourLevel(int playerId);  // of a player whom the user has; at least 1

}  // namespace cardValues
