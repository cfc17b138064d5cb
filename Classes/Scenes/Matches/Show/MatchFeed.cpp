/*
 * Builds the commentary of a match as a scrolling list. The constructor creates all lines in the
 * order in which they appear, from the rounds' actions to closing lines and injuries, and layOut()
 * then places them, hidden. Later show() reveals one line and scrolls to it, while
 * showAllAnimation() reveals the whole list. lines_ and heights_ share their indices, so lines are
 * added through put(), which extends both.
 */
#include "Scenes/Matches/Show/MatchFeed.h"

#include "Base/Texts.h"
#include "Control/GmControl.h"
#include "Data/Competitions/MatchLogInfo.h"
#include "Data/Players/PlayerData.h"
#include "Data/Players/SkillData.h"
#include "Scenes/Common/Labels/Fit.h"
#include "Util/Helpers/RichStringParser.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Team/UserData.h"
#include "engine/base/clock.h"
#include "engine/scene/actions.h"

namespace {

constexpr int kPenaltyRound = 25;
constexpr float kGap = 30, kWidth = 215, kTextWidth = 220, kIcon = 44, kIconStep = 50;
// Narrower than the bubble, since a full stop may extend beyond the line, and the time is beside it.
constexpr float kRichWidth = 200;
constexpr Color kGoalTime{255, 127, 0};
constexpr int kHeadIcon = 100, kFirstIcon = 30001, kShakenIcons = 3;

// A small movement that catches the eye.
act::Any getRandomAction() {
  // Each movement is followed by its reverse, so the node ends as it began and repeating does not
  // make it drift.
  const auto thereAndBack = [](const act::Any& action) { return act::sequence({action, action->reverse()}); };
  switch (randomNumber(3)) {
    case 0:
      return act::repeat(thereAndBack(act::scaleBy(0.2f, 1.1f)), 5);
    case 1:
      return act::repeat(act::sequence({thereAndBack(act::rotateBy(0.1f, 15)), thereAndBack(act::rotateBy(0.1f, -15))}),
                         5);
    default:
      return act::repeat(
          act::sequence({thereAndBack(act::moveBy(0.1f, {0, 5})), thereAndBack(act::moveBy(0.1f, {0, -5}))}), 5);
  }
}

bool isSkill(int id) { return id >= 8001 && id <= 8999; }

// Ids above 10000000 are players and 8001 to 8999 are skills. Any other id gives an empty name.
std::string nameOf(int id) {
  if (id > 10000000) {
    PlayerInstanceVo player;
    PlayerData::getInstance()->getPlayerInfoById(id, player);
    return player.getName();
  }
  if (!isSkill(id)) return "";
  SkillVo skill;
  SkillData::getInstance()->getSkillDataById(id, skill);
  return skill.getName();
}

// Takes the text from the commentary's own table, or else from the text table.
std::string lineOf(const ActionVo& action) {
  // Only actions from 1000 on with one to seven arguments have a line. addAction() skips those for
  // which the result is empty.
  if (action.getActId() <= 999 || action.args.empty() || action.args.size() > 7) return "";
  user().updateMatchLog();
  const MatchLogVo* entry = user().matchLogDic.at(action.getActId());
  std::string line =
      entry ? "<row>" + entry->getDesc() + "</row>" : texts::showMatch(std::to_string(action.getActId()));
  // Each argument fills the first "%s" that is left, so their order has to match the text.
  // Arguments without a marker are ignored. Names are escaped, since the line is parsed as markup
  // afterwards.
  for (int argument : action.args) {
    const size_t place = line.find("%s");
    if (place != std::string::npos) line.replace(place, 2, RichStringParser::escape(nameOf(argument)));
  }
  return line;
}

Ref<Sprite> badge(const std::string& text, float fontSize, Color color = colors::white) {
  auto board = make<Sprite>("timebkg001.png");
  auto* label = board->add(make<Label>(text, fontSize, color), board->size().middle());
  label->setAnchor(0.5f, 0.5f);
  return board;
}

}  // namespace

// Both ends of a range belong to it: 9899 and 9901 are goals, but 9900 is not.
bool MatchFeed::isGoal(int id) {
  constexpr int kRanges[][2] = {{9801, 9899},   {9901, 9999},   {11101, 11199}, {11201, 11299},
                                {11501, 11599}, {11601, 11699}, {11701, 11799}, {11901, 11999}};
  for (const auto& [first, last] : kRanges)
    if (id >= first && id <= last) return true;
  return false;
}

