/*
 * Chooses the title of a chest's pop by its status, claims the chest by activity and chest id, and
 * hands the answer to the base class together with the notification to post.
 */
#include "Scenes/Home/Daily/ActiveAwardPop.h"

#include "Base/Texts.h"

namespace {

std::string titleOf(const ActiveAwardVo& chest) {
  switch (chest.getAwardStatus()) {
    // Only a closed chest shows the points it needs; an unknown status gets an empty title.
    case AwardPop::Closed:
      return texts::activity("awardpop6", chest.getSumMoney());
    case AwardPop::Ready:
      return texts::activity("awardpop1");
    case AwardPop::Taken:
      return texts::activity("awardpop2");
    default:
      return "";
  }
}

}  // namespace

ActiveAwardPop::ActiveAwardPop(const ActiveAwardVo& chest, int activityId)
    : AwardPop(chest.goods, titleOf(chest), chest.getAwardStatus()), activityId_(activityId), id_(chest.getId()) {}

void ActiveAwardPop::take() {
  model_.send(this, &ActiveAwardPop::onLingquCb, &ActivityActiveModel::getAward, activityId_, id_);
}

void ActiveAwardPop::onLingquCb(ActivityActiveModel& model) {
  taken(model, model.claimedGoods, "ActiveAwardGet", make<Box<int>>(id_));
}
