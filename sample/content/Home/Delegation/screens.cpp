/*
 * Opens the assistant's pop on a service that is run by clerks, idle or after a job has been
 * ordered. An ordered service sends its job when the layer enters, and the reply calls open, which
 * takes the diamonds and then makes the pop. The clerk list is made on its own, without this
 * layer.
 */
#include "Model/Home/Delegation/FansClerkModel.h"
#include "Model/Readers/Balances.h"
#include "Scenes/Home/Delegation/HelpClerkListLayer.h"
#include "Scenes/Home/Help/NewHelpPop.h"
#include "engine/scene/taps.h"
#include "sample/world/screen.h"

namespace {

// One of the services with clerks. "ordered" first gives it a job.
class ClerkServiceAt : public Layer {
 public:
  explicit ClerkServiceAt(int service, bool ordered = false) : service_(service), ordered_(ordered) {}

  void onEnter() override {
    Layer::onEnter();
    if (!children().empty()) return;
    // Without a job there is no reply to wait for, so the pop opens at once.
    if (!ordered_) return open();
    // Lives until onEnter returns, so whichever order is sent below goes out while it is in force.
    const taps::CausedByTap byPlayer(true);
    // Returns after sending, so that a fans order is not followed by a delegation order. An
    // ordered service other than kFans takes the delegation way.
    if (service_ == AssistantService::kFans)
      return void(fans_.send(this, &ClerkServiceAt::open, &FansClerkModel::getFsTask, FansOrder{30022, 3, 2}));
    HelpDelUserVo order;
    // Both fields get the same two flags, joined with a bitwise or.
    order.mType = order.mUseSelectOpenType = kDelegatedQA | kDelegatedClass;
    delegation_.send(this, &ClerkServiceAt::open, &DelegationModel::getDelTask, order);
  }

 private:
  void open() {
    if (ordered_) spendDiamonds(10);  // in the game, the page that sends the order does this
    add(make<NewHelpPop>(HelpWish{}))->openService(service_);
  }

  int service_;
  bool ordered_;
  Pending<DelegationModel> delegation_;
  Pending<FansClerkModel> fans_;
};

const Screen delegationScreens[] = {
    {"delegation", +[] { return make<ClerkServiceAt>(AssistantService::kDelegation); }},
    {"delegation awards", +[] { return make<ClerkServiceAt>(AssistantService::kDelegation, true); }},
    {"delegation clerks",
     +[] {
       return make<HelpClerkListLayer>(kDelegationDuty, ClerkIds{30006, 30008}, nullptr);
     }},
    {"advertising clerk", +[] { return make<ClerkServiceAt>(AssistantService::kAdClerk); }},
    {"fans clerk", +[] { return make<ClerkServiceAt>(AssistantService::kFans); }},
    {"fans clerk at work", +[] { return make<ClerkServiceAt>(AssistantService::kFans, true); }}};

}  // namespace
