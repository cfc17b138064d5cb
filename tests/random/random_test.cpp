// Hundreds of evenings of a player who does anything; a few of them always.
#include <cstdio>
#include <cstdlib>

#include "tests/random/random_player.h"

namespace {

std::vector<int> seeds() {
  int first = 1, last = 4;
  if (const char* wanted = std::getenv("RANDOM_SEEDS"))
    if (std::sscanf(wanted, "%d-%d", &first, &last) == 1) last = first;
  std::vector<int> all;
  for (int seed = first; seed <= last; ++seed) all.push_back(seed);
  return all;
}

TEST_P(RandomPlayer, FindsAWayOutOfEverything) {
  const char* const actions = std::getenv("RANDOM_ACTIONS");
  begin();
  play(actions ? toInt(actions) : 12);
  leave();
  expectNothingStays();
}

INSTANTIATE_TEST_SUITE_P(Seeds, RandomPlayer, testing::ValuesIn(seeds()));

}  // namespace
