/*
 * Lists a squad's spirits, filtered by slot, suit and whether they are worn, and sorted by one
 * number per spirit. Each filter change goes through reloadTable() to listSpirits(), which
 * rebuilds listed_; the row callbacks index into that vector, so its order and the row count must
 * change together. If the wish names a slot, rows get ticks and the OK button hands the ticked id
 * to the caller. Ticks and button vanish while another slot is shown.
 */
#include "Scenes/Cards/FightSpirit/FightSpiritListLayer.h"

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Scenes/Cards/FightSpirit/FightSpiritInfoLayer.h"
#include "Scenes/Cards/FightSpirit/SuitPops.h"
#include "Scenes/Common/Pages/BarButton.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Team/UserData.h"
#include "engine/base/text.h"
#include "engine/draw/sprite.h"
#include "engine/ui/rows.h"

namespace {

// A default wish has slot 0, so the door opens the club's list for looking only.
const Door spiritListDoor{"FightSpiritListLayer",
                          [](int) { return make<FightSpiritListLayer>(FightSpiritListLayer::Wish{}); }};

}  // namespace

bool FightSpiritListLayer::init() {
  setUp("bkg000.jpg", "dhlb");
  Widget* filter = addLayout("FSEquipTitle.json", {width() / 2, top()}, {0.5f, 1});
  bar_ = filter->get("bg");
  addFilters();
  rows_ = addRows("spiritRow.json", {this, &FightSpiritListLayer::showRow});
  rows_->setSize(width(), top() - bottom() - filter->height());
  rows_->onButton("head", this, &FightSpiritListLayer::openInfo);
  rows_->onButton("tick", this, &FightSpiritListLayer::onCellSelect);
  ok_ = addBarButton(*this, GmControl::createTextButton("queding", {this, &FightSpiritListLayer::okCallback}), 320);
  ok_->setVisible(picking());
  // Suits can be filtered only when the list is not meant for picking.
  if (wish_.needPos == 0)
    addBarButton(*this, GmControl::createImageButton("btn_text_sx.png", {this, &FightSpiritListLayer::selectCallback}),
                 560)
        ->setName("suits");
  empty_ = add(make<Sprite>("emptylist.png"), 320, LayoutHelp::getInstance()->getMidLayoutTop() * 3 / 4);
  empty_->setScale(0.5f);
  empty_->setVisible(false);
  return true;
}

// The tag of each button is the slot it stands for, with 0 for "all"; itemCallback() and
// listSpirits() read the slot from there.
void FightSpiritListLayer::addFilters() {
  const Tap filter{this, &FightSpiritListLayer::itemCallback};
  filters_.push_back(
      bar_->add(GmControl::createButton("fs_all_btn_1t.png", "fs_all_btn_2t.png", filter), Vec{242, -4}, 1, 0));
  // Hidden when picking, but still added, so that filters_ has the same layout in both modes.
  filters_[0]->setVisible(wish_.needPos == 0);
  for (int slot = 1; slot <= kSpiritSlots; ++slot) {
    // Slot 3 sits at -268 + 73 * 2 = -122 and is turned by 360 - 60 * 2 = 240 degrees; one picture
    // serves all slots.
    const Vec place{static_cast<float>(-268 + 73 * (slot - 1)), 0};
    auto* button = bar_->add(GmControl::createButton("fs_select_btn.png", "fs_select_btn.png", filter), place, 1, slot);
    button->setRotation(static_cast<float>(360 - 60 * (slot - 1)));
    button->setName(formatted("slot %d", slot));
    filters_.push_back(button);
  }
  if (wish_.needPos == 0) return;
  auto* box = bar_->add(GmControl::createButton("checkbox_1t.png", "checkbox_2t.png", "checkbox_3t.png",
                                                {this, &FightSpiritListLayer::showWearCallback}),
                        160, 0);
  box->setName("show worn");
  box->setScale(0.6f);
  box->add(make<Label>(texts::fightSpirit("show_wear"), 24), box->size().middle() + Vec{141, 0})->setScale(1.6f);
}

void FightSpiritListLayer::onEnter() {
  SubLayer::onEnter();
  // With the sync flag at 1 the club's spirits are requested first and listed when the answer
  // arrives. Otherwise the local dictionary is listed at once.
  if (wish_.layerType == spirits::kClub && user().getFsSyncFlag() == 1)
    request_.ask(this, &FightSpiritListLayer::enterCb, &FightSpititModel::getFightSpiritList);
  else
    listSpirits();
}

void FightSpiritListLayer::enterCb() { listSpirits(); }

