#pragma once

// The kinds of goods: the "type" of an award, a price or a bag's entry.
namespace goods {

inline constexpr int kPlayer = 1;  // a card
inline constexpr int kEquipment = 2;
inline constexpr int kItem = 3;             // Data/Names/Items.h
inline constexpr int kPackage = 4;          // shown by a picture and a name of its own
inline constexpr int kPlayerDebris = 5;     // pieces of a card
inline constexpr int kHiddenPlayer = 6;     // a random player, hidden until the goods are received
inline constexpr int kHiddenEquipment = 7;  // random equipment, hidden until the goods are received
inline constexpr int kCardPackage = 9;
inline constexpr int kEquipmentDebris = 10;
inline constexpr int kCoach = 11;
inline constexpr int kPicture = 13;  // shown only by the picture with this number
inline constexpr int kBadge = 14;
inline constexpr int kKit = 15;
inline constexpr int kChoice = 16;  // a package from which the player chooses one thing
inline constexpr int kSkinDebris = 17;
inline constexpr int kClerk = 18;
inline constexpr int kHonourPlayer = 19;
inline constexpr int kFightSpirit = 21;

}  // namespace goods
