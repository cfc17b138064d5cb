#include "Scenes/Grounds/Business/BusinessPetInfoLayer.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Scenes/Grounds/Business/MascotPicture.h"
#include "Util/Helpers/LayoutHelp.h"

namespace {

using Mascot = BusinessPetInfoVo;

enum RowPart { kPicture = 0, kTitle = 1, kName = 2, kUse = 3, kInUseCover = 4 };

void showUse(Button& use, const Mascot& mascot) {
  const bool isLimited = mascot.getStatus() == Mascot::kMissing && mascot.getRoad() == Mascot::kLimited;
  const bool isOwned = mascot.getStatus() == Mascot::kOwned, isInUse = mascot.getStatus() == Mascot::kInUse;
  use.setVisible(isLimited || isOwned || isInUse);
  use.setTouchable(isOwned);
  if (isOwned) use.load("shiyong_000_1bt.png", "shiyong_000_2bt.png", "shiyong_000_3bt.png");
  if (isInUse) use.load("shiyong_000_4bt.png");
  if (isLimited) use.load("bp_limited_btn.png");
}

}  // namespace

bool BusinessPetInfoLayer::init() {
  const LayoutHelp& layout = *LayoutHelp::getInstance();
  const float head = layout.getMidLayoutTop(), foot = layout.getMidLayoutBottom();
  auto* ground = add(make<Sprite>("bp_bkg4.jpg"), Vec{width() / 2, height()}, -1);
  ground->setAnchor(0.5f, 1);
  addBackBar(*this, 1);
  add(make<ImageView>("bp_petinfo_title.png"), width() / 2, head - 40);
  list_ = add(make<ListView>(), 0, foot);
  list_->setSize(width(), head - 80 - foot);
  list_->setBounces(false);
  list_->setMargin(-8);
  return true;
}

void BusinessPetInfoLayer::onEnter() {
  SubLayer::onEnter();
  request_.ask(this, &BusinessPetInfoLayer::infoCb, &BusinessPetModel::petList);
}

// Updates the rows and adds missing ones. No row is removed, even if the response has fewer mascots.
void BusinessPetInfoLayer::infoCb(BusinessPetModel& model) {
  for (auto [place, mascot] : model.mascotDic) {
    Widget* row = list_->row(static_cast<int>(place));
    showItem(row ? *row : *createListItem(mascot), mascot);
  }
}

Widget* BusinessPetInfoLayer::createListItem(const Mascot& mascot) {
  constexpr int kWithTitle = 2;
  auto* row = list_->append(make<ImageView>("bp_petinfo_panel1.png"));
  row->setName(formatted("mascot %d", mascot.getType()));
  row->add(make<ImageView>(), Vec{-112, 0}, 0, kPicture);
  row->add(make<TextView>("", 32.0f), Vec{154, 73}, 0, kName);
  auto* use = row->add(make<Button>(), Vec{154, -61}, 0, kUse);
  use->setName("use");
  use->onTap(this, &BusinessPetInfoLayer::useBtnCallback);
  if (mascot.getType() == kWithTitle) {
    row->add(make<ImageView>("bp_pet_item_titelImg.png"), Vec{154, 139}, 0, kTitle);
    row->add(make<TextView>(texts::match("petTip1"), 18.0f, colors::yellow), 0, -148);
  }
  row->add(make<ImageView>("bp_petinfo_panel2.png"), Vec{}, 0, kInUseCover);
  return row;
}

void BusinessPetInfoLayer::showItem(Widget& row, const Mascot& mascot) {
  const bool isLimited = mascot.getStatus() == Mascot::kMissing && mascot.getRoad() == Mascot::kLimited;
  row.get<ImageView>(kPicture)->load(
      mascotPicture(isLimited ? "bp_pet%d_non.png" : "bp_pet%d.png", std::max(mascot.getType(), 1)));
  row.get<TextView>(kName)->setText(mascot.getName());
  auto* use = row.get<Button>(kUse);
  use->setUserObject(make<Box<int>>(mascot.getType()));
  showUse(*use, mascot);
  row.get(kInUseCover)->setVisible(mascot.getStatus() == Mascot::kInUse);
}

void BusinessPetInfoLayer::useBtnCallback(Widget* button) {
  const int type = as<Box<int>>(button->userObject())->value;
  request_.ask(this, &BusinessPetInfoLayer::infoCb, &BusinessPetModel::changePet, type);
}
