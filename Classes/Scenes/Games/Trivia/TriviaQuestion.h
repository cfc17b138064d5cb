#pragma once
#include <vector>

#include "Base/Unfinished.h"
#include "Model/Games/Trivia/ActivityFootballTriviaModel.h"
#include "engine/ui/widgets.h"

// A question with up to four options. A tap shows at once whether the choice is right; then "onAnswer" gets its id.
class TriviaQuestion : public Widget, public Unfinished {
 public:
  explicit TriviaQuestion(const FootballTriviaVo& question) : question_(question) {}
  bool init() override;
  void showTime(int seconds);

  Call<int> onAnswer;

 private:
  void addOption(const TriviaListVo& option, Vec place);
  void answerCallback(Widget* button);
  void tellAnswer();

  const FootballTriviaVo question_;
  TextView* time_[3] = {};
  std::vector<Button*> options_;
  ImageView* result_ = nullptr;
  int answer_ = 0;
};
