/*
 * Shows three lists of honour players: the preview of a pool, the wishes by kind of club, and the
 * choice of a player for a wish. The pops share the board and list of JackpotPop and fill a row
 * when the list calls back with its index. For a wish, DesirePop loads the wishes, a row's button
 * opens DesirePlayerListPop with the candidates, and the chosen id returns through choosePlayer(),
 * which sends it. The answer to that request goes through onDesires() as well, so the list shows
 * the new wish without a separate update.
 */
#include "Scenes/Cards/HonourRecruit/JackpotPops.h"

#include "Base/Texts.h"
#include "Data/Players/PlayerData.h"
#include "Scenes/Common/Cards/CardSmallItem.h"
#include "Scenes/Common/Cards/RowParts.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Team/UserData.h"
#include "engine/base/text.h"

namespace {

constexpr float kJackpotButtonsY = -365;

// Only the middle rectangle stretches in both directions and the corners keep their size, so one
// picture serves wells of different heights.
Ref<ImageView> stretchedPlate(const char* picture, const Rect& middle, Size size) {
  const auto plate = make<ImageView>(picture);
  plate->setNineSlice(middle);
  plate->setSize(size);
  return plate;
}

}  // namespace

// Creates rows_, so an init() must call this before it sets the row count or connects a button of
// the list.
void JackpotPop::setUpBoard(const Board& kind, const RowList::Fill& fill) {
  setUp({.board = ""});
  setBoard(stretchedPlate("awaed_pop1.png", {20, 20, 479, 665}, {545, 812}));
  board()->add(stretchedPlate("awaed_pop2.png", {20, 20, 437, 528}, {514, kind.wellHeight}), 0, kind.wellY);
  board()->add(stretchedPlate("awaed_popTitle.png", {20, 10, 483, 36}, {556, 56}), 0, 380);
  board()->add(make<Sprite>(kind.title), 0, 380);
  rows_ = addWidgets(*this)->add(make<RowList>(kind.rowLayout, fill), size().middle() + Vec{-255, -320});
  rows_->setSize(510, kind.listHeight);
}

void JackpotPop::addOkAt(float x, Tap tap) { addOk(tap, {x, kJackpotButtonsY}); }

void JackpotPop::addBackAt(float x) {
  addButton("sp_back_1.png", "sp_back_2.png", x, kJackpotButtonsY, {this, &Pop::close})->setName("cancel");
}

void JackpotPop::showHead(Widget& row, const PlayerInstanceVo* player) {
  CardSmallItem& head = headOf<CardSmallItem>(row);
  // Visibility is set both ways, so that a head hidden for null appears again when the same row
  // later gets a player.
  head.setVisible(player);
  if (!player) return;
  head.setConfigData(make<ConfigCardItem>(*player), false);
  head.setPositionEnabled(true);
}

YulanPop::YulanPop(const jackpot::Rows& rows, int pool)
    : players_(jackpot::preview(rows, pool, user().teamInfo.getIcon())) {}

bool YulanPop::init() {
  setUpBoard({.title = "hp_re_title5.png", .rowLayout = "yulanCell.json"}, {this, &YulanPop::showPlayer});
  rows_->setAcross(4);
  rows_->setCount(players_.size());
  addBackAt(0);
  return true;
}

void YulanPop::showPlayer(Widget& cell, size_t index) {
  showHead(cell, players_[index].get());
  cell.get<TextView>("name")->setText(players_[index]->getName());
}

bool DesirePop::init() {
  PlayerData::getInstance()->getAllGloryPlayers(templates_);
  // The well is lower than the default to make room for the heading at 310. It reaches from -32 -
  // 295 = -327 to -32 + 295 = 263, so its foot stays where the default has it, at about -327, and
  // its top drops from about 327.
  setUpBoard(
      {.title = "hp_re_title4.png", .rowLayout = "desireRow.json", .wellHeight = 590, .wellY = -32, .listHeight = 575},
      {this, &DesirePop::showDesire});
  rows_->onButton("wish", this, &DesirePop::addBtnCallback);
  board()->add(make<Sprite>("hp_re_tip.png"), -235, 310);
  addText(texts::card("hp_desire_title"), 18, -205, 310, 460, Align::Left)->setAnchor(0, 0.5f);
  addOkAt(0, {this, &Pop::close});
  return true;
}

