/*
 * Shows the stories as cards under two tabs, with the club's story points below. The constructor
 * sorts the table's stories into the collections, and each entry asks the server which of them are
 * active and what a story costs. The tabs have a row list each but share showRow(), which reads
 * chosen_, so only the chosen list has a row count above 0. isCurrent_ guards the way to a story's
 * page, because that page gets its prices from main_.
 */
#include "Scenes/Grounds/CulturalTourism/CulturalTourismStoriesLayer.h"

#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Grounds/CulturalTourism/CulturalTourismAddPop.h"
#include "Scenes/Grounds/CulturalTourism/CulturalTourismStoriesInfoLayer.h"
#include "Util/Phone/AuditUtil.h"
#include "engine/base/files.h"
#include "engine/ui/layout.h"

namespace {

enum StoryType { Scenery = 1, RichFamily = 2 };
constexpr float kCardHeight = 180;  // y of a card's middle in its row

}  // namespace

// "first" and "step" place the cards' middles: two across stand at x 155 and 485, three across at
// 113, 320 and 527.
CulturalTourismStoriesLayer::CulturalTourismStoriesLayer()
    : collections_{
          {.type = Scenery, .title = "fjms", .card = "ctSceneryCard.json", .across = 2, .first = 155, .step = 330},
          {.type = RichFamily, .title = "hmjl", .card = "ctFamilyCard.json", .across = 3, .first = 113, .step = 207}} {
  // Each story becomes an object of its own, whose active status enterCb() sets later. A row whose
  // type matches neither collection is left out.
  for (auto [key, row] : CulturalTourismData::getInstance()->getStoriesData())
    for (Collection& collection : collections_)
      if (collection.type == row.getType()) collection.stories.push_back(make<CulturalTourismStoriseVo>(row));
}

bool CulturalTourismStoriesLayer::init() {
  add(make<Sprite>("ct_bg.png"), size().middle(), -2);
  addBackBar(*this);
  addTab(collections_[0], 160);
  addTab(collections_[1], 480);
  add(GmControl::createImageButton("btn_text_phb.png", {this, &CulturalTourismStoriesLayer::showRanks}),
      Vec{560, barButtonY()}, 2);
  addCount();
  // Goes through the tab and the rows of both collections, so both addTab() calls must come before
  // it.
  panelCallback(collections_[0].tab);
  return true;
}

void CulturalTourismStoriesLayer::addTab(Collection& collection, float x) {
  collection.tab =
      add(GmControl::createTitleButton(collection.title, 2, {this, &CulturalTourismStoriesLayer::panelCallback}));
  // The tab hangs from its upper edge: taking off half its height keeps that edge at top() + 68,
  // whatever the height of its picture.
  collection.tab->setPosition(x, top() + 68 - collection.tab->height() / 2);
  collection.tab->setTag(collection.type);
  collection.rows = addRows("ctStoryRow.json", {this, &CulturalTourismStoriesLayer::showRow});
  collection.rows->setPosition(0, bottom() + 30);
  // The list starts at bottom() + 30 and so ends at top() + 3.
  collection.rows->setSize(width(), top() - bottom() - 27);
}

void CulturalTourismStoriesLayer::addCount() {
  addBarStrip(*this)->setY(bottom() + 13);
  const Node* caption = addText(*this, texts::stadium("ct_stories"), {10, barLineY()});
  count_ = addText(*this, "", behind(*caption, 2));
  count_->setName("story points");
}

// Runs again on the way back from a story's page, where points may have been spent and a story
// unlocked. The old values stay visible, but isCurrent_ is cleared so that no card opens with
// them.
void CulturalTourismStoriesLayer::onEnter() {
  SubLayer::onEnter();
  isCurrent_ = false;
  requestEnter();
}

void CulturalTourismStoriesLayer::requestEnter() {
  request_.ask(this, &CulturalTourismStoriesLayer::enterCb, &CulturalTourismModle::getStoriesMainInfo);
}

