/*
 * Runs a list of players whose behaviour is described by a Mode. A set function stores the mode
 * and the first ticks, then chooseOne or chooseSeveral stores the callback and opens the list, so
 * the set function has to come first. From then on the base class asks the overrides here which
 * players are listed, in what order, which are locked and whether a tick is allowed. OK ends in
 * chosen, which hands the result to the callback.
 */
#include "Scenes/Cards/Reinforce/ReinforceListLayer.h"

#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Scenes/Cards/Reinforce/PlayerUse.h"
#include "Scenes/Common/Cards/PlayerRow.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Tutorial/NewbieHelper.h"
#include "Util/Players/PlayerUtil.h"
#include "Util/Team/UserData.h"

void ReinforceListLayer::setMode(Mode mode, const PickKind& kind, Ids chosen) {
  mode_ = std::move(mode);
  kind_ = kind;
  preset(std::move(chosen));
}

// chooseUid_ is kept apart from the ticks, so a caller can clear them with preset and OK still
// answers with uid.
void ReinforceListLayer::setSingle(Mode mode, long long uid, const PickKind& kind) {
  setMode(std::move(mode), kind, {uid});
  chooseUid_ = uid;
}

void ReinforceListLayer::setSmallCradList(long long target, const Ids& chosen, int expRoom) {
  const auto lists = [](const Card& p) { return isEdible(p) && !isBusy(p) && p.getOutStatus() == 0; };
  const auto score = [](const Card& p, bool) {
    return PlayerUtil::getEattenPlayerScore(p.getSex(), p.getStar(), p.getPlayerId());
  };
  setMode({.lists = lists, .score = score, .row = Mode::Row::Material}, {.most = SIZE_MAX, .unticks = true}, chosen);
  target_ = target;
  // mayTick compares with the sum of all ticked materials, so those chosen before have to be
  // counted in: room for 300 more and 200 already chosen make 500.
  expRoom_ = expRoom + providedExpOf(chosen);
}

void ReinforceListLayer::chooseOne(const Call<long long>& then) {
  one_ = then;
  LayerController::getInstance()->pushSubLayer(Ref<Layer>(this));
}

void ReinforceListLayer::chooseSeveral(const Call<const Ids&>& then) {
  several_ = then;
  LayerController::getInstance()->pushSubLayer(Ref<Layer>(this));
}

void ReinforceListLayer::onEnter() {
  PlayerPickList::onEnter();
  observe("reinforcelist", &ReinforceListLayer::notificationCallback);
}

ReinforceListLayer::Score ReinforceListLayer::scoreOf(const Card& player, bool ticked) const {
  // An empty score keeps the player off the list. A mode without lists shows nobody; one with
  // lists must also have a score, which is called unchecked.
  if (player.getHonourStaus() != 0 || !mode_.lists || !mode_.lists(player)) return {};
  return mode_.score(player, ticked);
}

bool ReinforceListLayer::isLocked(const Card& player) const {
  // The target is locked because he cannot be his own material.
  return player.getId() == target_ || (mode_.locksBusy && isBusy(player));
}

void ReinforceListLayer::showRow(Widget& row, const Pick& pick) {
  const Ref<ConfigCardItem> item = itemOf(pick);
  const Card& player = item->playerVo;
  // A locked target is not shown as busy: he occurs with materials, where locksBusy is off. His
  // row is grey instead.
  const bool rent = mode_.row == Mode::Row::Rent, busy = pick.locked && mode_.locksBusy;
  showPlayer(row, item, {.showsWound = !rent, .grey = pick.id == target_});
  if (mode_.row == Mode::Row::Material)
    row.get<TextView>("gives")->setText(
        formatted("%d %s", PlayerUtil::getInstance()->getProvidedExp(player), texts::reinforce("cellJingyan")));
  else
    row.get<TextView>("value")->setText(mode_.value ? mode_.value(player) : ratingText(player.getZonghe()));
  row.get("place")->setVisible(!busy && !rent);
  for (const char* part : {"tick", "value"}) row.get(part)->setVisible(!busy);
  row.get("busy")->setVisible(busy);
  if (busy) row.get<TextView>("status")->setText(busyText(player));
}

bool ReinforceListLayer::mayTick(const Pick& pick) {
  if (mode_.row != Mode::Row::Material) return PlayerPickList::mayTick(pick);
  // The sum is taken before the new tick. With a limit of 500 and 450 ticked, a player who gives
  // 200 is still accepted, and the next one is refused.
  if (providedExpOf(ticked()) < expRoom_) return true;
  CommonTip::show(texts::reinforce("fulllevel2"));
  return false;
}

void ReinforceListLayer::ticksChanged() {
  chooseUid_ = ticked().empty() ? 0 : ticked().front();
  // The level-up lesson uses this list twice, for the player with step 6 and for his materials
  // with step 10.
  NewbieHelper::getInstance()->checkSubHelpStep(lesson::kLevelUp, mode_.row == Mode::Row::Material ? 10 : 6, okPoint());
}

void ReinforceListLayer::chosen(const Ids& ids) {
  // Both callbacks are called although only one was set, so an unset Call must do nothing.
  several_(ids);
  if (chooseUid_ > 0 || mode_.answersNobody) one_(chooseUid_);
}

// ---- the lessons

void ReinforceListLayer::built() {
  NewbieHelper& guide = *NewbieHelper::getInstance();
  guide.checkSubHelpStep(lesson::kLevelUp, 5, listPoint());
  guide.checkSubHelpStep(lesson::kLevelUp, 9, listPoint());
  guide.checkHelpStep(lesson::kDevelop, 4, listPoint());
  guide.checkSubHelpStep(lesson::kPromotion, 4, listPoint());
}

// Called when the player has tapped a pointer, whose id is lesson * 100 + stage.
void ReinforceListLayer::notificationCallback(int pointer) {
  // These are the pointers at OK: 1506, for example, is lesson 15 at stage 6. The four on the next
  // line point at the list.
  if (pointer == 906 || pointer == 910 || pointer == 1506 || pointer == 2305) return onOk();
  if (pointer != 905 && pointer != 909 && pointer != 1505 && pointer != 2304) return;
  tick(0);
  // Even if the list is empty, the lesson now points at OK, since there is no other way out of it.
  NewbieHelper& guide = *NewbieHelper::getInstance();
  guide.checkSubHelpStep(lesson::kLevelUp, pointer == 909 ? 10 : 6, okPoint());
  guide.checkSubHelpStep(lesson::kDevelop, 6, okPoint());
  guide.checkSubHelpStep(lesson::kPromotion, 5, okPoint());
}
