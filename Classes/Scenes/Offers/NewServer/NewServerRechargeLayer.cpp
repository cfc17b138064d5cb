/*
 * Shows reward tiers two to a row, and a free gift as a button on the banner. onInfo collects both
 * kinds in tiers_, and showTiers splits them: rank 0 goes to the banner and the rest to listed_,
 * from which showRow fills the list. Claims go out through claim or, for the free gift, also
 * through requestFreeAward. Each reply marks the reward and calls showTiers again, which brings
 * the buttons and the tip status up to date together.
 */
#include "Scenes/Offers/NewServer/NewServerRechargeLayer.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Scenes/Common/Boards/ClaimList.h"
#include "Util/Tips/TipUtil.h"
#include "engine/scene/actions.h"

namespace {

// Resting size of the free gift's button, and the size to which its pulse returns.
constexpr float kFreeGiftScale = 0.7f;
constexpr Size kTier{320, 277};

// Amounts that have a picture of their own. All others are written as text.
constexpr struct {
  int amount;
  const char *strip, *words;
} kAmounts[] = {{6, "ns_img9.png", "ns_img10.png"},
                {30, "ns_img9.png", "ns_img11.png"},
                {128, "ns_img14.png", "ns_img15.png"},
                {648, "ns_img14.png", "ns_img16.png"}};

const Door newServerRechargeDoor{"NewServerRechargeLayer", [](int id) { return make<NewServerRechargeLayer>(id); }};

}  // namespace

bool NewServerRechargeLayer::init() {
  constexpr float kOverBanner = 10, kFoot = 30;
  NewServerPanel::init();
  ImageView* banner = addBanner("ns_img3.png");
  free_ = banner->add(make<Button>("cr_award4_1t.png", "cr_award4_2t.png", "cr_award4_3t.png"), 260, 25);
  free_->setName("free gift");
  free_->setScale(kFreeGiftScale);
  free_->onTap(this, &NewServerRechargeLayer::claim);
  free_->setTouchable(false);
  banner->add(make<ImageView>("ns_free.png"), 260, -30);
  // The list reaches from 30 above the bottom, which leaves room for the description, to 10 above
  // the lower edge of the banner.
  const Size view{640, top() - banner->height() + kOverBanner - bottom() - kFoot};
  list_ =
      add(make<MixedRowList>(view, MixedRowList::Fill(this, &NewServerRechargeLayer::showRow)), 0, bottom() + kFoot);
  list_->setName("tiers");
  addText(*this, texts::activity("NewServerRechargeDesc"), {320, bottom() + 15},
          {.color = colors::yellow, .anchor = 0.5f});
  addRechargeButton();
  return true;
}

void NewServerRechargeLayer::requestInfo() {
  model_.ask(this, &NewServerRechargeLayer::onInfo, &NewServerModel::rechargeInfo, activityId());
}

void NewServerRechargeLayer::onInfo(NewServerModel& model) {
  tiers_.clear();
  for (auto [id, tier] : model.rankDic) tiers_.emplace_back(&tier);
  showTiers();
  showTime(model);
}

void NewServerRechargeLayer::showTiers() {
  // Looks at all tiers before they are split, so a free gift that is ready counts too. As
  // showTiers also runs after each claim, the status goes off with the last ready reward.
  TipUtil::getInstance()->setNewSeverAward(
      std::ranges::any_of(tiers_, [](const auto& tier) { return stateOf(*tier) == ClaimState::Ready; }));
  listed_.clear();
  for (const Ref<NewServerRankVo>& tier : tiers_) {
    if (tier->getRank() == 0)
      showFreeGift(*tier);
    else
      listed_.push_back(tier);
  }
  // Rows are 267 high but a tier is 277, so each tier hangs 10 over the row below it. The last row
  // has the full 277, because nothing follows that could take the overlap.
  constexpr float kDown = 267;
  // The division rounds up: 5 tiers make 3 rows, the last with one tier.
  std::vector<float> rows((listed_.size() + 1) / 2, kDown);
  // There is no last row if no tier is listed, and back() must not be called on an empty vector.
  if (!rows.empty()) rows.back() = kTier.height;
  list_->setRows(rows);
}

