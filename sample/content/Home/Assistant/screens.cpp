/*
 * Opens the assistant's pop on a chosen service, either directly or after an order has been sent
 * and answered. AssistantAt carries the order until it enters the scene, sends it through the
 * matching model and opens the pop in the reply. The factories below differ only in the order or
 * service that they hand to it.
 */
#include "Data/Records/PlayerInstanceVo.h"
#include "Data/Records/TeamRecords.h"
#include "Model/Home/Assistant/TrainerModel.h"
#include "Scenes/Home/Help/NewHelpPop.h"
#include "Util/Team/UserData.h"
#include "sample/world/screen.h"

namespace {

// One service of the assistant, after the order that it is to show. An order of one step is finished at once.
class AssistantAt : public Layer {
 public:
  // Leaves both orders empty, so onEnter opens the pop without sending anything.
  explicit AssistantAt(int service) : service_(service) {}
  // The type of the order picks the service: types up to kQuickSweep belong to the career, higher
  // ones to the team.
  explicit AssistantAt(const HelpUserVo& order)
      : service_(order.getType() <= kQuickSweep ? AssistantService::kCareer : AssistantService::kTeam), order_(order) {}
  explicit AssistantAt(const HelpTrainMatchVo& job) : service_(AssistantService::kTrainer), job_(job) {}

  void onEnter() override {
    Layer::onEnter();
    // A layer can enter more than once. When the pop is already there, nothing is sent or opened
    // again.
    if (!children().empty()) return;
    // At most one of the two orders is set, as each constructor fills in one or none.
    if (order_)
      chore_.send(this, &AssistantAt::open, &HelpTrainModel::getSaodang, *order_);
    else if (job_)
      trainer_.send(this, &AssistantAt::open, &TrainerModel::getSweep, *job_);
    else
      open();
  }

 private:
  void open() { add(make<NewHelpPop>(HelpWish{}))->openService(service_); }

  int service_;
  std::optional<HelpUserVo> order_;
  std::optional<HelpTrainMatchVo> job_;
  // Members rather than locals, because the reply can come after onEnter has returned.
  Pending<HelpTrainModel> chore_;
  Pending<TrainerModel> trainer_;
};

// Fills in the fields for all kinds of chore, so that one template serves them and only the type
// varies.
template <Chore kChore>
Ref<AssistantAt> afterChore() {
  HelpUserVo order;
  order.setType(kChore);
  order.setNorMatchId(10097);
  order.setNorCateId(506);
  order.setNorCount(1);
  // Looks for a player with an entry in the relation dictionary. The loop does not stop at a
  // match, so the last one wins, and both ids name the same player.
  for (auto [id, player] : user().playerDic)
    if (user().playerRelationDic.has(pairKey(player.getPlayerId(), 1))) order.mPlayerId1 = order.mPlayerId2 = id;
  order.mCostNum1 = order.mCostNum2 = 60;
  order.mSpecify = order.mMainProperty = 7;
  order.mRelation = order.mSecondProperty = 1;
  return make<AssistantAt>(order);
}

Ref<AssistantAt> afterTraining() {
  HelpTrainMatchVo job;
  job.mRichFamily = job.mMatchCount = 1;
  return make<AssistantAt>(job);
}

const Screen assistantScreens[] = {{"assistant career", +[] { return make<AssistantAt>(AssistantService::kCareer); }},
                                   {"assistant career result", &afterChore<kNormalSweep>},
                                   {"assistant countdown", &afterChore<kQuickSweep>},
                                   {"assistant trainer", +[] { return make<AssistantAt>(AssistantService::kTrainer); }},
                                   {"assistant trainer awards", &afterTraining},
                                   {"assistant team", +[] { return make<AssistantAt>(AssistantService::kTeam); }},
                                   {"assistant training result", &afterChore<kTrainingChore>},
                                   {"assistant relation result", &afterChore<kRelationChore>}};

}  // namespace