// Minutes are not turned into hours: 75 gives 01'15 and 5400 gives 90'00.
std::string MatchFeed::getTimeString(int second) { return formatted("%02d'%02d", second / 60, second % 60); }

MatchFeed::MatchFeed(Size view, const MatchModel& model) : OffsetScroll(view) {
  addNote(1);
  for (auto [id, round] : model.rounds) addRound(round);
  // 4800 seconds are 80'00. The closing lines carry 85'00 and 90'00, so after a later action they
  // would be out of order, and after penalties they would make no sense.
  if (!penalties_ && lastTime_ <= 4800) addClosingLines();
  addInjury(model.home, true);
  addInjury(model.away, false);
  addNote(3);
  layOut();
}

void MatchFeed::put(Line::Kind kind, const Ref<Node>& bubble, const Ref<ActionVo>& action) {
  const bool goal = action && isGoal(action->getActId());
  lines_.push_back(
      {.kind = kind, .bubble = content()->add(bubble), .action = action, .goal = goal, .round = newRound_});
  // Only the first line after a typed round begins carries its type. If the actions of that round
  // have no text, the mark passes to the next line that is added.
  newRound_ = 0;
  heights_.push_back(bubble->height());
}

void MatchFeed::addNote(int progress) {
  put(Line::Note, badge(texts::match(formatted("matchprogress%d", progress)), 16));
}

void MatchFeed::addRound(const RoundVo& round) {
  if (round.getRoundType()) newRound_ = round.getRoundType();
  if (round.getRoundId() == kPenaltyRound) {
    addNote(2);
    // put() has just appended the note, so it is the last line and marks where the penalties
    // begin.
    lines_.back().penalties = true;
    penalties_ = true;
  }
  for (const Ref<ActionVo>& action : round.actions) addAction(action, round);
}

Ref<NineSlice> MatchFeed::bubble(const Ref<Node>& text, bool home) const {
  auto board = make<NineSlice>(home ? "textbkg001.png" : "textbkg002.png");
  board->setSize(kWidth, text->height());
  board->setAnchor(0.5f, 0.5f);
  text->setAnchor(0.5f, 0.5f);
  // The centre depends on the text's width so that its left edge stays at (215 - 220) / 2 = -2.5:
  // a text 200 wide is centred at 97.5 and starts at 97.5 - 100.
  board->add(text, (kWidth - kTextWidth + text->width()) / 2, board->height() / 2 - 5);
  return board;
}

// Adds the time beside the bubble, on the side of the other team. Returns its position.
Vec MatchFeed::addTime(Node& board, const std::string& text, bool home, Color color) {
  const Ref<Sprite> time = badge(text, 20, color);
  const Vec place{home ? board.width() + time->width() / 2 + 1 : -time->width() / 2 - 1, board.height() / 2};
  board.add(time, place.x, place.y);
  return place;
}

void MatchFeed::addAction(const Ref<ActionVo>& action, const RoundVo& round) {
  const std::string line = lineOf(*action);
  if (line.empty()) return;
  const int type = round.getRoundType();
  // Type 1 is the home side. With type 0 the round's number decides: 7 is home, 8 is away. Any
  // other type is away.
  const bool home = type == 1 || (type == 0 && round.getRoundId() % 2 == 1);
  action->setHome(home);
  // Penalties must not count, as the constructor compares this time with the end of normal play.
  if (!penalties_) lastTime_ = action->getTime();

  const auto board = bubble(RichStringParser::parseRichString(line, {kRichWidth, 0}, home, false), home);
  const float middle = board->height() / 2;
  const bool penalty = round.getRoundId() >= kPenaltyRound, goal = isGoal(action->getActId());
  const Vec time =
      addTime(*board, penalty ? "PK" : getTimeString(action->getTime()), home, goal ? kGoalTime : colors::white);
  const auto card = make<Sprite>(AuditUtil::getInstance()->getSmallCard(action->getActPlayerId()));
  // The card is drawn at half size: if it is 100 wide, its centre lies 30 outside the bubble and
  // its drawn half takes 25, which leaves a gap of 5.
  const float outside = card->width() / 2 - 20;
  board->add(card, Vec{home ? -outside : board->width() + outside, middle}, 0, kHeadIcon)->setScale(0.5f);
  const int icons = addSkills(*board, action->args, time);
  put(home ? Line::Home : Line::Away, board, action);
  // The icons hang down from the middle and may reach below the bubble. For a bubble 60 high with
  // two icons, the line needs 30 + 2 * 50 = 130. This has to follow put(), which appends the
  // height.
  heights_.back() = std::max(heights_.back(), middle + kIconStep * static_cast<float>(icons));
}

