#pragma once
#include "Control/GmControl.h"
#include "Scenes/Cards/FightSpirit/WornSpirits.h"

// What the screens of fight spirits share.
namespace spirits {

constexpr int kClub = 0, kBestWorldCup = 1;  // layer types
constexpr int kLastBonusStar = 9;
constexpr Color kReached{0, 255, 0};

Dictionary<FightSpiritVo>& of(int layerType);
// Gives the spirit to a player, or to nobody (0). The power of its old and its new wearer is computed again.
void hand(int layerType, FightSpiritVo& spirit, long long playerId);

std::string bonus(const std::string& name, int value, int valueType, const char* gap = " ");
std::string bonuses(const FightSpiritData::Adds& adds, const char* between, const char* gap = " ");
FightSpiritData::Adds baseAdds(const FightSpiritVo& spirit, int star);
// Returns the table's text for the bonus that this star unlocks, or "" unless the star is 2 to 9.
std::string unlockedAt(const FightSpiritVo& spirit, int star);
FightSpiritData::Adds unlockedAdds(const FightSpiritVo& spirit, int star);
FSSuitVo suit(int type, int count);
std::string bothBonuses(const FSSuitVo& suit);  // of a suit that has only one bonus, just that one

// From the eighth star on, the row starts again with another picture.
void showStars(Widget& row, int star, float middle, float step = 35, const char* name = "%d");
// Replaces the card that an earlier call has added with the same tag.
Node* showCard(Node& on, const FightSpiritVo& spirit, Vec place, float width, int tag = 900, bool grey = false);
void addHeading(Node& on, const char* key, float y);
void enable(Widget& button, bool enabled);
// Adds a layout with its top "drop" below the top of the middle area. In a short window the layout shrinks. "lowest":
// the lower edge of what the screen itself adds to the layout, in the layout's coordinates.
Widget* addPage(Node& screen, std::string_view file, float drop = 0, float lowest = 10000);

}  // namespace spirits
