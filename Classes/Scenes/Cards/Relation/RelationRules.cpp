/*
 * Shows a pop with two tabs: a picture of the combining rules, and a list of special relations,
 * one block for each club. init() reads the blocks first, because the number of rows depends on
 * them, then builds a tab button and a scrolling page for each tab under the same tag. jumpByTag()
 * uses that tag to show one page and hide the other, and the fill methods build rows by index when
 * the list asks for them.
 */
#include "Scenes/Cards/Relation/RelationRules.h"

#include <algorithm>

#include "Control/Doors.h"
#include "Data/Club/TeamClub.h"
#include "Scenes/Common/Cards/CardSmallItem.h"
#include "Scenes/Common/Cards/NewCard.h"
#include "Scenes/Common/Pages/MixedRowList.h"
#include "Util/Helpers/JoinIds.h"
#include "engine/base/text.h"

namespace {

enum RulesTab { kCombineRule, kSpecialRule };
constexpr const char *kRulePicture = "rl_guize.png", *kSpecialPicture = "rl_guize1.png";
constexpr size_t kLeastBlocks = 14;
constexpr float kIntroHeight = 320, kBlockHeight = 382, kPairY = 269, kFourY = 95;

void addHeading(Widget& row, const char* picture) {
  Sprite* heading = row.addNode(make<Sprite>(picture), 0, row.height());
  heading->setAnchor(0, 1);
  heading->setName(picture);
}

}  // namespace

bool RelationRules::init() {
  if (!setUp({.board = "des_bkg001.png", .closesOutside = true})) return false;
  board()->setY(height() / 2 - 16);
  pages_ = addWidgets(*board());
  addTab(kCombineRule, "gxjc", -1);
  addTab(kSpecialRule, "tsgx", 1);
  readBlocks();
  // One row more than there are blocks, because the first holds the heading picture: 14 blocks
  // give 15 rows, one of 320 and 14 of 382.
  std::vector<float> heights(blocks_.size() + 1, kBlockHeight);
  heights.front() = kIntroHeight;
  addPage(kCombineRule, kRulePicture, &RelationRules::fillRule, {make<Sprite>(kRulePicture)->height()});
  addPage(kSpecialRule, kSpecialPicture, &RelationRules::fillSpecial, heights);
  // Needs both buttons and both pages in place, as it looks up a page for each button.
  jumpByTag(kCombineRule);
  return true;
}

void RelationRules::readBlocks() {
  Dictionary<SelfPlayerRelationAddData::Groups> clubs;
  SelfPlayerRelationAddData::getInstance()->getShowSelfPlayerRelationAddDataDic(clubs);
  std::vector<long long> ids = clubs.keys();
  // Sorted by club id, which gives the blocks a fixed order.
  std::ranges::sort(ids);
  const std::string joined = joinIds(ids, ",");
  Dictionary<PlayerClubVo> names;
  // Fetches all names in one call, and skips it when there is no club to ask about.
  if (!ids.empty()) TeamClub::getInstance()->getAllPlayerClubName(joined, names);
  for (const long long id : ids) {
    const auto& groups = *clubs.at(id);
    // A block shows a pair and a foursome, so a club that lacks either one is left out. A club
    // without a name stays, with an empty title.
    if (!groups.has(2) || !groups.has(4)) continue;
    blocks_.push_back({names.has(id) ? names.at(id)->getClubName() + ":" : "", Ref(groups.at(2)), Ref(groups.at(4))});
  }
  const auto none = make<SelfPlayerRelationAddVo>();
  // Fills the list up to 14 blocks and never shortens it: 3 clubs get 11 fillers, 20 clubs none.
  // The fillers share one record.
  blocks_.resize(std::max(blocks_.size(), kLeastBlocks), {"", none, none});
}

