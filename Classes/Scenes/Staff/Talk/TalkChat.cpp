/*
 * Builds the chat by appending one panel per message to a list owned by the caller. Both speakers
 * share addLine for the background and the scrolling, and differ in the side of the head and the
 * words. The list has to outlive this object, which holds only a reference to it.
 */
#include "Scenes/Staff/Talk/TalkChat.h"

#include "Base/Texts.h"
#include "Scenes/Common/Cards/CardSmallItem.h"
#include "Scenes/Staff/Talk/TalkLines.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Team/UserData.h"

namespace {

constexpr float kChatScrollSeconds = 0.1f;
constexpr Size kChatLine{589, 122};

void addChatWords(Widget& line, const std::string& words, float x, float anchorX) {
  auto* label = line.add(make<TextView>(words, 24.0f), x, 61);
  label->setArea({420, 0});
  label->setAlign(Align::Left, VAlign::Center);
  // The anchor sets the side from which the 420 wide label extends: the manager's covers 69 to
  // 489, the player's 120 to 540.
  label->setAnchor(anchorX, 0.5f);
}

}  // namespace

void TalkChat::begin(const PlayerInstanceVo* player) {
  list_.removeAll();
  list_.setVisible(true);
  addPlayer(player, texts::manageOffice("player_default_des"));
}

Widget& TalkChat::addLine() {
  Panel* line = list_.append(make<Panel>(kChatLine.width, kChatLine.height));
  line->add(make<ImageView>("mo_line.png"), kChatLine.width / 2, 0);
  list_.scrollToEnd(kChatScrollSeconds);
  return *line;
}

void TalkChat::addManager(const std::string& words) {
  Widget& line = addLine();
  line.addNode(make<Sprite>(AuditUtil::getInstance()->getTalkHeadCoach(user().teamInfo.getClub() - 1)), 534, 61);
  addChatWords(line, words, 489, 1);
}

void TalkChat::addPlayer(const PlayerInstanceVo* player, const std::string& words) {
  Widget& line = addLine();
  if (!player) return;
  CardSmallItem* head = line.addNode(make<CardSmallItem>(), 55, 61);
  head->setConfigData(make<ConfigCardItem>(*player));
  head->refuseTouches();
  addChatWords(line, words, 120, 0);
}

// Three buttons need more space below, so the list gets 85 shorter and moves up by 90. Scrolling
// keeps the latest words in view.
void TalkChat::makeRoom(bool forThreeButtons) {
  list_.setSize(600, forThreeButtons ? 470 : 555);
  list_.setY(forThreeButtons ? -146 : -236);
  list_.scrollToEnd(kChatScrollSeconds);
}
