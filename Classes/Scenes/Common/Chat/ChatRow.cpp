/*
 * Builds one row of a chat list from a message and the options of its chat. init() picks one of
 * two layouts, a notice or a player's message. Both create title and text first, because
 * addFrame() needs their heights to size the row, and add them afterwards at the positions that
 * addFrame() has computed. Taps go to the jump button, the envelope area or the sender's pop-up.
 */
#include "Scenes/Common/Chat/ChatRow.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Data/Names/Features.h"
#include "Scenes/Common/Chat/ChatFriendPop.h"
#include "Scenes/Common/Labels/ChampionName.h"
#include "Scenes/Common/Labels/ClubLabels.h"
#include "Scenes/Common/Labels/Fit.h"
#include "Scenes/Common/Labels/OneLine.h"
#include "Scenes/Common/Labels/ServerName.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Util/Helpers/RichStringParser.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Team/UserData.h"
#include "engine/base/text.h"

namespace {

constexpr float kRowWidth = 640, kPad = 5, kFont = 20, kNameFont = 22, kSenderWidth = 280;
// A notice starts at x 44, so a width of 470 ends it at 514, left of the jump button.
constexpr float kTextWidth = 560, kEnvelopeTextWidth = 540, kBesideJumpWidth = 470;
constexpr Color kSystemColor{255, 210, 0}, kOwnColor{83, 243, 250};

// Both conditions count: a message with uid "0" but a team icon above 10 is not from the system.
bool isFromSystem(const ChatMessageVo& message) {
  constexpr int kLastSystemIcon = 10;
  return message.getUid() == "0" && message.getTeamIcon() <= kLastSystemIcon;
}

}  // namespace

ChatRow::ChatRow(const Ref<ChatMessageVo>& message, const ChatKind& kind, const EnvelopeTap& envelopeTap)
    : message_(message), kind_(kind), envelopeTap_(envelopeTap) {
  setName(formatted("message %d", message->getNewsId()));
}

bool ChatRow::init() {
  // In a chat with privileges, a notice is laid out like a player's message. An envelope is shown
  // as plain text if the chat has no envelopeChannel.
  if (message_->isNotice() && !hasPrivileges())
    buildNotice();
  else
    buildMessage(kind_.envelopeChannel != 0 && (message_->isDiamondEnvelope() || message_->isPhraseEnvelope()));
  return true;
}

std::string ChatRow::senderName(bool withServer) const {
  // Fits the name first and marks it afterwards, so that the mark isn't cut off.
  const std::string name = oneLine(message_->getTeamName(), kNameFont, kSenderWidth);
  return withServer ? nameWithServerMark(name, message_->getChannel(), message_->getSid()) : name;
}

void ChatRow::addFrame(float titleHeight, float textHeight, const std::string& icon) {
  // With a title of 22 and a text of 40, the row is 82 high, the title's middle is at 66, and the
  // text goes from 50 down to 10.
  setSize(kRowWidth, titleHeight + textHeight + 4 * kPad);
  titleY_ = height() - kPad - titleHeight / 2;
  textTop_ = height() - 2 * kPad - titleHeight;
  strip_ = add(make<ImageView>("worldbkg.png"), left(), titleY_);
  strip_->setAnchor(0, 0.5f);
  icon_ = add(make<ImageView>(icon), hasPrivileges() ? 32 : 27, titleY_ - kPad);
  scaleToWidth(*icon_, hasPrivileges() ? 40 : 28);
  add(make<ImageView>("chatline.png"), kRowWidth / 2, 2);
  time_ = add(make<Label>(message_->getTime(), kFont, hasPrivileges() ? Color{104, 104, 104} : Color{68, 68, 68}), 612,
              titleY_);
  time_->setAnchor(1, 0.5f);
}

// ---- notices

void ChatRow::buildNotice() {
  const bool leads = message_->getJump() > 0;
  const auto title = make<Label>(texts::friends("systemmsg"), kFont, kSystemColor);
  // Escaped last, since the name stands inside markup here: a "<" in it must not open a tag, and
  // shortening an escaped name could cut an escape in two.
  const std::string sender = RichStringParser::escape(oneLine(senderName(kind_.serverMarks), kFont, kSenderWidth));
  const Ref<RichTextView> text =
      RichStringParser::parseRichString(formatted("<c4>%s</c4><t>%s</t>", sender, message_->getDesc()), {}, true, true);
  text->setWidth(leads ? kBesideJumpWidth : kTextWidth);
  addFrame(title->height(), text->height(), "laba.png");
  // Takes back the offset of kPad that addFrame() gives the icon.
  icon_->setY(titleY_);
  add(title, left(), titleY_)->setAnchor(0, 0.5f);
  add(text, left(), textTop_)->setAnchor(0, 1);
  if (!leads) return;
  time_->setVisible(false);
  auto* jump = add(make<Button>("chatjump_1t.png", "chatjump_2t.png"), 575, titleY_ - 12);
  jump->setName("jump");
  jump->onTap(this, &ChatRow::jumpBtnCallback);
}

