#pragma once
#include <array>
#include <utility>
#include <vector>

namespace levelUp {

int priceOfSource(int star);  // coins for each book or player that is used up, by the stars of the player who is raised

struct Books {
  int experience, owned;
};
// Returns how many small and large books cover the need: large ones first, and all books if they are too few.
std::pair<int, int> booksFor(long long need, const Books& small, const Books& large);

struct Materials {
  std::vector<long long> ids;
  std::array<int, 3> byStar{};  // number of players with one, two and three stars
};
// Picks idle players of up to three stars, the least valuable first, until they give the needed experience.
Materials materialsFor(long long targetId, long long need);

}  // namespace levelUp
