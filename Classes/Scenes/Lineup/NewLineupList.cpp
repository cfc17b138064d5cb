#include "Scenes/Lineup/NewLineupList.h"

#include <algorithm>

#include "Base/StringHelp.h"
#include "Control/Doors.h"
#include "Scenes/Common/CardSmallItem.h"
#include "Scenes/Common/CommonTip.h"
#include "Scenes/Home/NewbieHelper.h"
#include "Util/LayoutHelp.h"
#include "Util/UserData.h"
#include "engine/ui/layout.h"

namespace {

constexpr int kLesson = 4;
constexpr float kTabs = 68;

UserData& user() { return *UserData::getInstance(); }

}  // namespace

bool NewLineupList::init() {
  const LayoutHelp& layout = *LayoutHelp::getInstance();
  const float bottom = layout.getOffsetBottom() + 80;
  list_ = add(make<ListView>(), 0, bottom);
  list_->setSize(width(), layout.getMidLayoutTop() - kTabs - bottom);
  list_->setMargin(4);
  return true;
}

void NewLineupList::onEnter() {
  WidgetLayer::onEnter();
  observe("lineuplist", &NewLineupList::notificationCallback);
  updateCellList();
  goOnWithLesson();
}

void NewLineupList::updateCellList() {
  rows_.clear();
  selected_ = pressed_ = -1;
  user().setPlayerBattleSyncFlag(1);
  user().updatePlayerBattleDic();
  for (auto [position, player] : user().playerBattleDic)
    rows_.push_back({position <= 11 ? Row::Starter : Row::Substitute, static_cast<int>(position), Ref(&player)});
  for (auto [key, place] : places_)
    if (place.getStatus() == 1 && !user().playerBattleDic.has(place.getPos()))
      rows_.push_back({Row::EmptyPlace, place.getPos(), {}});
  std::ranges::stable_sort(rows_, {}, &Row::position);
  const size_t inside = rows_.size();
  for (auto [id, player] : user().playerDic)
    if (player.getPosition() <= 0 && player.getRecruit() != 1) rows_.push_back({Row::Outside, 0, Ref(&player)});
  std::stable_sort(rows_.begin() + static_cast<long>(inside), rows_.end(), [](const Row& a, const Row& b) {
    return std::pair(a.player->getStar(), a.player->getCommentBase()) >
           std::pair(b.player->getStar(), b.player->getCommentBase());
  });
  const float place = list_->percent();
  list_->removeAll();
  for (const Row& row : rows_) addRow(row);
  updateButtons();
  list_->scrollTo(place);
}

void NewLineupList::addRow(const Row& row) {
  Widget* shown = list_->append(loadLayout("lineupRow.json"));
  shown->setTag(list_->count() - 1);
  shown->setName(format("player %d", list_->count()));
  shown->onTap(this, &NewLineupList::choose);
  const char* place = row.kind == Row::Starter ? "starter" : row.kind == Row::Outside ? "reserve" : "bench";
  shown->get<TextView>("place")->setText(StringHelp::get("lineup.xml", place));
  shown->get("chosen")->setVisible(false);
  for (const auto& [name, handler] :
       {std::pair("view", &NewLineupList::view), {"swap", &NewLineupList::swap}, {"off", &NewLineupList::takeOff}}) {
    shown->get(name)->setTag(shown->tag());
    shown->get(name)->onTap(this, handler);
  }
  if (!row.player) return shown->get<TextView>("name")->setText(StringHelp::get("lineup.xml", "tibulist"));
  auto item = make<ConfigCardItem>();
  item->playerVo = *row.player;
  auto* card = shown->get("card")->add(make<CardSmallItem>());
  card->setConfigData(item);
  card->setPositionEnabled(true);
  card->setScale(84 / card->width());
  card->refuseTouches();
  shown->get<TextView>("name")->setText(row.player->getName());
  if (row.player->getZonghe() == 0) user().calcPlayerZhanli(*row.player, true);
  shown->get<TextView>("rating")->setText(format(StringHelp::get("lineup.xml", "rating"), row.player->getZonghe()));
}

