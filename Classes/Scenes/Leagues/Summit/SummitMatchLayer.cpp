/*
 * Builds the summit's main screen and keeps it up to date. init() creates the widgets without
 * data; onEnter() and the clock call requestInfo(), whose answer is stored in mainInfo_ and
 * matchInfo_ and then spread over the cups, the fixture box and the lineup button. The carousel
 * reports back through setCurSelectedLevel() when a cup comes to rest and through cupBtnCallback()
 * when one is tapped. selected_ is the index of the chosen cup, which is one less than its level.
 */
#include "Scenes/Leagues/Summit/SummitMatchLayer.h"

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Control/TouchLevel.h"
#include "Scenes/Common/Competition/CompetitionTexts.h"
#include "Scenes/Common/Pages/Carousel.h"
#include "Scenes/Common/Pages/NewsClock.h"
#include "Scenes/Common/Pages/Sheet.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Leagues/Summit/SummitAdjustPop.h"
#include "Scenes/Leagues/Summit/SummitCheerPop.h"
#include "Scenes/Leagues/Summit/SummitFixture.h"
#include "Scenes/Leagues/Summit/SummitFrame.h"
#include "Scenes/Leagues/Summit/SummitLineupLayer.h"
#include "Scenes/Leagues/Summit/SummitMatchItem.h"
#include "Scenes/Leagues/Summit/SummitPrizeLayer.h"
#include "Scenes/Leagues/Summit/SummitSaiMainLayer.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Tips/TipUtil.h"
#include "engine/scene/actions.h"

namespace {

constexpr int kSummitLevels = 3, kSummitRule = 141;
constexpr CarouselKind kCups{.track = CarouselKind::Ellipse,
                             .area = {560, 380},
                             .radii = {280, 5},
                             .smallest = 0.6f,
                             .reach = 280,
                             .flicks = true};

const Door summitDoor{"SummitMatchLayer", [](int) { return make<SummitMatchLayer>(); }};

// Depth counts downwards from the top of the middle layout, so a greater depth gives a smaller y.
Vec belowTop(float x, float depth) { return {x, LayoutHelp::getInstance()->getMidLayoutTop() - depth}; }

}  // namespace

bool SummitMatchLayer::init() {
  addSummitFrame(*this, "summit_bg1.jpg");
  add(make<ImageView>("summit_title1.png"), belowTop(320, 125));
  addMatchBox();
  addCups();
  add(GmControl::createButton("jl000_1t.png", "jl000_2t.png", {this, &SummitMatchLayer::prizeBtnCallback}),
      belowTop(59, 40), 2)
      ->setName("prizes");
  add(GmControl::createButton("gz000_1t.png", "gz000_2t.png", {this, &SummitMatchLayer::gzBtnCallback}),
      belowTop(581, 40), 2)
      ->setName("rules");
  lineupButton_ = addSummitTextButton(*this, "zrgl", {this, &SummitMatchLayer::zhenRongBtnCallback});
  addSummitImageButton(*this, "btn_text_qwzw.png", "cheer", {this, &SummitMatchLayer::zwBtnCallback});
  viewer_ = add(make<SummitViewer>());
  add(make<NewsClock>(Call<>(this, &SummitMatchLayer::requestInfo)));
  return true;
}

void SummitMatchLayer::addMatchBox() {
  const Vec middle = belowTop(320, 320);
  add(make<ImageView>("summit_bigBox.png"), middle);
  box_ = addLayout("summitMatchBox.json", middle);
  // Until a response brings a match, the box stays hidden and the text noMatch_ is seen in the
  // same place. initSaiChenView() switches between the two.
  box_->setVisible(false);
  box_->get("view")->onTap(this, &SummitMatchLayer::viewMatchCallback);
  box_->get("adjust")->onTap(this, &SummitMatchLayer::adjustBtnCallback);
  noMatch_ = add(make<TextView>(texts::match("summit_zw"), 28.0f), middle);
  title_ = add(make<ImageView>("summit_title2.png"), belowTop(315, 195));
  title_->setName("box title");
}

