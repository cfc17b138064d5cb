/*
 * Checks which rooms of the training hub open at a team level, and how a raised bonus is reported
 * with request 2288. The hub tests put the layer on the stage themselves, while the walking test
 * reaches it from the home screen through the rooms fixture.
 */
#include "Scenes/Grounds/TrainHub/TrainMainLayer.h"
#include "Scenes/Grounds/TrainHub/TrainingPower.h"
#include "Util/Team/UserData.h"
#include "engine/base/notifications.h"
#include "tests/Scenes/Grounds/TrainHub/rooms_fixture.h"

namespace {

using TrainingHub = GameTest;
using TrainingHubWalk = TrainingRoomTest;

TEST_F(TrainingHub, TheRoomsOfTheTrainingHubOpenWithTheTeamsLevel) {
  // The string starts at tag 2, so "101010" for level 26 means that tags 2, 4 and 6 react to a
  // touch and 3, 5 and 7 don't.
  const struct {
    int level;
    const char* open;  // one digit for each tag from 2; 1: open
    size_t signs;
  } cases[] = {{25, "101000", 2}, {26, "101010", 1}, {44, "101010", 1},
               {45, "111010", 1}, {71, "111011", 0}, {72, "111111", 0}};
  for (const auto& [level, open, signs] : cases) {
    user().teamInfo.setLevel(level);
    show(make<TrainMainLayer>());
    std::string seen;
    for (int tag = 2; tag <= 7; ++tag) seen += node<Widget>("trainPanel")->get(tag)->isTouchable() ? '1' : '0';
    EXPECT_EQ(seen, open) << level;
    EXPECT_EQ(find("opens at").size(), signs) << level;
  }
}

TEST_F(TrainingHub, AChangedBonusIsReportedOnceAndCountsEvenIfThatFails) {
  const Ref<TrainMainLayer> hub = make<TrainMainLayer>();
  const auto comeBack = [&] {
    hub->remove();
    show(hub);
    step(0.5f);
  };
  comeBack();
  EXPECT_EQ(net().count("2288"), 0);

  const auto power = [] { return user().fitnessCenterAdd[8]; };  // of all kinds together
  const int before = power();
  user().fitnessCenterDic.set(1, make<Box<int>>(60));
  trainingRaised();
  net().trouble("2288", TestNet::Trouble::Refused);
  comeBack();
  // The refused request must not hold back the new sum, and the next return must not send it
  // again. A further trainingRaised() is what allows a second report.
  EXPECT_GT(power(), before);
  comeBack();
  EXPECT_EQ(net().count("2288"), 1);

  trainingRaised();
  comeBack();
  comeBack();
  EXPECT_EQ(net().count("2288"), 2);
}

TEST_F(TrainingHubWalk, TheRoomsCanBeEnteredWhileABonusCouldNotBeReported) {
  enterHub();
  trainingRaised();
  net().trouble("2288", TestNet::Trouble::NoConnection);
  notifications::post("screensOutdated");
  while (net().count("2288") == 0) step(0.1f);
  step(0.1f);
  press("appointments");
  EXPECT_TRUE(has("taskcount"));
}

}  // namespace
