#pragma once
#include "Model/Games/Trivia/ActivityFootballTriviaModel.h"
#include "Scenes/Common/Goods/AwardPop.h"
#include "Scenes/Common/Pops/Answer.h"

// What a score of the quiz wins. The quiz claims it.
class FootballTriviaAwardPop : public AwardPop {
 public:
  static FootballTriviaAwardPop* show(const TriviaAwardVo& award, const Answer& claim) {
    return Pop::show<FootballTriviaAwardPop>(award, claim);
  }
  FootballTriviaAwardPop(const TriviaAwardVo& award, const Answer& claim);

 private:
  void take() override;
  const Answer claim_;
};
