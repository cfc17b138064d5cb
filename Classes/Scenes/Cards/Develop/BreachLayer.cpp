/*
 * Compares a player with himself after his next breakthrough stage and asks the server to take him
 * there. The stages are loaded once in init. Everything shown is then worked out again from
 * cardId_ by initViewByPlayerId, which runs on each entry and after each success. Choosing another
 * player only stores his id, so he appears when the screen is entered again. Counts of the
 * materials come later than the rest and are filled in by showCounts.
 */
#include "Scenes/Cards/Develop/BreachLayer.h"

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Data/Names/Goods.h"
#include "Data/Names/Tabs.h"
#include "Model/Cards/Develop/BreachPreview.h"
#include "Scenes/Cards/Decompose/DecomposeLayer.h"
#include "Scenes/Cards/Develop/BreachView.h"
#include "Scenes/Cards/Develop/DevelopParts.h"
#include "Scenes/Cards/Reinforce/ReinforceListLayer.h"
#include "Scenes/Common/Effects/AnimateCommon.h"
#include "Scenes/Common/Goods/GoodsIcon.h"
#include "Scenes/Common/Goods/GoodsInfo.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Util/Players/PlayerChanges.h"
#include "Util/Players/PlayerUtil.h"

namespace {

// A null player gets the ordinary title, so the caller may pass the result of a lookup unchecked.
const char* breachTitle(const PlayerInstanceVo* player) {
  constexpr int kKings[] = {10007938, 10008856, 10007915};
  return player && std::ranges::count(kKings, player->getPlayerId()) ? "qwcq" : "cqnx";
}

}  // namespace

bool BreachLayer::init() {
  const float top = develop::screenTop();
  setUp("rl_bkg.jpg", breachTitle(user().playerDic.at(cardId_)));
  Widget& sheet = *addSheet(*this, 1010);
  slot_ = sheet.add(make<develop::Slot>(TapItem::Handler(this, &BreachLayer::bigCardCallback)), 145, top - 258);
  attributes_ = develop::addLayoutTo(sheet, "breachAttributes.json", {454, top - 258});
  board_ = develop::addLayoutTo(sheet, "breachBoard.json", {320, top - 730});
  // The rows belong to the board and stay for the life of the screen; only the icons and counts in
  // them are replaced. Both "get" buttons share one callback, which finds out by itself whose
  // button was tapped.
  for (size_t i = 0; i < materials_.size(); ++i) {
    materials_[i].row = board_->get(formatted("material%d", i));
    materials_[i].row->get("get")->onTap(this, &BreachLayer::getBtnCallback);
  }
  constexpr int kRule = 126;
  add(CommonRulePop::button(kRule), Vec{560, barButtonY()}, 2);
  button_ = add(GmControl::createTextButton("tupo", {this, &BreachLayer::tuPoBtnCallback}), 320, barButtonY());
  // Stays disabled until initViewByPlayerId has found a next stage.
  button_->setEnabled(false);
  // Filled only here. The row pointers that getBreachData hands out point into this dictionary, so
  // it must not be changed while one of them is in use.
  CommonBreachInfo::getInstance()->getAllBreachInfo(stages_);
  return true;
}

void BreachLayer::onEnter() {
  SubLayer::onEnter();
  initViewByPlayerId();
}

// Scans all stages of all players. Returns null if there is no such stage, which is how the
// callers notice that a player has passed his last one; if rows were doubled, the last one would
// win.
const BreachLevelInfoVo* BreachLayer::getBreachData(int stage, int playerId) const {
  const BreachLevelInfoVo* last = nullptr;
  for (auto [id, row] : stages_)
    if (row.getStage() == stage && row.getPlayerId() == playerId) last = &row;
  return last;
}

// ---- what is shown

void BreachLayer::initViewByPlayerId() {
  PlayerInstanceVo* player = user().playerDic.at(cardId_);
  if (!player) return;
  const BreachLevelInfoVo* next = getBreachData(player->getBreachLevel() + 1, player->getPlayerId());
  // After the last stage the costs of the present one are shown instead. With stages 1 to 3, a
  // player at level 2 gets stage 3 as "next"; at level 3 the search for stage 4 fails, "next" is
  // null and stage 3 only supplies the materials.
  const BreachLevelInfoVo* stage = next ? next : getBreachData(player->getBreachLevel(), player->getPlayerId());
  if (!stage) return;
  // The relations must exist before the copy below is made: the boards compare the relations of
  // both players by id and would find nothing to compare.
  if (player->relationDic.count() == 0) PlayerUtil::getInstance()->getPlayerRelation(player->getPlayerId(), *player);
  user().calcPlayerZhanli(*player, true);
  // The stage is applied to a copy, so the real player keeps his values until the server has
  // agreed.
  PlayerInstanceVo preview = *player;
  if (next) breach::applyStage(next->getCounterStr(), preview);
  develop::showCard(*slot_, player);
  breach::showAttributes(*attributes_, *player, next ? &preview : nullptr);
  breach::showChanges(*board_, *player, next ? &preview : nullptr);
  updatePropView(stage->getPropStr());
  // "next" is a pointer: the button works only if there is a stage to go to.
  button_->setEnabled(next);
}

