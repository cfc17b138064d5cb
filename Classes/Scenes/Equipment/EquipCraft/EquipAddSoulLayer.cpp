/*
 * Shows a host piece with the soul in its slot, the bonus and the conditions for further effects.
 * A tap on the slot opens the bound soul's info screen or, if the slot is empty, a list of
 * candidates, and each way leads to requestAddSoul(). The reply puts the soul into the store and
 * redraws from it. Pieces are read through mode_, so the same code serves both kinds of gear.
 */
#include "Scenes/Equipment/EquipCraft/EquipAddSoulLayer.h"

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Data/Items/CommonEquipmentSoul.h"
#include "Scenes/Common/Pages/Sheet.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Equipment/Equip/EquipListLayer.h"
#include "Scenes/Equipment/Gear/EquipTraining.h"
#include "Scenes/Equipment/Gear/GearTexts.h"
#include "Scenes/Equipment/Gear/GoodsInfoLayer.h"
#include "Scenes/Equipment/Gear/SlotBoard.h"

namespace {

constexpr int kSoulSlot = 1;  // the only slot for a soul

// The layer keeps only the address of the mode, so a mode passed to it must outlive the screen.
const Door equipSoulDoor{"EquipAddSoulLayer", [](const EquipToTrain& wish) {
                           return make<EquipAddSoulLayer>(wish.equipId,
                                                          wish.bestWorldCupStatus == 1 ? kBestWorldCupGear : kClubGear);
                         }};

void showSoulLine(TextView& line, const std::string& text, bool met) {
  line.setText(text);
  line.setColor(met ? colors::green : colors::white);
}

}  // namespace

bool EquipAddSoulLayer::init() {
  constexpr int kRule = 147;
  constexpr float kSlotWidth = 80;
  const LayoutHelp& frame = *LayoutHelp::getInstance();
  setUp("rl_bkg.jpg", "zbfu");
  add(CommonRulePop::button(kRule), Vec{560, frame.getOffsetBottom() + 32}, 2);
  root_ = addSheetWith(*this, "EquipAddSoulLayer.json", {width() / 2, top()}, {.foot = 84});
  Node& sheet = *root_->parent();
  addSection(1, "jiacheng");
  addSection(2, "jihuo");

  const auto card = make<EquipBigItem>();
  // The upper edge of the card lies 100 below the layout's top: with a top of 900 and a height of
  // 200, y is 700. The slot shares this y.
  const float y = frame.getMidLayoutTop() - card->height() / 2 - 100;
  card_ = sheet.add(card, 226, y);
  slot_ = sheet.add(make<EquipSmallItem>(), 480, y);
  slot_->setName("soul slot");
  // The small card is scaled to the slot's width; one 100 wide gets a scale of 0.8.
  slot_->setScale(kSlotWidth / slot_->width());
  slot_->onTap(this, &EquipAddSoulLayer::addEquipSoul);
  return true;
}

void EquipAddSoulLayer::addSection(int number, const char* titleKey) {
  auto* strip = root_->get<ImageView>(formatted("title_bg%d", number));
  strip->load("fs_tite_bg.png");
  root_->get<ImageView>(formatted("panelbg%d", number))->load("fs_item_bg2.png");
  auto* title = root_->addNode(make<BitmapLabel>(texts::title(titleKey), "title_font.fnt"), 10, strip->position().y, 2);
  title->setAnchor(0, 0.5f);
  title->setScale(0.65f);
}

void EquipAddSoulLayer::onEnter() {
  SubLayer::onEnter();
  // The soul may have been removed on its info screen, so the display is renewed at each return.
  updateEquipInfo();
}

const EquipmentInstanceVo* EquipAddSoulLayer::host() const { return mode_->store().pieces.at(hostId_); }

const EquipmentInstanceVo* EquipAddSoulLayer::soul() const { return mode_->store().soulOf(hostId_, kSoulSlot); }