// The wishes are asked for on each entry. Until the answer comes no row is counted, so
// showDesire() has nothing to look up.
void DesirePop::onEnter() {
  JackpotPop::onEnter();
  request_.ask(this, &DesirePop::onDesires, &HorPlayerRecruitModel::getDesireMainInfo);
}

void DesirePop::onDesires(HorPlayerRecruitModel& model) {
  desires_ = model.desireDic;
  // desireAt() adds 1 to the row index, so the keys must run from 1 without a gap: three wishes
  // fill rows 0 to 2 from keys 1 to 3.
  rows_->setCount(static_cast<size_t>(desires_.count()));
}

void DesirePop::showDesire(Widget& row, size_t index) {
  const HorRecruitDesireVo& desire = desireAt(index);
  row.get<TextView>("club")->setText(texts::card(formatted("hp_club_%d", desire.getClubType())));
  // An id that is not among the templates gives null, and showHead() then hides the head.
  showHead(row, templates_.at(desire.getAddPlayerId()));
}

void DesirePop::addBtnCallback(size_t index) {
  const HorRecruitDesireVo& desire = desireAt(index);
  const int wished = desire.getAddPlayerId();
  // The candidates come from players_, not from the wider templates_. A wished player who has left
  // the pools still shows in his row, but is not offered here.
  overScreen(this, make<DesirePlayerListPop>(
                       jackpot::candidates(players_, desire.getClubType(), user().teamInfo.getIcon(), wished), wished,
                       Call<int>(this, &DesirePop::choosePlayer)));
}

// The request needs the club and the id of the player's row in the pools, so a player without a
// row sends nothing.
void DesirePop::choosePlayer(int playerId) {
  if (const HorRecruiPlayerVo* row = jackpot_.at(playerId))
    request_.ask(this, &DesirePop::onDesires, &HorPlayerRecruitModel::chooseDesire, row->getPlayerClub(), row->getId());
}

bool DesirePlayerListPop::init() {
  setUpBoard({.title = "hp_re_title6.png", .rowLayout = "desirePlayerRow.json"},
             {this, &DesirePlayerListPop::showCandidate});
  rows_->onButton("box", this, &DesirePlayerListPop::tick);
  rows_->setCount(candidates_.size());
  addOkAt(-130, {this, &DesirePlayerListPop::okBtnCallback});
  addBackAt(130);
  return true;
}

void DesirePlayerListPop::showCandidate(Widget& row, size_t index) {
  const PlayerInstanceVo& player = *candidates_[index];
  showHead(row, &player);
  row.get<TextView>("name")->setText(player.getName());
  row.get<ImageView>("crest")->load(AuditUtil::getInstance()->getClubIcon(player.getClub(), "default002.png"));
  row.get("ticked")->setVisible(player.getPlayerId() == ticked_);
  showStars(row, "fc_star.png", player.getHonourStar(), 1, Sprite("fc_star.png").width() + 5);
}

// Keeps the player id instead of the row index. The whole list is refreshed, since the row ticked
// before must lose its tick too.
void DesirePlayerListPop::tick(size_t index) {
  ticked_ = candidates_[index]->getPlayerId();
  rows_->refresh();
}

// ticked_ starts as the wished player, so confirming without a tap passes on the present wish
// again. An id below 1 means that nobody is chosen: a tip appears and the pop stays open. The call
// goes out before close(), while the pop that owns it is still open.
void DesirePlayerListPop::okBtnCallback() {
  if (ticked_ < 1) return void(CommonTip::show(texts::card("hp_choose_null")));
  chosen_(ticked_);
  close();
}
