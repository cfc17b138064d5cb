// Evenings of a player who does anything at random. A few are always played, hundreds on request.
#include "tests/random/random_player.h"

namespace {

TEST_P(RandomPlayer, ThereIsAWayOutOfEveryScreenWhateverThePlayerDoes) {
  begin();
  play(actionsWanted(12));
  leave();
  expectNothingStays();
}

INSTANTIATE_TEST_SUITE_P(Seeds, RandomPlayer, testing::ValuesIn(RandomPlayer::seeds()));

}  // namespace
