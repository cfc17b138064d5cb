/*
 * Offers untouched honour players in a grid, lets the user tick them and sells the ticked ones for
 * diamonds. gather() picks the cards, tapped() and selectAll() change the ticks, and redrawn()
 * brings the price up to date. A sale runs from askToSell() through the confirmation to
 * requestSell(), and onSell() then removes the sold cards from the user's data and rebuilds the
 * grid.
 */
#include "Scenes/Cards/HonourPlayer/HorPlayerSellListLayer.h"

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Data/Records/TeamRecords.h"
#include "Scenes/Cards/HonourGrowth/GrowthParts.h"
#include "Scenes/Cards/Reinforce/ReinforceTexts.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Pages/BarButton.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Team/UserData.h"

namespace {

// Used for the price label and the question; three ticked cards show 90. The request itself
// carries ids, not a price.
constexpr int kDiamondsEach = 30;

const Door horSellDoor{"HorPlayerSellListLayer", [](int) { return make<HorPlayerSellListLayer>(); }};

}  // namespace

bool HorPlayerSellListLayer::init() {
  using List = HorPlayerSellListLayer;
  setUp("ryqycs", 110);
  addBarButton(*this, GmControl::createTextButton("chushou", {this, &List::askToSell}), 320);
  addBarButton(*this, GmControl::createImageButton("btn_text_sx.png", {this, &List::shaixuanCallback}), 560);
  Node* strip =
      add(make<Sprite>("hp_floor_text.png"), Vec{320, LayoutHelp::getInstance()->getMidLayoutBottom() + 60}, 2);
  addText(*strip, texts::reinforce("hor_player_text2"), {312, 30}, {.anchor = 0.5f});
  // redrawn() writes to this label without a null check, so it has to exist before the first
  // redraw.
  price_ = strip->add(make<LabelCoin>(texts::reinforce("hor_player_text1", 0), 20.0f, Currency::Diamond));
  price_->setPosition(312 - price_->width() / 2, 70);
  ControlButton* all = strip->add(
      GmControl::createButton("hp_btn_yijianxuanze.png", "hp_btn_yijianxuanze2.png", {this, &List::selectAll}), 568,
      104);
  all->setName("select all");
  return true;
}

void HorPlayerSellListLayer::gather() {
  constexpr int kLastPlainGrade = 999;
  for (auto [id, player] : user().honourCardDic) {
    // A card without a record stays a candidate; a record with a hall status other than 0 rules it
    // out.
    const HonourPlayerVo* record = user().honourRecordDic.at(id);
    if (record && record->getHallStatus() != 0) continue;
    if (player.getFocusStatus() == 0 && player.getBindStatus() == 0 && player.getStar() == 1 &&
        player.getLevel() == 1 && player.getGradation() <= kLastPlainGrade)
      offer(player);
  }
}

std::vector<long long> HorPlayerSellListLayer::selected() const {
  std::vector<long long> ids;
  for (const Ref<ConfigCardItem>& entry : shown_)
    if (entry->getSelected()) ids.push_back(entry->playerVo.getId());
  return ids;
}

void HorPlayerSellListLayer::redrawn() {
  price_->setText(texts::reinforce("hor_player_text1", static_cast<int>(selected().size()) * kDiamondsEach));
}

void HorPlayerSellListLayer::tapped(ConfigCardItem& entry) {
  entry.setSelected(!entry.getSelected());
  redraw();
}

void HorPlayerSellListLayer::selectAll() {
  if (shown_.empty()) return reinforceTip("hor_player_text3");
  // Works as a toggle: with 2 of 5 ticked all five become ticked, and with 5 of 5 all ticks are
  // cleared.
  const bool select = selected().size() < shown_.size();
  for (const Ref<ConfigCardItem>& entry : shown_) entry->setSelected(select);
  redraw();
}

void HorPlayerSellListLayer::askToSell() {
  // Catches only an empty list; a list without ticks is caught by requestSell() after the
  // question.
  if (all_.empty()) return reinforceTip("hor_player_text4");
  const int count = static_cast<int>(selected().size());
  CsCommonPop::show("", texts::reinforce("hor_player_text5", count, count * kDiamondsEach),
                    {this, &HorPlayerSellListLayer::requestSell});
}

void HorPlayerSellListLayer::requestSell() {
  const std::vector<long long> ids = selected();
  if (ids.empty()) return reinforceTip("hor_player_text4");
  const std::string text = honourGrowth::joined(ids, "#");
  // The ids are kept only if ask() accepts the request, so a refused one leaves selling_ as it
  // was. onSell() has to run after this assignment, since it reads selling_.
  if (request_.ask(this, &HorPlayerSellListLayer::onSell, &HonourPlayerModel::honorPlayerSell, text)) selling_ = ids;
}

void HorPlayerSellListLayer::onSell() {
  // Goes by the ids that were sent, because the ticks can change while the answer is on its way.
  // Both dictionaries must lose them before rebuild(), which would otherwise find the cards again.
  for (const long long id : selling_) {
    user().honourCardDic.remove(id);
    user().honourRecordDic.remove(id);
  }
  filter_.reset();
  rebuild();
  showFirst();
}