// Called when the user has changed the filter.
void FightSpiritListLayer::reloadTable() {
  // Drops the user's tick in favour of the spirit the caller named; listSpirits() clears that too
  // if it is filtered out.
  checked_ = wish_.selectId;
  listSpirits();
  rows_->scrollToTop();
}

void FightSpiritListLayer::listSpirits() {
  listed_.clear();
  for (auto [id, spirit] : spirits::of(wish_.layerType)) {
    if (!showWear_ && spirit.getPlayerId() > 0) continue;
    // Slot and suit filters combine; 0 switches either one off.
    if ((selectType_ > 0 && spirit.getType() != selectType_) || (showPos_ > 0 && spirit.getPosition() != showPos_))
      continue;
    listed_.push_back(Ref(&spirit));
  }
  // A tick on a spirit that is not listed would let OK return something the user cannot see.
  if (!picking() || std::ranges::find(listed_, checked_, &FightSpiritVo::getId) == listed_.end()) checked_ = 0;
  std::ranges::stable_sort(listed_, std::greater{}, [this](const Ref<FightSpiritVo>& spirit) {
    // Quality weighs most, then star, then the lower slot, then the item id. Quality 4, star 2,
    // slot 3 and item 500 give 40000000 + 2000000 + 40000 + 500 = 42040500. The wished spirit gets
    // 1000000000 on top, which puts it first for any quality below 100. A star count of 10 would
    // weigh as much as one quality step.
    return (spirit->getId() == wish_.selectId) * 1000000000LL + spirit->getQuality() * 10000000LL +
           spirit->getStar() * 1000000LL + (7 - spirit->getPosition()) * 10000LL + spirit->getPropId();
  });
  rows_->setCount(listed_.size());
  empty_->setVisible(listed_.empty());
  ok_->setVisible(picking());
  for (ControlButton* button : filters_) {
    // "All" is lit only if no suit is chosen either, since a suit also narrows the list.
    button->setHighlighted(button->tag() == showPos_ && (showPos_ > 0 || selectType_ < 1));
    if (button->tag() == showPos_) bar_->get("select")->setPosition(button->position());
  }
  bar_->get("select")->setVisible(showPos_ > 0);
}

void FightSpiritListLayer::showRow(Widget& row, size_t index) {
  const FightSpiritVo& spirit = *listed_[index];
  spirits::showCard(row, spirit, row.get("head")->position() + Vec{51, 51}, 102);
  row.get<TextView>("name")->setText(spirit.getName());
  row.get<TextView>("wearer")->setText(spirit.getWearName());
  const bool high = spirit.getStar() > 7;
  for (int i = 0; i < 7; ++i) {
    auto* star = row.get<ImageView>(formatted("star%d", i + 1));
    star->load(high ? "start_3t.png" : "start_1t.png");
    // Star 9 shows 9 - 7 = 2 pictures of the second kind; star 7 still shows seven of the first.
    star->setVisible(i < spirit.getStar() - (high ? 7 : 0));
    star->setX(150 + static_cast<float>(i) * (star->width() + 5));
  }
  row.get("tick")->setVisible(picking());
  row.get<Button>("tick")->setHighlighted(spirit.getId() == checked_);
}

void FightSpiritListLayer::openInfo(size_t index) {
  LayerController::getInstance()->pushSubLayer(make<FightSpiritInfoLayer>(*listed_[index], wish_.layerType, true));
}

void FightSpiritListLayer::onCellSelect(size_t index) {
  checked_ = listed_[index]->getId();
  rows_->refresh();
}

void FightSpiritListLayer::itemCallback(Control* button) {
  // Tapping the present slot again changes nothing. "All" passes even when it is current, because
  // it must also clear a chosen suit.
  if (showPos_ > 0 && button->tag() == showPos_) return;
  showPos_ = button->tag();
  if (showPos_ == 0) selectType_ = 0;
  reloadTable();
}

void FightSpiritListLayer::showWearCallback(Control* box) {
  showWear_ = !showWear_;
  box->setHighlighted(showWear_);
  reloadTable();
}

void FightSpiritListLayer::selectCallback() {
  Pop::show<FightSpiritSelectPop>(wish_.layerType, Call<int>(this, &FightSpiritListLayer::suitChosen));
}

// The slot filter is kept, so the list shows the spirits of this suit in that slot.
void FightSpiritListLayer::suitChosen(int type) {
  selectType_ = type;
  reloadTable();
}

// Callback and id are copied before the pop, which may destroy this layer, and no member is used
// afterwards. An id of 0 means that nothing is ticked: the page closes without a call.
void FightSpiritListLayer::okCallback() {
  const Call<long long> picked = wish_.picked;
  const long long id = checked_;
  LayerController::getInstance()->popSubLayer();
  if (id > 0) picked(id);
}
