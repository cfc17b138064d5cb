/*
 * Shows one story as a tall map of sections and keeps its counts up to date while other screens
 * lie above it. sections_ holds the state of the sections and place_ the counts; a tap asks for a
 * section's details and hands a copy of place_ to the next screen. That screen and the award pop
 * report back by notifications, from which the data here is brought up to date before the redraw.
 * Entering the screen again reloads what has become old and scrolls to the section tapped last.
 */
#include "Scenes/Matches/Story/StorySectionLayer.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Data/Campaigns/LegendStoryData.h"
#include "Model/Home/HomeScreen/LogToServerModel.h"
#include "Scenes/Common/Labels/RioGoldItem.h"
#include "Scenes/Common/Labels/TipItem.h"
#include "Scenes/Common/Pages/TouchCovers.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Matches/Story/StoryDetailLayer.h"
#include "Scenes/Matches/Story/StoryPops.h"
#include "Scenes/Start/Update/ResourcesDownloadLayer.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Phone/FileIntactManager.h"
#include "Util/Team/UserData.h"
#include "engine/scene/actions.h"
#include "engine/ui/layout.h"

namespace {

// Tags in "storySectionPanel.json". A section's node has the section's number.
namespace sectionMap {
enum { Lock = 1, Title = 2, Number = 3, FirstStar = 6, LitStar = 1001 };
constexpr int kPictures = 100;  // added to the number of the picture
}  // namespace sectionMap

// Heights of the sections above the lower edge of the map.
constexpr float secH[] = {273, 511, 709, 868, 973, 1095, 1346, 1448, 1713, 1816, 2026};
constexpr int kSections = std::ssize(secH);
constexpr float kStarTime = 0.3f;

}  // namespace

StorySectionLayer::StorySectionLayer(const CategoryListVo& category, int leftNum,
                                     const Dictionary<StorySectionVo>& sections, bool reportsPictures)
    : StoryPage({.categoryId = category.getCategoryId(), .categoryIndex = category.getNumber(), .leftNum = leftNum}),
      sections_(sections),
      tipStatus_(category.getAwardStatus()),
      reportsPictures_(reportsPictures) {
  // Counts the sections that are not locked. With 4 of 11 open this gives 4, the last open section
  // if they open in order, and onEnter() scrolls to it.
  for (auto [place, section] : sections_) place_.matchNumber += section.getMatchStatus() != StorySectionVo::Locked;
  countStars();
}

bool StorySectionLayer::init() {
  const LayoutHelp& layout = *LayoutHelp::getInstance();
  const Ref<ImageView> title = GmControl::createUITitle("cqws");
  add(title, Vec{width() / 2, layout.getMidLayoutTop() - title->height() / 2}, 2);
  view_ = add(make<ScrollView>(), 0, layout.getMidLayoutBottom() + 30);
  view_->setName("map");
  view_->setSize(640, height() - layout.getMidLayoutBottom() - 126);
  view_->setBounces(false);
  panel_ = view_->add(loadLayout("storySectionPanel.json"));
  view_->setInnerSize(panel_->size());
  addFoot();
  addButtons();
  for (auto [place, section] : sections_) updateSecNode(section);
  // Needs the strip from addFoot() and the tip from addButtons(). It also creates stars_, which
  // refreshStarNum() uses without a check, so it comes before the observers.
  updateCount();

  observe("LegendStoryMain", &StorySectionLayer::leftItemCb);
  observe("LegendStoryPass", &StorySectionLayer::showSectionPassAnim);
  observe("LegendStoryLost", &StorySectionLayer::doubtLeft);
  observe("RefreshStarNum", &StorySectionLayer::refreshStarNum);
  observe("RefreshAwardStatus", &StorySectionLayer::refreshAwardStatus);
  observe("AddLeftCount", &StorySectionLayer::addChallengeCount);
  observe("ReloadPanel", &StorySectionLayer::reloadPanel);
  return true;
}

void StorySectionLayer::addButtons() {
  Button* awards = add(GmControl::createUIButton("xjjl"), 320, barLine());
  awards->onTap(this, &StorySectionLayer::awardBtnCallback);
  awardTip_ = awards->addNode(make<TipItem>(), awards->width() / 2 - 13, awards->height() / 2 - 13, 0, 1);
  Button* resources = add(GmControl::createImageUIButton("btn_text_zyxz.png"), 560, barLine());
  resources->setName("resources");
  resources->onTap(this, &StorySectionLayer::resBtnCallback);
}

