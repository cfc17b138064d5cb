/*
 * Shows the career tab, where the player selects a chapter on a strip and starts it. The chapters
 * come from local data; entering the tab requests the progress, and the answer writes stars and
 * rewards into the chapter objects that the strip draws from. It also sets furthest_, which
 * decides what is open, and may move chosen_. choose() then brings check marks, picture and start
 * button in line with chosen_. The match screen is given the chapters and this tab, so that it can
 * leave a jump for a later answer.
 */
#include "Scenes/Matches/Career/PlayerCareerLayer.h"

#include <algorithm>

#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Control/SmallControls.h"
#include "Scenes/Common/Tutorial/NewbieHelper.h"
#include "Scenes/Matches/Career/PlayerCareerMatchLayer.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "engine/scene/actions.h"

namespace {

const Door playerCareerDoor{"PlayerCareerLayer", [](int) { return Ref<Layer>(make<PlayerCareerLayer>()); }};

constexpr int kFirstChapter = 501;
constexpr Size kChapterCell{122, 300};

// Relies on the chapter ids running without gaps from kFirstChapter: 504 gives place 3. Smaller
// ids, such as 0 for none, give place 0.
long long placeOfChapter(int categoryId) { return std::max(0LL, static_cast<long long>(categoryId) - kFirstChapter); }

// A closed chapter gets a fixed grey count in place of its own stars. The normal and the elite
// stars are measured against the same number of needed stars.
Ref<GmCheckBox> makeChapterBox(const PlayerCareerCategoryVo& chapter, bool open) {
  auto box = make<GmCheckBox>(AuditUtil::getInstance()->getCarrerSmallImage(chapter.getIcon()));
  box->setGrey(!open);
  box->setTouchable(false);  // the strip handles the taps, so that it can be dragged at any point
  box->addSubChild(make<Sprite>(open ? "pc_panel1.png" : "pc_panel2.png"), {65, 58});
  for (const auto& [stars, y] : {std::pair(chapter.getStar(), 48.0f), {chapter.getEliteStar(), 68.0f}}) {
    const auto count = open ? make<Label>(formatted("%d/%d", stars, chapter.getneedStar()), 14.0f, Color{255, 226, 63})
                            : make<Label>("0/24", 14.0f, Color{127, 127, 127});
    box->addSubChild(count, {86, y})->setAnchor(1, 0.5f);
  }
  if (chapter.getDiamondCount() > 0) box->addSubChild(make<Sprite>("diamond.png"), {100, 230})->setName("reward waits");
  return box;
}

}  // namespace

CareerChapters readCareerChapters() {
  PlayerCareerCategory::Categories byId;
  PlayerCareerCategory::getInstance()->getPlayerCareerCategoryDic(user().teamInfo.getClub(), byId);
  CareerChapters chapters;
  for (auto [id, chapter] : byId) chapters.emplace_back(&chapter);
  return chapters;
}

void PlayerCareerLayer::push() {
  LayerController& screens = *LayerController::getInstance();
  const Ref<PlayerCareerLayer> tab(as<PlayerCareerLayer>(screens.getMainLayerByTag(kTab)));
  if (!tab) return;
  tab->setBackHome(true);
  screens.pushSubLayer(tab);
}

bool PlayerCareerLayer::init() {
  const LayoutHelp& area = *LayoutHelp::getInstance();
  const float middle = area.getMidCenterPoint().y;
  root_ = addLayout("careerTab.json", {}, {});
  root_->setZ(1);  // in front of the strip, which its lower part overlaps in a low window
  root_->get("title")->setY(area.getMidLayoutTop() - 60);
  root_->get("picture")->setY(middle + 115);
  root_->get("foot")->setY(area.getMidLayoutBottom());
  chapters_ = readCareerChapters();
  strip_ = add(make<TableView>(static_cast<TableSource*>(this), Size{620, kChapterCell.height}), 10, middle - 335);
  strip_->setDirection(ScrollDirection::Horizontal);
  strip_->setName("strip");
  addBars("");
  start_ = add(GmControl::createTextButton("kaishichuanqi", "weikaiqi", {this, &PlayerCareerLayer::start}, 0),
               Vec{width() / 2, area.getOffsetBottom() + 32});
  return true;
}

void PlayerCareerLayer::onEnter() {
  MainTab::onEnter();
  observe("playercareer", &PlayerCareerLayer::onLesson);
  // Delayed, so that no request is sent if a chapter is opened at once.
  scheduleOnce(&PlayerCareerLayer::requestProgress, 0);
}

void PlayerCareerLayer::requestProgress() {
  progress_.ask(this, &PlayerCareerLayer::onCategoryInfoCb, &PlayerCareerModel::getCategoryInfo);
}

void PlayerCareerLayer::onExit() {
  // A jump that no answer has used yet is dropped here, so that it cannot move the selection on a
  // later visit.
  jumpTo_ = 0;
  MainTab::onExit();
}

// If the tab was pushed over another screen, it returns there, unless the user has jumped to another tab since.
void PlayerCareerLayer::leftItemCb(Object* sender) {
  LayerController& screens = *LayerController::getInstance();
  // The flag is cleared even if the second test fails, so that a later tap on the back bar takes
  // the usual way.
  if (std::exchange(pushed_, false) && screens.getCurSubLayer() == this) return screens.popSubLayer();
  MainTab::leftItemCb(sender);
}

PlayerCareerCategoryVo* PlayerCareerLayer::chapter(int categoryId) const {
  for (const Ref<PlayerCareerCategoryVo>& one : chapters_)
    if (one->getCategoryId() == categoryId) return one.get();
  return nullptr;
}

