/*
 * Shows the chapters of the player career and opens the matches of the chosen one. init() loads
 * the club's chapters from the game data, and each onEnter() asks the server for progress, which
 * onCategoryInfoCb() writes into categories_. From there fillStrip() builds the rows and
 * showChosen() fills the large view, in that order. Taps change chosen_, answers move open_, and
 * comparing the two decides whether the start button works.
 */
#include "Scenes/Career/PlayerCareerLayer.h"

#include <algorithm>

#include "Control/Doors.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Tutorial/NewbieHelper.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "engine/ui/layout.h"

namespace {

const Door playerCareerDoor{"PlayerCareerLayer", [](int) { return Ref<Layer>(make<PlayerCareerLayer>()); }};

// Without a required number there is nothing to count towards: 5 of 30 gives "5/30", 5 of 0 gives
// "-".
void showStars(TextView& text, int stars, int needed) {
  text.setText(needed > 0 ? format("%d/%d", stars, needed) : "-");
}

}  // namespace

bool PlayerCareerLayer::init() {
  const float high = LayoutHelp::getInstance()->getMidLayoutTop();  // there is no title
  root_ = addLayout("careerTab.json", {0, (high + bottom()) / 2}, {0, 0.5f});
  // The parts spread over what a high window has to spare.
  const float spare = std::max(0.0f, high - bottom() - root_->height());
  // Parts move away from the middle in proportion to their height in the layout. With 200 to spare
  // and a layout 800 high, a part at 800 rises by 75, one at 400 stays and one at 0 sinks by 75.
  for (Widget* part : root_->widgets())
    part->setY(part->position().y + spare * 0.75f * (part->position().y / root_->height() - 0.5f));
  strip_ = root_->get<ListView>("strip");
  // These entries come from the game data; the stars and diamonds of the player are filled in
  // later by onCategoryInfoCb().
  PlayerCareerCategory::getInstance()->getPlayerCareerCategoryDic(UserData::getInstance()->teamInfo.getClub(),
                                                                  categories_);
  addBars("");
  start_ = add(GmControl::createTextButton("kaishichuanqi", "weikaiqi", {this, &PlayerCareerLayer::start}, 0),
               Vec{width() / 2, bottom() - 48});
  return true;
}

void PlayerCareerLayer::onEnter() {
  MainTab::onEnter();
  observe("playercareer", &PlayerCareerLayer::notificationCallback);
  progress_.send(this, &PlayerCareerLayer::onCategoryInfoCb, &PlayerCareerModel::getCategoryInfo);
}

void PlayerCareerLayer::onCategoryInfoCb(PlayerCareerModel& model) {
  if (CommonTip::showFailure(model)) return;
  bool waiting = false;
  for (auto [id, result] : model.categoryResultDic) {
    // open_ takes each id in turn and ends at the last one, so this relies on the dictionary's
    // order. An id without a chapter in categories_ still counts here and for waiting.
    open_ = static_cast<int>(id);
    waiting |= result.getDiamondCount() > 0;
    PlayerCareerCategoryVo* category = categories_.at(id);
    if (!category) continue;
    category->setStar(result.getStar());
    category->setneedStar(result.getNeedStar());
    category->setEliteStar(result.getEliteStar());
    category->setEliteStatus(result.getEliteStatus());
    category->setDiamondCount(result.getDiamondCount());
  }
  // The status is stored before "tips" goes out, so that whoever hears the post can read the new
  // value.
  TipUtil::getInstance()->setPveStatus(waiting);
  notifications::post("tips");
  // The first answer picks the furthest open chapter; later ones keep what the player has chosen.
  if (!chosen_) chosen_ = open_;
  // The strip is rebuilt first, because showChosen() sets the mark on its new rows.
  fillStrip();
  showChosen();
  NewbieHelper& guide = *NewbieHelper::getInstance();
  const Vec begin = NewbieHelper::middleOf(*start_);
  for (const int lesson : {6, 8, 10}) guide.checkHelpStep(lesson, 2, begin);
  guide.checkSubHelpStep(11, 10, begin);
}

// Rebuilds the rows from categories_. Each row carries its chapter id as tag, which choose() and
// showChosen() read.
void PlayerCareerLayer::fillStrip() {
  const bool first = strip_->count() == 0;
  strip_->removeAll();
  int place = 0, openPlace = 0;
  for (auto [id, category] : categories_) {
    Widget* cell = strip_->append(loadLayout("careerChapter.json"));
    cell->setTag(static_cast<int>(id));
    cell->setName(format("chapter %d", ++place));
    // Chapters open in the order of their ids, so openPlace ends as the place of the last open
    // row.
    const bool open = id <= open_;
    if (open) openPlace = place;
    auto* picture = cell->get<ImageView>("picture");
    picture->load(AuditUtil::getInstance()->getCarrerSmallImage(category.getIcon()));
    picture->setGrey(!open);
    cell->get<TextView>("name")->setText(category.getName());
    showStars(*cell->get<TextView>("stars"), category.getStar(), category.getneedStar());
    cell->get("lock")->setVisible(!open);
    cell->get<ImageView>("road")->load(open ? "career_road1.png" : "career_road0.png");
    cell->get("diamond")->setVisible(category.getDiamondCount() > 0);
    cell->onTap(this, &PlayerCareerLayer::choose);
  }
  // At least 1, so that the percentage below never divides by zero.
  const int count = std::max(1, strip_->count());
  // Only the first fill scrolls; later ones would tear the player away from the place they
  // scrolled to. With the third of nine chapters open, the strip goes to 100 * 2 / 8 = 25 percent,
  // while the bar shows 100 * 3 / 9, about 33.
  if (first && count > 1) strip_->scrollTo(100 * static_cast<float>(openPlace - 1) / static_cast<float>(count - 1));
  root_->get<LoadingBar>("progress")->setPercent(100 * static_cast<float>(openPlace) / static_cast<float>(count));
  root_->get<TextView>("reached")->setText(format("%d/%d", openPlace, count));
}

void PlayerCareerLayer::choose(Widget* cell) {
  chosen_ = cell->tag();
  showChosen();
}

// A locked chapter can be looked at too, but its start button stays disabled. Normal and elite
// stars are measured against the same needed number.
void PlayerCareerLayer::showChosen() {
  const PlayerCareerCategoryVo* category = categories_.at(chosen_);
  if (!category) return;
  for (int i = 0; i < strip_->count(); ++i) strip_->row(i)->get("chosen")->setVisible(strip_->row(i)->tag() == chosen_);
  root_->get<ImageView>("picture")->load(AuditUtil::getInstance()->getCarrerBigImage(category->getIcon()));
  root_->get<TextView>("name")->setText(category->getName());
  root_->get<TextView>("desc")->setText(category->getDesc());
  showStars(*root_->get<TextView>("star"), category->getStar(), category->getneedStar());
  showStars(*root_->get<TextView>("eliteStar"), category->getEliteStar(), category->getneedStar());
  start_->setEnabled(chosen_ <= open_);
}

// The id goes out positive, which the match screen's door takes as the normal matches.
void PlayerCareerLayer::start() { openScreen("PlayerCareerMatchLayer", chosen_); }

// The tutorial leads to the first chapter, whatever is chosen.
void PlayerCareerLayer::notificationCallback(int lesson) {
  constexpr int kFirstChapter = 501, kLessons[] = {603, 803, 1003, 1110};
  // Other lessons are ignored, and so is a club whose data lacks this chapter.
  if (std::ranges::find(kLessons, lesson) != std::end(kLessons) && categories_.has(kFirstChapter))
    openScreen("PlayerCareerMatchLayer", kFirstChapter);
}