// In a tall window, the cups are in the middle of the space below the box.
void SummitMatchLayer::addCups() {
  const float depth = 700 + spareHeight() / 2;
  std::vector<Ref<Node>> items;
  for (int level = 1; level <= kSummitLevels; ++level) {
    const auto cup = make<SummitMatchItem>(level);
    // The tag carries the level from 1 to 3, while the index in cups_ runs from 0 to 2.
    // endActionCallback() receives just the node and reads the level from this tag.
    cup->setTag(level);
    // cups_ holds plain pointers. The references go into items, which is handed to the carousel
    // below.
    cups_.push_back(cup.get());
    items.push_back(cup);
  }
  levelSelector_ = add(make<Carousel>(kCups), belowTop(320, depth));
  levelSelector_->setItems(std::move(items));
  levelSelector_->onRest = {this, &SummitMatchLayer::setCurSelectedLevel};
  levelSelector_->onTap = {this, &SummitMatchLayer::cupBtnCallback};

  const auto addArrow = [&](const char* name, float x, float side, const Tap& tap) {
    auto* arrow = add(GmControl::createButton("abus_arrow1.png", "abus_arrow2.png", "", tap, touchlevel::kFront),
                      belowTop(x, depth - 20), 2);
    arrow->setName(name);
    // A side of -1 mirrors the picture, so one arrow image serves both directions.
    arrow->setScale(side, 0.85f);
  };
  addArrow("previous cup", 40, -1, {this, &SummitMatchLayer::previousCup});
  addArrow("next cup", 600, 0.85f, {this, &SummitMatchLayer::nextCup});
}

void SummitMatchLayer::onEnter() {
  SubLayer::onEnter();
  TipUtil::getInstance()->setSummitTip(1);
  requestInfo();
}

void SummitMatchLayer::requestInfo() {
  model_.ask(this, &SummitMatchLayer::onGetMainInfoCb, &SummitMatchModel::getMainInfo);
}

void SummitMatchLayer::onGetMainInfoCb(SummitMatchModel& model) {
  mainInfo_ = model.mainVo;
  // If the response has no match, matchInfo_ keeps the one from before.
  if (model.curMatchVo) matchInfo_ = *model.curMatchVo;
  const int level = mainInfo_.getCurLevel();
  for (SummitMatchItem* cup : cups_) cup->setMyView(cup->tag() == level);
  // An automatic update leaves the cup at which the player is looking.
  const bool turns = level >= 1 && level <= kSummitLevels && !SilentRequests::now;
  // A club of level 2 turns the carousel to index 1. With level 0, or during a silent request, the
  // present selection is chosen again.
  select(turns ? static_cast<size_t>(level - 1) : selected_);
  initSaiChenView();
  lineupButton_->setVisible(level != 0);
}

void SummitMatchLayer::initSaiChenView() {
  // Level 0 stands for a club that takes no part. It gets another title, no form and, in
  // onGetMainInfoCb(), no lineup button.
  const bool takesPart = mainInfo_.getCurLevel() != 0;
  const bool hasMatch = matchInfo_.getMatchStatus() != SummitSaiChenVo::kNoMatch;
  title_->load(takesPart ? "summit_title2.png" : "summit_title8.png");
  box_->setVisible(hasMatch);
  noMatch_->setVisible(!hasMatch);
  if (!hasMatch) return;

  box_->get("form")->setVisible(takesPart);
  box_->get<TextView>("performance")->setText(texts::match("summit_zhaungtai", mainInfo_.getPerformance()));
  replaceStateCallback(mainInfo_.getNextPerformance());

  // viewMatchCallback() opens this same fixture, so the button acts on the match that the box
  // shows.
  shown_ = fixtureOf(matchInfo_, mainInfo_.getCurSeason());
  box_->get<ImageView>("level")->load(formatted("summit_matchT%d.png", shown_.stage.level));
  box_->get<TextView>("season")->setText(texts::match("leaguefall", shown_.stage.fall));
  box_->get<TextView>("time")->setText(texts::match("summit_time", shown_.time));
  showSummitClubs(*box_, shown_);
  box_->get("versus")->setVisible(!shown_.played);
  box_->get("result")->setVisible(shown_.played);
  box_->get<PictureTextView>("homeGoals")->setText(shown_.home.score);
  box_->get<PictureTextView>("awayGoals")->setText(shown_.away.score);
  // The button's picture follows the choice made in SummitViewer::open(): a report for a played
  // match, a preview for one still to come.
  if (shown_.played)
    box_->get<Button>("view")->load("summit_bgbtn1.png", "summit_bgbtn2.png");
  else
    box_->get<Button>("view")->load("summit_ylbtn1.png", "summit_ylbtn2.png");
}

