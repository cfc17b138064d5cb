/*
 * Shows one list in two states: the items with their counts, or the players who can get the chosen
 * item. Entering the pop asks for the counts, and the answer builds the first rows. A tap stores
 * the item in chosen_, which the player list, the request and the handling of its answer all read
 * later. Counts are then adjusted locally instead of being asked for again, and the visible list
 * is rebuilt.
 */
#include "Scenes/Squads/Lineup/TrainPop.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Data/Names/Codes.h"
#include "Data/Names/Goods.h"
#include "Scenes/Common/Cards/CardSmallItem.h"
#include "Scenes/Common/Goods/GoodsIcon.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Pops/AwardFrame.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/TiliAllPop.h"
#include "Util/Clock/Moments.h"
#include "Util/Players/PlayerUtil.h"
#include "Util/Team/Squad.h"
#include "Util/Team/UserData.h"
#include "engine/ui/scroll.h"

TrainPop* TrainPop::show(int neededDrinks, Node* screen, const Call<>& drink) {
  auto pop = make<TrainPop>();
  // Both values are stored before the pop goes over the screen, because a tap on the drink passes
  // them on.
  pop->needed_ = neededDrinks;
  pop->drink_ = drink;
  return Pop::overScreen(screen, pop);
}

bool TrainPop::init() {
  if (!setUp({.board = ""})) return false;
  root_ = addLayout("TeensTutor.json");
  list_ = dressAwardFrame(*this, *root_);
  root_->get<Button>("closeBtn")->onTap(this, &TrainPop::closeBtnCallback);
  return true;
}

void TrainPop::onEnter() {
  Pop::onEnter();
  observe("updatePuTaoNum", &TrainPop::updatePuTaoNum);
  // The ids are those of Item. A new item has to be added here, to the enum and to the rows in
  // initPropListView.
  count_.ask(this, &TrainPop::onGetPropety, &PropertyModel::getSomePropertyNum, "1120-1121-1122-1123-742");
}

void TrainPop::onGetPropety(PropertyModel& model) {
  // Each count sits in a box so that changeCount can alter it in place.
  for (auto [item, counted] : model.propNumDic) counts_.set(item, make<Box<int>>(counted.getPropNum()));
  initPropListView();
}

int TrainPop::countOf(int item) const { return numberIn(counts_.at(item)); }

void TrainPop::changeCount(int item, int by) {
  // An item that the answer didn't contain has no box and stays as it is.
  if (Box<int>* count = counts_.at(item)) count->value += by;
}

Panel* TrainPop::addRow(int tag) {
  Panel* row = list_->append(make<Panel>(512.0f, 140.0f));
  // The tag carries the item to chooseBtnCallback, and addPlayer uses it to find this button
  // again.
  auto* button = row->add(make<Button>("t_use_btn_1t.png", "t_use_btn_2t.png"), Vec{445, 65}, 0, tag);
  button->setName("use");
  button->onTap(this, &TrainPop::chooseBtnCallback);
  row->add(make<ImageView>("t_cell_line.png"), 256, 0);
  return row;
}

void TrainPop::addDays(Panel& row, const std::string& end, Vec place) {
  // No label appears when checkTimeStatus returns true for the end time.
  if (Util::checkTimeStatus(end)) return;
  row.add(make<TextView>(texts::reinforce("card_dayCount", Util::getDayCount(end)), 20.0f, colors::green), place);
}

void TrainPop::initPropListView() {
  // The flag is set and its old value tested in one step. The list scrolls to the top only when it
  // comes from the players, not when a used card merely refreshes it.
  if (std::exchange(showsPlayers_, false)) list_->scrollToTop();
  root_->get<ImageView>("sp")->load("train_Title.png");
  list_->removeAll();
  for (const int item : {PlayerCondition, TeamCondition, PlayerStamina, TeamStamina, Drink}) addProp(item);
}

void TrainPop::addProp(int item) {
  Panel* row = addRow(item);
  if (const Ref<TapItem> icon = goodsIcon(GoodsVo(goods::kItem, item, countOf(item)), {.counts = true})) {
    icon->setScale(90 / icon->width());
    row->addNode(icon, 82, 64);
  }
  PropertyVo about;
  Property::getInstance()->getPropertyByType(item, about);
  addText<TextView>(*row, about.getName(), {148, 84}, {.size = 22, .color = {255, 127, 0}});
  addText<TextView>(*row, item == Drink ? texts::reinforce("train_pop_putaotang") : about.getDesc(), {148, 35},
                    {.size = 18})
      ->setArea({230, 60});
  if (item == TeamCondition) addDays(*row, user().getTeamStatusCardTime(), {320, 84});
  if (item == TeamStamina) addDays(*row, user().getTeamTiliCardTime(), {320, 84});
}

