/*
 * Shows one story and lets the player unlock it. The page starts from the caller's copies of the
 * story and its costs, so init() can build everything without a request. onEnter() repaints and
 * asks the server again only when those values are old. Both responses first change story_ or
 * costs_ and then call updateCost(), which derives colours, button and grey picture from them.
 * updateCost() needs the labels from addBalances() and the picture from updateView(), so both run
 * in init(), before the first entry.
 */
#include "Scenes/Grounds/CulturalTourism/CulturalTourismStoriesInfoLayer.h"

#include "Base/Texts.h"
#include "Data/Names/Goods.h"
#include "Data/Names/Items.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pages/Sheet.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Scenes/Grounds/CulturalTourism/TourismItems.h"
#include "Scenes/Grounds/TrainHub/TrainingPower.h"
#include "Util/Phone/AuditUtil.h"
#include "engine/base/files.h"

namespace {

constexpr int kOfFamilies = 2;  // type of the stories whose picture is a club's crest, in a round frame

}  // namespace

// The list of stories uses this too, so a story has the same picture on both pages. A story of
// type 1 with picture 12 asks for "ct_img_12.png"; "700.png" is passed as the default in both
// cases.
std::string storyPicture(const CulturalTourismStoriseVo& story) {
  return story.getType() == kOfFamilies
             ? AuditUtil::getInstance()->getClubIcon(story.getPic(), "700.png")
             : GmControl::getImageNameOrDefault(formatted("ct_img_%d.png", story.getPic()), "700.png");
}

bool CulturalTourismStoriesInfoLayer::init() {
  setUp("ct_bg.png", "jwxq");
  root_ = addSheetWith(*this, "CulturalTourismStoriesInfoLayer.json", {width() / 2, top()}, {.foot = 112});
  addBalances();
  updateView();
  return true;
}

void CulturalTourismStoriesInfoLayer::addBalances() {
  addBarStrip(*this)->setY(bottom() + 13);
  const Node* caption = addText(*this, texts::stadium("ct_stories"), {10, barLineY()});
  points_ = addText(*this, "", behind(*caption, 2));
  diamonds_ = addText(*this, "", {width() - 2, barLineY()}, {.anchor = 1});
  caption_ = addText(*this, texts::stadium("diamond"), {width() - 2, barLineY()}, {.anchor = 1});
}

// The diamonds come from the team state and can change while another page is on top, so the
// balances are repainted at each entry, even without a request.
void CulturalTourismStoriesInfoLayer::onEnter() {
  SubLayer::onEnter();
  updateCost();
  if (loadedState_.isOld())
    request_.ask(this, &CulturalTourismStoriesInfoLayer::mainInfoCb, &CulturalTourismModle::getStoriesMainInfo);
}

void CulturalTourismStoriesInfoLayer::mainInfoCb(CulturalTourismModle& model) {
  const CulturalTourismStoriesMainVo& main = model.storiesMainVo;
  // The type picks the dictionary, and the story's space is the key in it. The result is written
  // both ways: a story that is missing from the dictionary becomes inactive.
  const IntDictionary& active = story_.getType() == kOfFamilies ? main.richFamilyDic : main.sceneryDic;
  loadedState_.note();
  story_.setActiveStatus(active.has(story_.getSpace()));
  costs_ = {main.getStories(), main.getCostDiamond(), main.getCostStories()};
  // The panel gets its numbers when it is built, so new prices need a new panel. The old one goes
  // first, so that find("costs") meets only the new one. A story that was active when the page was
  // built has no panel, and gets none here.
  if (Node* costs = root_->find("costs")) {
    costs->remove();
    addCosts();
  }
  updateCost();
}

