/*
 * Runs the euro cup history as two views in one window: the categories and the matches of one
 * category. Entering the layer loads the club's progress, which infoCb merges into history_ before
 * it opens the view that fits the match status. Starting a category loads the progress again, and
 * this leads to its matches. A match reports to onHistoryMatchCb, and the next onEnter either
 * loads the progress or first shows how the category ended. The views share panel_ and pages_, and
 * categoryId_ decides what category() returns.
 */
#include "Scenes/Countries/EuroHistory/CsHistoryLayer.h"

#include <algorithm>
#include <utility>

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Scenes/Common/Events/ActivityPop.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Scenes/Countries/EuroHistory/CsHistoryResultPop.h"
#include "Scenes/Countries/EuroHistory/CsLotteryLayer.h"
#include "Scenes/Countries/EuroHistory/HistoryMatch.h"
#include "Util/Phone/AudioMrg.h"
#include "Util/Phone/AuditUtil.h"
#include "engine/ui/layout.h"

namespace {

constexpr int kRulesPicture = 120;

const Door historyDoor{"CsHistoryLayer", [](int) { return make<CsHistoryLayer>(); }};

// A score of 0:0 reads as not played, so takeProgress and showEnding clear a result by setting
// both scores to 0.
bool isPlayed(const CsEuroCupHistoryMatchVo& match) { return match.getAtkScore() > 0 || match.getDefScore() > 0; }

std::vector<const CsEuroCupHistoryMatchVo*> inOrder(const CsEuroCupHistoryCategoryVo& category) {
  std::vector<const CsEuroCupHistoryMatchVo*> matches;
  for (auto [id, match] : category.matchDic) matches.push_back(&match);
  // Matches with the same sort number keep their order from the dictionary. The pointers lead into
  // the category and are meant for use right away, not for keeping.
  std::ranges::stable_sort(matches, {}, &CsEuroCupHistoryMatchVo::getSort);
  return matches;
}

}  // namespace

bool CsHistoryLayer::init() {
  add(make<Sprite>("cseu_bkg3.jpg"), Vec{width() / 2, height()}, -2)->setAnchor(0.5f, 1);
  // The tip belongs to the layer and not to panel_, so it outlives a change of view and open only
  // has to hide it.
  tip_ = add(make<ImageView>("cseu_history_bkg3.png"), size().middle() + Vec{0, 127}, 1);
  auto* text = tip_->add(make<TextView>("", 24.0f), 0, 18);
  text->setArea({220, 72});
  text->setAlign(Align::Center, VAlign::Center);
  text->setName("tip");
  tip_->setVisible(false);
  addBackBar(*this);
  // The categories come first, because the matches are stored inside them.
  CsEuroCupHistoryCategory::getInstance()->getCsEuroCupHistoryCategoryDic(history_);
  CsEuroCupHistoryMatch::getInstance()->getCsEuroCupHistoryMatchDic(history_);
  return true;
}

void CsHistoryLayer::onEnter() {
  SubLayer::onEnter();
  // ending_ is None on the first entry and after a win that doesn't finish the category.
  if (ending_ == Ending::None)
    requestInfo();
  else
    showEnding();
}

// Shows how a category has ended. The next category is loaded when the player has closed the pop.
void CsHistoryLayer::showEnding() {
  // Both are looked up before the ids are cleared below. If either is missing there is nothing to
  // name, and the progress is loaded at once.
  const Category* ended = category();
  const Match* last = ended ? ended->matchDic.at(matchId_) : nullptr;
  // Resetting ending_ while reading it keeps the pop from appearing again on the next entry.
  const bool won = std::exchange(ending_, Ending::None) == Ending::Won;
  if (last)
    Pop::show<CsHistoryResultPop>(CsHistoryResultPop::Result{ended->getName(), last->getName(), sumCount_, won},
                                  Call<>(this, &CsHistoryLayer::requestInfo));
  else
    requestInfo();
  // Wiped in every category, so that no result of the ended run counts as played before new
  // progress arrives.
  for (auto [id, category] : history_)
    for (auto [matchId, match] : category.matchDic) match.setAtkScore(0), match.setDefScore(0);
  categoryId_ = matchId_ = 0;
}

void CsHistoryLayer::requestInfo() {
  isOutdated_ = true;
  request_.ask(this, &CsHistoryLayer::infoCb, &CsHistoryInfoModel::getHistoryInfo);
}

