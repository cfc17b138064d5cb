#pragma once
#include <map>
#include <string>

#include "tests/driver/game_test.h"

// What the screens hold of the club: the team record, cards, lineup, equipment, powers, staff, buildings and
// collections.
class Holdings {
 public:
  static Holdings inTeamState();
  static Holdings fetched(GameTest& game);  // the lists that are marked as stale come anew first, as for any screen

  Holdings withoutMoney() const;  // nor stamina and the like

  bool operator==(const Holdings&) const = default;
  std::string differencesFrom(const Holdings& brought) const;  // a line for each

 private:
  std::map<std::string, std::string> all_;
};

// The last line of a test that pays or costs; it starts the program again. A difference is a fault of a screen, or of
// the sample's answer to one of the commands that the failure names.
void expectSameAfterNewLogin(GameTest& game, GameTest::Here here = GameTest::Here::current());
// The same after TestNet::hideBalances().
void expectSameButMoneyAfterNewLogin(GameTest& game, GameTest::Here here = GameTest::Here::current());

// " 1012 1611": those of the requests, from that one on, whose answers change a club.
std::string changingCommands(const TestNet& net, size_t first = 0);