void CulturalTourismStoriesInfoLayer::updateView() {
  auto about = make<TextView>(story_.getDesc(), 20.0f);
  about->setArea({600, 0});
  // The text sits in a list of fixed size, so a long description scrolls instead of running over
  // the rest of the sheet.
  auto* scroll = root_->add(make<ListView>(), 10, 265);
  scroll->setSize(620, 400);
  scroll->append(about);
  for (const auto& [place, key] : {std::pair{"title1", "jwmc"}, {"title2", "jwjc"}, {"title3", "jwjs"}})
    addAnchored(*root_, make<PictureTextView>(texts::title(key), "title_font.fnt"),
                root_->get(place)->position() + Vec{5, 2}, 0)
        ->setScale(0.7f);
  const bool round = story_.getType() == kOfFamilies;
  auto* frame = root_->get<ImageView>("rect");
  frame->load(round ? "ct_circle.png" : "ct_rect.png");
  // The two frame pictures need different positions, while the story's picture stays at the same
  // place for both types.
  frame->setPosition(round ? Vec{164, 770} : Vec{162, 835});
  picture_ = root_->addNode(make<Sprite>(storyPicture(story_)), 159, 839);
  picture_->setScale(1.2f);
  root_->get<TextView>("desc1")->setText(story_.getName());
  root_->get<TextView>("desc2")->setText(CulturalTourismData::getInstance()->getAddDesc2(story_.getAdd()));
  auto* button = root_->get("btn");
  button->onTap(this, &CulturalTourismStoriesInfoLayer::activeBtnCallback);
  // Uses the state known at the start. If the story becomes active later, updateCost() hides the
  // panel rather than removing it.
  if (story_.getActiveStatus() == 0) addCosts();
}

// The name is how mainInfoCb() and updateCost() find the panel again; no member points to it.
void CulturalTourismStoriesInfoLayer::addCosts() {
  auto* costs = root_->add(make<Panel>());
  costs->setName("costs");
  showGoods(*costs,
            std::vector{make<GoodsVo>(goods::kItem, tourism::kStoryPoint, costs_.storyPoints),
                        make<GoodsVo>(goods::kItem, item::kDiamond, costs_.diamonds)},
            {.first = {265, 185}, .step = 130, .tappable = false});
}

void CulturalTourismStoriesInfoLayer::updateCost() {
  const int diamonds = user().teamInfo.getDiamond();
  const bool isActive = story_.getActiveStatus() != 0, enough = costs_.points >= costs_.storyPoints;
  points_->setText(costs_.points);
  // Having 0 points shows red even if the price is 0, although "enough" is true then.
  points_->setColor(enough && costs_.points > 0 ? colors::green : colors::red);
  diamonds_->setText(diamonds);
  diamonds_->setColor(diamonds > costs_.diamonds ? colors::green : colors::red);
  // Both labels are anchored at their right edge, so the caption must end where the number begins.
  // A number at x 638 that is 50 wide puts the caption's right edge at 586. The width is that of
  // the new text, so setText() has to come first.
  caption_->setX(diamonds_->position().x - diamonds_->width() - 2);
  picture_->setGrey(!isActive);
  root_->get<TextView>("desc2")->setColor(isActive ? colors::green : colors::white);
  auto* button = root_->get("btn");
  // Only the story points and the state count here. The diamonds are checked at the tap, in
  // activeBtnCallback().
  button->setEnabled(enough && !isActive);
  button->setVisible(!isActive);
  if (Node* costs = root_->find("costs")) costs->setVisible(!isActive);
}

// The server is asked for a kind of bonus, not for a type of story: type 1 is sent as 2 and type 2
// as 3, because kind 1 belongs to the areas.
void CulturalTourismStoriesInfoLayer::activeBtnCallback() {
  if (affordsDiamonds(costs_.diamonds, OutOfMoneyPop::Grounds))
    request_.ask(this, &CulturalTourismStoriesInfoLayer::activeCb, &CulturalTourismModle::getStoriesActive,
                 tourism::bonusOf(story_.getType()), story_.getSpace());
}

// story_ is the page's own copy, so the list behind learns of the change from the request it makes
// when it is entered again. The points come from this response, while updateCost() reads the
// diamonds from the team state.
void CulturalTourismStoriesInfoLayer::activeCb(CulturalTourismModle& model) {
  story_.setActiveStatus(1);
  costs_.points = model.storiesMainVo.getStories();
  updateCost();
  // Stores level 1 under the same pair of kind and space that tourism::isStoryLeft() looks up, so
  // the story no longer counts as left.
  tourism::setBonus(tourism::bonusOf(story_.getType()), story_.getSpace(), 1);
  trainingRaised();
}
