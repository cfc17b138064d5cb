/*
 * Offers four gift slots and a bag of rewards, and leaves the requests to the owner through onGift
 * and onOpen. A gift's record travels as the user object of its button, and the button's tag is
 * its slot, so one tap handler serves all slots. A tap leads to give() at once or by way of a
 * confirmation; give() remembers the slot, from which the score rises when the owner calls
 * showAddScoreAnim.
 */
#include "Scenes/Countries/Anchor/WorldCupAnchorGiftPanel.h"

#include "Base/Texts.h"
#include "Data/Items/Property.h"
#include "Scenes/Common/Boards/Frame.h"
#include "Scenes/Common/Goods/CardPackageInfo.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Scenes/Countries/Anchor/WorldCupAnchorBuyPop.h"
#include "Util/Tips/TipUtil.h"
#include "engine/scene/actions.h"

namespace {

constexpr float kGiftPlaces[] = {-190, -64, 64, 190};
// Slots 0 to 3 start with pictures 1041 to 1044, until updateInfo loads the picture that belongs
// to the item in the record.
constexpr int kFirstGiftPicture = 1041;

}  // namespace

WorldCupAnchorGiftPanel::WorldCupAnchorGiftPanel() {
  for (const Size size : {Size{600, 260}, Size{576, 182}}) add(makeFrame(size), 0, 0)->setTouchable(true);
  auto* diamonds = addNode(make<BalanceLabel>(texts::worldcup2018("wc_diamond2"), 20.0f, Currency::Diamond), -288, 112);
  diamonds->setColor(colors::white);
  diamonds->setName("diamonds");
  for (int slot = 0; slot < kSlots; ++slot) {
    const std::string picture = formatted("%d.png", kFirstGiftPicture + slot);
    buttons_[slot] = add(make<Button>(picture, picture, picture), Vec{kGiftPlaces[slot], 0}, 0, slot);
    buttons_[slot]->setName(formatted("gift %d", slot + 1));
    buttons_[slot]->onTap(this, &WorldCupAnchorGiftPanel::propImgTouchCb);
    add(make<ImageView>(formatted("wc_anchor_s%d.png", slot)), kGiftPlaces[slot], 70);
  }
}

void WorldCupAnchorGiftPanel::updateInfo(const Dictionary<WorldCupAnchorGiftInfoVo>& gifts) {
  // An empty answer leaves the gifts as they are, and so does a missing slot below.
  if (gifts.empty()) return;
  for (int slot = 0; slot < kSlots; ++slot) {
    WorldCupAnchorGiftInfoVo* gift = gifts.at(slot);
    if (!gift) continue;
    const std::string picture = formatted("%d.png", gift->getPropId());
    buttons_[slot]->load(picture, picture, picture);
    // The tap handler reads price, stock and ids from this record, so it must be replaced together
    // with the picture and the amount. Until a slot has a record, its taps do nothing.
    buttons_[slot]->setUserObject(Ref(gift));
    showAmount(slot, *gift);
  }
}

void WorldCupAnchorGiftPanel::showAmount(int slot, const WorldCupAnchorGiftInfoVo& gift) {
  // The label is made anew, since a slot may change between a count and a price, which use
  // different types of label.
  if (amounts_[slot]) amounts_[slot]->remove();
  const float x = kGiftPlaces[slot];
  if (gift.getPrice() < 1) {
    amounts_[slot] = make<TextView>(texts::worldcup2018("numlabel1", gift.getGiftNum()), 18.0f);
    addNode(amounts_[slot], x, -70);
  } else {
    amounts_[slot] = make<LabelCoin>(std::to_string(gift.getPrice()), 18.0f, Currency::Diamond);
    amounts_[slot]->setColor(colors::white);
    // Half the width is taken off to centre the price under its gift: a label 40 wide in the slot
    // at 64 is put at 44.
    addNode(amounts_[slot], x - amounts_[slot]->width() / 2, -70);
  }
}

