/*
 * Picks the text that fits the award's status, passes it with the goods to AwardPop, and on taking
 * runs the claim callback and closes without waiting for the result.
 */
#include "Scenes/Games/Trivia/FootballTriviaAwardPop.h"

#include "Base/Texts.h"

namespace {

std::string textOf(const TriviaAwardVo& award) {
  switch (award.getStatus()) {
    case TriviaAwardVo::Closed:
      // This text also receives the award's score.
      return texts::activity("awardpop5", award.getScore2());
    case TriviaAwardVo::Ready:
      return texts::activity("awardpop1");
    case TriviaAwardVo::Taken:
      return texts::activity("awardpop2");
    default:
      return "";
  }
}

}  // namespace

FootballTriviaAwardPop::FootballTriviaAwardPop(const TriviaAwardVo& award, const PopCallback& claim)
    : AwardPop(award.propDic, textOf(award), award.getStatus()), claim_(claim) {}

void FootballTriviaAwardPop::take() {
  claim_();
  close();
}
