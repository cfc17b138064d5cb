/*
 * Searches and edits the club's saved sets in user().wardrobeArray. The keys have to run from 0
 * without gaps, because append() uses the count as the next key; remove() therefore numbers the
 * list anew. Sets store piece ids as text, and outfitOf() and store() convert between that and the
 * numbers of an Outfit.
 */
#include "Model/Equipment/Wardrobe/Wardrobe.h"

#include <algorithm>

#include "Util/Helpers/Util.h"
#include "Util/Team/UserData.h"
#include "engine/base/text.h"

namespace wardrobe {

int count() { return user().wardrobeArray.count(); }

WardrobeVo* at(int index) { return user().wardrobeArray.at(index); }

int indexOf(int wardrobeId) {
  for (auto [place, set] : user().wardrobeArray)
    if (set.getWardrobeId() == wardrobeId) return static_cast<int>(place);
  return -1;
}

void append(const std::string& name, int wardrobeId, const Outfit& outfit) {
  WardrobeVo& set = user().wardrobeArray.need(count());
  set.setPresetName(name);
  set.setWardrobeId(wardrobeId);
  store(set, outfit);
}

// Copies the other sets under new keys: without index 1, the sets 0, 1, 2 become 0, 1. An index
// that isn't there removes nothing.
void remove(int index) {
  Dictionary<WardrobeVo> kept;
  for (auto [place, set] : user().wardrobeArray)
    if (place != index) kept.set(kept.count(), Ref(&set));
  user().wardrobeArray = kept;
}

Outfit outfitOf(const WardrobeVo& set) {
  Outfit outfit;
  for (const std::string& id : set.equipIds) outfit.push_back(Util::getLongLong(id));
  return outfit;
}

void store(WardrobeVo& set, const Outfit& outfit) {
  set.equipIds.clear();
  for (const long long id : outfit) set.equipIds.push_back(std::to_string(id));
}

// Order doesn't matter but the count of each id does, empty slots included: {5001, 0} equals {0,
// 5001}, but not {5001}.
bool holds(const WardrobeVo& set, const Outfit& outfit) { return std::ranges::is_permutation(outfitOf(set), outfit); }

bool hasOutfit(const Outfit& outfit) {
  for (auto [place, set] : user().wardrobeArray)
    if (holds(set, outfit)) return true;
  return false;
}

bool hasPiece(long long id) {
  // The id is compared as text, the form in which store() writes it.
  for (auto [place, set] : user().wardrobeArray)
    if (std::ranges::count(set.equipIds, std::to_string(id)) > 0) return true;
  return false;
}

bool hasName(const std::string& name) {
  for (auto [place, set] : user().wardrobeArray)
    if (set.getPresetName() == name) return true;
  return false;
}

std::string eqStr(const Outfit& board) {
  std::string text;
  int slot = 0;
  for (const long long id : board) {
    // Empty slots are counted too, so that later pieces keep their slot number: {0, 5001, 0, 7203}
    // gives "2-5001#4-7203".
    ++slot;
    if (id != 0) text += formatted(text.empty() ? "%d-%lld" : "#%d-%lld", slot, id);
  }
  return text;
}

}  // namespace wardrobe
