#include "Control/Doors.h"
#include "Scenes/Games/Trivia/FootballTriviaAwardPop.h"
#include "Scenes/Games/Trivia/FootballTriviaRankMain.h"
#include "sample/content/Common/Pieces/samplegoods.h"
#include "sample/world/screen.h"

namespace {

constexpr int kTriviaIcon = 1010;

Ref<FootballTriviaAwardPop> triviaAward() {
  TriviaAwardVo award;
  award.setId(4);
  award.setScore2(90);
  award.propDic.set(0, sampleItem(714, 100));
  award.propDic.set(1, sampleItem(701, 2));
  return make<FootballTriviaAwardPop>(award);
}

const Screen triviaScreens[] = {{"trivia", +[] { return makeScreen("EveryDayLayer", kTriviaIcon); }},
                                {"trivia ranking", +[] { return make<FootballTriviaRankMain>(); }},
                                {"trivia award", &triviaAward}};

}  // namespace