// The last result names the furthest open chapter, so the order of the results matters; with no
// results furthest_ becomes 0. Results for chapters that the list lacks still count for this and
// for the reward hint.
void PlayerCareerLayer::onCategoryInfoCb(PlayerCareerModel& model) {
  int last = 0;
  bool waiting = false;
  for (auto [id, result] : model.categoryResultDic) {
    last = result.getId();
    waiting |= result.getDiamondCount() > 0;
    PlayerCareerCategoryVo* known = chapter(last);
    if (!known) continue;
    known->setStar(result.getStar());
    known->setneedStar(result.getNeedStar());
    known->setEliteStar(result.getEliteStar());
    known->setEliteStatus(result.getEliteStatus());
    known->setDiamondCount(result.getDiamondCount());
  }
  const int before = std::exchange(furthest_, last);
  // Must follow the new stars and furthest_, because the cells read them when they are built.
  strip_->reloadInPlace();
  // Without new progress or a jump, the player's own selection and scroll position stay. If
  // furthest_ goes from 503 to 504, the strip glides to 504 and selects it, but a jump takes
  // precedence. If there was no progress before, the strip is placed without gliding.
  if (furthest_ != before || jumpTo_ > 0) {
    constexpr float kGlide = 0.15f;
    chosen_ = jumpTo_ > 0 ? std::exchange(jumpTo_, 0) : furthest_;
    scrollTo(chosen_, before == 0 ? 0 : kGlide);
  }
  // Needed even if the selection is unchanged, since the start button depends on the new
  // furthest_.
  choose(chosen_);
  showProgress();
  if (isOnStage()) goOnWithLesson();
  TipUtil::getInstance()->setPveStatus(waiting);
}

void PlayerCareerLayer::showProgress() {
  // The size is made signed first, so that an empty list gives -1 and not a huge number. That and
  // a single chapter show 0 percent, without a division by zero. With 11 chapters and 504 as the
  // furthest, 3 * 100 / 10 gives 30.
  const auto steps = static_cast<long long>(chapters_.size()) - 1;
  const auto percent = static_cast<int>(steps > 0 ? std::min(100LL, placeOfChapter(furthest_) * 100 / steps) : 0);
  root_->get<SliderView>("progress")->setPercent(percent);
  Widget* ball = root_->get("ball");
  ball->setX(static_cast<float>(percent) * width() / 100);
  // Each answer starts the pulse anew; without the stop, the endless actions would pile up.
  ball->stopActions();
  ball->run(act::forEver(act::sequence({act::scaleTo(0.2f, 1, 0.8f), act::scaleTo(0.2f, 0.8f, 1)})));
}

void PlayerCareerLayer::scrollTo(int categoryId, float seconds) {
  strip_->setOffset({-static_cast<float>(placeOfChapter(categoryId)) * kChapterCell.width, 0}, seconds);
}

Size PlayerCareerLayer::cellSizeForTable(TableView*) { return kChapterCell; }

Ref<TableCell> PlayerCareerLayer::tableCellAtIndex(TableView* table, int index) {
  Ref<TableCell> cell = table->dequeue();
  if (!cell) cell = make<TableCell>();
  // A reused cell still holds the box of the chapter it showed before.
  cell->removeAll();
  cell->setName(formatted("chapter %d", index + 1));
  const PlayerCareerCategoryVo& shown = *chapters_[static_cast<size_t>(index)];
  const int id = shown.getCategoryId();
  // The box is added under the chapter's id, by which choose() finds it again.
  cell->add(makeChapterBox(shown, id <= furthest_), kChapterCell.middle(), 0, id)->setSelectedState(id == chosen_);
  return cell;
}

void PlayerCareerLayer::tableCellTouched(TableView*, TableCell* cell) {
  choose(chapters_[static_cast<size_t>(cell->index())]->getCategoryId());
}

void PlayerCareerLayer::choose(int categoryId) {
  constexpr float kPictureWidth = 500;
  chosen_ = categoryId;
  for (size_t i = 0; i < chapters_.size(); ++i) {
    const int id = chapters_[i]->getCategoryId();
    // Only cells that exist at the moment are updated; the others get their state in
    // tableCellAtIndex().
    if (const TableCell* cell = strip_->cellAtIndex(static_cast<int>(i)))
      cell->child<GmCheckBox>(id)->setSelectedState(id == chosen_);
  }
  const PlayerCareerCategoryVo* shown = chapter(chosen_);
  if (!shown) return;
  auto* picture = root_->get<ImageView>("picture");
  if (picture->load(AuditUtil::getInstance()->getCarrerBigImage(shown->getIcon())))
    picture->setScale(kPictureWidth / picture->width());
  // A closed chapter can be selected and looked at, but the button does not start it.
  start_->setEnabled(chosen_ <= furthest_);
}

void PlayerCareerLayer::open(int categoryId) {
  // While chosen_ is still 0, before any progress has arrived, the start button finds no chapter
  // and does nothing.
  if (!chapter(categoryId)) return;
  LayerController::getInstance()->pushSubLayer(
      make<PlayerCareerMatchLayer>(chapters_, PlayerCareerMatchLayer::Opening{.categoryId = categoryId, .tab = this}));
}

void PlayerCareerLayer::goOnWithLesson() {
  NewbieHelper& guide = *NewbieHelper::getInstance();
  const Vec begin = NewbieHelper::middleOf(*start_);
  for (const int lesson : lesson::kCareerMatches) guide.checkHelpStep(lesson, 2, begin);
  guide.checkSubHelpStep(lesson::kTactics, 10, begin);
}

// The tutorial opens the first chapter, whichever one is selected.
void PlayerCareerLayer::onLesson(int click) {
  constexpr int kStarts[] = {603, 803, 1003, 1110};
  if (std::ranges::find(kStarts, click) != std::end(kStarts)) open(kFirstChapter);
}
