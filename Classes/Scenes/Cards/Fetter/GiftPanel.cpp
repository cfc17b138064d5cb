/*
 * Turns taps, typed numbers and the one-key choice into choice_, a list of gifts with count,
 * experience and row. Manual input goes through setCount, which holds at most one kind, while
 * chooseWithOneKey can fill the list with several. Both end in showChoice, which redraws the rows
 * and then calls changed_. Counts are bound by what is owned and, below the top of the bond, by
 * what the next breakthrough can use.
 */
#include "Scenes/Cards/Fetter/GiftPanel.h"

#include "Base/Texts.h"
#include "Data/Items/Property.h"
#include "Data/Names/Goods.h"
#include "Scenes/Common/Goods/CardPackageInfo.h"
#include "Scenes/Common/Labels/AnimatedLabels.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/TypedCount.h"
#include "engine/ui/layout.h"

namespace {

void showGiftInfo(int propId) {
  const auto item = make<PropertyVo>();
  Property::getInstance()->getPropertyByType(propId, *item);
  item->setPropId(propId);
  item->setPropNum(0);
  item->setPropType(goods::kItem);
  CardPackageInfo::show(*item);
}

}  // namespace

GiftPanel::GiftPanel(const Dictionary<PlayerFetterGiftVo>& gifts, const BondProgress& bond, const Call<>& changed)
    : gifts_(gifts), bond_(bond), changed_(changed), root_(add(loadLayout("FetterPanel1.json"))) {
  root_->setAnchor(0.5f, 0);
  const auto dress = [this](const char* name, const char* picture, void (GiftPanel::*tap)()) {
    root_->get<Button>(name)->load(picture, picture, picture);
    root_->get(name)->onTap(this, tap);
  };
  dress("btn_sub", "infirmary_minus.png", &GiftPanel::subBtnEvent);
  dress("btn_add", "infirmary_add.png", &GiftPanel::addBtnEvent);
  root_->get<ImageView>("img_num_bg")->load("infirmary_curebkg2.png");

  box_ = root_->addNode(make<EditBox>(Size{80, 30}, "EMPTY.png"), 297, 29, 1);
  box_->setName("count");
  box_->setAnchor(0.5f, 0.5f);
  box_->setFont(20, colors::white);
  box_->setMode(EditBox::Mode::Number);
  box_->setDelegate(this);

  list_ = root_->get<ListView>("listView");
  // Rows are appended in the order of gifts_, so a row's index equals the idx that chooseGifts
  // counts. The tag carries the item id for later lookups in gifts_.
  for (auto [id, gift] : gifts_) {
    Widget& item = *list_->append(loadLayout("fetterGift.json"));
    item.setName(formatted("gift %d", id));
    item.setTag(gift.getPropId());
    item.get<ImageView>("icon")->load(formatted("%d.png", id));
    item.onTap(this, &GiftPanel::giftTapped);
  }
}

// selectedIndex_ has to be cleared before clearCount, whose redraw places the frame by it.
void GiftPanel::reset() {
  selected_ = nullptr;
  selectedIndex_ = -1;
  clearCount();
}

void GiftPanel::clearCount() {
  oneKey_ = false;
  setCount(0);
}

void GiftPanel::showOwned() {
  constexpr int kTooManyToTell = 1000;
  for (Widget* item : list_->inner()->widgets()) {
    const int owned = gifts_.at(item->tag())->getPropNum();
    auto* label = item->get<TextView>("owned");
    label->setText(owned < kTooManyToTell ? texts::reinforce("fl_gift_num", owned)
                                          : texts::reinforce("fl_gift_num_add"));
    label->setColor(owned > 0 ? colors::green : colors::red);
  }
}

long long GiftPanel::pendingExp() const {
  long long sum = 0;
  for (const OneKeyGiftVo& gift : choice_) sum += gift.addExp;
  return sum;
}