void CulturalTourismStoriesLayer::enterCb(CulturalTourismModle& model) {
  main_ = model.storiesMainVo;
  isCurrent_ = true;
  for (Collection& collection : collections_) {
    const IntDictionary& active = collection.type == Scenery ? main_.sceneryDic : main_.richFamilyDic;
    // Only sets the status and does not clear it, so a story marked once stays active while this
    // page exists. The refresh after the loop repaints the cards that are on show.
    for (const auto& story : collection.stories)
      if (active.has(story->getSpace())) story->setActiveStatus(1);
    collection.rows->refresh();
  }
  const int points = main_.getStories();
  count_->setText(points);
  // With a price of 30, 30 points are green and 29 are red. Having 0 points is red even at a price
  // of 0.
  count_->setColor(points > 0 && points >= main_.getCostStories() ? colors::green : colors::red);
}

void CulturalTourismStoriesLayer::panelCallback(Control* tab) {
  for (size_t i = 0; i < collections_.size(); ++i) {
    Collection& collection = collections_[i];
    const bool chosen = collection.tab == tab;
    // Must be set before setCount() below, since showRow() takes its stories from the chosen
    // collection.
    if (chosen) chosen_ = i;
    // The chosen tab is disabled, so a second tap on it can't reset the list to its top.
    collection.tab->setEnabled(!chosen);
    collection.tab->setHighlighted(chosen);
    collection.rows->setVisible(chosen);
    const size_t across = static_cast<size_t>(collection.across);
    // Rounds up, so that a last row which is not full still appears: 7 stories at 3 across give (7
    // + 2) / 3 = 3 rows, the last with one card. The hidden list gets 0 rows.
    collection.rows->setCount(chosen ? (collection.stories.size() + across - 1) / across : 0);
    collection.rows->scrollToTop();
  }
}

// Cards are made the first time a row needs them and then reused, with the column as their tag.
// All that depends on the story is therefore set again at every call.
void CulturalTourismStoriesLayer::showRow(Widget& row, size_t index) {
  const Collection& collection = collections_[chosen_];
  for (int column = 0; column < collection.across; ++column) {
    auto* card = row.child<Widget>(column);
    if (!card) {
      card = row.add(loadLayout(collection.card),
                     Vec{collection.first + collection.step * static_cast<float>(column), kCardHeight}, 0, column);
      card->setAnchor(0.5f, 0.5f);
      card->get("holder")->onTap(this, &CulturalTourismStoriesLayer::showCardCallback);
    }
    // Row 2 with 3 across and column 1 gives place 7. With 7 stories that is past the end, so the
    // card is hidden and left as it is; it may come back when the row shows another index.
    const size_t place = index * static_cast<size_t>(collection.across) + static_cast<size_t>(column);
    card->setVisible(place < collection.stories.size());
    if (!card->isVisible()) continue;
    // The holder is what the player taps, so it carries the place at which showCardCallback()
    // finds the story.
    card->get("holder")->setTag(static_cast<int>(place));
    showCard(*card, *collection.stories[place]);
  }
}

// Uses the same colours as the story's own page: green bonus and coloured picture when active,
// white bonus and grey picture otherwise.
void CulturalTourismStoriesLayer::showCard(Widget& card, const CulturalTourismStoriseVo& story) const {
  const bool isActive = story.getActiveStatus() != 0;
  card.setName(formatted("story %d-%d", story.getType(), story.getSpace()));
  auto* picture = card.get<ImageView>("picture");
  picture->load(storyPicture(story));
  picture->setGrey(!isActive);
  auto* bonus = card.get<TextView>("bonus");
  bonus->setText(CulturalTourismData::getInstance()->getAddDesc(story.getName(), story.getAdd()));
  bonus->setColor(isActive ? colors::green : colors::white);
}

// Without current prices a tap only asks for them, which also gives the player a way to try again
// when the request at entry failed. The player then has to tap once more to open the card.
void CulturalTourismStoriesLayer::showCardCallback(Widget* card) {
  if (!isCurrent_) return requestEnter();
  const CulturalTourismStoriseVo& story = *collections_[chosen_].stories[static_cast<size_t>(card->tag())];
  // The new page gets copies of the story and of the costs, so what happens there does not change
  // this list directly.
  LayerController::getInstance()->pushSubLayer(make<CulturalTourismStoriesInfoLayer>(
      story, StoryCosts{main_.getStories(), main_.getCostDiamond(), main_.getCostStories()}));
}

void CulturalTourismStoriesLayer::showRanks() { Pop::over(this, make<CulturalTourismStoriesRankPop>(), 1000); }
