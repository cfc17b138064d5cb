#include "Scenes/Common/PitchView.h"

#include "Data/Formation.h"
#include "Scenes/Common/CardSmallItem.h"
#include "engine/draw/label.h"
#include "Util/UserData.h"
#include "engine/scene/actions.h"

namespace {

constexpr Size kPitch{640, 677};
constexpr int kLineup[3] = {4, 4, 2};  // for an unknown formation

// How many stand in defence, midfield and attack.
std::array<int, 3> linesOf(int formationId) {
  Dictionary<FormationVo>& all = UserData::getInstance()->formationDic;
  if (all.empty()) Formation::getInstance()->getFormationList(all);
  std::array<int, 3> lines{kLineup[0], kLineup[1], kLineup[2]};
  const FormationVo* formation = all.at(formationId);
  if (!formation || formation->getName().size() < 3) return lines;
  std::array<int, 3> read{};
  int sum = 0;
  for (size_t i = 0; i < 3; ++i) sum += read[i] = formation->getName()[i] - '0';
  return sum == 10 ? read : lines;
}

}  // namespace

Vec PitchView::placeOf(int formationId, int position, Size pitch) {
  if (position <= 1) return {pitch.width / 2, pitch.height * 0.1f};
  const std::array<int, 3> lines = linesOf(formationId);
  int line = 0, place = position - 2;
  while (line < 2 && place >= lines[static_cast<size_t>(line)]) place -= lines[static_cast<size_t>(line++)];
  const int count = std::max(lines[static_cast<size_t>(line)], 1);
  const float share = (static_cast<float>(place) + 0.5f) / static_cast<float>(count);
  return {pitch.width * (0.04f + 0.92f * share), pitch.height * (0.33f + 0.25f * static_cast<float>(line))};
}

PitchView::PitchView(int formationId, const Dictionary<PlayerInstanceVo>& players) {
  setSize(kPitch);
  add(make<Sprite>("lineupBG2.png"), kPitch.middle(), -1);
  for (auto [position, player] : players) {
    auto item = make<ConfigCardItem>();
    item->playerVo = player;
    auto card = make<CardSmallItem>();
    card->setConfigData(item);
    card->setPositionEnabled(true);
    card->setAnchor(0.5f, 0.5f);
    card->add(make<Sprite>("namepanel.png"), card->width() / 2, -16);
    auto* name = card->add(make<Label>(player.getName(), 18.0f), card->width() / 2, -16);
    name->setAnchor(0.5f, 0.5f);
    const Vec place = placeOf(formationId, static_cast<int>(position), kPitch);
    cards_.push_back({add(card, place), place});
  }
}

void PitchView::hideBeside(bool left) {
  for (const Card& card : cards_) card.node->setX(left ? -200 : kPitch.width + 200);
}

void PitchView::flyIn() {
  float wait = 0;
  for (const Card& card : cards_) {
    card.node->run(act::sequence({act::delay(wait), act::exponentialOut(act::moveTo(0.5f, card.place))}));
    wait += 0.12f;
  }
}

void PitchView::putInPlace() {
  for (const Card& card : cards_) {
    card.node->stopActions();
    card.node->setPosition(card.place);
  }
}