void TrainPop::initPlayerListView() {
  // The same test the other way round: the jump to the top happens on the change from items to
  // players, not after each card used.
  if (!std::exchange(showsPlayers_, true)) list_->scrollToTop();
  root_->get<ImageView>("sp")->load("play_Title.png");
  list_->removeAll();
  const bool forStamina = chosen_ == PlayerStamina;
  std::vector<Ref<ConfigCardItem>> players, sorted;
  for (auto [position, player] : clubSquad().lineup()) {
    // Only the positions 1 to 11 are listed.
    if (position < 1 || position > 11) continue;
    auto item = make<ConfigCardItem>(player);
    // Sorted upwards, this puts the lowest stamina first and, among equals, the higher getZonghe.
    // With stamina 50, a player with 800 scores 499999999200 and one with 700 scores 499999999300,
    // so the first leads. The factor is far above 9999, so the second value can't outweigh a point
    // of stamina, and its LL suffix keeps the product from overflowing an int.
    item->setScore(forStamina ? player.getTili() * 10000000000LL - std::min(player.getZonghe(), 9999)
                              : PlayerUtil::getTalkPlayerScore(false, player.getPosition(), player.getZhuangTai(),
                                                               player.getHonourStaus(), player.getStar(),
                                                               player.getLevel(), player.getPlayerId()));
    players.push_back(item);
  }
  // The stamina score is best when low, the condition score when high, hence the two directions.
  if (forStamina)
    PlayerUtil::sortByScoreAsc(players, sorted);
  else
    PlayerUtil::sortByScoreDesc(players, sorted);
  for (const Ref<ConfigCardItem>& item : sorted) addPlayer(item);
}

void TrainPop::addPlayer(const Ref<ConfigCardItem>& item) {
  const PlayerInstanceVo& player = item->playerVo;
  const UserData& club = user();
  const bool forStamina = chosen_ == PlayerStamina;
  Panel* row = addRow(chosen_);
  // Attaches the player to the button of the row, where chooseBtnCallback finds him. The tag can't
  // tell players apart, as it is the same in each row.
  row->widgetByTag(chosen_)->setUserObject(item);
  auto head = make<CardSmallItem>();
  head->setConfigData(item);
  head->setScale(90 / head->width());
  row->addNode(head, 82, 66);
  addText<TextView>(*row, player.getName(), {145, 95}, {.size = 24});
  if (forStamina) {
    const TextView* caption = addText<TextView>(*row, texts::reinforce("train_pop_tili"), {145, 65});
    addText<TextView>(*row, formatted("%d/%d", player.getTili(), 100), {145 + caption->width(), 65},
                      {.color = colors::green});
    row->add(make<ImageView>("t_qinmi1.png"), 255, 30);
    row->add(make<LoadingBar>("t_qinmi2.png"), 255, 30)->setPercent(static_cast<float>(player.getTili()));
  } else {
    const TextView* caption = addText<TextView>(*row, texts::reinforce("train_pop_status"), {145, 55});
    // Pictures are used for the values 1 to 6 only; for others the caption stands alone.
    if (player.getZhuangTai() >= 1 && player.getZhuangTai() <= 6)
      row->add(make<ImageView>(formatted("zti_%d.png", player.getZhuangTai())), 165 + caption->width(), 55);
  }
  // Both dictionaries go by player id and hold the end of a running card. Without an entry the row
  // shows no days.
  const auto& ends = forStamina ? club.playerTiliCardDic : club.playerStatusCardDic;
  if (const Box<std::string>* end = ends.at(player.getId())) addDays(*row, end->value, {380, 100});
}

void TrainPop::chooseBtnCallback(Widget* button) {
  // While players are shown, the item is already in chosen_ and the button supplies the player.
  if (showsPlayers_) {
    if (const auto* item = as<ConfigCardItem>(button->userObject())) useCard(item->playerVo.getId());
    return;
  }
  // The choice must not change while a request is under way, because onUsed takes the card off the
  // count of chosen_.
  if (use_.waiting()) return;
  chosen_ = button->tag();
  if (chosen_ == PlayerCondition || chosen_ == PlayerStamina) return initPlayerListView();
  // Team cards need no player and are used at once.
  if (chosen_ != Drink) return useCard(0);
  // When nothing needs refilling, a tip replaces the question about drinks.
  if (needed_ < 1)
    CommonTip::show(texts::reinforce("noNeedTili"));
  else
    TiliAllPop::show(needed_, drink_);
}

void TrainPop::useCard(long long playerId) {
  if (use_.waiting()) return;
  // The count is checked here for personal and team cards alike, so no request leaves without a
  // card in stock.
  if (countOf(chosen_) < 1) {
    CommonTip::show(texts::reinforce("train_pop_not_enough"));
  } else if (playerId) {
    use_.send(this, &TrainPop::onUsed, &LineupListModel::usePersonalCard, chosen_, playerId);
  } else {
    use_.send(this, &TrainPop::onUsed, &LineupListModel::useTeamCard, chosen_);
  }
}

void TrainPop::onUsed(LineupListModel& model) {
  if (model.getCode() == code::kSuccess) {
    // A success takes one card off the local count before the rows are rebuilt, so that they show
    // the new number. A failure leaves the counts and the list alone and shows the model's
    // message.
    changeCount(chosen_, -1);
    showsPlayers_ ? initPlayerListView() : initPropListView();
  }
  CommonTip::show(model.getCode() == code::kSuccess ? texts::reinforce("useCardOk") : model.getMsg());
}

void TrainPop::updatePuTaoNum() {
  // Before the first tap chosen_ is 0, which is no item, so the event is ignored.
  if (!counts_.has(chosen_)) return;
  // With 12 drinks and 5 needed, 7 remain. Setting needed_ to 0 afterwards makes the next tap on
  // the drink show the tip that none is needed.
  changeCount(chosen_, -needed_);
  needed_ = 0;
  initPropListView();
  CommonTip::show(texts::reinforce("useCardOk"));
}

void TrainPop::closeBtnCallback() {
  // From the players the button leads back to the items; only there does it close the pop.
  if (showsPlayers_)
    initPropListView();
  else
    close();
}
