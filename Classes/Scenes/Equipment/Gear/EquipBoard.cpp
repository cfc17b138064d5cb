/*
 * Fills the board of one piece from a loaded layout, whose widgets are found by name. The
 * constructor sets up the card, the category and the button for the sources. The show methods fill
 * in the rest and can be called again when the piece changes. Attributes are computed from the
 * piece's numbers and the level table, while remoulds and the soul also need the squad's store.
 * The description is a separate scrolling text, placed below the board by the screen.
 */
#include "Scenes/Equipment/Gear/EquipBoard.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Data/Items/CommonEquipmentSoul.h"
#include "Data/Items/EquipmentLevel.h"
#include "Data/Records/TeamRecords.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Labels/PowerBar.h"
#include "Scenes/Common/Pops/PlayerOutPutPop.h"
#include "Scenes/Equipment/Gear/EquipTraining.h"
#include "Scenes/Equipment/Gear/GearTexts.h"
#include "engine/ui/scroll.h"

namespace {

constexpr Color kFaded{166, 166, 166}, kGain{0, 255, 0};

// Shows a name with its value directly behind it.
void showPair(Widget& pair, const std::string& name, const std::string& value, Color color = colors::white) {
  auto *first = pair.get<TextView>("name"), *second = pair.get<TextView>("value");
  first->setText(name);
  first->setColor(color);
  second->setText(value);
  // The value's place depends on the width of the name, so this must follow the change of the
  // name's text.
  second->setX(rightOf(*first));
}

void showRemould(Widget& row, const EquipRemouldVo& line) {
  row.get<ImageView>("grade")->load(formatted("eq_remould_%ds.png", line.getAddLevel()));
  Widget &first = *row.get("first"), &second = *row.get("second");
  // Cleared first, because the early returns below would otherwise leave the second attribute of
  // an earlier call in the row.
  showPair(second, "", "");
  if (!isRemoulded(line))
    return showPair(first, texts::reinforce(line.getAddLevel() == kOpenRemouldSlot ? "remouldnone" : "remouldlock"), "",
                    kFaded);
  showPair(first, attributeName(line.getAddType()), formatted(" +%d", line.getAddValue()));
  if (line.getAddType2() == 0 || line.getAddValue2() <= 0) return;
  // The value of this type is in tenths of a percent, so 25 is passed to the text as 2.5. Values
  // of other types are shown as they are.
  showPair(second, texts::reinforce("remouldDesc1"),
           line.getAddType2() == kRemouldPerMille ? texts::reinforce("remouldDesc2", line.getAddValue2() / 10.0)
                                                  : formatted(" +%d", line.getAddValue2()));
}

}  // namespace

Dictionary<EquipRemouldVo> remouldSlotsOf(const EquipmentInstanceVo& piece, const GearStore& store) {
  Dictionary<EquipRemouldVo> slots;
  // The stars are capped at 7, so a piece with 9 stars gets the slots of one with 7.
  store.power().shownSlots(slots, piece.getId(), std::min(piece.getStar(), kMostPlainStars));
  return slots;
}

EquipBoard::EquipBoard(const ConfigEquipItem& item, bool owned)
    : board_(add(loadLayout("equipBoard.json"))), road_(item.equipVo.getRoad()) {
  setSize(board_->size());
  const Vec middle = size().middle();
  board_->setPosition(middle);
  card_ = addNode(make<EquipBigItem>(), 135, 220);
  card_->setConfigData(make<ConfigEquipItem>(item));
  board_->get("owned")->setVisible(owned);
  board_->get("soul")->setX(middle.x - 200);

  auto* category = board_->get<TextView>("category");
  category->setText(texts::equip(formatted("eq_type%d", item.equipVo.getCategory())));
  // Positions on the board count from its middle. Subtracting the middle turns a distance from the
  // lower left corner into such a position.
  category->setPosition(Vec{30, 30} - middle);
  board_->get("source")->setPosition(Vec{190, 30} - middle);
  board_->get("source")->onTap(this, &EquipBoard::showSources);
}