// With nobody chosen each player can be looked at; else those show who can change places with him.
void NewLineupList::updateButtons() {
  const Row* chosen = selected_ < 0 ? nullptr : &rows_[static_cast<size_t>(selected_)];
  for (int i = 0; i < list_->count(); ++i) {
    const Row& row = rows_[static_cast<size_t>(i)];
    Widget* shown = list_->row(i);
    const bool self = i == selected_;
    const bool fits = chosen && !self && (chosen->kind != Row::Outside || row.kind != Row::Outside) &&
                      (row.kind != Row::EmptyPlace || chosen->kind == Row::Outside) &&
                      (chosen->kind != Row::EmptyPlace || row.kind == Row::Outside);
    shown->get("chosen")->setVisible(self);
    shown->get("swap")->setVisible(fits);
    shown->get("off")->setVisible(self && row.kind == Row::Substitute);
    shown->get("view")->setVisible(row.player && (!chosen || (self && row.kind != Row::Substitute)));
  }
}

void NewLineupList::choose(Widget* row) {
  selected_ = row->tag() == selected_ ? -1 : row->tag();
  updateButtons();
}

void NewLineupList::view(Widget* button) {
  auto item = make<ConfigCardItem>();
  item->playerVo = *rows_[static_cast<size_t>(button->tag())].player;
  openScreen("NewCardInfoLayer", Ref<Object>(item));
}

void NewLineupList::swap(Widget* button) { requestSwap(button->tag()); }

void NewLineupList::requestSwap(int pressed) {
  if (selected_ < 0 || pressed < 0) return;
  const Row *first = &rows_[static_cast<size_t>(pressed)], *second = &rows_[static_cast<size_t>(selected_)];
  if (!second->player) std::swap(first, second);
  if (change_.send(this, &NewLineupList::onRequestPlayerSwapCb, &LineupListModel::getPlayerSwap, first->id(),
                   second->id()))
    pressed_ = pressed;
}

void NewLineupList::onRequestPlayerSwapCb(LineupListModel& model) {
  if (CommonTip::showFailure(model)) return;
  const Row &first = rows_[static_cast<size_t>(pressed_)], &second = rows_[static_cast<size_t>(selected_)];
  const int numbers[] = {first.player ? first.player->getNumber() : -1,
                         second.player ? second.player->getNumber() : -1};
  const auto move = [&](const Row& row, const Row& to, int number) {
    if (!row.player) return;
    row.player->setPosition(to.position);
    if (to.position <= 0)
      row.player->setNumber(-1);
    else if (row.position <= 0 && (model.getNumber() >= 0 || number >= 0))
      row.player->setNumber(model.getNumber() >= 0 ? model.getNumber() : number);
  };
  move(first, second, numbers[1]);
  move(second, first, numbers[0]);
  changed();
  NewbieHelper& guide = *NewbieHelper::getInstance();
  if (guide.checkCurHelper(kLesson))
    guide.checkHelpStep(kLesson, 6, {107, LayoutHelp::getInstance()->getMidLayoutTop() - 30});
}

void NewLineupList::takeOff(Widget* button) {
  const Row& row = rows_[static_cast<size_t>(button->tag())];
  if (change_.send(this, &NewLineupList::onXiaZhenCb, &LineupListModel::getPlayerXiaZhen, row.id()))
    pressed_ = button->tag();
}

void NewLineupList::onXiaZhenCb(LineupListModel& model) {
  if (CommonTip::showFailure(model)) return;
  PlayerInstanceVo& player = *rows_[static_cast<size_t>(pressed_)].player;
  player.setPosition(0);
  player.setNumber(-1);
  changed();
}

void NewLineupList::changed() {
  user().setPlayerBattleSyncFlag(1);
  user().updatePlayersZhanli();
  updateCellList();
}

// ---- the lesson: the newest player, last in the list, takes the free place above him

void NewLineupList::goOnWithLesson() {
  NewbieHelper& guide = *NewbieHelper::getInstance();
  if (!guide.checkCurHelper(kLesson) || rows_.size() < 2) return;
  list_->scrollToEnd();
  guide.checkSubHelpStep(kLesson, 4, NewbieHelper::middleOf(*list_->row(list_->count() - 1)));
}

void NewLineupList::notificationCallback(Object* lesson) {
  const auto* id = as<Box<int>>(lesson);
  if (!id || list_->count() < 2) return;
  if (id->value == 404) {
    choose(list_->row(list_->count() - 1));
    NewbieHelper::getInstance()->checkSubHelpStep(kLesson, 5,
                                                  NewbieHelper::middleOf(*list_->row(list_->count() - 2)->get("swap")));
  }
  if (id->value == 405) requestSwap(list_->count() - 2);
}
