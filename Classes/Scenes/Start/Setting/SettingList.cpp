#include "Scenes/Start/Setting/SettingList.h"

#include <algorithm>

#include "Control/TickOnly.h"
#include "engine/ui/scroll.h"

SettingList::SettingList(const char* notification, std::vector<Entry> entries, int selected, Vec corner)
    : notification_(notification), entries_(std::move(entries)), selected_(selected), corner_(corner) {}

bool SettingList::init() {
  constexpr float kWidth = 243, kEntry = 45;
  setUp({.board = "", .closesOutside = true});
  setOpacity(0);
  const float height = std::min(kEntry * static_cast<float>(entries_.size()), corner_.y);
  const auto back = make<Panel>(kWidth, height + 2);
  back->setBackground("settingbkg3.png", true);
  setBoard(back);
  back->setPosition(corner_.x - kWidth / 2, corner_.y - height - 1);
  auto* list = addWidgets(*this)->add(make<ListView>(), corner_.x - kWidth / 2, corner_.y - height);
  list->setSize(kWidth, height);
  for (const Entry& entry : entries_) {
    auto* row = list->append(make<Panel>(kWidth, kEntry));
    auto* box = row->add(make<CheckBox>("settingbkg3.png", "settingbkg4.png"), row->size().middle(), 0, entry.value);
    box->setName(formatted("choice %d", entry.value));
    box->add(make<TextView>(entry.text, 24.0f), -110, 0)->setAnchor(0, 0.5f);
    box->onChange(this, &SettingList::selectedStateEvent);
    boxes_.push_back(box);
  }
  showSelected();
  return true;
}

void SettingList::showSelected() { tickOnly(boxes_, selected_); }

void SettingList::selectedStateEvent(Widget* box) {
  selected_ = box->tag();
  showSelected();
  closeAfter(0.1f);
  notifications::post(notification_, selected_);
}