void StorySectionLayer::onEnter() {
  StoryPage::onEnter();
  updateCount();
  followTheDay();
  if (sectionsLoadedState_.isOld())
    sectionsRequest_.ask(this, &StorySectionLayer::sectionsCb, &LegendStoryModel::categoryInfo, place_.categoryId);
  scrollToSection(place_.matchNumber);
  reloadPanel();
}

void StorySectionLayer::countStars() {
  place_.starNum = 0;
  place_.allNum = StorySectionVo::kStars * static_cast<int>(sections_.count());
  for (auto [place, section] : sections_) place_.starNum += section.getStar();
}

void StorySectionLayer::sectionsCb(LegendStoryModel& model) {
  sectionsLoadedState_.note();
  sections_ = model.sectionList;
  for (auto [place, section] : sections_) updateSecNode(section);
  countStars();
  updateCount();
}

void StorySectionLayer::scrollToSection(int number) {
  // secH counts from the map's lower edge, while the scroll position is a percentage from the top,
  // hence 100 minus the share. In a window 960 high, section 1 gives 273 - 480 + 140 = -67, which
  // ends as 100, the lower edge; section 6 gives 755, and with a travel of 1510 that is 50.
  const float offset = secH[std::clamp(number, 1, kSections) - 1] - height() / 2 + 140;
  const float travel = view_->innerSize().height - view_->height();
  // A map that fits into the view has nothing to scroll, and the division needs a travel above 0.
  if (travel > 0) view_->scrollTo(std::clamp(100 - offset * 100 / travel, 0.0f, 100.0f));
}

void StorySectionLayer::updateCount() {
  showCounts();
  awardTip_->setShown(tipStatus_ == 1);
}

Widget* StorySectionLayer::nodeOf(const StorySectionVo& section) const {
  const int number = section.getMatchNumber();
  // Sections outside 1 to 11 have no node. The check also keeps a number such as 101 from finding
  // one of the pictures, which are tagged in the same panel.
  return number >= 1 && number <= kSections ? panel_->child<Widget>(number) : nullptr;
}

void StorySectionLayer::updateSecNode(const StorySectionVo& section, bool animate) {
  Widget* node = nodeOf(section);
  if (!node) return;
  const bool locked = section.getMatchStatus() == StorySectionVo::Locked;
  node->onTap(this, &StorySectionLayer::enterBtnCallback);
  node->setTouchable(!locked);
  node->get(sectionMap::Lock)->setVisible(locked);
  node->get<PictureTextView>(sectionMap::Number)->setText(section.getMatchNumber());
  // The stars light one after another: with one lit and three earned, the second starts after 0.3
  // s and the third after 0.6 s. Stars already at scale 1 are left out and add no delay.
  float delay = 0;
  for (int i = 0; i < std::min(section.getStar(), StorySectionVo::kStars); ++i) {
    Widget* star = node->get(sectionMap::FirstStar + i)->get(sectionMap::LitStar);
    if (!animate)
      star->setScale(1);
    else if (star->scaleX() != 1)
      star->run(act::sequence({act::delay(delay += kStarTime), act::scaleTo(kStarTime, 1)}));
  }
}

// Shows the pictures that the story package contains.
void StorySectionLayer::reloadPanel() {
  const int club = user().teamInfo.getClub();
  for (auto [place, section] : sections_)
    if (Widget* node = nodeOf(section))
      node->get<ImageView>(sectionMap::Title)
          ->load(
              storyPicture(formatted("title_black_%d_%d_%d.png", club, place_.categoryIndex, section.getMatchNumber()),
                           "title_black_df.png"));
  for (int number = 1; number <= 3; ++number) {
    // An empty name hides the picture and stops its taps, so picTouchCallback() only meets
    // pictures that were loaded.
    const std::string name = storyPicture(formatted("secpic_%d_%d_%d.png", club, place_.categoryIndex, number));
    auto* picture = panel_->get<ImageView>(sectionMap::kPictures + number);
    picture->onTap(this, &StorySectionLayer::picTouchCallback);
    picture->setTouchable(!name.empty());
    picture->setVisible(!name.empty());
    if (!name.empty()) picture->load(name);
  }
}

