/*
 * Lets the user choose spare players, previews what they would give back, and has the server
 * decompose them. The choice comes from the list, or from candidates() by one key, and each change
 * of it recomputes the preview. decomposeCallback() asks for confirmation if needed,
 * requestDecompose() freezes the choice in sent_, and onDecomposeCb() applies the result to the
 * club's data. The held counts live in teamInfo, except for the grade items in gradeItems_, and
 * showHeld() displays them all.
 */
#include "Scenes/Cards/Decompose/DecomposePanel.h"

#include "Base/Texts.h"
#include "Data/Names/Codes.h"
#include "Data/Names/Currency.h"
#include "Data/Names/Items.h"
#include "Scenes/Cards/Decompose/DecomposePop.h"
#include "Scenes/Cards/Reinforce/PlayerUse.h"
#include "Scenes/Cards/Reinforce/ReinforceListLayer.h"
#include "Scenes/Common/Cards/CardSmallItem.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Util/Helpers/JoinIds.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Players/PlayerChanges.h"
#include "Util/Players/PlayerScores.h"
#include "Util/Team/UserData.h"
#include "engine/ui/table.h"

namespace {

// The order here is the order on screen, filled row by row from the top left.
constexpr int kPlayerRefunds[] = {item::kGem,
                                  item::kCoin,
                                  item::kPromotion,
                                  item::kPotential,
                                  item::kRiseGem,
                                  item::kSkillNotes,
                                  item::kSeniorSkillNotes,
                                  item::kRemouldBasic,
                                  item::kRemouldMiddle,
                                  item::kRemouldSenior,
                                  item::kRemouldDrawing,
                                  item::kAwakening,
                                  1128,  // 1128 to 1131 are the materials of breakthroughs
                                  1129,
                                  1130,
                                  1131,
                                  item::kSuperDevelop};
constexpr int kLeastPlayerStars = 4, kMostPlayerStars = 8, kValuablePlayerStars = 5;

using Players = std::vector<const PlayerInstanceVo*>;

// Ids no longer in playerDic are skipped, so the result can be shorter than the choice or empty.
// The pointers lead to the stored players and must be used before those are removed.
Players ownedPlayers(const SlotsPanel::Ids& ids) {
  Players players;
  for (const long long id : ids)
    if (const PlayerInstanceVo* player = user().playerDic.at(id)) players.push_back(player);
  return players;
}

// Every condition must hold: 4 to 8 stars, and none of the states tested below. A player with 3 or
// 9 stars is never a candidate, however idle he is.
bool isSpare(const PlayerInstanceVo& player) {
  return player.getStar() >= kLeastPlayerStars && player.getStar() <= kMostPlayerStars && player.getSex() == 0 &&
         player.getRecruit() != 1 && player.getHonourStaus() <= 0 && player.getOutStatus() == 0 && !isBusy(player) &&
         isEdible(player);
}

}  // namespace

bool DecomposePanel::init() {
  const LayoutHelp& layout = *LayoutHelp::getInstance();
  const float top = layout.getMidLayoutTop() - 65;
  const auto button = GmControl::createTextButton("jieyue", {this, &DecomposePanel::decomposeCallback});
  setUp(*add(button, Vec{320, layout.getOffsetBottom() + 32}, 1), {texts::reinforce, "decompose"});
  sheet_->add(make<Sprite>("re_panel.png"), Vec{320, top - 400}, -1)->setAnchor(0.5f, 1);
  sheet_->add(make<Sprite>("panel114.png"), 320, top - 490);
  addHeldCounts(top - 400);
  sheet_->add(make<Sprite>("rc_title.png"), 320, top - 610);
  addRefunds({0, top - 835});
  return true;
}

void DecomposePanel::addHeldCounts(float top) {
  const TeamInfoVo& team = user().teamInfo;
  gems_ = sheet_->add(make<HeldLabel>(Currency::Gem, "gems", team.getGem()), 160, top - 40);
  coins_ = sheet_->add(make<HeldLabel>(Currency::Coin, "coins", team.getCoin()), 470, top - 40);
  grade_ = sheet_->add(make<HeldLabel>(Currency::Promotion, "grade items"), 160, top - 86);
  potential_ =
      sheet_->add(make<HeldLabel>(Currency::Potential, "potential items", team.getQianliProp()), 483, top - 84);
  riseGems_ = sheet_->add(make<HeldLabel>(Currency::RiseGem, "rise gems", team.getRiseGem()), 160, top - 131);
}

void DecomposePanel::addRefunds(Vec place) {
  // The division rounds up so that a partly filled last row gets its space: 17 items in 5 columns
  // give (17 + 4) / 5 = 4 rows, and a grid 360 high.
  constexpr int kColumns = 5, kRows = (std::ssize(kPlayerRefunds) + kColumns - 1) / kColumns;
  constexpr Size kView{640, 210}, kCell{120, 90};
  const auto grid = make<RefundIcons>();
  grid->setSize(kView.width, kRows * kCell.height);
  for (int i = 0; const int item : kPlayerRefunds) {
    const auto column = static_cast<float>(i % kColumns), row = static_cast<float>(i / kColumns);
    // Rows count downwards while y grows upwards. Item 7 is in column 2 of row 1, so it lands at x
    // = 80 + 240 = 320 and y = 360 - 135 = 225.
    grid->addItem(item, {80 + column * kCell.width, grid->height() - (row + 0.5f) * kCell.height}, 0.8f, 22);
    ++i;
  }
  refunds_ = grid.get();
  auto* view = sheet_->add(make<OffsetScroll>(kView, grid), place);
  view->setDirection(ScrollDirection::Vertical);
  // The grid is taller than the view, so it is moved down by the difference, 210 - 360 = -150, to
  // begin with the top row in sight.
  view->setOffset({0, kView.height - grid->height()});
}