void EquipBoard::showSources() { PlayerOutPutPop::show(texts::card("chanchu"), road_); }

void EquipBoard::showAttributes(const EquipmentInstanceVo& piece, int level) {
  // Both attributes share the stars and the level, and differ only in their base and growth. The
  // level is an argument, so the board can show another level than the piece's own.
  const auto value = [&](int base, int grow) {
    return EquipmentLevel::getInstance()->getAddValue(piece.getInitStar(), piece.getStar(), base, grow, level);
  };
  showAttribute(0, piece.getAddType1(), value(piece.getAddBase1(), piece.getAddGrow1()));
  showAttribute(1, piece.getAddType2(), value(piece.getAddBase2(), piece.getAddGrow2()));
}

void EquipBoard::showAttribute(size_t index, int kind, double value) {
  constexpr int kNone = 100, kFullBar = 3000;
  // Without an attribute, the name and the bar stay as they were.
  if (kind < 0 || kind == kNone) return;
  auto* name = board_->get<TextView>(index == 0 ? "attribute1" : "attribute2");
  name->setText(attributeName(kind));
  PowerBar*& bar = bars_[index];
  // The bar is made at the first call and reused later, so repeated updates don't stack bars on
  // the board. It takes its height from the name's widget.
  if (!bar) {
    bar = board_->addNode(make<PowerBar>("newcard_info_red.png", "", "newcard_info_black.png"), 90, name->position().y);
    bar->setName(name->name() + " bar");
  }
  bar->updateItem(static_cast<int>(value), 0, kFullBar);
}

void EquipBoard::showGrowth(const EquipmentInstanceVo& piece, const GearStore& store) {
  board_->get("remoulds")->setVisible(piece.getStar() >= kFirstGrowingStar);
  // The rows are filled even while "remoulds" is hidden. The layout needs a row for each slot
  // number in the dictionary.
  for (auto [slot, line] : remouldSlotsOf(piece, store))
    showRemould(*board_->get(formatted("remould%lld", slot)), line);

  Widget& identify = *board_->get("identify");
  if (piece.getAuthType() > 0)
    showPair(identify, attributeName(piece.getAuthType()), formatted("+%d", piece.getAuthValue()));
  else
    showPair(identify, texts::equip("ei_no_identy"), "", kFaded);
}

void EquipBoard::showSoul(const EquipmentInstanceVo* piece, const GearStore& store) {
  Widget& soul = *board_->get("soul");
  soul.setVisible(piece && piece->getStar() > kMostPlainStars && piece->getPid() > 0);
  if (!soul.isVisible()) return;
  const int perMille = CommonEquipmentSoul::getInstance()->getEquipAllAdd(*piece, store.pieces, store.souls);
  // The division drops the rest, so 125 is shown as +12%. A gain below 10 is shown as +0%, but
  // still in the colour of a gain.
  showPair(soul, texts::reinforce("equip_soul_add2"), formatted("+%d%%", perMille / 10));
  soul.get("value")->setColor(perMille > 0 ? kGain : kFaded);
}

float addEquipDescription(Node& screen, const EquipmentInstanceVo& piece, float top) {
  constexpr Size kView{600, 80};
  Sprite* title = screen.add(make<Sprite>("eq_info_title1.png"), 0, top);
  title->setAnchor(0, 1);
  auto* view = screen.add(make<ScrollView>(), 20, top - title->height() - 90);
  view->setSize(kView);
  const auto text = make<TextView>(piece.getDesc(), 20.0f);
  text->setArea({kView.width, 0});
  text->setAlign(Align::Left);
  text->setAnchor(0, 1);
  // The height is known only once the text has its font, width and free height, so the inner size
  // is set after these. The text then hangs from the upper edge of the inner area.
  view->setInnerSize({kView.width, text->height()});
  view->add(text, 0, view->innerSize().height);
  return view->position().y;
}
