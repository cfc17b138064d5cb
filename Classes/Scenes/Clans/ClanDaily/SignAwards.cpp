/*
 * Fills widgets of a layout that it is given, and decides what a tap on a chest or on the claim
 * button means. show() stores the awards, draws the chests and the bar, and lets showNext()
 * present the award that next() picks. Taps read the stored awards; a ready one goes to onClaim,
 * whose owner sends the request and calls show() with the new state.
 */
#include "Scenes/Clans/ClanDaily/SignAwards.h"

#include <algorithm>
#include <cmath>

#include "Base/Texts.h"
#include "Scenes/Common/Boards/ChestBar.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Goods/PropertyPop.h"
#include "Scenes/Common/Pops/CommonTip.h"

namespace {

// The chests have the tags 101 to 105, and giftBtnCallback() subtracts this base to get an index
// into awards_.
constexpr int kFirstChestTag = 101;

ClaimState stateOf(const ClanSignAwardVo& award) { return ClaimNumbers{}.stateOf(award.getSignStatus()); }

// Places count from 0 here, while the widgets' names count from 1: the button btn_1 shows
// cr_award0_1t.png.
std::string chestPicture(int place, int look) { return formatted("cr_award%d_%dt.png", place, look); }

std::string whatIsMissing(const ClanSignAwardVo& award) {
  if (stateOf(award) == ClaimState::Taken) return texts::clanNew("clan_sign_tip5");
  if (stateOf(award) == ClaimState::Ready) return texts::clanNew("clan_sign_tip4");
  // With 30 needed and 12 reached, the text names the 18 that are left.
  return texts::clanNew("clan_sign_needNum", award.getNeedCount() - award.getCount());
}

}  // namespace

SignAwards::SignAwards(Widget& layout) : layout_(layout) {
  auto* claim = layout.get<Button>("btn_lingqu");
  claim->load("lingqu001_1t.png", "lingqu001_2t.png", "lingqu001_3t.png");
  claim->onTap(this, &SignAwards::lingquBtnCallback);
  for (int place = 0; place < kChests; ++place) {
    layout.get<ImageView>(formatted("img_per%d", place + 1))->load("worthy_pur_split.png");
    auto* chest = layout.get<Button>(formatted("btn_%d", place + 1));
    chest->load(chestPicture(place, 1), chestPicture(place, 2), chestPicture(place, 3));
    chest->setTag(kFirstChestTag + place);
    chest->onTap(this, &SignAwards::giftBtnCallback);
  }
  layout.get<ImageView>("img_pro_bg")->load("worthy_pur_pro1.png");
  layout.get<LoadingBar>("bar")->load("worthy_pur_pro2.png");
}

// Goes through the list once for each wanted state, so a ready award wins over a locked one before
// it: of Taken, Locked, Ready it returns the third.
ClanSignAwardVo* SignAwards::next(const Awards& awards) {
  for (const ClaimState wanted : {ClaimState::Ready, ClaimState::Locked})
    for (const Ref<ClanSignAwardVo>& award : awards)
      if (stateOf(*award) == wanted) return award.get();
  // all_of() is also true for an empty list, hence the check before back(). The result is null for
  // an empty list, or if an unknown state is left among the taken ones.
  const bool allTaken =
      std::ranges::all_of(awards, [](const auto& award) { return stateOf(*award) == ClaimState::Taken; });
  return allTaken && !awards.empty() ? awards.back().get() : nullptr;
}

void SignAwards::show(const Dictionary<ClanSignAwardVo>& awards) {
  // Any other number leaves the old picture and the old awards. The check also ensures that back()
  // below has an element.
  if (awards.count() != kChests) return;
  awards_.clear();
  for (auto [place, award] : awards) {
    // The size before the append is the chest's place, so places run from 0 to 4 whatever the
    // dictionary's keys are.
    showChest(static_cast<int>(awards_.size()), award);
    awards_.emplace_back(&award);
  }
  // The last award is the bar's single goal, so the bar shows the way to the fifth chest and not
  // to the next one.
  const ClanSignAwardVo& last = *awards_.back();
  const Chest goal[] = {{.need = last.getNeedCount()}};
  layout_.get<LoadingBar>("bar")->setPercent(std::floor(chestPercent(ChestRule::Straight, goal, last.getCount())));
  showNext();
}

void SignAwards::showChest(int place, const ClanSignAwardVo& award) {
  layout_.get<TextView>(formatted("lab_%d", place + 1))->setText(award.getNeedCount());
  const ClaimState state = stateOf(award);
  if (state == ClaimState::Unknown) return;
  // Look 1 is for locked, 2 for ready and 3 for taken chests. A locked chest also uses look 2 as
  // its second picture, while the others keep one look throughout.
  const std::string picture = chestPicture(place, state == ClaimState::Locked ? 1 : state == ClaimState::Ready ? 2 : 3);
  layout_.get<Button>(formatted("btn_%d", place + 1))
      ->load(picture, state == ClaimState::Locked ? chestPicture(place, 2) : picture, picture);
}

void SignAwards::showNext() {
  const ClanSignAwardVo* award = next(awards_);
  // next() returns a taken award only when all are taken, so that is when the button goes off.
  // Without an award it stays enabled, and lingquBtnCallback() ignores the tap.
  layout_.get("btn_lingqu")->setEnabled(!award || stateOf(*award) != ClaimState::Taken);
  showGoods(*layout_.get("awardPanel"), award ? GoodsList(award->awardDic) : GoodsList(),
            {.first = {154, 44}, .width = 78, .step = -90});
  if (!award) return;
  layout_.get<TextView>("lab_num")->setText(texts::clanNew("clan_sign_curNum", award->getNeedCount()));
  layout_.get<TextView>("lab_need_num")->setText(whatIsMissing(*award));
}

void SignAwards::giftBtnCallback(Widget* chest) {
  // The list is empty until show() has accepted a state, and the index below would then be out of
  // range.
  if (awards_.empty()) return;
  const ClanSignAwardVo& award = *awards_[static_cast<size_t>(chest->tag() - kFirstChestTag)];
  if (stateOf(award) == ClaimState::Ready)
    onClaim(award);
  else
    PropertyPop::showProperty(texts::popup("libao"), award.awardDic);
}

void SignAwards::lingquBtnCallback() {
  const ClanSignAwardVo* award = next(awards_);
  if (!award) return;
  if (stateOf(*award) == ClaimState::Ready)
    onClaim(*award);
  else
    CommonTip::show(texts::clanNew("clan_sign_tip1"));
}
