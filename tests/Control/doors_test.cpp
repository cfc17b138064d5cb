/*
 * Registers doors as global objects and opens them through makeScreen() and openScreen(). The
 * screens carry their argument in their name, which shows that the right door was taken and the
 * argument arrived.
 */
#include "Control/Doors.h"
#include "tests/driver/game_test.h"

namespace {

struct Duel {
  std::string rival;
  int stake = 0;
};
struct Prize : Object {
  int id = 0;
};

Ref<Layer> screenNamed(const std::string& name) {
  auto screen = make<Layer>();
  screen->setName(name);
  return screen;
}

// This door and the next share a name, which is allowed because one takes a number and the other a
// record.
const Door pagesDoor{"test duel", [](int page) { return screenNamed(formatted("page %d", page)); }};
const Door duelDoor{"test duel",
                    [](const Duel& duel) { return screenNamed(formatted("%s %d", duel.rival, duel.stake)); }};
const Door prizeDoor{"test prize", [](const Prize& prize) { return screenNamed(formatted("prize %d", prize.id)); }};

using Doors = GameTest;

TEST_F(Doors, ADoorAcceptsANumberOrARecordOfTheRightKind) {
  const auto prize = make<Prize>();
  prize->id = 7;
  EXPECT_EQ(makeScreen("test duel", 2)->name(), "page 2");
  EXPECT_EQ(makeScreen("test duel", Duel{"Ann", 50})->name(), "Ann 50");
  EXPECT_EQ(makeScreen("test prize", prize)->name(), "prize 7");
  expectWarning("\"test prize\" opens with another type of record");
  EXPECT_FALSE(openScreen("test prize", Duel{}));
}

TEST_F(Doors, OpeningAMissingDoorIsReported) {
  expectWarning("No screen \"test nobody\"");
  EXPECT_FALSE(openScreen("test nobody", 1));
  // A number finds no door here, as the one with this name takes a record; a wrong record, as in
  // the test above, finds the door but does not fit.
  expectWarning("No screen \"test prize\"");
  EXPECT_FALSE(openScreen("test prize", 1)) << "this door needs a record as its argument";
}

TEST(DoorNames, TwoDoorsWithTheSameNameAndArgumentStopTheProgram) {
  if (std::getenv("EMULATED")) GTEST_SKIP() << "the test starts this program again, which an emulator can't";
  GTEST_FLAG_SET(death_test_style, "threadsafe");
  EXPECT_DEATH(Door("test duel", [](int) { return Ref<Layer>(); }), "Two doors are named \"test duel\"");
  // Clashes with duelDoor although the record type differs: one name can have one door for numbers
  // and one for records.
  EXPECT_DEATH(Door("test duel", [](Object*) { return Ref<Layer>(); }), "Two doors are named \"test duel\"");
}

}  // namespace