void RelationRules::addTab(int tab, const std::string& stem, float side) {
  const auto button =
      GmControl::createButton(stem + "_guize001bt.png", stem + "_guize002bt.png", stem + "_guize002bt.png",
                              {this, &RelationRules::ruleBtCallback}, buttonPriority() - 1);
  // With side -1 and 1 the two buttons meet at the middle: at a width of 200 their centres lie 100
  // to the left and right. They overlap the board's upper edge by 17 and stand out above it.
  const Vec fromMiddle{side * button->width() / 2, board()->height() / 2 + button->height() / 2 - 17};
  tabs_.push_back(add(button, size().middle() + fromMiddle, 0, tab));
}

void RelationRules::addPage(int tab, const char* picture, void (RelationRules::*fill)(Widget&, size_t),
                            std::vector<float> heights) {
  constexpr float kRim = 10;
  // The page is as wide as its heading picture and leaves a rim of 10 above and below, so a board
  // 800 high gives a view of 780.
  const Size view{make<Sprite>(picture)->width(), board()->height() - 2 * kRim};
  auto* page = pages_->add(make<MixedRowList>(view, MixedRowList::Fill(this, fill)),
                           Vec{(board()->width() - view.width) / 2, kRim}, 0, tab);
  page->setName("page");
  page->setRows(heights);
}

void RelationRules::jumpByTag(int tab) {
  for (ControlButton* button : tabs_) {
    // The open tab's button is disabled, so it cannot be chosen again.
    button->setEnabled(button->tag() != tab);
    pages_->child(button->tag())->setVisible(button->tag() == tab);
  }
}

void RelationRules::fillRule(Widget& row, size_t) { addHeading(row, kRulePicture); }

void RelationRules::fillSpecial(Widget& row, size_t index) {
  if (index == 0) return addHeading(row, kSpecialPicture);
  // Row 0 is the heading, so row 1 shows block 0.
  const auto& [title, two, four] = blocks_[index - 1];
  // Heights are offsets from the pair's heads at 269: the title stands at 364, the pair's name at
  // 334 and the foursome's at 159.
  for (const auto& [text, above] : {std::pair(title, 95.0f), {two->getName(), 65}, {four->getName(), -110}})
    row.addNode(make<Label>(text, 20.0f), 10, kPairY + above)->setAnchor(0, 0.5f);
  const auto addHeads = [&](std::initializer_list<int> players, float y) {
    float x = 94;
    // The exchange hands out the present x and then moves it on, so four heads stand at 94, 209,
    // 324 and 439.
    for (const int playerId : players) addHead(row, playerId, {std::exchange(x, x + 115), y});
  };
  addHeads({two->getPlayerId1(), two->getPlayerId2()}, kPairY);
  addHeads({four->getPlayerId1(), four->getPlayerId2(), four->getPlayerId3(), four->getPlayerId4()}, kFourY);
}

void RelationRules::addHead(Widget& row, int playerId, Vec place) {
  const auto head = make<CardSmallItem>();
  Widget* holder = row.add(make<Panel>(head->width(), head->height()), place - head->size().middle());
  holder->addNode(head, head->width() / 2, head->height() / 2);
  row.addNode(make<Sprite>("rl_name_bg.png"), place.x, place.y - 70);
  // Without a player the empty head and name plate remain, but there is no name and nothing to
  // tap.
  if (playerId <= 0) return;
  const Ref<ConfigCardItem> card = newCard(playerId);
  head->setConfigData(card, false);
  row.addNode(make<Label>(card->playerVo.getName(), 18.0f), place.x, place.y - 70, 1)->setAnchor(0.5f, 0.5f);
  holder->setName(formatted("head %d", playerId));
  // showCardInfo() gets only the tapped widget, so the card travels with it as its user object.
  holder->setUserObject(card);
  holder->onTap(this, &RelationRules::showCardInfo);
}

void RelationRules::showCardInfo(Widget* head) { openScreen("NewCardInfoLayer", Ref<Object>(head->userObject())); }

void RelationRules::touchEnded(const Touch& touch) {
  // The pop closes on taps outside the board, and the tabs stand mostly outside it. A touch that
  // began on a tab is therefore kept from the base class.
  if (std::ranges::none_of(tabs_, [&](const Node* tab) { return tab->contains(touch.start); })) Pop::touchEnded(touch);
}