void DecomposePanel::onEnter() {
  SlotsPanel::onEnter();
  coins_->show(user().teamInfo.getCoin());
  held_.ask({item::kGem, item::kPotential, item::kRiseGem}, {this, &DecomposePanel::onCounts});
  // A count of 0 is also what an unloaded one looks like, so it is asked for again on each entry;
  // a positive count is reused until its stamp is old.
  if (gradeItems_ <= 0 || gradeLoadedState_.isOld()) askGradeItems();
}

// ---- the club's counts

void DecomposePanel::onCounts() {
  // Stored in teamInfo first, because showHeld() reads these three counts from there and not from
  // held_.
  user().teamInfo.setGem(held_[item::kGem]);
  user().teamInfo.setQianliProp(held_[item::kPotential]);
  user().teamInfo.setRiseGem(held_[item::kRiseGem]);
  showHeld();
}

void DecomposePanel::askGradeItems() {
  gradeCount_.ask(this, &DecomposePanel::onGradeItems, &PropertyModel::getPropertyNum, item::kPromotion);
}

void DecomposePanel::onGradeItems(PropertyModel& model) {
  gradeItems_ = model.getPropNum();
  gradeLoadedState_.note();
  showHeld();
}

void DecomposePanel::showHeld() {
  const TeamInfoVo& team = user().teamInfo;
  coins_->countTo(team.getCoin());
  gems_->countTo(team.getGem());
  potential_->countTo(team.getQianliProp());
  grade_->countTo(gradeItems_);
  riseGems_->countTo(team.getRiseGem());
}

// ---- the choice

Ref<TapItem> DecomposePanel::makeSlot() { return make<CardSmallItem>(); }

// An id without a player clears the slot, and the returned pointer, converted to bool, reports
// whether the slot was filled.
bool DecomposePanel::showInSlot(TapItem& slot, long long id) {
  const PlayerInstanceVo* player = user().playerDic.at(id);
  static_cast<CardSmallItem&>(slot).setConfigData(player ? make<ConfigCardItem>(*player) : nullptr);
  return player;
}

void DecomposePanel::openList() {
  const auto list = make<ReinforceListLayer>();
  list->setDecomposeCradList(chosen(), sparedId_);
  list->chooseSeveral({this, &DecomposePanel::choose});
}

// Sorts by ascending score, so the least valuable players come first, and equal scores keep their
// order from playerDic. The spared player is left out here and is also passed to the list in
// openList().
SlotsPanel::Ids DecomposePanel::candidates() {
  Ids ids;
  for (auto [id, player] : user().playerDic)
    if (player.getId() != sparedId_ && isSpare(player)) ids.push_back(player.getId());
  std::ranges::stable_sort(ids, {}, [](long long id) {
    const PlayerInstanceVo& player = *user().playerDic.at(id);
    return PlayerScores::getMajorPlayerScore(true, true, player.getSex(), player.getStar(), player.getLevel(),
                                             player.getZonghe());
  });
  return ids;
}

void DecomposePanel::choiceChanged() { refunds_->show(refund::ofPlayers(ownedPlayers(chosen()))); }

// ---- decomposing

void DecomposePanel::decomposeCallback() {
  const Players players = ownedPlayers(chosen());
  if (players.empty()) return void(CommonTip::show(texts::reinforce("deccard")));
  // A single player with 5 or more stars is enough to ask: stars 4 and 4 go straight to the
  // request, 4 and 5 open the question first.
  if (std::ranges::any_of(players, [](const auto* player) { return player->getStar() >= kValuablePlayerStars; }))
    return DecomposePop::show(texts::popup("decompose"), {this, &DecomposePanel::requestDecompose});
  requestDecompose();
}

void DecomposePanel::requestDecompose() {
  // Checked again because the confirmation calls this later, when a request may be pending or the
  // choice may have become empty.
  if (decompose_.waiting() || chosen().empty()) return;
  // The answer is applied to this copy, so changing the choice in the meantime cannot alter which
  // players are removed.
  sent_ = chosen();
  decompose_.send(this, &DecomposePanel::onDecomposeCb, &ReinforceModel::decomposePlayer, joinIds(sent_, "-"));
}

void DecomposePanel::onDecomposeCb(ReinforceModel& model) {
  if (model.getCode() != code::kSuccess)
    return void(OutOfMoneyPop::show(model.getCode(), model.getMsg(), OutOfMoneyPop::Training));
  // The response lacks the new counts of potential items and rise gems, so they are computed.
  refund::Items expected = refund::ofPlayers(ownedPlayers(sent_));
  TeamInfoVo& team = user().teamInfo;
  // The refunds are added to the old totals: 120 held and 30 expected become 150. They are worked
  // out from the stored players, so this must come before removePlayers().
  team.setQianliProp(static_cast<int>(team.getQianliProp() + expected[item::kPotential]));
  team.setRiseGem(static_cast<int>(team.getRiseGem() + expected[item::kRiseGem]));
  team.setGem(model.getProp());
  askGradeItems();  // the response has only the number of items returned, not the total
  removePlayers(sent_);
  dissolve();
  // The grade label still counts to the old number here; onGradeItems() calls showHeld() again
  // once the new total has arrived.
  showHeld();
}
