#pragma once
#include <array>
#include <utility>
#include <vector>

namespace levelUp {

int priceOfSource(int star);  // coins for each book or player that is used up, by the target's stars

struct Books {
  int experience, owned;
};
// How many of the small and of the large books fill a need: large ones first, all that there are if they fall short.
std::pair<int, int> booksFor(long long need, const Books& small, const Books& large);

struct Materials {
  std::vector<long long> ids;
  std::array<int, 3> byStar{};  // how many have one, two and three stars
};
// The club's idle players of up to three stars, the least valuable first, until they give so much experience.
Materials materialsFor(long long targetId, long long need);

}  // namespace levelUp
