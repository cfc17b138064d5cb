/*
 * Shows a piece before and after a breakthrough, with its costs, and requests the breakthrough.
 * Entering the screen, choosing a piece and receiving the reply all lead to updateInfo(), which
 * redraws everything from bigCardId_. The material counts arrive separately through held_, which
 * calls updateCost() alone. The button checks level, materials and coins in that order before it
 * sends the request, and the reply updates the counts and the star before the redraw.
 */
#include "Scenes/Equipment/Equip/EquipTupoLayer.h"

#include <utility>

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Data/Names/Codes.h"
#include "Data/Names/Items.h"
#include "Data/Records/LevelCap.h"
#include "Scenes/Common/Effects/AnimateCommon.h"
#include "Scenes/Common/Goods/CostStrip.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pages/Sheet.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Scenes/Equipment/Equip/EquipGrowth.h"
#include "Scenes/Equipment/Equip/EquipListLayer.h"
#include "Scenes/Equipment/Gear/EquipTraining.h"
#include "Scenes/Equipment/Gear/GearTexts.h"
#include "Scenes/Equipment/Gear/SlotBoard.h"
#include "Util/Players/PlayerChanges.h"
#include "Util/Team/Squad.h"
#include "engine/ui/layout.h"

namespace {

const Door equipTupoDoor{"EquipTupoLayer", [](const EquipToTrain& wish) { return make<EquipTupoLayer>(wish.equipId); }};

// The two materials of a breakthrough. The table's costs are always counted in these, whatever items it names.
constexpr std::array kTupoItems{item::kEvolveStone, item::kTupo};

// The cap depends on the star, so a piece that has just gained a star is measured against a new
// cap.
bool isAtCap(const EquipmentInstanceVo& piece) { return piece.getLevel() == levelCap(piece.getStar()); }

// Fills the widget "before" or "after" for the given star. The attributes are in one line that begins at "x". Returns
// the x at which the line ends.
float fillTupoSide(Widget& side, const EquipmentInstanceVo& piece, int star, float x) {
  const auto [first, second] = grownAttributes(piece, star, piece.getLevel());
  // A missing attribute gives empty strings instead of fewer entries, so the labels "pro1" to
  // "pro4" are all rewritten and no text of an earlier piece remains.
  const std::string line[] = {first.name, first.exists ? formatted(" %d", first.value) : "",
                              second.exists ? texts::reinforce("equip_tupo_prop2", second.name) : "",
                              second.exists ? std::to_string(second.value) : ""};
  int number = 0;
  for (const std::string& text : line) {
    auto* label = side.get<TextView>(formatted("pro%d", ++number));
    label->setText(text);
    // Each label begins where the one before it ended, so the text must be set before the width is
    // read. From x = 100, widths of 40 and 30 put the next labels at 140 and 170.
    label->setPosition(x, label->position().y);
    x += label->width();
  }
  side.get<TextView>("pro5")->setText(std::to_string(levelCap(star)));
  // Above kMostPlainStars the count starts again with another picture: two stars beyond it show as
  // two images of "rl_star_4t.png".
  const bool high = star > kMostPlainStars;
  for (int i = 1; i <= kMostPlainStars; ++i) {
    auto* image = side.get<ImageView>(formatted("star%d", i));
    image->load(high ? "rl_star_4t.png" : "rl_star_1t.png");
    image->setVisible(i <= (high ? star - kMostPlainStars : star));
  }
  return x;
}

// The power of a player outside the lineup is updated only when he joins the lineup.
void refreshWearerInLineup(long long id) {
  for (auto [position, player] : clubSquad().lineup())
    if (player.getId() == id) return playerChanged(player);
}

}  // namespace

bool EquipTupoLayer::init() {
  constexpr int kRule = 123;
  const float barY = barButtonY();
  setUp("lp_bg.jpg", "zbtp");
  add(GmControl::createTextButton("zbtp", {this, &EquipTupoLayer::juexingBtnCallback}), Vec{320, barY}, 2)
      ->setName("break");
  add(CommonRulePop::button(kRule), Vec{560, barY}, 2);
  root_ = addSheetWith(*this, "EquipTupoLayer.json", {width() / 2, top()});
  root_->get<ImageView>("bg1")->load("lp_bg3.png");
  slot_ = root_->addNode(make<CardSlot<EquipBigItem>>(TapItem::Handler(this, &EquipTupoLayer::cardItemCb),
                                                      CardSlotLook{.sign = "", .figure = ""}),
                         320, 780, 2);
  // The strip supplies only the icons. The counts stand in "lab1" and "lab2", which updateCost()
  // fills.
  root_->addNode(make<CostStrip>(CostLook{.iconWidth = 88, .step = 274, .fontSize = 0}), 310, 220)
      ->setCosts({{kTupoItems[0], 0}, {kTupoItems[1], 0}});
  // Only this label is kept, because its amount changes with the piece. The other one follows the
  // balance by itself.
  needCoins_ = addCoins("needed coins", {124, 83});
  followBalance(*addCoins("coins", {460, 83}), Currency::Coin);
  return true;
}

