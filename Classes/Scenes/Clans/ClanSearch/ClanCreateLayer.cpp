/*
 * Offers clans to a player who has none. The first entry uses an answer handed to the constructor,
 * if there is one; otherwise the page asks the server. Either way takeHome() stores the founding
 * price and fills the rows, while searches replace only the rows. Joining and founding are left to
 * pop-ups. If an answer from the server shows that the player has a clan, the clan's home page
 * takes this page's place.
 */
#include "Scenes/Clans/ClanSearch/ClanCreateLayer.h"

#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Scenes/Clans/Clan/ClanEntry.h"
#include "Scenes/Clans/Clan/ClanMainLayer.h"
#include "Scenes/Clans/Clan/ClanWidgets.h"
#include "Scenes/Clans/ClanSearch/ClanCreatePop.h"
#include "Scenes/Clans/ClanSearch/ClanJoinPop.h"
#include "Scenes/Clans/ClanSearch/ClanNameBox.h"
#include "Scenes/Common/Pages/Sheet.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Tutorial/NewbieHelperPop.h"
#include "Util/Tips/TipUtil.h"

namespace {

// The height that the rows leave free for the search field.
constexpr float kSearchBand = 80;

// A clan of type kTeamLevel with level 20 gets "con_desc1" with 20 filled in. Any type other than
// the two tested gets "con_desc0", and its level is ignored.
std::string whoMayJoin(const ClanListVo& clan) {
  if (clan.getJoinType() == JoinCondition::kTeamLevel) return texts::clanNew("con_desc1", clan.getJoinLevel());
  if (clan.getJoinType() == JoinCondition::kVipLevel) return texts::clanNew("con_desc2", clan.getJoinLevel());
  return texts::clanNew("con_desc0");
}

void introduceClans() {
  TipUtil& tips = *TipUtil::getInstance();
  // A lesson that continues takes precedence. Otherwise the helper opens only while the flag is
  // unset, and setting it below prevents a second time.
  if (ClanEntry::continueLesson() || tips.getCorpsTwoOpen()) return;
  NewbieHelperEnterPop::show(texts::helper("2901"));
  tips.setCorpsTwoOpen(1);
}

}  // namespace

bool ClanCreateLayer::init() {
  setUp("zd", {.strip = true});
  Widget* panel = addPanel();
  name_ = panel->addNode(make<ClanNameBox>(469.0f, "inputDes3"), 252, panel->height() - 37);
  name_->onTyped = {this, &ClanCreateLayer::updateSearchButton};
  search_ = panel->get("searchBtn");
  search_->onTap(this, &ClanCreateLayer::requestClanSearch);
  // Brings the button in line with the still empty field, so that it starts disabled.
  updateSearchButton();

  panel->get("listview")->setVisible(false);
  rows_ = addRows("ClanCreateCell.json", {this, &ClanCreateLayer::fillRow});
  rows_->setSize(width(), top() - bottom() - kSearchBand);
  rows_->setMargin(5);
  rows_->onButton("btn", this, &ClanCreateLayer::openClan);
  addMiddleButton("chuangjian", {this, &ClanCreateLayer::createBtnCallback});
  addRightButton("btn_text_shuaxin.png", {this, &ClanCreateLayer::refreshBtnCallback});
  return true;
}

// Makes the panel as high as the window allows. The layout is made for the lowest window, so its parts are moved up to
// keep their distance from the top.
Widget* ClanCreateLayer::addPanel() {
  Widget* panel = addLayout("ClanCreatePanel.json", {0, top()}, {0, 1});
  panel->setSize(width(), top() - bottom());
  // With 100 spare, a part at y 700 moves to 800; as the panel is also 100 higher, the distance to
  // its top stays the same.
  for (Widget* part : panel->widgets()) part->setY(part->position().y + spareHeight());
  return panel;
}

void ClanCreateLayer::onEnter() {
  ClanPage::onEnter();
  // The move empties firstAnswer_, so the prepared answer serves a single entry and later ones ask
  // the server. The local reference keeps the answer alive while it is used.
  if (const Ref<ClanModel> answer = std::move(firstAnswer_))
    takeHome(*answer);
  else
    requestHome();
}

void ClanCreateLayer::requestHome() { request_.ask(this, &ClanCreateLayer::onClanMainCb, &ClanModel::clanMain); }

void ClanCreateLayer::takeHome(const ClanModel& model) {
  price_ = model.getDiamond();
  refreshView(model.corpsListDic);
  introduceClans();
}

// The player may have a clan by now: he founded one and the response was lost, or a clan has accepted his application.
void ClanCreateLayer::onClanMainCb(ClanModel& model) {
  // The replacement affects the top screen, so it must not happen when this page is no longer on
  // stage.
  if (model.hasClan() && isOnStage())
    return LayerController::getInstance()->replaceSubLayer(make<ClanMainLayer>(&model));
  takeHome(model);
  // This has to follow takeHome(), which opens the helper only while the flag is unset. It also
  // sets the flag when a lesson was continued instead.
  TipUtil::getInstance()->setCorpsTwoOpen(1);
}

void ClanCreateLayer::refreshView(const Dictionary<ClanListVo>& clans) {
  clans_.clear();
  // The order of the records is that of the rows, so openClan() finds the tapped clan by the row's
  // index.
  for (auto [place, clan] : clans) clans_.emplace_back(&clan);
  rows_->setCount(clans_.size());
}

void ClanCreateLayer::fillRow(Widget& row, size_t index) {
  if (auto* ground = as<Panel>(&row)) ground->setBackground("so_stadium_panel6.png");
  showClan(row, *clans_[index]);
  row.get<TextView>("con")->setText(whoMayJoin(*clans_[index]));
}

void ClanCreateLayer::updateSearchButton() { search_->setEnabled(!name_->text().empty()); }

void ClanCreateLayer::requestClanSearch() {
  request_.ask(this, &ClanCreateLayer::onClanSearchCb, &ClanModel::clanSearch, name_->text());
}

// Refreshing is a search with an empty name, which the search button can't send because it is
// disabled then. The button is updated explicitly after the field is cleared.
void ClanCreateLayer::refreshBtnCallback() {
  name_->setText("");
  updateSearchButton();
  requestClanSearch();
}

void ClanCreateLayer::onClanSearchCb(ClanModel& model) {
  if (model.corpsListDic.empty()) CommonTip::show(texts::clanNew("search_tip"));
  // An empty result clears the rows as well, in addition to the tip.
  refreshView(model.corpsListDic);
  rows_->scrollToTop();
}

void ClanCreateLayer::openClan(size_t index) { ClanJoinPop::show(*clans_[index]); }

void ClanCreateLayer::createBtnCallback() {
  // Until an answer has brought the price, a tap repeats the request, so the pop-up never opens
  // with -1 as its price.
  if (price_ == kUnknown)
    requestHome();
  else
    ClanCreatePop::show(price_);
}