// Each entry must hold exactly two numbers, the item and the amount. Entries {1134, 20} and {1148,
// 5} fill both rows; if the second is missing or has another length, its row gets an empty Cost
// and is hidden. Entries after the second are ignored.
void BreachLayer::updatePropView(const std::string& costs) {
  const auto entries = Util::numbers(costs, "#", "-");
  std::vector<int> items;
  for (size_t i = 0; i < materials_.size(); ++i) {
    const bool named = i < entries.size() && entries[i].size() == 2;
    showMaterial(materials_[i], named ? Cost{entries[i][0], entries[i][1]} : Cost{});
    if (named) items.push_back(entries[i][0]);
  }
  // Counts from the player shown before are dropped first. The labels are then filled at once and
  // again when the answer arrives, so the screen need not wait for it.
  held_.forget();
  showCounts();
  held_.ask(items, {this, &BreachLayer::showCounts});
}

void BreachLayer::showMaterial(Material& material, Cost cost) {
  // The old icon has to go before the next line, which resets the pointers to it and to its count
  // label. The label is a child of the icon and goes with it, so keeping either pointer would
  // leave it dangling. Only the row is carried over.
  if (material.icon) material.icon->remove();
  material = {cost, material.row};
  material.row->setVisible(cost.item > 0);
  if (cost.item <= 0) return;
  const GoodsVo goods(goods::kItem, cost.item);
  material.row->get<TextView>("name")->setText(goodsName(goods));
  material.row->get<TextView>("source")->setText(texts::reinforce(formatted("breach_source_%d", cost.item)));
  material.icon = material.row->add(goodsIcon(goods, {.tells = true}), -205, 0);
  // Without an icon "count" stays null, and showCounts passes over this material.
  if (!material.icon) return;
  material.count = material.icon->add(make<Label>("", 24.0f), material.icon->width() / 2, -20);
  material.count->setName(formatted("cost %d", cost.item));
}

void BreachLayer::showCounts() {
  for (const Material& material : materials_)
    if (material.count) showCount(*material.count, held_[material.cost.item], material.cost.need);
}

// ---- taps

void BreachLayer::bigCardCallback() {
  // Keeps the highest stage of each player, whatever the order of the rows: from stages 1, 3 and 2
  // the 3 remains. The list thus gets one row per player.
  Dictionary<BreachLevelInfoVo> highest;  // by player id
  for (auto [id, stage] : stages_)
    if (const BreachLevelInfoVo* kept = highest.at(stage.getPlayerId()); !kept || stage.getStage() > kept->getStage())
      highest.set(stage.getPlayerId(), Ref(&stage));
  std::vector<Ref<BreachLevelInfoVo>> lastStages;
  for (auto [id, stage] : highest) lastStages.emplace_back(&stage);
  const auto list = make<ReinforceListLayer>();
  list->setBreachCardList(lastStages, cardId_);
  list->chooseOne({this, &BreachLayer::chooseCallback});
}

void BreachLayer::getBtnCallback(Widget* button) {
  constexpr int kFromStarMall = 1134, kFromVipStore = 1148;
  // A button that is not inside the first row must belong to the second. Item 0, a row without
  // material, matches none of the branches below and does nothing.
  const int item = materials_[button->isBelow(materials_[0].row) ? 0 : 1].cost.item;
  if (item == kFromStarMall)
    openScreen("StarMallStoreLayer");
  else if (item == kFromVipStore)
    goToTab(tab::kVip);
  else if (item > 0)
    LayerController::getInstance()->pushSubLayer(make<DecomposeLayer>(DecomposeLayer::kPlayers, cardId_));
}

// Only counts that are known are checked here; the server checks the others.
void BreachLayer::tuPoBtnCallback() {
  for (const Material& material : materials_)
    if (const auto [item, need] = material.cost; held_.knows(item) && held_[item] < need)
      return develop::toast("no_enought_prop_break");
  if (request_.waiting()) return;
  // The response belongs to this player, even if cardId_ has changed by the time it arrives.
  requestedId_ = cardId_;
  request_.ask(this, &BreachLayer::onBreachPlayerCb, &ReinforceModel::breachPlayer, requestedId_);
}

void BreachLayer::onBreachPlayerCb() {
  if (PlayerInstanceVo* player = user().playerDic.at(requestedId_)) {
    // The callback gets no model, so the level is raised here by one, and the values of the stage
    // just reached are applied: from level 1 the row of stage 2 is used. The change is announced
    // only after both, so that listeners see the finished player.
    player->setBreachLevel(player->getBreachLevel() + 1);
    if (const BreachLevelInfoVo* stage = getBreachData(player->getBreachLevel(), player->getPlayerId()))
      breach::applyStage(stage->getCounterStr(), *player);
    playerChanged(*player, Announce::InLineup);
  }
  // Draws the player of cardId_, who may differ from the one just changed. It also asks for the
  // material counts again, as the old ones no longer hold.
  initViewByPlayerId();
  AnimateCommon::show({"skillBreak_tu.png", "skillBreak_po.png", "promote_cheng.png", "promote_gong.png"});
}