// Besides initSaiChenView(), the adjust pop calls this with the new text, so the box can change
// without another request for the main info.
void SummitMatchLayer::replaceStateCallback(const std::string& performance) {
  box_->get<TextView>("nextPerformance")->setText(performance);
}

// When the cup has arrived in front, setCurSelectedLevel() darkens the others.
void SummitMatchLayer::select(size_t cup) {
  // The index is set before the glide ends, so a second tap on an arrow counts from the new cup.
  // With three cups, previousCup() goes from 0 to (0 + 3 - 1) % 3 = 2, and nextCup() from 2 to 0.
  selected_ = cup;
  levelSelector_->glideTo(cup);
}

void SummitMatchLayer::setCurSelectedLevel(size_t cup) {
  // Set here as well, because the carousel can come to rest at a cup that select() did not choose.
  selected_ = cup;
  for (SummitMatchItem* item : cups_) item->setDark(item != cups_[cup]);
}

void SummitMatchLayer::cupBtnCallback(size_t cup) {
  // A tap counts for the selected cup alone, and not while that cup still runs its actions.
  // Otherwise a quick second tap would start the sequence again and push the next screen twice.
  if (cup != selected_ || cups_[cup]->hasActions()) return;
  cups_[cup]->run(act::sequence(
      {act::scaleTo(0.1f, 1.2f), act::scaleTo(0.1f, 1), act::call(this, &SummitMatchLayer::endActionCallback)}));
}

void SummitMatchLayer::endActionCallback(Node* cup) {
  const int level = cup->tag(), own = mainInfo_.getCurLevel();
  // The club's own level opens at its own group, another level at group 1. If the club plays in
  // level 2, group 5, cup 2 opens group 5 and cup 3 opens group 1. The last argument shows the
  // lineup button in both cases, since it depends on taking part and not on the level tapped.
  LayerController::getInstance()->pushSubLayer(
      make<SummitSaiMainLayer>(level, level == own ? mainInfo_.getCurGroup() : 1, own > 0));
}

void SummitMatchLayer::viewMatchCallback() { viewer_->open(shown_); }

void SummitMatchLayer::adjustBtnCallback() {
  Pop::overScreen(this,
                  make<SummitAdjustPop>(mainInfo_.getCurSeason(),
                                        SummitAdjustPop::Adjusted(this, &SummitMatchLayer::replaceStateCallback)));
}

void SummitMatchLayer::zwBtnCallback() { Pop::overScreen(this, make<SummitCheerPop>(mainInfo_.getCurSeason())); }

void SummitMatchLayer::gzBtnCallback() { CommonRulePop::show(kSummitRule); }

void SummitMatchLayer::prizeBtnCallback() { LayerController::getInstance()->pushSubLayer(make<SummitPrizeLayer>()); }

void SummitMatchLayer::zhenRongBtnCallback() {
  LayerController::getInstance()->pushSubLayer(make<SummitLineupLayer>());
}
