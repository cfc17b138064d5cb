/*
 * Builds the server choice from two tables laid over each other, of which showTab() leaves one
 * visible. The full list is copied from the user data once in init(); the list of the user's clubs
 * starts from what ConfigInfo remembers and is replaced when the request sent in onEnter()
 * succeeds. Both tables use this object as their source, so the cell methods tell them apart by
 * comparing with all_. Each filled cell carries its server as user object, and a tap reads it back
 * from there.
 */
#include "Scenes/Login/ServerListPop.h"

#include "Base/ConfigInfo.h"
#include "Base/StringHelp.h"
#include "Util/UserData.h"
#include "engine/base/log.h"

namespace {

constexpr float kTop = 526, kMiddle = 259.5f;

// Number 12 and name "Foo" give "s12-Foo". The number shown comes from shownNumber(), while the
// choice is posted with getServerNo().
std::string textOf(const ServerListVo& server) { return format("s%d-%s", server.shownNumber(), server.getName()); }

void addLine(Node& board, const std::string& text, Vec place, Color color = colors::white) {
  board.add(make<Label>(text, 18, color), place)->setAnchor(0, 0.5f);
}

}  // namespace

ServerListPop::ServerListPop() { logInfo("ServerListPop create"); }
ServerListPop::~ServerListPop() { logInfo("ServerListPop destroy"); }

bool ServerListPop::init() {
  if (!setUp({.board = "sp_pop.png"})) return false;
  clubs_ = ConfigInfo::getInstance()->getUserServerInfo();
  for (auto [number, server] : UserData::getInstance()->serverListDic) servers_.push_back(Ref(&server));
  historyTab_ = addTab("sp_left_1.png", "sp_left_2.png", "lsdl", 130, {this, &ServerListPop::historyPanel});
  allTab_ = addTab("sp_right_1.png", "sp_right_2.png", "syfwq", 389, {this, &ServerListPop::allPanel});
  board()->add(make<Sprite>("sp_line.png"), kMiddle, 88);
  addButton("sp_back_1.png", "sp_back_2.png", kMiddle, 44, {static_cast<Pop*>(this), &Pop::close});
  history_ = addTable();
  all_ = addTable();
  nothing_ = board()->add(make<Sprite>("pr_text4.png"), kMiddle, 373);
  // Comes last because showTab() touches both tabs, both tables and nothing_. A user without known
  // clubs starts on the full list.
  showTab(!clubs_.empty());
  return true;
}

ControlButton* ServerListPop::addTab(const char* normal, const char* chosen, const char* title, float x, Tap tap) {
  auto* button = board()->add(GmControl::createButton(normal, chosen, chosen, tap, buttonPriority()), x, kTop);
  button->setName(title);
  auto word = make<BitmapLabel>(StringHelp::get("title.xml", title), "title_font.fnt");
  word->setAnchor(0.5f, 0.5f);
  word->setScale(0.6f);
  button->add(word, button->size().middle());
  return button;
}

TableView* ServerListPop::addTable() {
  auto* table = board()->add(make<TableView>(this, Size{486, 412}), 16, 90);
  // Two cells side by side fill the table: 2 * 243 from cellSizeForTable() is the width of 486.
  table->setAcross(2);
  table->setTouchPriority(buttonPriority());
  return table;
}

void ServerListPop::showTab(bool history) {
  // The tab on display is disabled, so only the other one can be tapped.
  historyTab_->setEnabled(!history);
  allTab_->setEnabled(history);
  history_->setVisible(history);
  all_->setVisible(!history);
  nothing_->setVisible(history && clubs_.empty());
}

void ServerListPop::onEnter() {
  Pop::onEnter();
  request_.send(this, &ServerListPop::infoCb, &UpdateModel::getUserServerInfo, ConfigInfo::getInstance()->getUid(),
                false);
}

void ServerListPop::infoCb(UpdateModel& model) {
  // On a failure the clubs remembered from ConfigInfo remain in the table.
  if (model.getCode() != 200) return;  // what is known stays
  clubs_.clear();
  for (auto [place, club] : model.clubDic) clubs_.push_back(Ref(&club));
  ConfigInfo::getInstance()->setUserServerInfo(clubs_);
  history_->reloadData();
  // The answer can arrive while the full list is open, so the picture for "no clubs" also depends
  // on the history table being visible. The open tab is not changed.
  nothing_->setVisible(history_->isVisible() && clubs_.empty());
}

int ServerListPop::numberOfCellsInTableView(TableView* table) {
  return static_cast<int>(table == all_ ? servers_.size() : clubs_.size());
}

Size ServerListPop::cellSizeForTable(TableView* table) { return {243, table == all_ ? 56.0f : 92.0f}; }

Ref<TableCell> ServerListPop::tableCellAtIndex(TableView* table, int index) {
  Ref<TableCell> cell = table->dequeue();
  if (!cell) cell = make<TableCell>();
  // A dequeued cell still holds the row it showed before, which would otherwise lie under the new
  // one.
  cell->removeAll();
  const auto place = static_cast<size_t>(index);
  if (table == all_)
    fillServer(*cell, *servers_[place]);
  else
    fillClub(*cell, *clubs_[place]);
  return cell;
}

void ServerListPop::fillClub(TableCell& cell, const UserServerInfoVo& club) {
  Sprite* row = cell.add(make<Sprite>("sp_img_2.png"), 113, 46);
  row->add(make<Sprite>("sp_lv.png"), 10, 50)->setAnchor(0, 0.5f);
  row->add(make<AtlasLabel>(std::to_string(club.getLevel()), "sp_num.png", 12, 18), 32, 50)->setAnchor(0, 0.5f);
  addLine(*row, club.getTeamName(), {72, 50});
  // The club's server may be absent from the list. The row then has no server line and its user
  // object is null, which makes a tap on it do nothing.
  ServerListVo* server = UserData::getInstance()->serverListDic.at(club.getServerNo());
  if (server) addLine(*row, textOf(*server), {10, 16}, {255, 168, 0});
  cell.setUserObject(Ref<Object>(server));
}

void ServerListPop::fillServer(TableCell& cell, const ServerListVo& server) {
  Sprite* row = cell.add(make<Sprite>("sp_img_1.png"), 113, 28);
  addLine(*row, textOf(server), {18, 18.5f});
  if (server.getFlag() == 1) cell.add(make<Sprite>("sp_flag_2.png"), 178, 28);
  if (server.getFlag() == 2) cell.add(make<Sprite>("sp_flag_1.png"), 178, 28);
  cell.setUserObject(Ref<Object>(const_cast<ServerListVo*>(&server)));
}

void ServerListPop::tableCellTouched(TableView*, TableCell* cell) {
  const auto* server = as<ServerListVo>(cell->userObject());
  if (!server) return;
  notifications::post("serverselect", make<Box<int>>(server->getServerNo()));
  close();
}
