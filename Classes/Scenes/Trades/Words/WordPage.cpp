/*
 * Fills a panel of collectable words and missions from one info record. init() must run first,
 * because it loads the layout whose list and page view showInfo() refills. The word list is one
 * shared object that the exchange layer also gets, so showInfo() replaces its contents and keeps
 * the object itself.
 */
#include "Scenes/Trades/Words/WordPage.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Trades/Words/WordExchangeLayer.h"
#include "Scenes/Trades/Words/WordPieces.h"
#include "Util/Helpers/RichStringParser.h"

bool WordPage::init() {
  constexpr int kWordRule = 97;
  constexpr float kOverStrip = 3;
  addGround(ground_);
  layout_ = addLayout(file_, {width() / 2, top() + kOverStrip}, {0.5f, 1});
  layout_->get("leftBtn")->onTap(this, &WordPage::leftBtnCallback);
  layout_->get("rightBtn")->onTap(this, &WordPage::rightBtnCallback);
  list_ = layout_->get<ListView>("listView");
  list_->setBounces(true);
  pages_ = layout_->get<PageView>("pageView");
  pages_->onTurn(this, &WordPage::pageLogic);
  addBarStrip(*this);
  diamonds_ = add(make<BalanceLabel>(texts::activity("abus_text2"), 20.0f, Currency::Diamond), 10, barLineY());
  diamonds_->setName("diamonds");
  addBarButton("jiaohuan", {this, &WordPage::exchangeBtnCallback});
  add(CommonRulePop::button(kWordRule), inBar(560));
  pageLogic();
  return true;
}

void WordPage::showInfo(const WordInfoVo& info) {
  layout_->get<TextView>("timeText")->setText(info.getStartTime() + "--" + info.getEndTime());
  words_->words = info.wordList;
  showWords();
  // The rows are rebuilt from nothing; without this a second showInfo() would append the same
  // missions again.
  list_->removeAll();
  for (const auto& mission : info.missionList) createPanel(mission);
}

// Rebuilds the pages from words_: seven words give one page of five and one of two. The page in
// view is read before removeAll() and restored afterwards, limited to the pages that now exist, so
// page 2 becomes page 1 when only two are left.
void WordPage::showWords() {
  constexpr size_t kOnPage = 5;
  constexpr float kIcon = 92;
  const int shown = pages_->current();
  pages_->removeAll();
  Ref<Panel> page;
  for (size_t i = 0; i < words_->words.size(); ++i) {
    if (i % kOnPage == 0) pages_->addPage(page = make<Panel>(520.0f, 120.0f));
    const Ref<Node> icon = wordIcon(*words_->words[i]);
    // A word without an icon leaves a gap, since the column follows i and not the number of icons
    // added.
    if (!icon) continue;
    icon->setAnchor(0.5f, 0.5f);
    icon->setScale(kIcon / icon->width());
    // For i = 7 the column is 2 and x is 2 * 107 + 46 = 260, the middle of the 520 wide page.
    page->addNode(icon, static_cast<float>(i % kOnPage) * 107 + 46, 60);
  }
  // Without pages the upper limit would be -1, below the lower one, which std::clamp does not
  // allow.
  if (pages_->count()) pages_->jumpToPage(std::clamp(shown, 0, pages_->count() - 1));
  pageLogic();
}

void WordPage::pageLogic() { showPageArrows(*layout_->get("leftBtn"), *layout_->get("rightBtn"), *pages_); }
void WordPage::leftBtnCallback() { heading_.turn(*pages_, -1); }
void WordPage::rightBtnCallback() { heading_.turn(*pages_, 1); }

void WordPage::exchangeBtnCallback() {
  LayerController::getInstance()->pushSubLayer(make<WordExchangeLayer>(market_, activityId(), words_));
}

std::string WordPage::progress(const AsianCupBusMissionVo& mission, bool reached) {
  return formatted(reached ? " <t>(</t><c2>%d/%d</c2><t>)</t>" : " <t>(%d/%d)</t>", mission.getCurNum(),
                   mission.getMaxNum());
}

void WordPage::addMarkUp(Widget& row, const std::string& text, Vec place, float scale) {
  auto* label = row.add(RichStringParser::parseRichString(text, {500, 82}, true, true), place.x, place.y);
  label->setAnchor(0, 0.5f);
  label->setScale(scale);
}

Button* WordPage::addActionButton(Widget& row, Vec place, const char* picture) {
  // The picture is a pattern with one number: 1 gives the first and third picture of the button, 2
  // the second.
  const std::string normal = formatted(picture, 1);
  auto* button = row.add(make<Button>(normal, formatted(picture, 2), normal), place.x, place.y);
  button->setScale(0.72f);
  return button;
}

void WordPage::addDone(Widget& row, Vec place) {
  row.add(make<ImageView>("lingqu001_4t.png"), place.x, place.y)->setScale(0.72f);
}
