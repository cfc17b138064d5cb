/*
 * Shows one award box and claims it on take(). The answer's goods go to taken() together with the
 * award's id, which the notification carries to its listeners.
 */
#include "Scenes/Matches/Smackdown/SmackdownAwardPop.h"

#include "Base/Texts.h"

namespace {

std::string boxText(const SmackdownAwardVo& award) {
  static constexpr const char* kByStatus[] = {"awardpop5", "awardpop1", "awardpop2"};
  const int status = award.getAwardStatus();
  // Status 0, 1 and 2 each choose a text. Another status gives an empty one instead of reading
  // past the table.
  if (status < 0 || status >= std::ssize(kByStatus)) return "";
  return texts::activity(kByStatus[status], award.getScore());
}

}  // namespace

SmackdownAwardPop::SmackdownAwardPop(const SmackdownAwardVo& award)
    : AwardPop(award.awardPropDic, boxText(award), award.getAwardStatus()), id_(award.getId()) {}

void SmackdownAwardPop::take() { claim_.send(this, &SmackdownAwardPop::onLingquCb, &SmackdownModel::getAward, id_); }

void SmackdownAwardPop::onLingquCb(SmackdownModel& model) {
  taken(model, model.smackAwardGoodsDic, kTaken, make<Box<int>>(id_));
}
