/*
 * Lets the player turn through five categories and choose one to play. Each entrance asks for the
 * category info; enterCb() either moves on to the matches of the category under way or builds the
 * pages once and fills them. Arrows and page turns both end in showPage(), which keeps
 * currentPage_, and the review button acts on the category of that page. Once a new choice is
 * answered, the info is requested again and enterCb() opens the matches.
 */
#include "Scenes/Games/ClassReview/ClassReviewLayer.h"

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Labels/TipItem.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pages/RoundPages.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Games/ClassReview/ClassReviewAwardPop.h"
#include "Scenes/Games/ClassReview/ClassReviewMatchLayer.h"
#include "engine/ui/layout.h"

namespace {

constexpr int kCategories = 5;

const Door reviewDoor{"ClassReviewLayer", [](int) { return make<ClassReviewLayer>(); }};

}  // namespace

bool ClassReviewLayer::init() {
  ReviewPage::init();
  // Hidden until initMainLayer() has built the pages, because reviewBtnCb() needs them.
  review_->setVisible(false);
  return true;
}

void ClassReviewLayer::onEnter() {
  ReviewPage::onEnter();
  observe(kAwardsLeft, &ClassReviewLayer::updateTipCallback);
  requestEnter();
}

void ClassReviewLayer::enterCb(ClassReviewModel& model) {
  info_ = model.categoryInfo;
  // back_ keeps a player who has just left the matches on this screen. Otherwise a fresh choice
  // pushes the matches on top of this layer, while a category already under way replaces it.
  if (!back_ && info_->getMatchCategoryId() > 0) {
    if (std::exchange(select_, false)) return openMatches();
    return LayerController::getInstance()->replaceSubLayer(make<ClassReviewMatchLayer>(info_, false));
  }
  if (!pages_) initMainLayer();
  updateInfo();
}

void ClassReviewLayer::initMainLayer() {
  const float upper = LayoutHelp::getInstance()->getMidLayoutTop();
  Widget* form = addLayout("ClassReviewLayer.json", {width() / 2, upper}, {0.5f, 1});
  pages_ = form->get<PageView>("pageView");
  name_ = form->get<ImageView>("img_name");
  // The pages form a ring: a copy of the last page comes before the first, and a copy of the first behind the last.
  for (int i = 0; i < kCategories + 2; ++i) pages_->addPage(loadLayout("CRPageItem.json"));
  pages_->onTurn(this, &ClassReviewLayer::pageScrollCallback);
  const auto addArrow = [&](const char* name, float x, void (ClassReviewLayer::*tapped)()) {
    auto* arrow = add(GmControl::createButton("ad_arrow1.png", "ad_arrow2.png", {this, tapped}), x, upper - 361);
    arrow->setName(name);
    return arrow;
  };
  addArrow("page before", 35, &ClassReviewLayer::showBefore)->setScale(-1, 1);
  addArrow("next page", width() - 35, &ClassReviewLayer::showNext);
  addText(*this, texts::worldcup2018("wp_review_tip"), {width() / 2, barLineY() + 35},
          {.size = 24, .color = {240, 184, 5}, .anchor = 0.5f});
  review_->setVisible(true);
  Node* awards = addCorner("btn_text_jl.png", {this, &ClassReviewLayer::rewardCallback});
  awards->setName("awards");
  awardTip_ = awards->add(make<TipItem>(3), Vec{140, 65}, 2);
}

// Leads to the category under way or, if there is none, to the first open one; with neither, shown
// stays 0.
void ClassReviewLayer::updateInfo() {
  int shown = 0;
  bool found = false;
  for (auto [place, category] : info_->categoryDic) {
    const bool wanted = info_->getMatchCategoryId() > 0 ? category.getId() == info_->getMatchCategoryId()
                                                        : category.getStatus() == CRCateGoryListVo::kOpen;
    if (wanted && !found) shown = static_cast<int>(place), found = true;
    // The copy in front puts page numbers one ahead of places: place 0 fills pages 1 and 6, place
    // 4 fills pages 5 and 0.
    updatePageInfo(static_cast<int>(place) + 1, category);
    if (place == 0) updatePageInfo(kCategories + 1, category);
    if (place == kCategories - 1) updatePageInfo(0, category);
  }
  // Jumps only if the target differs from last time, so a refresh does not pull the player away
  // from a page they turned to. ledTo_ starts at -1, which makes the first call jump; place 2
  // leads to page 3.
  if (std::exchange(ledTo_, shown) != shown) pages_->jumpToPage(std::min(shown, kCategories - 1) + 1);
  showCount();
  awardTip_->setShown(info_->getAwardStatus() == 1);
}

void ClassReviewLayer::updatePageInfo(int page, const CRCateGoryListVo& category) {
  Widget* view = pages_->page(page);
  if (!view) return;
  view->get("img_frame_light")->setVisible(category.getId() == info_->getMatchCategoryId());
  view->get<ImageView>("img_bg")->load(formatted("worldCup_%d.png", category.getIcon()));
  view->get("img_the_end")->setVisible(category.getStatus() == CRCateGoryListVo::kEnded);
}

void ClassReviewLayer::updateTipCallback(int awards) {
  // The notification is observed before initMainLayer() has made the tip.
  if (awardTip_) awardTip_->setShown(awards > 0);
}

// ---- turning pages

void ClassReviewLayer::turn(int step) { showPage(heading_.turn(*pages_, step)); }

void ClassReviewLayer::pageScrollCallback() {
  if (const int page = turnedTo(*pages_)) showPage(page);
}

// Maps the copies at both ends to their originals: page 0 becomes 5 and page 6 becomes 1. Page 5
// then loads the picture for 1998 + 4 * 4 = 2014.
void ClassReviewLayer::showPage(int page) {
  constexpr int kFirstYear = 1998, kYears = 4;
  currentPage_ = page == 0 ? kCategories : page > kCategories ? 1 : page;
  name_->load(formatted("cr_name1_%d.png", kFirstYear + (currentPage_ - 1) * kYears));
}

// ---- choosing a category

void ClassReviewLayer::reviewBtnCb() {
  stopPages(*pages_, currentPage_);
  const CRCateGoryListVo* category = categoryInView();
  if (!category) return;
  // A first choice needs a match count of at least 1. With a category under way, its own page
  // opens the matches, and another page leads to a question before the request.
  if (info_->getMatchCategoryId() < 1) {
    if (info_->getMatchCount() < 1) return void(CommonTip::show(texts::worldcup2018("wp_review_no_count")));
    return requestSelectCategory(category->getId());
  }
  if (category->getId() == info_->getMatchCategoryId()) return openMatches();
  CsCommonPop::show("", texts::worldcup2018("wp_review_reset_tip"),
                    {this, &ClassReviewLayer::requestSelectCategory, category->getId()});
}

void ClassReviewLayer::requestSelectCategory(int id) {
  request_.ask(this, &ClassReviewLayer::onSelectCategoryCb, &ClassReviewModel::selectCategory, id);
}

void ClassReviewLayer::onSelectCategoryCb() {
  // With back_ still set, enterCb() would stay on the pages; select_ makes it push the matches
  // instead of replacing this layer.
  back_ = false;
  select_ = true;
  requestEnter();
}

void ClassReviewLayer::openMatches() {
  // Set before the push, so that the next onEnter() shows the pages instead of opening the matches
  // again.
  back_ = true;
  LayerController::getInstance()->pushSubLayer(make<ClassReviewMatchLayer>(info_, true));
}

void ClassReviewLayer::rewardCallback() { Pop::show<ClassReviewAwardPop>(); }
