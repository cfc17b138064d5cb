/*
 * Registers the trivia hub, its ranking and an award pop. The hub is built by name through
 * makeInHub, and the award pop gets a value object filled here.
 */
#include "Control/Hubs.h"
#include "Scenes/Games/Trivia/FootballTriviaAwardPop.h"
#include "Scenes/Games/Trivia/FootballTriviaRankMain.h"
#include "sample/content/Common/Pieces/samplegoods.h"
#include "sample/world/screen.h"

namespace {

Ref<FootballTriviaAwardPop> triviaAward() {
  TriviaAwardVo award;
  award.setId(4);
  award.setScore2(90);
  // The two goods have amounts of different length, 100 and 2, under consecutive keys from 0.
  award.propDic.set(0, sampleItem(714, 100));
  award.propDic.set(1, sampleItem(701, 2));
  return make<FootballTriviaAwardPop>(award, PopCallback());
}

const Screen triviaScreens[] = {{"trivia", +[] { return makeInHub("ActivityNewFootballTrivia"); }},
                                {"trivia ranking", +[] { return make<FootballTriviaRankMain>(); }},
                                {"trivia award", &triviaAward}};

}  // namespace
