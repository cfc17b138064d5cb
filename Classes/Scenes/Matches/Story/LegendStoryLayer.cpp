/*
 * Shows the club's stories as a list and opens the one that is tapped. Entering the screen asks
 * the server for the main info; the answer is kept in info_, and the rows are filled from it. A
 * tap on an open story's picture asks for its sections, and the answer pushes the story's own
 * screen. The tapped story waits in selected_ between the request and its answer, so it must not
 * change in the meantime.
 */
#include "Scenes/Matches/Story/LegendStoryLayer.h"

#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Scenes/Common/Tutorial/NewbieHelper.h"
#include "Scenes/Matches/Story/StorySectionLayer.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Helpers/Util.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "engine/scene/actions.h"
#include "engine/ui/layout.h"

namespace {

const Door storyDoor{"LegendStoryLayer", [](int) { return make<LegendStoryLayer>(); }};

// Indexed by the club's number minus 1, so the order matters: club 1 has page 20101 and club 12
// has page 20404.
constexpr int kAlbumPages[] = {20101, 20508, 20402, 20318, 20506, 20317, 20105, 20120, 20502, 20504, 20505, 20404};

// Tags in "categoryCell1.json" and "categoryCell2.json".
namespace cell {
enum { Frame = 0, Picture = 1, Stars = 3, Done = 4, Reached = 5, Title = 6, ReachedMark = 7, Dot = 8 };
constexpr int kNumber = 2;  // tag of the number in Reached
}  // namespace cell

// A story has one of three looks: locked, open with a match number, which is shown in Reached, or
// open with match number 0, which shows Done instead.
void fillCategoryCell(Widget& root, const CategoryListVo& category) {
  const int club = user().teamInfo.getClub(), number = category.getNumber();
  const bool open = category.getOpenStatus() != 0, underWay = category.getMatchNumber() != 0;
  auto* picture = root.get<ImageView>(cell::Picture);
  picture->load(
      storyPicture(formatted("story_cate_%d_%d.png", club, number), formatted("story_cate_df_%d.png", number)));
  picture->setGrey(!open);
  picture->setTouchable(open);
  root.get<ImageView>(cell::Frame)->load(open ? "legend_story_board.png" : "legend_story_lock.png");
  root.get<ImageView>(cell::Title)->load(formatted("cate_title_%d_%d.png", club, number));
  root.get(cell::Done)->setVisible(open && !underWay);
  root.get(cell::ReachedMark)->setVisible(open && underWay);
  root.get(cell::Reached)->setVisible(open && underWay);
  root.get(cell::Reached)->get<PictureTextView>(cell::kNumber)->setText(category.getMatchNumber());

  auto* stars = root.get<PictureTextView>(cell::Stars);
  stars->setVisible(open);
  // The character "." of this picture font is a star.
  stars->setText(formatted(".%d/%d", category.getStar(), category.getSumStar()));
  Widget* dot = root.get(cell::Dot);
  dot->setVisible(open && category.getAwardStatus() != 0);
  // The dot swells to 1.2 and back once a second. showCategory() passes a newly loaded cell, so
  // the endless action is not started twice on one dot.
  if (dot->isVisible()) dot->run(act::forEver(act::sequence({act::scaleTo(0.5f, 1.2f), act::scaleTo(0.5f, 1)})));
}

}  // namespace

bool LegendStoryLayer::init() {
  const float head = LayoutHelp::getInstance()->getMidLayoutTop();
  add(make<Sprite>("legend_story_bg.jpg"), Vec{width() / 2, height()}, -2)->setAnchor(0.5f, 1);
  add(make<Sprite>("legend_story_title.png"), Vec{width() / 2, head - 65}, -2);
  rows_ =
      add(make<RowList>("storyCategory.json", RowList::Fill{this, &LegendStoryLayer::showCategory}), 0, bottom() + 50);
  rows_->setName("stories");
  rows_->setSize(640, head - 290);
  rows_->setMargin(5);
  rows_->setBounces(false);
  addFoot();
  add(GmControl::createTextButton("zhuanji", {this, &LegendStoryLayer::clubBtnCallback}), 320, barLine());
  return true;
}

void LegendStoryLayer::onEnter() {
  StoryPage::onEnter();
  request_.ask(this, &LegendStoryLayer::onMainInfoCb, &LegendStoryModel::mainInfo);
}

void LegendStoryLayer::onMainInfoCb(LegendStoryModel& model) {
  // info_ must be set before setCount(), because showCategory() reads the rows' stories from it.
  info_ = model.mainInfoVo;
  rows_->setCount(static_cast<size_t>(info_->categoryList.count()));
  showLeft(info_->getMatchCount());

  // The sum is only tested against zero: 0 attempts and 2 stories with an award give 2, so the
  // status is set to true.
  long long toDo = info_->getMatchCount();
  for (auto [place, category] : info_->categoryList) toDo += category.getAwardStatus() > 0;
  TipUtil::getInstance()->setLegendPastStatus(toDo > 0);
  NewbieHelper::getInstance()->checkHelpStep(lesson::kLegendStory, 3, {});
}

void LegendStoryLayer::showCategory(Widget& row, size_t index) {
  const Ref<CategoryListVo> category(info_->categoryList.at(static_cast<int>(index)));
  // A row can be filled again after a later answer, so its old cell goes first.
  row.removeAll();
  Widget* root = row.add(loadLayout(index % 2 == 0 ? "categoryCell1.json" : "categoryCell2.json"), 0, 10);
  Widget* picture = root->get(cell::Picture);
  // The tap handler gets only the picture, so the picture carries its story.
  picture->setUserObject(category);
  picture->onTap(this, &LegendStoryLayer::cateBtnCallback);
  fillCategoryCell(*root, *category);
}

void LegendStoryLayer::cateBtnCallback(Widget* picture) {
  // Without this check a second tap would replace selected_ while the first answer is on its way,
  // and the sections of one story would open as those of another.
  if (request_.waiting()) return;
  selected_ = Ref(as<CategoryListVo>(picture->userObject()));
  request_.ask(this, &LegendStoryLayer::onCategoryInfoCb, &LegendStoryModel::categoryInfo, selected_->getCategoryId());
}

void LegendStoryLayer::onCategoryInfoCb(LegendStoryModel& model) {
  LayerController::getInstance()->pushSubLayer(
      make<StorySectionLayer>(*selected_, info_->getMatchCount(), model.sectionList, model.getOpenImgLogStatus() == 1));
}

std::string LegendStoryLayer::getZhuanjiUrl(int club) {
  // Club 3 gives page 20402; a club outside the table, such as 13, is itself used as the page
  // number.
  const int page = club >= 1 && club <= std::ssize(kAlbumPages) ? kAlbumPages[club - 1] : club;
  return user().getStaticUrl() + formatted("app/kq/amazeui/zhuanji/%d.html", page);
}

void LegendStoryLayer::clubBtnCallback() { Util::showWebView(getZhuanjiUrl(user().teamInfo.getClub())); }
