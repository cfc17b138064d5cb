/*
 * Shows the contents of a package, either only to look at or to choose one thing and the number of
 * packages to open. Both pops get their icons from iconOf(). In the choosing pop, checkBoxEvent()
 * keeps the chosen box and id, changeCount() keeps the number, and both end in refreshPop(), which
 * sets the buttons, the input field and the label from that state.
 */
#include "Scenes/Common/Goods/PackagePops.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Control/TapItem.h"
#include "Data/Names/Goods.h"
#include "Scenes/Common/Goods/GoodsIcon.h"
#include "Scenes/Common/Labels/Fit.h"
#include "Scenes/Common/Pops/TypedCount.h"

namespace {

constexpr float kIconSide = 69;

// Positions from the centre of the board, by the number of things.
const std::vector<Vec>& places(size_t count) {
  static const std::vector<Vec> none, tables[] = {{{-80, 0}, {80, 0}},
                                                  {{-110, 0}, {0, 0}, {110, 0}},
                                                  {{-80, 40}, {80, 40}, {-80, -50}, {80, -50}},
                                                  {{-110, 40}, {0, 40}, {110, 40}, {-60, -50}, {60, -50}},
                                                  {{-110, 40}, {0, 40}, {110, 40}, {-110, -50}, {0, -50}, {110, -50}},
                                                  {{-150, 60},
                                                   {-50, 60},
                                                   {50, 60},
                                                   {150, 60},
                                                   {-150, -30},
                                                   {-50, -30},
                                                   {50, -30},
                                                   {150, -30},
                                                   {-150, -120},
                                                   {-50, -120},
                                                   {50, -120},
                                                   {150, -120}}};
  // The tables are for 2, 3, 4, 5, 6 and 12 things. A count of 5 picks tables[3]; counts from 7 to
  // 12 share tables[5] and fill its places from the start. A single thing gets the empty table,
  // and addGoods() then puts it in the middle.
  return count < 2 || count > 12 ? none : tables[std::min<size_t>(count, 7) - 2];
}

Ref<TapItem> iconOf(const GoodsVo& goods, int priority, bool named) {
  static constexpr int kSilent[] = {goods::kCardPackage, goods::kBadge, goods::kChoice, goods::kSkinDebris};
  // For the kinds in kSilent, the icon is made without the tap that shows a description.
  const bool tells = std::ranges::count(kSilent, goods.getGoodsType()) == 0;
  return goodsIcon(goods, {.counts = true, .tells = tells, .named = named, .priority = priority});
}

}  // namespace

PackagePreviewPop* PackagePreviewPop::show(const GoodsList& goods, Node* screen) {
  auto* pop = Pop::overScreen(screen, make<PackagePreviewPop>());
  if (pop) pop->addGoods(goods);
  return pop;
}

void PackagePreviewPop::addGoods(const GoodsList& goods) {
  auto* title = board()->add(make<Sprite>("cp_title1.png"));
  title->setPosition(board()->width() / 2, board()->height() - title->height() / 2 - 30);
  size_t next = 0;
  const std::vector<Vec>& offsets = places(goods.size());
  for (const Ref<GoodsVo>& one : goods) {
    const Ref<TapItem> icon = iconOf(*one, buttonPriority(), true);
    // Goods without an icon do not use up a place, so a gap can only be at the end. The table
    // still goes by the number of all goods: if one of three has no icon, the other two take the
    // first two of three places.
    if (!icon) continue;
    scaleToWidth(*icon, kIconSide);
    board()->add(icon, board()->size().middle() + (next < offsets.size() ? offsets[next] : Vec{}));
    ++next;
  }
}

PackageChoosePop::PackageChoosePop(const GoodsExVo& package, const Chosen& chosen)
    : package_(make<GoodsExVo>(package)), confirmed_(chosen) {}

PackageChoosePop* PackageChoosePop::show(const GoodsExVo& package, const Chosen& chosen, Node* screen) {
  return Pop::overScreen(screen, make<PackageChoosePop>(package, chosen));
}

