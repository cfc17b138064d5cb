/*
 * Serves five activities that give awards for reaching tiers, with one class and a table of rules.
 * A door fixes the kind, the constructor looks up its rules, and showInfo turns each answer into
 * rows of a ClaimList. A claim marks its row and then requests the list again. Kinds differ in how
 * the claim is confirmed and when the red dot is set: at the claim itself, or with the list that
 * follows it.
 */
#include "Scenes/Activities/Activity/ActivityTiersLayer.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Util/Tips/TipUtil.h"

namespace {

// A door's maker receives just the activity id, so the kind is fixed as a template argument.
template <ActivityCommonLayer::Kind kind>
Ref<Layer> tiersOf(int activityId) {
  return make<ActivityTiersLayer>(activityId, kind);
}
const Door tierDoors[] = {{"ActivityCommonLayer4", Door::Maker(tiersOf<ActivityCommonModel::Recharge>)},
                          {"ActivityCommonLayer5", Door::Maker(tiersOf<ActivityCommonModel::Consumption>)},
                          {"ActivityCommonLayer12", Door::Maker(tiersOf<ActivityCommonModel::LevelSprint>)},
                          {"ActivityCommonLayer13", Door::Maker(tiersOf<ActivityCommonModel::Login>)},
                          {"ActivitySingleRechargeLayer", Door::Maker(tiersOf<ActivityCommonModel::SingleRecharge>)}};

}  // namespace

struct ActivityTiersLayer::Rules {
  Kind kind;
  const char *title, *caption;
  bool countsMoney = false;  // otherwise the caption shows the tier's level
  // Null for a kind without a red dot of its own, such as LevelSprint.
  void (TipFlags::*setDot)(int) = nullptr;
  size_t goodsAcross = 0;
  float belowFrame = 20;
  bool (ActivityCommonModel::*claim)(int activityId, int id, Call<> done) = &ActivityCommonModel::getActivityLingqu;
  bool byList = false;  // whether each new list sets the red dot, and the list after a claim confirms the claim
};

// Static, because the constructor needs the title and the space below the frame for its base
// before rules_ exists. The table is static too, so the returned reference stays valid.
const ActivityTiersLayer::Rules& ActivityTiersLayer::rulesOf(Kind kind) {
  static constexpr Rules kRules[] = {
      {Kind::Recharge, "model_title1.png", "commonrecharge", true, &TipFlags::setRechargeStatus, 4},
      {Kind::Consumption, "model_title2.png", "commonconsume", true, &TipFlags::setConsStatus},
      {Kind::LevelSprint, "model_title4.png", "awardlevel"},
      {Kind::Login, "model_title5.png", "awardday", false, &TipFlags::setCumulativeLogin},
      {.kind = Kind::SingleRecharge,
       .title = "model_title7.png",
       .caption = "single_recharge",
       .countsMoney = true,
       .setDot = &TipFlags::setSingleRechargeStatus,
       .belowFrame = 0,
       .claim = &ActivityCommonModel::getAward,
       .byList = true}};
  const auto found = std::ranges::find(kRules, kind, &Rules::kind);
  // A kind without a row gets the rules of Recharge.
  return found == std::end(kRules) ? kRules[0] : *found;
}

ActivityTiersLayer::ActivityTiersLayer(int activityId, Kind kind)
    : ActivityCommonLayer(activityId, kind, rulesOf(kind).title, rulesOf(kind).belowFrame), rules_(rulesOf(kind)) {}

bool ActivityTiersLayer::init() {
  if (!ActivityCommonLayer::init()) return false;
  const ClaimKind rows{
      .background = "model_line.png",
      .slice = {13, 16, 500, 100},
      .goods = {.first = {52, -70}, .step = 110, .across = rules_.goodsAcross, .down = 100, .origin = "2"}};
  list_ = add(make<ClaimList>(rows, listSize()), listPlace());
  list_->setName("tiers");
  list_->onClaim = {this, &ActivityTiersLayer::claim};
  if (rules_.kind == Kind::Recharge || rules_.kind == Kind::SingleRecharge) addRechargeButton();
  return true;
}

void ActivityTiersLayer::onEnter() {
  ActivityCommonLayer::onEnter();
  // Drops a tip still waiting from before the page was left, so a later list does not confirm an
  // old claim.
  showsClaimTip_ = false;
}

void ActivityTiersLayer::showInfo(ActivityCommonModel& model) {
  std::vector<Claim> tiers;
  for (auto [id, tier] : model.activityDic)
    tiers.push_back({.id = tier.getId(),
                     .state = ClaimNumbers().stateOf(tier.getAwardStatus()),
                     .text = rules_.countsMoney
                                 ? texts::activity(rules_.caption, tier.getSumMoney(), tier.getNeedMoney())
                                 : texts::activity(rules_.caption, tier.getLevel()),
                     .goods = tier.propDic});
  list_->show(std::move(tiers));
  if (rules_.kind == Kind::Consumption) showDiamonds("total_cost", model.getRedueDiamond(), 98);
  // The dot counts the rows just shown, so this must follow list_->show.
  if (rules_.byList) showDot();
  // The exchange clears the flag as it reads it, so one claim gives one tip.
  if (std::exchange(showsClaimTip_, false)) CommonTip::show(texts::activity("lingqu"));
}

void ActivityTiersLayer::claim(const Claim& tier) {
  // The copy is made when ask returns true, and the answer's handler reads it.
  if (model_.ask(this, &ActivityTiersLayer::onActivityLingquCb, rules_.claim, activityId(), tier.id)) claimed_ = tier;
}

void ActivityTiersLayer::onActivityLingquCb() {
  list_->markTaken(claimed_.id);
  gainGoods(claimed_.goods);
  // The row is marked first, so it no longer counts as ready. With two ready tiers the first claim
  // leaves 1 and the dot stays; the second leaves 0 and clears it.
  if (!rules_.byList && list_->countReady() == 0) showDot();
  showsClaimTip_ = rules_.byList;
  requestInfo();
}

void ActivityTiersLayer::showDot() {
  // The comparison passes 1 while an award is ready and 0 otherwise.
  if (const auto setDot = rules_.setDot) (TipUtil::getInstance()->*setDot)(list_->countReady() > 0);
}