// A standing one-key choice blocks taps until it is cleared. The first tap on a gift selects it
// with count 0, a second tap on the same one opens its description.
void GiftPanel::giftTapped(Widget* item) {
  if (oneKey_) return;
  const PlayerFetterGiftVo* gift = gifts_.at(item->tag());
  if (gift == selected_) return showGiftInfo(gift->getPropId());
  selected_ = gift;
  selectedIndex_ = list_->indexOf(item);
  setCount(0);
}

int GiftPanel::ownedLimit() const {
  constexpr int kMostAtTop = 99;
  const int owned = selected_ ? std::max(0, selected_->getPropNum()) : 0;
  return bond_.isTop() ? std::min(owned, kMostAtTop) : owned;
}

void GiftPanel::stepCount(int by) {
  // A limit of 0 also covers the case that no gift is selected, so selected_ is set in the lines
  // below.
  if (ownedLimit() == 0) return;
  const int count = std::clamp(count_ + by, 0, ownedLimit());
  // With 3 useful gifts, a step from 3 to 4 leaves the count alone and shows the tip; at the top
  // of the bond no such bound applies.
  if (bond_.isTop() || count <= usefulGifts(*selected_, bond_.expToCap())) return setCount(count);
  CommonTip::show(texts::reinforce("fl_tupo_tip1"));
}

void GiftPanel::editBoxReturned(EditBox* box) {
  if (oneKey_) return showChoice();
  const int count = std::min(typedCount(*box).value_or(0), ownedLimit());
  // Testing count for 0 first keeps selected_ from being dereferenced when nothing is selected, as
  // ownedLimit is 0 then.
  setCount(count == 0 || bond_.isTop() ? count : std::min(count, usefulGifts(*selected_, bond_.expToCap())));
}

void GiftPanel::setCount(int count) {
  count_ = count;
  choice_.clear();
  if (count > 0) choice_.push_back({selected_->getPropId(), count, giftExp(*selected_, count), selectedIndex_});
  showChoice();
}

void GiftPanel::chooseWithOneKey() {
  constexpr int kLastInView = 5;
  bool ownsAny = false;
  for (auto [id, gift] : gifts_) ownsAny |= gift.getPropNum() > 0;
  if (!ownsAny || oneKey_) {
    const bool reaches = pendingExp() >= bond_.expToCap();
    CommonTip::show(texts::reinforce(!ownsAny ? "fl_no_prop" : reaches ? "fl_tupo_tip1" : "fl_not_enought_prop"));
    return;
  }
  // reset also sets oneKey_ to false, so the flag has to be raised after it.
  reset();
  oneKey_ = true;
  choice_ = chooseGifts(gifts_, bond_.expToCap());
  if (!choice_.empty()) list_->scrollTo(choice_.front().idx > kLastInView ? 100 : 0);
  showChoice();
}

void GiftPanel::showChoice() {
  box_->setText(std::to_string(count_));
  box_->setEnabled(!oneKey_);
  for (int index = 0; index < list_->count(); ++index) {
    Widget& item = *list_->row(index);
    const auto chosen = std::ranges::find(choice_, index, &OneKeyGiftVo::idx);
    item.get("frame")->setVisible(index == selectedIndex_);
    item.get("mark")->setVisible(oneKey_ && chosen != choice_.end());
    if (chosen != choice_.end()) item.get<TextView>("chosen")->setText(chosen->propNum);
  }
  changed_();
}

void GiftPanel::playGiven(long long exp) {
  constexpr int kFloating = 201;
  for (const OneKeyGiftVo& gift : choice_) {
    Widget& item = *list_->row(gift.idx);
    // A label from an earlier gift may still float here; it is taken away so that two don't
    // overlap.
    item.removeByTag(kFloating);
    const auto label = make<FadeMoveLabel>(formatted("+%d", oneKey_ ? gift.addExp : exp), 18, colors::green);
    label->setAnchor(0.5f, 0.5f);
    item.addNode(label, 42, 112, 1, kFloating)->play();
  }
}