void CsHistoryLayer::infoCb(CsHistoryInfoModel& model) {
  isOutdated_ = false;
  matchCount_ = model.getMatchCount();
  buyCount_ = model.getBuyCount();
  buyDiamond_ = model.getBuyDiamond();
  // Without a current category the id becomes 1, so that showCategories jumps to page 0 and not to
  // page -1.
  categoryId_ = std::max(model.getCurCategoryId(), 1);
  matchId_ = model.getCurMatchId();
  takeProgress(model.categoryDic);
  if (model.getMatchStatus() == CsHistoryInfoModel::UnderWay)
    showMatches();
  else
    showCategories();
}

void CsHistoryLayer::takeProgress(const Dictionary<Category>& progress) {
  for (auto [id, now] : progress) {
    Category* category = history_.at(id);
    // Progress for a category that the tables lack is dropped. A category without progress keeps
    // its earlier values.
    if (!category) continue;
    category->setCategoryId(now.getCategoryId());
    category->setLockStatus(now.getLockStatus());
    category->setMatchId(now.getMatchId());
    category->setStatus(now.getStatus());
    for (auto [matchId, match] : category->matchDic) {
      // A match without a reported score goes back to 0:0 and is open again.
      const Match* score = now.matchDic.at(matchId);
      match.setAtkScore(score ? score->getAtkScore() : 0);
      match.setDefScore(score ? score->getDefScore() : 0);
    }
  }
}

// ---- shared by both views

bool CsHistoryLayer::open(View view) {
  // For the view already shown this returns false, and the caller only updates its widgets.
  // Otherwise the old panel goes with everything on it, and the caller has to set pointers such as
  // pages_, left_ or play_ again before they are used.
  if (view_ == view) return false;
  view_ = view;
  if (panel_) panel_->remove();
  panel_ = add(make<Panel>(), size().middle());
  hideTipPanel();
  addRules();
  return true;
}

void CsHistoryLayer::addRules() {
  auto* rules = panel_->add(make<Button>("gz000_1t.png", "gz000_2t.png"), 268, height() / 2 - 76);
  rules->setName("rules");
  rules->onTap(this, &CsHistoryLayer::showRules);
}

void CsHistoryLayer::showRules() { ActivityPop::show(kRulesPicture); }

Button* CsHistoryLayer::addPanelButton(const char* name, const char* pictures, Vec place,
                                       void (CsHistoryLayer::*tapped)()) {
  // The pattern holds one %d, which becomes 1, 2 and 3 for the three pictures of the button.
  auto* button =
      panel_->add(make<Button>(formatted(pictures, 1), formatted(pictures, 2), formatted(pictures, 3)), place);
  button->setName(name);
  button->onTap(this, tapped);
  return button;
}

PageView* CsHistoryLayer::addPages(Size size, Vec place) {
  auto* pages = panel_->add(make<PageView>(), place);
  pages->setName("pages");
  pages->setSize(size);
  return pages;
}

// ---- the categories

void CsHistoryLayer::showCategories() {
  const bool isNew = open(Categories);
  if (isNew) {
    panel_->add(make<ImageView>("cseu_history_title1.png"), 0, 404);
    pages_ = addPages({640, 628}, {-320, -260});
    // The pages follow the order of history_, and the code below takes page n to be category n +
    // 1.
    for (auto [id, category] : history_) pages_->addPage(categoryPage(category));
    earlier_ = addPanelButton("earlier", "cseu_arrow_left_%dt.png", {-282, 71}, &CsHistoryLayer::turnBack);
    later_ = addPanelButton("later", "cseu_arrow_right_%dt.png", {282, 71}, &CsHistoryLayer::turnOn);
    enter_ = addPanelButton("enter", "cseu_cxhh00_%dt.png", {0, -298}, &CsHistoryLayer::enterCategory);
    left_ = panel_->add(make<TextView>("", 24.0f), -69, -357);
    left_->setName("matches left");
    buy_ = addPanelButton("buy", "goumai002_%dt.png", {86, -357}, &CsHistoryLayer::askToBuy);
    addPanelButton("lottery", "cseu_lottery00_%dt.png", {0, 47 - height() / 2}, &CsHistoryLayer::openLottery);
    pages_->onTurn(this, &CsHistoryLayer::categoryPageEvent);
  }
  updateCategories();
  // Only a new view jumps, so loading the progress again leaves the player on the page they have
  // turned to.
  if (isNew) pages_->jumpToPage(categoryId_ - 1);
}