// ---- touches

void StorySectionLayer::enterBtnCallback(Widget* node) {
  // The number moves only if the request is taken; a tap during another request must not change
  // the section that the awaited details and a later win belong to.
  if (request_.ask(this, &StorySectionLayer::sectionDetailCb, &LegendStoryModel::sectionInfo, place_.categoryId,
                   node->tag()))
    place_.matchNumber = node->tag();
}

void StorySectionLayer::sectionDetailCb(LegendStoryModel& model) {
  LayerController::getInstance()->pushSubLayer(make<StoryDetailLayer>(place_, model.sectionDetailVo));
}

void StorySectionLayer::awardBtnCallback() {
  request_.ask(this, &StorySectionLayer::awardInfoCb, &LegendStoryModel::awardInfo, place_.categoryId);
}

void StorySectionLayer::awardInfoCb(LegendStoryModel& model) { Pop::show<StoryAwardPop>(model.awardList); }

void StorySectionLayer::resBtnCallback() {
  FileIntactManager& package = *FileIntactManager::getInstance();
  if (package.checkFileIntact(0))
    CommonTip::show(texts::story("res_tip"));
  else
    CsCommonPop::show({}, texts::setting("res_download_tip", package.getPackageSize()),
                      {this, &StorySectionLayer::downloadRes});
}

// init() observes this name for reloadPanel(), so new pictures can appear without leaving the
// screen.
void StorySectionLayer::downloadRes() { ResourcesDownloadLayer::show("ReloadPanel"); }

void StorySectionLayer::picTouchCallback(Widget* picture) {
  StoryCategoryVo category;
  LegendStoryData::getInstance()->getCategoryData(place_.categoryId, category);
  const std::string captions[] = {category.getIconDesc1(), category.getIconDesc2(), category.getIconDesc3()};
  // Tag 102 is picture 2, with the caption at index 1.
  const int number = picture->tag() - sectionMap::kPictures;
  Pop::show<StoryPicPop>(as<ImageView>(picture)->pictureName(), captions[number - 1]);
  if (reportsPictures_) make<LogToServerModel>()->picLogToServer(place_.categoryId, number);
}

// ---- notifications from the screens above

void StorySectionLayer::showSectionPassAnim(int stars) {
  // Sections are stored from 0 but numbered from 1: for section 4, at(3) is the one just won, and
  // showNextSectionOpen() takes at(4).
  StorySectionVo* section = sections_.at(place_.matchNumber - 1);
  if (!section) return;
  // The cover belongs to this screen, because the match's result can close the screen before the stars are lit.
  if (!cover_) cover_ = add(make<TouchDisabled>());
  // Only stars beyond those already earned count: a win with 3 after 1 gains 2, a win with 1 after
  // 2 gains 0.
  const int gain = std::max(0, std::min(stars, StorySectionVo::kStars) - std::max(0, section->getStar()));
  section->setMatchStatus(StorySectionVo::Passed);
  section->setStar(section->getStar() + gain);
  place_.starNum += gain;
  place_.leftNum = std::max(0, place_.leftNum - 1);
  updateCount();
  updateSecNode(*section, true);
  // Two new stars take 0.9 s in updateSecNode(), and this waits 2 * 0.3 + 0.5 = 1.1 s, so the next
  // section opens after the last star is lit.
  scheduleOnce(&StorySectionLayer::showNextSectionOpen, static_cast<float>(gain) * kStarTime + 0.5f);
}

void StorySectionLayer::showNextSectionOpen() {
  if (StorySectionVo* next = sections_.at(place_.matchNumber)) {
    next->setMatchStatus(StorySectionVo::Open);
    updateSecNode(*next);
  }
  // Done even if there is no next section, or a win in the last one would leave the screen
  // covered.
  if (cover_) cover_->remove();
}

void StorySectionLayer::refreshStarNum(int more) { stars_->setNum(place_.starNum += more); }

void StorySectionLayer::refreshAwardStatus(int status) {
  tipStatus_ = status;
  updateCount();
}

void StorySectionLayer::addChallengeCount(int more) {
  place_.leftNum += more;
  updateCount();
}
