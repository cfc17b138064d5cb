/*
 * Shows two lists that share one request, and a page for a single ranking that takes their place.
 * init builds the main page with empty lists, onEnter asks for the data, and rankCb stores the
 * records before it sets the row counts, as the fill functions look records up by row index. A tap
 * on the picture in a ranking row sends a second request, and infoCb then builds the info page and
 * hides the main one until removeInfoPage brings it back.
 */
#include "Scenes/Draws/Rio/RioPokerPop.h"

#include "Base/Texts.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Common/Pages/MixedRowList.h"

namespace {

// Shows gold, silver and bronze side by side, each with its number.
template <class R>
void showRioMedals(Widget& row, const R& record, float x, float y, float step) {
  const std::pair<const char*, int> medals[] = {
      {"rio_img7.png", record.getJin()}, {"rio_img8.png", record.getYin()}, {"rio_img9.png", record.getTong()}};
  for (const auto& [picture, count] : medals) {
    row.add(make<ImageView>(picture), x, y)->setScale(0.5f);
    addText<TextView>(row, formatted("x%d", count), {x + 24, y});
    x += step;
  }
}

void addRioLine(Widget& row) { row.add(make<ImageView>("cp_line.png"), 250, 1); }

}  // namespace

bool RioPokerPop::init() {
  if (!setUp({.board = ""})) return false;
  createMainPage();
  return true;
}

void RioPokerPop::createMainPage() {
  mainPage_ = addWidgets(*this)->add(make<ImageView>("rio_pop.png"), size().middle());
  const auto addTab = [this](const char* name, const char* normal, const char* chosen, float x) {
    auto* tab = mainPage_->add(make<Button>(normal, chosen, chosen), x, 252);
    tab->setName(name);
    return tab;
  };
  // A tab and its list share an index, which choosePage relies on.
  tabs_[0] = addTab("rankings", "rio_btn8_1t.png", "rio_btn8_2t.png", -128);
  tabs_[1] = addTab("medals", "rio_btn7_1t.png", "rio_btn7_2t.png", 128);
  tabs_[0]->onTap(this, &RioPokerPop::showRanks);
  tabs_[1]->onTap(this, &RioPokerPop::showMedals);
  lists_[0] = addMainList(&RioPokerPop::fillRank);
  lists_[1] = addMainList(&RioPokerPop::fillMedals);
  auto* close = mainPage_->add(make<Button>("signinclose.png"), 265, 370);
  close->setName("close");
  close->onTap(this, &Pop::close);
  // Comes after both lists are made, because choosePage sets the visibility of each.
  showRanks();
}

MixedRowList* RioPokerPop::addMainList(void (RioPokerPop::*fill)(Widget&, size_t)) {
  return mainPage_->add(make<MixedRowList>(Size{500, 565}, MixedRowList::Fill(this, fill)), -250, -334);
}

// The chosen tab is disabled, which shows its third picture and keeps it from being tapped again
// while its list is open.
void RioPokerPop::choosePage(Button* chosen) {
  for (int i = 0; i < 2; ++i) {
    tabs_[i]->setEnabled(tabs_[i] != chosen);
    lists_[i]->setVisible(tabs_[i] == chosen);
  }
}

void RioPokerPop::onEnter() {
  Pop::onEnter();
  model_.ask(this, &RioPokerPop::rankCb, &RioModel::rankListInfo, activityId_);
}

void RioPokerPop::rankCb(RioModel& model) {
  ranks_.clear();
  medals_.clear();
  for (auto [type, rank] : model.rankDic) ranks_.emplace_back(&rank);
  for (auto [type, own] : model.userDic) medals_.emplace_back(&own);
  lists_[0]->setRows(ranks_.size(), 108);
  lists_[1]->setRows(medals_.size(), 70);
}

