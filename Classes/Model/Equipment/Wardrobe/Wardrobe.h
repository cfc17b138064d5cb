#pragma once
#include <string>
#include <vector>

#include "Data/Records/TeamRecords.h"

// The club's list of saved sets, by their place in it.
namespace wardrobe {

constexpr int kMostSets = 16;

// Ids of pieces, 0 for an empty slot. Those of a board stand in the order of its slots; a stored set has no order.
using Outfit = std::vector<long long>;

int count();
WardrobeVo* at(int index);    // none outside
int indexOf(int wardrobeId);  // -1: there is none
void append(const std::string& name, int wardrobeId, const Outfit& outfit);
void remove(int index);  // the later ones move up

Outfit outfitOf(const WardrobeVo& set);
void store(WardrobeVo& set, const Outfit& outfit);
bool holds(const WardrobeVo& set, const Outfit& outfit);
bool hasOutfit(const Outfit& outfit);
bool hasPiece(long long id);  // in any set
bool hasName(const std::string& name);
std::string eqStr(const Outfit& board);  // "1-5001#4-7203"

}  // namespace wardrobe
