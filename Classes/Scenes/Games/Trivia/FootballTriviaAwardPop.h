#pragma once
#include "Model/Games/Trivia/ActivityFootballTriviaModel.h"
#include "Scenes/Common/Goods/AwardPop.h"
#include "Scenes/Common/Pops/PopCallback.h"

// The goods for a score of the quiz. The quiz's own screen sends the claim.
class FootballTriviaAwardPop : public AwardPop {
 public:
  static FootballTriviaAwardPop* show(const TriviaAwardVo& award, const PopCallback& claim) {
    return Pop::show<FootballTriviaAwardPop>(award, claim);
  }
  FootballTriviaAwardPop(const TriviaAwardVo& award, const PopCallback& claim);

 private:
  void take() override;
  const PopCallback claim_;
};