void RioPokerPop::fillRank(Widget& row, size_t index) {
  const RioRankVo& rank = *ranks_[index];
  // The second award gets a plain caption but no title, medals or button for more, so its row ends
  // early and its goods sit at 54 instead of 40.
  const bool isRanking = rank.getType() != RioRankVo::kSecondAward;
  addRioLine(row);
  showGoods(row, rank.propDic, {.first = {352, isRanking ? 40.0f : 54.0f}, .width = 56, .step = 60});
  if (!isRanking) return void(addText<TextView>(row, texts::activity("rioaward"), {15, 54}, {.size = 22}));
  addFromLeft(row, make<ImageView>(formatted("rio_title%d.png", rank.getType())), {0, 85});
  keepClear(addText<TextView>(row, rank.getTeamName(), {100, 87}));
  showRioMedals(row, rank, 28, 30, 94);
  auto* more = row.add(make<ImageView>("rio_img10.png"), 470, 89);
  // The tag carries the type to moreBtnCallback, which passes it on in the request.
  more->setTag(rank.getType());
  more->setName(formatted("ranking %d", rank.getType()));
  more->onTap(this, &RioPokerPop::moreBtnCallback);
}

void RioPokerPop::fillMedals(Widget& row, size_t index) {
  addRioLine(row);
  addFromLeft(row, make<ImageView>(formatted("rio_name%d.png", medals_[index]->getType())), {10, 35});
  showRioMedals(row, *medals_[index], 200, 35, 96);
}

// ---- one ranking

void RioPokerPop::moreBtnCallback(Widget* button) {
  // chosenType_ follows the tag only if ask returns true. Otherwise the type that infoCb uses for
  // its title picture stays as it was.
  if (model_.ask(this, &RioPokerPop::infoCb, &RioModel::rankInfo, activityId_, button->tag()))
    chosenType_ = button->tag();
}

void RioPokerPop::infoCb(RioModel& model) {
  places_.clear();
  for (auto [rank, place] : model.infoDic) places_.emplace_back(&place);
  // Must come before the main page is hidden, because removeInfoPage makes that page visible; in
  // the other order both pages would show.
  removeInfoPage();
  mainPage_->setVisible(false);
  infoPage_ = addWidgets(*this)->add(make<ImageView>("rio_pop2.png"), size().middle());
  infoPage_->add(make<ImageView>(formatted("rio_rank%d.png", chosenType_)), 0, 334);
  infoPage_->add(make<MixedRowList>(Size{500, 616}, MixedRowList::Fill(this, &RioPokerPop::fillPlace)), -250, -336)
      ->setRows(places_.size(), 94);
  // A rank below 1 means no place in the ranking: rank 3 is shown with myrank, while rank 0 shows
  // getMaxRank with myrank2.
  const int rank = model.getRank();
  infoPage_->add(
      make<TextView>(rank >= 1 ? texts::activity("myrank", rank) : texts::activity("myrank2", model.getMaxRank()),
                     20.0f, colors::orange),
      0, -362);
  auto* close = infoPage_->add(make<Button>("signinclose.png"), 265, 370);
  close->setName("close");
  close->onTap(this, &RioPokerPop::removeInfoPage);
}

void RioPokerPop::fillPlace(Widget& row, size_t index) {
  constexpr int kMedals = 3;
  const RioInfoVo& place = *places_[index];
  const int rank = place.getRank();
  addRioLine(row);
  if (rank >= 1 && rank <= kMedals)
    row.add(make<ImageView>(formatted("ph_rank%d.png", rank)), 45, 47);
  else
    row.add(make<PictureTextView>(std::to_string(rank), "ph_num.png", 25.0f, 32.0f, '0'), 45, 47);
  keepClear(addText<TextView>(row, place.getTeamName(), {112, 78}));
  showRioMedals(row, place, 130, 30, 95);
}

// The parent is the layer that addWidgets made for this page, so removing it takes both away. The
// pointer is cleared so that the next call, such as the one in infoCb, does not remove the page
// twice.
void RioPokerPop::removeInfoPage() {
  if (infoPage_) infoPage_->parent()->remove();
  infoPage_ = nullptr;
  mainPage_->setVisible(true);
}