bool PackageChoosePop::init() {
  if (!setUp({.board = ""})) return false;
  root_ = addLayout("choosePackage.json");
  for (const char* name : {"sub", "add", "btn1", "btn2"}) root_->get(name)->onTap(this, &PackageChoosePop::btnEvent);
  root_->get<Button>("btn2")->load("quxiao001_1t.png", "quxiao001_2t.png", "quxiao001_1t.png");

  auto* host = root_->get("board");
  auto box =
      GmControl::createEditBox({111, 49}, "cp_board.png", "", EditBox::Hides::Nothing, EditBox::Mode::Number, this);
  box->setFont(20, colors::white);
  box->setTouchPriority(buttonPriority() - 1);
  edit_ = host->addNode(box);
  countLabel_ = host->addNode(make<Label>("", 25.0f));
  countLabel_->setAnchor(0.5f, 0.5f);

  int place = 0;
  // "place" counts from 1, because it is also the key of the option's widget in the layout. Things
  // after the sixth are not shown.
  for (auto [key, goods] : package_->propList)
    if (++place <= 6) addOption(place, Ref<GoodsExVo>(&goods));
  refreshPop();
  return true;
}

void PackageChoosePop::addOption(int place, const Ref<GoodsExVo>& goods) {
  auto* option = root_->get(place);
  option->setVisible(true);
  const Ref<TapItem> icon = iconOf(*goods, buttonPriority() - 1, false);
  if (icon) icon->setScale(0.6f);
  option->addNode(icon, -160, 35);
  option->get<TextView>("name")->setText(icon && !icon->name().empty() ? icon->name() : goods->getName());
  auto* box = option->get<CheckBox>("box");
  // Ties the goods to their box, so that checkBoxEvent() can tell from the sender alone what was
  // chosen.
  box->setUserObject(goods);
  box->onChange(this, &PackageChoosePop::checkBoxEvent);
}

void PackageChoosePop::checkBoxEvent(Widget* sender) {
  auto* box = as<CheckBox>(sender);
  auto* goods = box ? as<GoodsExVo>(box->userObject()) : nullptr;
  if (!goods) return;
  // A tap on the chosen box would clear it, so it is selected again: once something is chosen,
  // there is always a choice.
  if (chosenBox_ == box) return box->setSelected(true);
  // The boxes are independent widgets, so the earlier one must be cleared here. The weak reference
  // gives null before the first choice.
  if (CheckBox* before = chosenBox_.get()) before->setSelected(false);
  chosenBox_ = box;
  chosen_ = goods->getOptionalId();
  refreshPop();
}

void PackageChoosePop::refreshPop() {
  // Until something is chosen, the count cannot be changed or confirmed, and the label shows 0
  // although count_ is already 1. With five packages, "add" is off at 5 and "sub" at 1.
  const bool isChosen = bool(chosenBox_);
  root_->get("sub")->setEnabled(isChosen && count_ > 1);
  root_->get("add")->setEnabled(isChosen && count_ < package_->getGoodsNum());
  root_->get("btn1")->setEnabled(isChosen);
  edit_->setEnabled(isChosen);
  // The field serves only for typing; the number itself is shown by countLabel_.
  edit_->setText("");
  countLabel_->setText(isChosen ? count_ : 0);
}

void PackageChoosePop::changeCount(long long count) {
  // The upper limit is raised to at least 1, since std::clamp needs limits in order. With five
  // packages, 9 becomes 5 and 0 becomes 1.
  count_ = static_cast<int>(std::clamp<long long>(count, 1, std::max(package_->getGoodsNum(), 1)));
  refreshPop();
}

void PackageChoosePop::btnEvent(Widget* button) {
  switch (button->tag()) {
    case 101:
      return changeCount(count_ - 1);
    case 102:
      return changeCount(count_ + 1);
    case 103:
      // refreshPop() enables "btn1" only after a choice, so that chosen_ holds a real id by then
      // and not its initial 0.
      return confirmed_({package_->getGoodsId(), chosen_, count_});
    case 104:
      return close();
  }
}

void PackageChoosePop::editBoxReturned(EditBox* box) {
  // A usable number also empties the field, through refreshPop(). Other input is discarded and
  // leaves count_ as it was.
  if (const std::optional<int> typed = typedCount(*box)) return changeCount(*typed);
  box->setText("");
}
