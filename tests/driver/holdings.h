#pragma once
#include <map>
#include <string>

#include "tests/driver/game_test.h"

// The club's data as the screens know it: the team record, cards, lineup, equipment, powers, staff, buildings and
// collections.
class Holdings {
 public:
  static Holdings inTeamState();
  static Holdings fetched(GameTest& game);  // first loads the lists that are marked as outdated, as any screen does

  Holdings withoutMoney() const;  // also leaves out stamina and the like

  bool operator==(const Holdings&) const = default;
  std::string differencesFrom(const Holdings& brought) const;  // one line for each difference

 private:
  std::map<std::string, std::string> all_;
};

// The last line of a test that pays or costs. Logs in again and compares the club's data with those before. A
// difference is a fault of a screen, or of the sample's response to one of the commands that the failure names.
void expectSameAfterNewLogin(GameTest& game, GameTest::Here here = GameTest::Here::current());
// For tests that use TestNet::hideBalances().
void expectSameButMoneyAfterNewLogin(GameTest& game, GameTest::Here here = GameTest::Here::current());

// The commands that have changed a club, among the requests from number "first" on: " 1012 1611".
std::string changingCommands(const TestNet& net, size_t first = 0);
