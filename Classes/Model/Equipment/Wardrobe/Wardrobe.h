#pragma once
#include <string>
#include <vector>

#include "Data/Records/TeamRecords.h"

// The club's saved sets of equipment, by their index in the list.
namespace wardrobe {

constexpr int kMostSets = 16;

// Ids of pieces; 0 is an empty slot. On a board the ids are in the order of its slots; in a stored set they have no
// order.
using Outfit = std::vector<long long>;

int count();
WardrobeVo* at(int index);    // null: no such index
int indexOf(int wardrobeId);  // -1: no such set
void append(const std::string& name, int wardrobeId, const Outfit& outfit);
void remove(int index);  // later sets move up by one

Outfit outfitOf(const WardrobeVo& set);
void store(WardrobeVo& set, const Outfit& outfit);
bool holds(const WardrobeVo& set, const Outfit& outfit);
bool hasOutfit(const Outfit& outfit);
bool hasPiece(long long id);  // whether any set has the piece
bool hasName(const std::string& name);
std::string eqStr(const Outfit& board);  // pairs of slot and piece: "1-5001#4-7203"

}  // namespace wardrobe
