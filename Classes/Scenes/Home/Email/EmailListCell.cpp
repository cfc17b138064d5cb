/*
 * Draws one mail of the list with its text, time and the buttons that suit its kind. buttonsOf
 * turns the mail into a table of buttons, and setConfigData builds the cell from it. Each button
 * carries its action as its tag, so the single handler onButton can pass mail and action to act_.
 */
#include "Scenes/Home/Email/EmailListCell.h"

#include <sstream>
#include <vector>

#include "Base/Texts.h"
#include "Scenes/Common/Labels/GoodsTimer.h"
#include "Scenes/Common/Labels/OneLine.h"
#include "engine/base/text.h"

namespace {

constexpr Color kHeadColor{255, 210, 0};
constexpr float kHeadY = 112, kMargin = 20;

struct MailButton {
  const char *name, *stem;
  float x;
  MailAction action;
  // When false, the normal picture serves for the pressed state too.
  bool hasPressedPicture = true;
};

std::vector<MailButton> buttonsOf(const EmailVo& mail) {
  using enum MailAction;
  constexpr int kLongText = 106;
  const bool isLong = mail.getMinType() == kLongText;
  switch (mail.getAnnex()) {
    case EmailVo::kLetter:
      return {{"open", "chakan002", 540, isLong ? OpenLong : Open}};
    case EmailVo::kWelcome:
      return {{"open", "chakan002", 540, isLong ? OpenLong : OpenWelcome}};
    case EmailVo::kGoods:
      return {{"claim", "lingqu001", 540, claimOf(mail)}};
    case EmailVo::kReport:
      // Without a positive special value there is nothing to replay, so the ignore button stands
      // alone at 540 instead of sharing the space at 510.
      if (mail.getSpecial() <= 0) return {{"ignore", "hulve001", 540, Ignore}};
      return {{"replay", "zhanbao000", 570, Replay}, {"ignore", "hulve000", 510, Ignore}};
    case EmailVo::kFriendRequest:
      return {{"agree", "tongyi000", 570, AcceptFriend},
              {"ignore", "hulve000", 510, RejectFriend},
              {"shield", "pingbi000", 450, Shield}};
    case EmailVo::kFriendMessage:
      return {{"reply", "huifu000", 550, Reply, false}, {"ignore", "hulve001", 440, Ignore, false}};
    case EmailVo::kClanRequest:
      return {{"agree", "tongyi000", 570, AcceptClan}, {"ignore", "hulve000", 510, DeclineClan}};
    default:
      // Other kinds get no buttons, and addTexts then gives the description the full width of 580.
      return {};
  }
}

}  // namespace

void EmailListCell::setConfigData(const Ref<EmailVo>& mail) {
  // The cell can be filled repeatedly, so everything from the previous mail goes first.
  removeAll();
  mail_ = mail;
  auto* board = add(make<Sprite>("panel010.png"));
  board->setAnchor(0, 0);
  setSize(board->size());
  const std::vector<MailButton> buttons = buttonsOf(*mail);
  for (const MailButton& kind : buttons) {
    const std::string normal = formatted("%s_1t.png", kind.stem), pressed = formatted("%s_2t.png", kind.stem);
    const auto button =
        GmControl::createButton(normal, kind.hasPressedPicture ? pressed : normal, {this, &EmailListCell::onButton});
    add(button, Vec{kind.x, 48}, 0, static_cast<int>(kind.action))->setName(kind.name);
  }
  if (mail->getAnnex() == EmailVo::kClanRequest && !mail->getFromName().empty()) addRatings();
  addTexts(!buttons.empty());
  addTime();
}

void EmailListCell::addTexts(bool hasButtons) {
  constexpr float kTitleWidth = 350, kClipScale = 0.8f;
  const bool isMessage = mail_->getAnnex() == EmailVo::kFriendMessage;
  const auto worded = [&](const char* key, const std::string& text) {
    return isMessage ? texts::friends(key, text) : text;
  };

  // A friend's name may be cut, but never the words that distinguish his message from the game's own mails.
  const float words = measureText(worded("sendMsgTitle", ""), 20).width;
  // The fixed words are measured with an empty name, and the name gets the rest: if they take 110,
  // 240 of the 350 remain.
  const std::string name = oneLine(mail_->getTitle(), 20, kTitleWidth - words);
  auto* title = add(make<Label>(worded("sendMsgTitle", name), 20.0f, kHeadColor), kMargin, kHeadY);
  title->setAnchor(0, 0.5f);
  if (mail_->hasGoods()) {
    const auto clip = make<Sprite>("email_attachment.png");
    clip->setScale(kClipScale);
    // The clip is placed by its centre, hence half its scaled width: a title 200 wide and a clip
    // 50 wide give 20 + 200 + 20 = 240.
    add(clip, kMargin + title->width() + clip->width() * kClipScale / 2, kHeadY);
  }
  // A friend's message gets the narrowest box because its ignore button reaches furthest left, at
  // 440.
  const Size box{isMessage ? 340.0f : hasButtons ? 400.0f : 580.0f, 60};
  add(make<Label>(worded("sendMsgDesc", mail_->getDesc()), 22.0f, box), kMargin, 78)->setAnchor(0, 1);
}

void EmailListCell::addTime() {
  constexpr Vec kEnd{598, kHeadY};
  // Without remaining time the cell shows the date text; otherwise a countdown takes the same
  // place.
  if (mail_->getRemainingTime() <= 0)
    return add(make<Label>(mail_->getAddTime(), 20.0f, kHeadColor), kEnd)->setAnchor(1, 0.5f);
  auto* timer = add(make<GoodsTimer>(GoodsTimer::MailDays), kEnd);
  timer->setColor(kHeadColor);
  timer->setFontSize(20);
  timer->onEnd({this, &EmailListCell::timerCb});
  timer->setFinishTime(mail_->getRemainingTime());
}

void EmailListCell::addRatings() {
  auto* plate = add(make<Sprite>("zonghebkg0.png"), kMargin, 28);
  plate->setAnchor(0, 0.5f);
  std::istringstream ratings(mail_->getFromName());
  std::string rating;
  for (const float x : {56.0f, 137.0f, 218.0f})
    if (std::getline(ratings, rating, '-'))
      plate->add(make<Label>(oneLine(rating, 20, 80), 20.0f), x, 11)->setAnchor(0.5f, 0.5f);
}

void EmailListCell::onButton(Control* button) {
  // The action may refill this cell and replace mail_, so a reference of its own keeps the mail
  // alive until act_ returns.
  const Ref<EmailVo> held = mail_;
  act_(*held, static_cast<MailAction>(button->tag()));
}
