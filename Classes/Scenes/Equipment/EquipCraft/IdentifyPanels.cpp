/*
 * Builds and fills the two panels below the card: one for identifying a piece, one for rolling its
 * attribute again. Each loads its layout in init() and adds labels, icons and buttons to it;
 * show() then refreshes the texts from the piece and the held items and can be called at any later
 * time. The panels change no data themselves. Their costs come from the constructor, and taps on
 * the wash buttons go to the callback they were given.
 */
#include "Scenes/Equipment/EquipCraft/IdentifyPanels.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Data/Names/Currency.h"
#include "Model/Equipment/Equip/EquipIdentifyModel.h"
#include "Scenes/Common/Goods/CostStrip.h"
#include "Scenes/Common/Pages/Sheet.h"
#include "Scenes/Equipment/EquipCraft/CraftParts.h"
#include "Scenes/Equipment/Gear/GearTexts.h"
#include "engine/ui/layout.h"

namespace {

constexpr int kEquipCategories = 6;
constexpr const char *kCentifyLayout = "EquipCentifyPanel.json", *kTransfromLayout = "EquipTransfromPanel.json";

// The point from which a panel hangs: initLayout() anchors it by the middle of its top edge.
Vec panelPlace() {
  const LayoutHelp& frame = *LayoutHelp::getInstance();
  return {frame.getWinWidth() / 2, frame.getMidLayoutTop() - 458};
}

bool isIdentified(const EquipmentInstanceVo* piece) { return piece && piece->getAuthType() > 0; }

std::string identifiedTextOf(const EquipmentInstanceVo* piece) {
  return isIdentified(piece) ? identifiedText(piece->getAuthType(), piece->getAuthValue()) : "";
}

}  // namespace

Widget* IdentifyPanel::addSheetTo(Node& page) {
  // Uses the deeper of the two layouts, so that the sheet has the same depth on both tabs.
  const float depth = std::max(depthOf(kCentifyLayout, panelPlace()), depthOf(kTransfromLayout, panelPlace()));
  return addSheet(page, depth, 68, 104);
}

// Must come first in a panel's init(), since the helpers below add to root_.
void IdentifyPanel::initLayout(std::string_view layout) {
  root_ = addSheetTo(*this)->add(loadLayout(layout), panelPlace());
  root_->setAnchor(0.5f, 1);
}

BitmapLabel* IdentifyPanel::addAttribute(Vec place) {
  auto* label = root_->addNode(make<BitmapLabel>("", "idtyWorld.fnt"), place.x, place.y, 1);
  label->setName("identified");
  return label;
}

void IdentifyPanel::addCostIcon(int key, Vec place) {
  if (const EquipAuthCostVo* cost = costs_.at(key)) addMaterial(*root_, cost->getPropId(), 95, place, "5");
}

bool EquipCentifyPanel::init() {
  constexpr int kAcross = 3;
  initLayout(kCentifyLayout);
  result_ = addAttribute({320, 485});
  result_->setAnchor(0.5f, 0.5f);
  coins_ = addAmount(*root_, "coins", make<LabelCoin>("", 18.0f, Currency::Coin), {139, 395});
  price_ = addAmount(*root_, "price", make<LabelCoin>("", 18.0f, Currency::Coin), {464, 395});
  price_->setColor(colors::white);
  for (int i = 0; i < kEquipCategories; ++i)
    addCostIcon(i + 1, {static_cast<float>(110 + 210 * (i % kAcross)), static_cast<float>(272 - 161 * (i / kAcross))});
  return true;
}

void EquipCentifyPanel::show(const EquipmentInstanceVo* piece, const HeldItems& held) {
  result_->setText(identifiedTextOf(piece));
  root_->get<TextView>("lab_tip")->setText(isIdentified(piece) ? "" : texts::reinforce("ei_lab_pro_tip"));

  // Only a piece that still lacks its attribute has a price. In all other cases due is null and
  // the price 0.
  const bool ready = piece && !isIdentified(piece);
  const EquipAuthCostVo* due = ready ? costs_.at(piece->getCategory()) : nullptr;
  const long long coins = user().teamInfo.getCoin(), price = due ? due->getCoin() : 0;
  coins_->setText(std::to_string(coins));
  // Having exactly the price is enough and stays green.
  coins_->setColor(coins < price ? colors::red : colors::green);
  price_->setText(std::to_string(price));
  for (int category = 1; category <= kEquipCategories; ++category) {
    const EquipAuthCostVo* cost = costs_.at(category);
    auto* label = root_->find<TextView>(formatted("lab_num_%d", category));
    if (!cost || !label) continue;
    // For a piece that is ready, only its own category shows a count, against the amount needed;
    // the other labels are emptied. Without such a piece, each label shows what is held against a
    // need of 0. Costs are compared by address, as due comes from the same dictionary.
    showCount(*label, held[cost->getPropId()], cost == due ? cost->getPropNum() : 0);
    if (ready && cost != due) label->setText("");
  }
}

bool EquipTransfromPanel::init() {
  initLayout(kTransfromLayout);
  attribute_ = addAttribute({201, 412});
  attribute_->setAnchor(0, 0.5f);
  attribute_->setScale(0.65f);
  washes_ = {addWash(EquipIdentifyModel::kRandomWash, "idty_rand", 167),
             addWash(EquipIdentifyModel::kFixedWash, "idty_fixed", 456)};
  return true;
}

// The kind of wash becomes the button's tag. show() derives the cost key and the label's name from
// it, and a tap passes it on, so the tag must stay the wash itself.
ControlButton* EquipTransfromPanel::addWash(int wash, const std::string& name, float x) {
  addCostIcon(washCostKey(wash), {x, 300});
  const auto button = GmControl::createButton(name + "_1t.png", name + "_2t.png", name + "_3t.png",
                                              {this, &EquipTransfromPanel::washBtnCallback});
  button->setName(name);
  return root_->addNode(button, x, 158, 1, wash);
}

void EquipTransfromPanel::show(const EquipmentInstanceVo* piece, const HeldItems& held) {
  attribute_->setText(identifiedTextOf(piece));
  root_->get<TextView>("lab_centify_num")
      ->setText(texts::reinforce("ei_identify_count", piece ? piece->getAuthCount() : 0));
  for (ControlButton* button : washes_) {
    // Depends on the piece alone. A shortage of items is reported after the tap, by the layer's
    // prepare().
    button->setEnabled(isIdentified(piece));
    if (const EquipAuthCostVo* cost = costs_.at(washCostKey(button->tag())))
      showCount(*root_->get(formatted("lab_num%d", button->tag())), held[cost->getPropId()], cost->getPropNum());
  }
}
