#pragma once
#include "Model/Games/Trivia/ActivityFootballTriviaModel.h"
#include "Scenes/Common/Goods/AwardPop.h"

// What a score of the quiz wins. The quiz claims it, as "FootballTriviaLinqu" tells.
class FootballTriviaAwardPop : public AwardPop {
 public:
  static constexpr const char* kClaim = "FootballTriviaLinqu";
  static FootballTriviaAwardPop* show(const TriviaAwardVo& award) { return Pop::show<FootballTriviaAwardPop>(award); }
  explicit FootballTriviaAwardPop(const TriviaAwardVo& award);

 private:
  void take() override;
  int id_;
};