void ChatRow::jumpBtnCallback() {
  constexpr int kGroupTraining = 32;
  if (message_->getJump() != kGroupTraining) return;
  if (!isOpen(Feature::Society)) return void(CommonTip::show(texts::friends("societyopen")));
  openScreen("SocietyPlayersTrainingLayer");
}

// ---- what players say

void ChatRow::buildMessage(bool envelope) {
  constexpr float kEnvelopeWidth = 20;
  // Only an envelope can count as the system's here. Other messages with uid "0" get the icon and
  // the name color of a player.
  const bool own = message_->getUid() == user().getUid(), system = envelope && !own && isFromSystem(*message_);
  const Ref<Node> name = makeName(senderName(kind_.serverMarks && !envelope));
  const auto text = make<Label>(message_->getDesc(), kFont, Size{envelope ? kEnvelopeTextWidth : kTextWidth, 0});
  text->setColor(own ? kOwnColor : colors::white);
  text->setName("text");

  // The envelope follows a text of one line if there is room for it. Otherwise it is below the text.
  const float lineWidth = envelope ? measureText(message_->getDesc(), kFont).width : 0;
  // A line of 520 just fits, as 520 + 20 is 540. With 521 the envelope moves below, and the row
  // grows by the height of one line.
  const bool below = envelope && (text->lineCount() > 1 || lineWidth + kEnvelopeWidth > kEnvelopeTextWidth);
  const float textHeight = text->height() + (below ? measureText(" ", kFont).height : 0);

  addFrame(name->height(), textHeight, system ? "" : AuditUtil::getInstance()->getClubIcon(message_->getTeamIcon()));
  addSender(name, system ? kSystemColor : clubNameColor(message_->getUid()));
  add(text, left(), textTop_)->setAnchor(0, 1);
  if (envelope)
    addEnvelope(below ? Vec{left(), textTop_ - text->height()} : Vec{left() + lineWidth, textTop_}, textHeight);
  // The player's own rows and those of the system don't open the pop-up.
  if (!own && !system && kind_.nameTap != ChatKind::NameTap::None)
    takeNameTaps(kind_.nameTap == ChatKind::NameTap::Row);
}

Ref<Node> ChatRow::makeName(const std::string& name) const {
  if (hasPrivileges())
    return make<PrivilegeLabel>(name, kNameFont, std::max(1, message_->getPrivilege()), true, message_->getLeagueRank(),
                                message_->getGuildStatus() != 0);
  const auto label = make<NewPrivilegeLabel>(name, kNameFont);
  label->setHonourInfo(message_->honorDic);
  label->setAnchor(0, 0.5f);
  return label;
}

void ChatRow::addSender(const Ref<Node>& name, Color color) {
  name->setName("sender");
  float x = left();
  // x moves on by the width of each part: from 44, a word of 30 and a name of 100 put the last
  // word at 174.
  const auto append = [&](const Ref<Node>& part) {
    part->setColor(color);
    x += add(part, x, titleY_)->width();
  };
  if (hasPrivileges()) {
    append(name);
    auto* line = add(make<NineSlice>("chatline2.png"), left(), titleY_ - name->height() / 2 - 2);
    line->setAnchor(0, 0);
    line->setSize(name->width(), 1);
    return;
  }
  const auto word = [](const char* key) {
    const auto label = make<Label>(texts::friends(key), kFont);
    label->setAnchor(0, 0.5f);
    return label;
  };
  append(word("msgtitle1"));
  append(name);
  append(word("msgtitle2"));
}

void ChatRow::addEnvelope(Vec place, float textHeight) {
  add(make<ImageView>("redpkg_bg.png"), place)->setAnchor(0, 1);
  // The height equals textTop_, so the area covers the text and the envelope but leaves the title
  // line to the name taps.
  auto* area = add(make<Panel>(kEnvelopeTextWidth, textHeight + 2 * kPad), 50, 0);
  area->setName("red envelope");
  area->onTap(this, &ChatRow::redPkgMsgTouchCallback);
}

void ChatRow::takeNameTaps(bool wholeRow) {
  if (wholeRow) return onTap(this, &ChatRow::touchMessage);
  // Both pointers are null until addFrame() has run, so this has to come after it.
  for (Widget* part : {icon_, strip_}) part->onTap(this, &ChatRow::touchMessage);
}

void ChatRow::touchMessage() { ChatFriendPop::show(message_); }