void WorldCupAnchorGiftPanel::propImgTouchCb(Widget* button) {
  constexpr int kFromStock = 2;  // the first two slots give the club's own items, whatever their price
  const auto* gift = as<WorldCupAnchorGiftInfoVo>(button->userObject());
  if (!gift) return;
  const int slot = button->tag(), price = gift->getPrice();
  // The stock is tested first, and in slots 0 and 1 only. With none left the tap shows the item's
  // details and nothing is given.
  if (slot < kFromStock && gift->getGiftNum() <= 0) return void(CardPackageInfo::show(gift->getPropId()));
  // A price below 1 needs neither diamonds nor a confirmation.
  if (price < 1) return give(slot, gift->getGiftId());
  if (!affordsDiamonds(price, OutOfMoneyPop::Elsewhere)) return;
  if (TipUtil::getInstance()->getWorldCupAnchoTip() != 1) return give(slot, gift->getGiftId());
  // Kept apart from givenSlot_, which changes only when the gift is really passed on; after a
  // cancelled dialog the score still rises from the earlier gift.
  chosenSlot_ = slot;
  chosenGift_ = gift->getGiftId();
  const std::string name = Property::getInstance()->getPropertyName(gift->getPropId());
  WorldCupAnchorBuyPop::show(texts::worldcup2018("goumai_tip", price, name),
                             {this, &WorldCupAnchorGiftPanel::confirmed});
}

void WorldCupAnchorGiftPanel::give(int slot, int giftId) {
  // Set before the callback, because the answer to it starts the score animation at this slot.
  givenSlot_ = slot;
  onGift(giftId);
}

void WorldCupAnchorGiftPanel::showAddScoreAnim(int score) {
  // No gift has been given yet, so there is no place for the points to rise from.
  if (givenSlot_ < 0) return;
  auto* points = add(make<TextView>(formatted("+%d", score), 24.0f, colors::orange), kGiftPlaces[givenSlot_], 70);
  points->run(act::sequence({act::moveBy(0.5f, {0, 50}), act::removeSelf()}));
}

// ---- the bags

WorldCupAnchorPackagePanel::WorldCupAnchorPackagePanel() {
  constexpr float kScale = 0.6f;
  bag_ = add(make<ImageView>("wc_anchor_pkg_tag1.png"), 0, 0);
  bag_->setName("bag");
  bag_->onTap(this, &WorldCupAnchorPackagePanel::pkgTouchCb);
  auto* mark = add(make<ImageView>("wc_anchor_pkg_img1.png"), 20, 20);
  count_ = add(make<PictureTextView>("0", "wc_num1.png", 20.0f, 21.0f, '0'), 24, 14);
  count_->setName("bags");
  count_->setRotation(-30);
  for (Widget* part : std::initializer_list<Widget*>{bag_, mark, count_}) part->setScale(kScale);
}

// Entering again would add a second swing to the first and could start at a tilt, so the old one
// is stopped and the angle reset before the loop begins.
void WorldCupAnchorPackagePanel::onEnter() {
  Widget::onEnter();
  stopActions();
  setRotation(0);
  run(act::forEver(
      act::sequence({act::rotateTo(0.2f, -30), act::rotateTo(0.4f, 30), act::rotateTo(0.2f, 0), act::delay(3)})));
}

// Picks the best kind that is in stock and shows the count of that kind, not the sum: 0 high, 2
// middle and 5 normal give picture 2 with the number 2.
void WorldCupAnchorPackagePanel::updateInfo(int high, int middle, int normal) {
  const int kind = high > 0 ? 3 : middle > 0 ? 2 : normal > 0 ? 1 : 0;
  // Without bags the last picture stays, but shows 0 and takes no taps.
  bag_->setTouchable(kind > 0);
  if (kind == 0) return count_->setText(0);
  bag_->load(formatted("wc_anchor_pkg_tag%d.png", kind));
  count_->setText(kind == 3 ? high : kind == 2 ? middle : normal);
}
