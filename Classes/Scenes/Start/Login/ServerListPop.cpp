#include "Scenes/Start/Login/ServerListPop.h"

#include "Base/ConfigInfo.h"
#include "Base/Texts.h"
#include "Data/Names/Codes.h"
#include "Scenes/Common/Labels/Names.h"
#include "Util/Team/UserData.h"

namespace {

constexpr float kTop = 526, kMiddle = 259.5f;

std::string textOf(const ServerListVo& server) { return formatted("s%d-%s", server.shownNumber(), server.getName()); }

const ServerListVo* serverOf(const UserServerInfoVo& club) { return user().serverListDic.at(club.getServerNo()); }

}  // namespace

bool ServerListPop::init() {
  if (!setUp({.board = "sp_pop.png"})) return false;
  clubs_ = ConfigInfo::getInstance()->getUserServerInfo();
  for (auto [number, server] : user().serverListDic) servers_.push_back(Ref(&server));
  historyTab_ = addTab("sp_left_1.png", "sp_left_2.png", "lsdl", 130, {this, &ServerListPop::historyPanel});
  allTab_ = addTab("sp_right_1.png", "sp_right_2.png", "syfwq", 389, {this, &ServerListPop::allPanel});
  board()->add(make<Sprite>("sp_line.png"), kMiddle, 88);
  addButton("sp_back_1.png", "sp_back_2.png", kMiddle, 44, {this, &Pop::close})->setName("cancel");
  history_ = addRows("serverClubRow.json", {this, &ServerListPop::showClub});
  history_->onRow(this, &ServerListPop::chooseClub);
  history_->setCount(clubs_.size());
  all_ = addRows("serverRow.json", {this, &ServerListPop::showServer});
  all_->onRow(this, &ServerListPop::chooseServer);
  all_->setCount(servers_.size());
  nothing_ = board()->add(make<Sprite>("pr_text4.png"), kMiddle, 373);
  showTab(!clubs_.empty());
  return true;
}

ControlButton* ServerListPop::addTab(const char* normal, const char* chosen, const char* title, float x, Tap tap) {
  auto* button = board()->add(GmControl::createButton(normal, chosen, chosen, tap, buttonPriority()), x, kTop);
  button->setName(title);
  auto word = make<BitmapLabel>(texts::title(title), "title_font.fnt");
  word->setAnchor(0.5f, 0.5f);
  word->setScale(0.6f);
  button->add(word, button->size().middle());
  return button;
}

RowList* ServerListPop::addRows(const char* layout, const RowList::Fill& fill) {
  auto* rows = addWidgets(*board())->add(make<RowList>(layout, fill), 16, 90);
  rows->setSize(486, 412);
  rows->setAcross(2);
  return rows;
}

void ServerListPop::showTab(bool history) {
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
  if (model.getCode() != code::kSuccess) return;  // the known clubs stay in the list
  clubs_.clear();
  for (auto [place, club] : model.clubDic) clubs_.push_back(Ref(&club));
  ConfigInfo::getInstance()->setUserServerInfo(clubs_);
  history_->setCount(clubs_.size());
  history_->scrollToTop();
  nothing_->setVisible(history_->isVisible() && clubs_.empty());
}

void ServerListPop::showClub(Widget& row, size_t index) {
  const UserServerInfoVo& club = *clubs_[index];
  const ServerListVo* server = serverOf(club);
  row.get<PictureTextView>("level")->setText(club.getLevel());
  putName(*row.get<TextView>("name"), club.getTeamName());
  row.get<TextView>("server")->setText(server ? textOf(*server) : "");
}

void ServerListPop::showServer(Widget& row, size_t index) {
  const ServerListVo& server = *servers_[index];
  row.get<TextView>("name")->setText(textOf(server));
  row.get("busy")->setVisible(server.getFlag() == 1);
  row.get("new")->setVisible(server.getFlag() == 2);
}

void ServerListPop::chooseClub(size_t index) {
  if (const ServerListVo* server = serverOf(*clubs_[index])) choose(*server);
}

void ServerListPop::choose(const ServerListVo& server) {
  notifications::post("serverselect", server.getServerNo());
  close();
}
