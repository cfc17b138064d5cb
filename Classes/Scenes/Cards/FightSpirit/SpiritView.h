#pragma once
#include "Control/GmControl.h"
#include "Scenes/Cards/FightSpirit/WornSpirits.h"

// What the screens of fight spirits share.
namespace spirits {

constexpr int kClub = 0, kBestWorldCup = 1;  // layer types
constexpr int kLastBonusStar = 9;
constexpr Color kReached{0, 255, 0};

Dictionary<FightSpiritVo>& of(int layerType);
// 0: nobody. Whoever had it and whoever gets it are computed anew.
void hand(int layerType, FightSpiritVo& spirit, long long playerId);

std::string bonus(const std::string& name, int value, int valueType, const char* gap = " ");
std::string bonuses(const FightSpiritData::Adds& adds, const char* between, const char* gap = " ");
FightSpiritData::Adds baseAdds(const FightSpiritVo& spirit, int star);
std::string unlockedAt(const FightSpiritVo& spirit, int star);  // a bonus text of the table; "" outside 2 to 9
FightSpiritData::Adds unlockedAdds(const FightSpiritVo& spirit, int star);
FSSuitVo suit(int type, int count);
std::string bothBonuses(const FSSuitVo& suit);  // not every suit has a second

// Stars above the seventh start the row anew in another picture.
void showStars(Widget& row, int star, float middle, float step = 35, const char* name = "%d");
// In place of the card that it has put there under this tag before.
Node* showCard(Node& on, const FightSpiritVo& spirit, Vec place, float width, int tag = 900, bool grey = false);
void addHeading(Node& on, const char* key, float y);
void enable(Widget& button, bool enabled);
// A layout whose top lies "drop" below that of the middle area; it shrinks in a short window. "lowest" as in SheetRoom.
Widget* addPage(Node& screen, std::string_view file, float drop = 0, float lowest = 10000);

}  // namespace spirits