LabelCoin* EquipTupoLayer::addCoins(const char* name, Vec place) {
  auto* label = root_->addNode(make<LabelCoin>("", 18.0f, Currency::Coin), place.x, place.y);
  label->setColor(colors::green);
  label->setName(name);
  return label;
}

void EquipTupoLayer::onEnter() {
  SubLayer::onEnter();
  // updateInfo() does not wait for the counts; updateCost() is handed over to draw them when they
  // are known.
  held_.ask({kTupoItems[0], kTupoItems[1]}, {this, &EquipTupoLayer::updateCost});
  updateInfo();
}

// The piece is looked up by id at each use and no pointer is kept, because the piece may disappear
// from the user's data. Callers must expect null.
EquipmentInstanceVo* EquipTupoLayer::piece() const { return user().equipmentDic.at(bigCardId_); }

void EquipTupoLayer::updateInfo() {
  const EquipmentInstanceVo* shown = piece();
  root_->get("before")->setVisible(shown != nullptr);
  // The right side starts hidden, and updateTupo() shows it only if a breakthrough is possible.
  root_->get("after")->setVisible(false);
  // This comes before the early return so that the costs of an earlier piece do not remain when
  // there is none.
  updateCost();
  if (!shown) return slot_->clear();
  slot_->show(itemOfPiece(*shown));
  updateTupo(*shown);
}

void EquipTupoLayer::updateTupo(const EquipmentInstanceVo& piece) {
  constexpr float kGap = 16;
  Widget &before = *root_->get("before"), &after = *root_->get("after");
  const int star = piece.getStar();
  const float end = fillTupoSide(before, piece, star, before.get("pro1")->position().x);
  // Below kMostPlainStars, at the last star or below the level cap there is no result to preview,
  // so only the left side is filled.
  if (star < kMostPlainStars || star >= kLastStar || !isAtCap(piece)) return;
  after.setVisible(true);
  Widget* arrow = after.get("img_arrow2");
  // The arrow follows the end of the left line, whose length varies. If that line ends at 200, the
  // arrow stands at 216, and with a width of 40 the right line begins at 272.
  arrow->setPosition(end + kGap, arrow->position().y);
  fillTupoSide(after, piece, star + 1, arrow->position().x + arrow->width() + kGap);
}

void EquipTupoLayer::updateCost() {
  const EquipmentInstanceVo* shown = piece();
  const BreakThroughCost cost = shown ? breakThroughCost(*shown) : BreakThroughCost();
  // At the last star there is nothing left to pay for, so the text has one number instead of two.
  const bool last = shown && shown->getStar() == kLastStar;
  needCoins_->setText(std::to_string(cost.coins));
  for (size_t i = 0; i < kTupoItems.size(); ++i)
    showCount(*root_->get<TextView>(formatted("lab%d", static_cast<int>(i) + 1)), held_[kTupoItems[i]], cost.items[i],
              {.countText = last ? "%d" : "%d/%s"});
}

void EquipTupoLayer::cardItemCb() {
  const auto list = make<EquipListLayer>();
  list->setEquipId(EquipListLayer::kBreakThrough, bigCardId_);
  list->chooseOne({this, &EquipTupoLayer::bigCardBgClickCb});
}

void EquipTupoLayer::bigCardBgClickCb(const Ref<ConfigEquipItem>& item) {
  bigCardId_ = item->equipVo.getId();
  updateInfo();
}

void EquipTupoLayer::juexingBtnCallback() {
  const EquipmentInstanceVo* shown = piece();
  // While a reply is pending, another tap is ignored, so one breakthrough is not requested twice.
  if (!shown || request_.waiting()) return;
  if (!isAtCap(*shown)) return void(CommonTip::show(texts::reinforce("equip_tupo_tip2")));
  const BreakThroughCost cost = breakThroughCost(*shown);
  for (size_t i = 0; i < kTupoItems.size(); ++i)
    if (held_[kTupoItems[i]] < cost.items[i]) return void(CommonTip::show(texts::reinforce("equip_tupo_tip1")));
  if (!affordsCoins(cost.coins, OutOfMoneyPop::Training)) return;
  // The player can choose another piece before the reply, so awakeCb() goes by this id.
  requestedId_ = bigCardId_;
  request_.ask(this, &EquipTupoLayer::awakeCb, &EquipmentModel::equipTupo, requestedId_);
}

void EquipTupoLayer::awakeCb(EquipmentModel& model) {
  // The remaining counts are taken from the reply, not computed from the cost.
  held_.set(kTupoItems[0], model.getPropNum1());
  held_.set(kTupoItems[1], model.getPropNum2());
  if (EquipmentInstanceVo* raised = user().equipmentDic.at(requestedId_)) {
    // The star is raised first, so that the wearer's update and the redraw below work with the new
    // value.
    raised->setStar(raised->getStar() + 1);
    if (raised->getPid() > 0) refreshWearerInLineup(raised->getPid());
    soulHasGrown(*raised);
  }
  // If the new star has a higher cap, the right side now stays hidden until the piece has been
  // levelled up again.
  updateInfo();
  AnimateCommon::show({"skillBreak_tu.png", "skillBreak_po.png", "skillBreak_cheng.png", "skillBreak_gong.png"});
}