void EquipAddSoulLayer::updateEquipInfo() {
  constexpr int kByStar = 1, kByLevel = 2;
  const EquipmentInstanceVo *shown = host(), *bound = soul();
  if (!shown) return;
  card_->setConfigData(itemOfPiece(*shown, mode_->store));
  // The slot is emptied first and filled again only if a soul is bound, so a removed soul does not
  // stay visible. The empty slot takes the host's category, which a soul must share.
  slot_->setConfigData({}, true);
  slot_->setEquipType(shown->getCategory());
  int bonus = 0;
  if (bound) {
    CommonEquipmentSoul& table = *CommonEquipmentSoul::getInstance();
    slot_->setConfigData(itemOfPiece(*bound, mode_->store), true);
    // The bonus is the sum of two table values, one for the soul's star and one for its level: 10
    // and 5 give 15. Without a soul it stays 0.
    bonus =
        table.getEquipSoulAddValue(kByStar, bound->getStar()) + table.getEquipSoulAddValue(kByLevel, bound->getLevel());
  }
  showSoulLine(*root_->get<TextView>("add_self"), texts::reinforce("equip_soul_add", bonus), bound != nullptr);
  showConditions(*shown, bound);
}

void EquipAddSoulLayer::showConditions(const EquipmentInstanceVo& host, const EquipmentInstanceVo* soul) {
  int number = 0;
  // Each table row fills the next line from "add1_1" on, so the layout needs as many lines as the
  // table has rows.
  for (auto [star, row] : CommonEquipmentSoul::getInstance()->actives()) {
    // A key in this range is the star the soul must reach. With other keys the soul must have the
    // same definition as the host.
    const bool byStar = star >= kFirstGrowingStar && star < CommonEquipmentSoul::kSameEquipment;
    // With a single slot this is 0 or 1. For star 6 and a count of 1, a soul with 7 stars meets
    // the condition and one with 5 does not.
    const int souls = soul && (byStar ? soul->getStar() >= star : soul->getEid() == host.getEid());
    // The second text holds a written backslash and n, which become a line break before the
    // numbers are filled in.
    const std::string text = byStar ? texts::reinforce("equip_soul_add_pro1", row.getCount(), star, row.getPiv())
                                    : formatted(replaceAll(texts::reinforce("equip_soul_add_pro2"), "\\n", "\n"),
                                                row.getCount(), row.getPiv());
    showSoulLine(*root_->get<TextView>(formatted("add1_%d", ++number)), text, souls >= row.getCount());
  }
}

void EquipAddSoulLayer::addEquipSoul() {
  if (!host()) return;
  LayerController& screens = *LayerController::getInstance();
  const Call<long long> chosen{this, &EquipAddSoulLayer::requestAddSoul};
  constexpr int kSpare = PlayerEquipListLayer::kOnlySpare;
  if (const EquipmentInstanceVo* bound = soul()) {
    const GoodsInfoLayer::Wish wish{.mode = mode_,
                                    .slot = bound->getCategory(),
                                    .training = mode_->ownPieces,
                                    .fromTag = kSpare,
                                    .replace = chosen};
    screens.pushSubLayer(make<GoodsInfoLayer>(*itemOfPiece(*bound, mode_->store), wish));
  } else if (mode_->ownPieces) {
    const auto list = make<EquipListLayer>();
    // The slot is empty in this branch, so the id 0 leaves every piece unticked.
    list->setEquipSoulId(0, host()->getCategory());
    list->chooseOne({this, &EquipAddSoulLayer::equipListCallback});
  } else if (const Ref<Layer> list =
                 mode_->picker({.slot = host()->getCategory(), .fromTag = kSpare, .chosen = chosen})) {
    // If the mode's picker gives no list, nothing opens.
    screens.pushSubLayer(list);
  }
}

void EquipAddSoulLayer::requestAddSoul(long long soulId) {
  // The host is tested first because its wearer is read for the request. The picked id is stored
  // only if the request was accepted, so a choice made during a pending request cannot replace the
  // soul that its reply will add.
  if (host() && request_.ask(this, &EquipAddSoulLayer::addSoulCb, &EquipmentModel::equipEquipAddSoul, hostId_, soulId,
                             host()->getPid(), kSoulSlot, !mode_->ownPieces))
    pickedId_ = soulId;
}

void EquipAddSoulLayer::addSoulCb() {
  // The store changes only once the reply is here, and before the redraw, which reads the soul
  // from it.
  mode_->store().putSoulOn(hostId_, kSoulSlot, pickedId_);
  updateEquipInfo();
}
