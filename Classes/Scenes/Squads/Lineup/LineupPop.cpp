/*
 * Builds one of two popups on a shared base: the bench's places with ways to open more, or the
 * question whether to save the lineup. The type given at construction picks the board, the content
 * and the meaning of the back key. The question changes no lineup itself; it closes and posts a
 * notification, on which SquadEditor saves, goes on or stays. The buttons of the other popup close
 * it and lead to a main tab.
 */
#include "Scenes/Squads/Lineup/LineupPop.h"

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Data/Lineup/SubPos.h"
#include "Data/Names/Tabs.h"
#include "Util/Team/UserData.h"
#include "engine/ui/scroll.h"

namespace {

// Types count from 1, so type 2 with level 5 gives the "vip" text with 5. A type outside 1 to 3
// gives no text.
std::string conditionOf(const SubPosVo& place) {
  constexpr const char* kKeys[] = {"level", "vip", "guzu"};
  if (place.getType() < 1 || place.getType() > std::ssize(kKeys)) return "";
  return texts::lineup(kKeys[place.getType() - 1], place.getLevel());
}

const Door lineupPop{"LineupPop", [](int type) { return make<LineupPop>(type); }};

}  // namespace

bool LineupPop::init() {
  if (!setUp({.board = type_ == kBenchPlaces ? "tibupop.png" : "commonpop.png"})) return false;
  if (type_ == kBenchPlaces) {
    addPlaces();
    addWays();
    return true;
  }
  const float middle = board()->width() / 2;
  board()
      ->add(make<Label>(texts::lineup("zhengrongsave"), 22.0f, Size{340, 0}, Align::Center), middle,
            board()->height() - 100)
      ->setAnchor(0.5f, 1);
  addOk({this, &LineupPop::saveCallback}, {middle - 100, 55});
  addCancel({this, &LineupPop::cancelCallback}, {middle + 100, 55});
  return true;
}

void LineupPop::addPlaces() {
  constexpr float kWidth = 506, kRow = 40;
  auto* list = addWidgets(*board())->add(make<ListView>(), 26, board()->height() - 484);
  list->setSize(kWidth, 334);
  Dictionary<SubPosVo> places;
  SubPos::getInstance()->getAllSubPos(places);
  // The places come from the general table, while the user's own dictionary supplies their status.
  // A place that the user's data lacks is still listed, but without an on or off picture.
  for (auto [key, place] : places) {
    auto* row = list->append(make<Panel>(kWidth, kRow));
    // The row is already appended here, so count() includes it and the numbering starts at 1.
    auto* name = row->add(make<TextView>(texts::lineup("tibu", list->count()), 24.0f), 20, 20);
    name->setAnchor(0, 0.5f);
    row->add(make<TextView>(conditionOf(place), 24.0f), name->width() + 20, kRow / 2)->setAnchor(0, 0.5f);
    if (const SubPosVo* known = user().subPositionDic.at(place.getPos()))
      row->add(make<ImageView>(known->getStatus() == 1 ? "tibuon.png" : "tibuoff.png"), board()->width() - 80, kRow / 2)
          ->setAnchor(1, 0.5f);
  }
}

void LineupPop::addWays() {
  const float middle = board()->width() / 2;
  board()->add(make<Label>(texts::lineup("tibujihuo"), 20.0f, colors::yellow), middle, 260)->setAnchor(0.5f, 0.5f);
  const struct {
    std::string picture;
    float x, y;
    int tab;
  } ways[] = {{"vip000", -100, 100, tab::kVip},
              {"shengji001", -100, 210, tab::kHelp},
              {"tequan000", 100, 210, tab::kNobleOffer}};
  for (const auto& [picture, x, y, tab] : ways) {
    auto* button = addButton(picture + "_1t.png", picture + "_2t.png", middle + x, y, {this, &LineupPop::wayCallback});
    button->setName(picture);
    // The tag carries the target tab to wayCallback(), which serves all three buttons.
    button->setTag(tab);
  }
  addButton("fanhui000_1t.png", "fanhui000_2t.png", middle + 100, 100, {this, &Pop::close})->setName("close");
}

bool LineupPop::backKey() {
  // Back on the question counts as an answer too: without the notification, SquadEditor would keep
  // its pending step.
  if (type_ != kSaveQuestion) return Pop::backKey();
  answer("staylineup");
  return true;
}

void LineupPop::answer(const char* name) {
  // Closes first, so that whatever an observer opens in response doesn't meet this popup. After
  // close() only the argument is used, no member.
  close();
  notifications::post(name);
}

void LineupPop::wayCallback(Control* button) {
  // The tag is read before close(), since the button belongs to the popup that is going away.
  const int tab = button->tag();
  close();
  goToTab(tab);
}