Ref<Widget> CsHistoryLayer::categoryPage(const Category& category) {
  const Ref<Widget> page = loadLayout("historyCategory.json");
  page->setName(formatted("category %d", category.getId()));
  page->get<PictureTextView>("name")->setText(category.getName());
  page->get<ImageView>("picture")->load(formatted("cseu_cate2_img%d.png", category.getIcon()));
  page->get<TextView>("content")->setText(category.getContent());
  return page;
}

// The picture of the last category is never updated.
void CsHistoryLayer::updateCategories() {
  left_->setText(texts::cseurocup("remainCount", matchCount_));
  // Just one of these two buttons works at a time: with matches left the player can enter, with
  // none they can buy.
  enter_->setEnabled(matchCount_ >= 1);
  buy_->setEnabled(matchCount_ < 1);
  int index = 0;
  for (auto [id, category] : history_) {
    // Of 5 pages, those with index 0 to 3 are updated. The check also keeps the index in range if
    // there are more categories than pages.
    if (index + 1 >= pages_->count()) break;
    pages_->page(index++)->get<ImageView>("picture")->load(
        formatted(category.getLockStatus() != 0 ? "cseu_cate_img%d.png" : "cseu_cate2_img%d.png", category.getIcon()));
  }
  updateArrows();
}

void CsHistoryLayer::updateArrows() {
  const int page = pages_->current();
  // On page 0 of 5 only the right arrow shows, on page 4 only the left one, and a single page has
  // neither.
  for (const auto& [arrow, leads] : {std::pair(earlier_, page > 0), std::pair(later_, page < pages_->count() - 1)}) {
    arrow->setVisible(leads);
    arrow->setTouchable(leads);
  }
}

void CsHistoryLayer::categoryPageEvent() {
  hideTipPanel();
  updateArrows();
  // Page 2 is category 3 and plays euro3.mp3.
  categoryId_ = pages_->current() + 1;
  AudioMrg::getInstance()->playMusic(formatted("euro%d.mp3", categoryId_));
}

void CsHistoryLayer::turn(int by) {
  hideTipPanel();
  heading_.turn(*pages_, by);
}

void CsHistoryLayer::enterCategory() {
  stopPages(*pages_, pages_->current());
  hideTipPanel();
  if (isOutdated_) return requestInfo();
  const int page = pages_->current();
  const Category* chosen = history_.at(page + 1);
  if (!chosen) return;
  // Any lock status but 1 counts as closed. The page index doubles as the id of the category
  // before: page 3 holds category 4, and the tip names category 3.
  if (chosen->getLockStatus() != 1) return showTipPanel(page);
  // A category that has been started needs no request. Its id must be set first, because
  // showMatches reads it through category().
  if (chosen->getStatus() != 0) {
    categoryId_ = chosen->getId();
    return showMatches();
  }
  if (matchCount_ < 1) return askToBuy();
  // The answer only causes requestInfo. The matches open when infoCb finds the status under way.
  request_.ask(this, &CsHistoryLayer::onStartGloryCb, &CsHistoryInfoModel::csGloryStar, chosen->getCategoryId());
}

// Names the category that has to be won first.
void CsHistoryLayer::showTipPanel(int categoryId) {
  const Category* before = history_.at(categoryId);
  // The first page passes 0, and without a category of that id there is no tip.
  if (!before) return;
  tip_->get<TextView>("tip")->setText(texts::cseurocup("historyTip", before->getName()));
  tip_->setVisible(true);
}

void CsHistoryLayer::openLottery() { LayerController::getInstance()->pushSubLayer(make<CsLotteryLayer>()); }

void CsHistoryLayer::askToBuy() {
  hideTipPanel();
  if (isOutdated_) return requestInfo();
  // Buying is offered only when no match is left, which is why buyGloryCountCb can set the count
  // to 1 instead of adding to it.
  if (matchCount_ > 0) return;
  auto* pop =
      CsCommonPop::show(texts::cseurocup("historyBuy", buyDiamond_), texts::cseurocup("historyBuyTip", buyCount_),
                        {this, &CsHistoryLayer::requestBuyGloryCount});
  if (!pop) return;
  pop->closesOutside(true);
  pop->setTitleLabelOffset({0, -40});
}

void CsHistoryLayer::requestBuyGloryCount() {
  request_.send(this, &CsHistoryLayer::buyGloryCountCb, &CsHistoryInfoModel::csBuyGloryCount);
}

void CsHistoryLayer::buyGloryCountCb(CsHistoryInfoModel& model) {
  if (OutOfMoneyPop::showFailure(model, OutOfMoneyPop::Matches)) return;
  matchCount_ = 1;
  // In the view of the matches left_, enter_ and buy_ are gone with their panel and must not be
  // touched.
  if (view_ == Categories) updateCategories();
}