// Adds the icons of the skills below the time. Returns their number.
int MatchFeed::addSkills(Node& board, const std::vector<int>& arguments, Vec time) {
  int icons = 0;
  for (const int argument : arguments) {
    if (!isSkill(argument)) continue;
    const std::string picture = GmControl::getImageNameOrDefault(formatted("%d.png", argument), "propertybkg000.png");
    // The y axis points up, so the icons are 50, 100 and so on below the time.
    const Vec place = time - Vec{0, kIconStep * static_cast<float>(icons + 1)};
    // The tags count up from kFirstIcon, by which show() finds the first three icons again.
    auto* icon = board.add(make<Sprite>(picture), place, 0, kFirstIcon + icons);
    scaleToWidth(*icon, kIcon);
    ++icons;
  }
  return icons;
}

// If a match has no late events, both sides still get a last attempt.
void MatchFeed::addClosingLines() {
  // Both sides use the same choice from 1 to 3, so their texts belong together: choice 2 takes
  // "zu21" for home and "zu22" for away.
  const int choice = randomNumber(3) + 1;
  for (const bool home : {true, false}) {
    const std::string line = texts::match(formatted("zu%d%d", choice, home ? 1 : 2));
    const auto text = make<Label>(line, 20.0f, Size{kTextWidth, 0});
    const auto board = bubble(text, home);
    // Replaces the position that bubble() has set, so it has to come after that call.
    text->setPosition(text->size().middle());
    addTime(*board, getTimeString(home ? 5100 : 5400), home);
    put(home ? Line::Home : Line::Away, board);
  }
}

void MatchFeed::addInjury(const MatchSide& side, bool home) {
  // A side without an injured player or without a kind of injury gets no line.
  if (side.woundPid <= 0 || side.woundNum <= 0) return;
  auto text = make<RichTextView>(kRichWidth);
  text->addText(side.woundName, home ? Color{90, 245, 222} : Color{168, 62, 41});
  text->addText(texts::match(formatted("wound%02d", side.woundNum)));
  put(home ? Line::Home : Line::Away, bubble(text, home));
}

// Works downwards from the top of the content. With lines of 40 and 60 the content is 40 + 30 + 60
// + 30 = 160 high, and the bubbles have their tops at 160 and 90.
void MatchFeed::layOut() {
  float height = 0;
  for (float line : heights_) height += line + kGap;
  setContentSize({width(), height});
  float y = height;
  for (size_t i = 0; i < lines_.size(); ++i) {
    const Line& line = lines_[i];
    const float half = line.bubble->width() / 2;
    // Notes are centred at 320. Home bubbles end at 283 and away bubbles begin at 357, whatever
    // their width, which leaves the middle to the times and icons.
    const float x = line.kind == Line::Note ? 320 : line.kind == Line::Home ? 283 - half : 357 + half;
    line.bubble->setPosition(x, y - line.bubble->height() / 2);
    line.bubble->setVisible(false);
    y -= heights_[i] + kGap;
  }
  // Starts at the top: a view of 500 over a content of 1200 needs the offset -700.
  setOffset({0, viewSize().height - height});
}

void MatchFeed::show(const Line& line) {
  line.bubble->setVisible(true);
  if (Node* player = line.bubble->child(kHeadIcon)) player->run(getRandomAction());
  for (int i = 0; i < kShakenIcons; ++i)
    if (Node* icon = line.bubble->child(kFirstIcon + i)) icon->run(getRandomAction());
  // Scrolls up by the height of the bubble, or further if an earlier scroll is not finished.
  const float room = line.bubble->height() + 40, y = line.bubble->position().y;
  // For a bubble 60 high, room is 100. With its centre at 600 and the offset at -560 it stands at
  // 40, so the list moves to max(-560 + 100, 100 - 600) = -460. The limit 0 is the end of the
  // list.
  if (y + offset().y < room) setOffset({0, std::min(std::max(offset().y + room, room - y), 0.0f)}, 1);
}

void MatchFeed::showAllAnimation() {
  for (const Line& line : lines_) line.bubble->setVisible(true);
  // Offset 0 shows the last lines. A list shorter than the view stays where layOut() has put it,
  // at the top.
  if (contentSize().height > viewSize().height) setOffset({0, 0}, 0.5f);
}
