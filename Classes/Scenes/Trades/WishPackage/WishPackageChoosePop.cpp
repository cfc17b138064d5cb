/*
 * Lets the player fill the slots of one package from a list of candidates and hands the result
 * back as text. The state is chosen_, read from the package when the pop is built. A tap on a
 * candidate writes its id into the first free entry, the cancel button of a slot writes 0, and
 * after either the slot and the count are drawn again from chosen_. Confirming calls back with the
 * joined ids, and the package itself is left unchanged here.
 */
#include "Scenes/Trades/WishPackage/WishPackageChoosePop.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Data/Names/Goods.h"
#include "Scenes/Common/Goods/PropertyPop.h"
#include "Scenes/Common/Labels/Fit.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Trades/WishPackage/WishParts.h"
#include "engine/ui/scroll.h"

WishPackageChoosePop* WishPackageChoosePop::show(const Ref<WishPackageItemVo>& gear, const Chosen& chosen,
                                                 Node* parent) {
  constexpr int kOver = 50;
  return over(parent ? parent : stage::running(), make<WishPackageChoosePop>(gear, chosen), kOver);
}

bool WishPackageChoosePop::init() {
  if (!setUp({.board = ""})) return false;
  root_ = addLayout(item_->getSlot() < 4 ? "WishPackageChoosePop_1.json" : "WishPackageChoosePop_2.json");
  root_->get<ImageView>("bg")->load("awaed_pop1.png");
  auto* confirm = root_->get<Button>("btn1");
  confirm->load("ad_btn_4t.png", "ad_btn_5t.png", "ad_btn_3t.png");
  confirm->onTap(this, &WishPackageChoosePop::confirmBtnCallback);
  auto* closer = root_->get<Button>("btn2");
  closer->load("ad_btn_1t.png", "ad_btn_2t.png", "ad_btn_3t.png");
  closer->onTap(static_cast<Pop*>(this), &Pop::close);
  wish::showDiamonds(*root_->get("pro0"), item_->getDiamond());
  // This has to come before the loop, because updateSlot() reads chosen_ for every slot.
  chosen_ = wish::chosen(item_->getIdStr());
  // Slot 0 is the widget "pro1", since "pro0" shows the diamonds. Slots beyond the package's
  // number are hidden but still set up. The tag on the cancel button is the index into chosen_.
  for (int slot = 0; slot < wish::kSlots; ++slot) {
    Widget* place = root_->get(formatted("pro%d", slot + 1));
    place->setVisible(slot < item_->getSlot());
    Widget* cancel = place->get("btn");
    cancel->setTag(slot);
    cancel->onTap(this, &WishPackageChoosePop::cancelCallback);
    updateSlot(slot);
  }
  addCandidates();
  updateCount();
  return true;
}

void WishPackageChoosePop::addCandidates() {
  constexpr int kAcross = 4;
  constexpr Size kRow{500, 110};
  auto* list = root_->get<ListView>("listView");
  list->removeAll();
  Widget* row = nullptr;
  int place = 0;
  for (auto [id, goods] : item_->propList) {
    // The test uses place before it is raised two lines below, so a new row starts at candidates
    // 0, 4, 8 and so on.
    if (place % kAcross == 0) row = list->append(make<Panel>(kRow.width, kRow.height));
    // The sixth candidate has place 5, which is column 1, so its x is 125 * 1 + 62.5 = 187.5. Four
    // columns of 125 fill the row's width of 500.
    const Vec middle{125 * static_cast<float>(place++ % kAcross) + 62.5f, 60};
    const Ref<TapItem> icon = wish::icon(goods, 78);
    if (goods.getGoodsType() == goods::kPackage)
      scaleToWidth(*row->add(make<ImageView>("propertybkg000.png"), middle.x, middle.y), 78);
    icon->refuseTouches();
    row->addNode(icon, middle.x, middle.y);
    auto* name = row->add(make<TextView>(goods.getName().empty() ? icon->name() : goods.getName(), 18.0f), middle.x,
                          middle.y - 56 + 7);
    shrinkToWidth(*name, 120);
    // This picture lies over the icon and takes the tap in its place. Its tag is the id of the
    // goods, which selectBtnCallback() stores in chosen_.
    auto* touch = row->add(make<ImageView>("700.png"), middle, 1, static_cast<int>(id));
    scaleToWidth(*touch, 80);
    touch->setName(formatted("wish %d", id));
    touch->onTap(this, &WishPackageChoosePop::selectBtnCallback);
  }
}

void WishPackageChoosePop::updateSlot(int slot) {
  Widget& place = *root_->get(formatted("pro%d", slot + 1));
  const GoodsExVo* goods = item_->propList.at(chosen_[static_cast<size_t>(slot)]);
  // Both an entry of 0 and an id that has no goods in the package's list are drawn as an empty
  // slot without a cancel button.
  const bool isFilled = goods && chosen_[static_cast<size_t>(slot)] > 0;
  place.get("btn")->setVisible(isFilled);
  place.get("btn")->setTouchable(isFilled);
  if (!isFilled) return wish::clear(place);
  TapItem* icon = wish::fill(place, *goods, true);
  if (goods->getGoodsType() != goods::kPackage) return icon->refuseTouches();
  // The contents travel with the icon, so packageCallback() can show them without knowing the
  // slot.
  icon->setUserObject(make<Box<GoodsList>>(goods->propList));
  icon->setTouchPriority(buttonPriority() + 1);  // the cancel button on the icon gets the touches first
  icon->onTap(this, &WishPackageChoosePop::packageCallback);
}

int WishPackageChoosePop::chosenCount() const {
  return static_cast<int>(std::ranges::count_if(chosen_, [](int wish) { return wish > 0; }));
}

void WishPackageChoosePop::updateCount() {
  root_->get<TextView>("lab2")->setText(formatted("%d/%d", chosenCount(), item_->getSlot()));
  root_->get("btn1")->setEnabled(chosenCount() == item_->getSlot());
}

void WishPackageChoosePop::selectBtnCallback(Widget* candidate) {
  // chosen_ has six entries even if the package has fewer slots, so a free entry does not prove
  // that there is room. With 3 slots and 3 wishes the fourth entry is still 0, and the count is
  // what refuses the tap. The same candidate may be taken more than once.
  const auto free = std::ranges::find(chosen_, 0);
  if (chosenCount() >= item_->getSlot() || free == chosen_.end())
    return void(CommonTip::show(texts::activity("wishPackageTip", item_->getSlot())));
  *free = candidate->tag();
  updateSlot(static_cast<int>(free - chosen_.begin()));
  updateCount();
}

void WishPackageChoosePop::cancelCallback(Widget* button) {
  const int slot = button->tag();
  // The other wishes keep their places: {3, 7, 12} becomes {3, 0, 12}, and the next candidate goes
  // into the gap.
  chosen_[static_cast<size_t>(slot)] = 0;
  updateSlot(slot);
  updateCount();
}

void WishPackageChoosePop::packageCallback(Node* icon) {
  if (const auto* goods = as<Box<GoodsList>>(icon->userObject()))
    PropertyPop::showProperty(texts::popup("libao"), goods->value, this, true);
}

void WishPackageChoosePop::confirmBtnCallback() {
  // textOf() sorts the ids, so the order of the taps makes no difference: 12, 3, 7 gives "3-7-12".
  // If that equals the stored text, the pop closes without calling back.
  if (const std::string choice = wish::textOf(chosen_); choice != item_->getIdStr()) confirmed_(choice);
  close();
}