// ---- the matches of a category

void CsHistoryLayer::showMatches() {
  const Category* shown = category();
  if (!shown) return;
  if (open(Matches)) {
    panel_->add(make<PictureTextView>(shown->getName(), "cseu_font.fnt"), 0, 404);
    pages_ = addPages({640, 611}, {-320, -253});
    // The player can't swipe away from the match that is next; updateMatches turns the pages.
    pages_->setScrolls(false);
    for (const Match* match : inOrder(*shown)) pages_->addPage(matchPage(*match));
    play_ = addPanelButton("play", "cseu_kstz00_%dt.png", {0, -267}, &CsHistoryLayer::playMatch);
    special_ = panel_->add(make<TextView>("", 24.0f, colors::black), 0, -353);
    special_->setArea({580, 57});
    special_->setAlign(Align::Center, VAlign::Center);
    pages_->onTurn(this, &CsHistoryLayer::matchPageEvent);
  }
  updateMatches();
}

Ref<Widget> CsHistoryLayer::matchPage(const Match& match) {
  const AuditUtil& pictures = *AuditUtil::getInstance();
  const Ref<Widget> page = loadLayout("historyMatch.json");
  page->setName(formatted("match %d", match.getSort()));
  // The tag ties the page to its match: updateMatches and matchShown look the match up by it.
  page->setTag(match.getId());
  page->get<PictureTextView>("name")->setText(match.getName());
  page->get<ImageView>("icon1")->load(pictures.getClubIcon(match.getIcon1()));
  page->get<ImageView>("icon2")->load(pictures.getClubIcon(match.getIcon2()));
  page->get<TextView>("team1")->setText(match.getTeam1());
  page->get<TextView>("team2")->setText(match.getTeam2());
  page->get<TextView>("place")->setText(texts::cseurocup("matchPlace", match.getPositionName()));
  page->get<TextView>("content")->setText(match.getContent());
  return page;
}

// Turns to the first match without a result. The last page never shows a result.
void CsHistoryLayer::updateMatches() {
  // This relies on sort numbers that count from 1 without gaps, while pages count from 0. The
  // number of the last match played is then the index of the page after it: with 1 and 2 played,
  // next is 2, the third page.
  int next = 0;
  for (const Match* match : inOrder(*category()))
    if (isPlayed(*match)) next = match->getSort();
  for (int index = 0; index + 1 < pages_->count(); ++index) {
    Widget* page = pages_->page(index);
    const Match* match = category()->matchDic.at(page->tag());
    const bool played = match && isPlayed(*match);
    page->get("versus")->setVisible(!played);
    auto* score = page->get<PictureTextView>("score");
    score->setVisible(played);
    if (played) score->setText(formatted("%d:%d", match->getAtkScore(), match->getDefScore()));
  }
  // With all of 5 matches played, next is 5 and becomes 4. The inner max keeps the upper bound
  // from being -1 without pages, as std::clamp needs bounds in order.
  pages_->jumpToPage(std::clamp(next, 0, std::max(0, pages_->count() - 1)));
  // Called directly, so that the button and the special name are right even if the jump stays on
  // the same page.
  matchPageEvent();
}

const CsEuroCupHistoryMatchVo* CsHistoryLayer::matchShown() const {
  const Widget* page = pages_->page(pages_->current());
  return page && category() ? category()->matchDic.at(page->tag()) : nullptr;
}

void CsHistoryLayer::matchPageEvent() {
  const Match* match = matchShown();
  special_->setText(match ? match->getSpecialName() : "");
  play_->setEnabled(match && !isPlayed(*match));
}

void CsHistoryLayer::playMatch() {
  if (isOutdated_) return requestInfo();
  const Match* match = matchShown();
  if (!match) return;
  // Kept for showEnding, which looks up the name of the last match with it.
  matchId_ = match->getId();
  startCSEUHistoryMatch(this, matchId_, match->getRobotId(), {this, &CsHistoryLayer::onHistoryMatchCb});
}

void CsHistoryLayer::onHistoryMatchCb(CseuHistoryPveModel& match) {
  sumCount_ = match.getSumCount();
  // A draw ends the category just as a defeat does. A win ends it only if the id of a next
  // category is reported; otherwise the next onEnter simply loads the progress.
  if (match.lead() <= 0)
    ending_ = Ending::NotWon;
  else
    ending_ = match.getNextCategoryId() > 0 ? Ending::Won : Ending::None;
}