void NewServerRechargeLayer::showRow(Widget& row, size_t index) {
  // Row 1 holds places 2 and 3. If 3 tiers are listed, the limit is 3 and the right half stays
  // empty. Even places go to the left, odd ones to the right.
  for (size_t place = 2 * index; place < std::min(2 * index + 2, listed_.size()); ++place)
    addTier(row, *listed_[place], place % 2 ? kTier.width : 0);
}

void NewServerRechargeLayer::showFreeGift(const NewServerRankVo& gift) {
  constexpr float kLarger = 0.8f, kSeconds = 0.8f;
  const bool ready = stateOf(gift) == ClaimState::Ready;
  // The button hands the gift back to claim, and take changes it later, so the const of the
  // parameter is removed here.
  free_->setUserObject(Ref<Object>(const_cast<NewServerRankVo*>(&gift)));
  free_->setEnabled(ready);
  // showTiers can run while the button pulses. Without the stop a second pulse would run beside
  // the first, and a claimed gift would go on moving; the scale is reset because a stop can leave
  // it anywhere between the two sizes.
  free_->stopActions();
  free_->setScale(kFreeGiftScale);
  // The pulse grows from 0.7 to 0.8 and shrinks back, 0.8 seconds each way.
  if (ready)
    free_->run(act::forEver(act::sequence({act::scaleTo(kSeconds, kLarger), act::scaleTo(kSeconds, kFreeGiftScale)})));
}

void NewServerRechargeLayer::addTier(Widget& row, NewServerRankVo& tier, float x) {
  constexpr Vec kStrip{160, 222}, kWords{112, 205}, kButton{160, 56};
  auto* cell = row.add(make<Panel>(kTier.width, kTier.height), x, row.height() - kTier.height);
  cell->add(make<ImageView>("ns_img8.png"), 160, 138.5f);
  const int amount = tier.getRank();
  // An amount of 30 is found and uses ns_img9.png with ns_img11.png. An amount of 50 is not in the
  // table, so it is written as text on ns_img14.png.
  if (const auto* look = std::ranges::find(kAmounts, amount, [](const auto& one) { return one.amount; });
      look != std::end(kAmounts)) {
    cell->add(make<ImageView>(look->strip), kStrip);
    cell->add(make<ImageView>(look->words), kWords);
  } else {
    cell->add(make<ImageView>("ns_img14.png"), kStrip);
    addText(*cell, std::to_string(amount), kWords, {.size = 22, .color = colors::yellow, .anchor = 0.5f});
  }
  const bool single = tier.propDic.count() <= 1;
  showGoods(*cell, tier.propDic,
            {.first = {single ? 160.0f : 87.0f, 139}, .width = 82, .step = 146, .most = 2, .origin = "2"});
  auto* button = cell->add(make<Button>(), kButton, 0, tier.getId());
  button->setName(formatted("claim %d", tier.getId()));
  button->setUserObject(Ref<Object>(&tier));
  button->onTap(this, &NewServerRechargeLayer::claim);
  showClaimButton(*button, stateOf(tier));
}

void NewServerRechargeLayer::claim(Widget* button) {
  const Ref<NewServerRankVo> tier(as<NewServerRankVo>(button->userObject()));
  // The free gift's button carries no tier until showFreeGift has run, hence the test for null.
  if (tier &&
      model_.ask(this, &NewServerRechargeLayer::onClaimed, &NewServerModel::rechargeGet, activityId(), tier->getId()))
    claimed_ = tier;
}

void NewServerRechargeLayer::onClaimed(NewServerModel& model) {
  // claimed_ shares its object with tiers_, so the mark has to be set before showTiers reads the
  // states.
  take(*claimed_);
  showTiers();
  gain(model.awardDic);
}

void NewServerRechargeLayer::requestFreeAward() {
  model_.ask(this, &NewServerRechargeLayer::freeAwardCb, &NewServerModel::freeAward, activityId());
}

void NewServerRechargeLayer::freeAwardCb(NewServerModel& model) {
  // This request does not go through claim and leaves claimed_ alone, so the gift is found by its
  // rank of 0.
  for (const Ref<NewServerRankVo>& tier : tiers_)
    if (tier->getRank() == 0) take(*tier);
  showTiers();
  gain(model.awardDic);
}
