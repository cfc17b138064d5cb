#include "Scenes/Start/Setting/EmailBindPop.h"

#include "Base/Texts.h"
#include "Data/Names/Codes.h"
#include "Util/Clock/SchedulerUtil.h"

namespace {

constexpr float kFormX = 272;
constexpr int kSecondsBetweenCodes = 60;

}  // namespace

void EmailBindPop::Field::tell(const std::string& text, bool good) const {
  message->setText(text);
  message->setColor(good ? Color{0, 255, 0} : Color{255, 0, 0});
}

bool EmailBindPop::init() {
  setUp({.board = "bindpop.png"});
  const float right = board()->width(), top = board()->height();
  addLine(texts::setting("bindEmailTip2"), 95);
  address_ = addField("bindEmailHindText", EditBox::Mode::Email, 139);
  countDown_ = addLine("", 199);
  code_ = addField("bindEmailcode", EditBox::Mode::SingleLine, 242);
  codeButton_ = addButton("bindcode.png", "bindcode.png", 474, top - 139, {this, &EmailBindPop::emailCodeBtnCallback});
  ok_ = addButton("bindok_1t.png", "bindok_2t.png", right / 2, 49, {this, &EmailBindPop::okBtnCallback});
  addButton("signinclose.png", "signinclose.png", right - 20, top - 20, {this, &Pop::close});
  return true;
}

Label* EmailBindPop::addLine(const std::string& text, float depth) {
  Label* line = addText(text, 16, kFormX, board()->height() - depth, 0);
  line->setColor({255, 0, 0});
  return line;
}

EmailBindPop::Field EmailBindPop::addField(const char* placeholder, EditBox::Mode mode, float depth) {
  auto* box = board()->add(
      GmControl::createEditBox({270, 30}, "tc_4.png", texts::setting(placeholder), EditBox::Hides::Nothing, mode, this),
      kFormX, board()->height() - depth);
  box->setName(placeholder);
  box->setMaxLength(0);
  box->setFont(20, colors::black);
  box->setTouchPriority(buttonPriority());
  return {box, addLine("", depth + 35)};
}

void EmailBindPop::editBoxReturned(EditBox* box) {
  if (!box->text().empty()) (box == address_.box ? address_ : code_).message->setText("");
}

void EmailBindPop::emailCodeBtnCallback() {
  const std::string address = address_.box->code();
  if (address.empty()) return address_.tell(texts::setting("bindEmailHindText"), false);
  request_.send(this, &EmailBindPop::emailCodeCb, &SettingModel::getEmailCode, address);
}

void EmailBindPop::emailCodeCb(SettingModel& model) {
  if (model.getCode() != code::kSuccess) return address_.tell(model.getMsg(), false);
  address_.tell(texts::setting("EmailcodeHasSend"), true);
  codeButton_->setEnabled(false);
  finishTime_ = SchedulerUtil::getInstance()->serverTime + kSecondsBetweenCodes;
  schedule(&EmailBindPop::updateTimer, 1);
}

void EmailBindPop::updateTimer() {
  const long long left = finishTime_ - SchedulerUtil::getInstance()->serverTime;
  countDown_->setText(left < 0 ? "" : texts::setting("Emailbindtime", left));
  if (left >= 0) return;
  unschedule(&EmailBindPop::updateTimer);
  address_.message->setText("");
  codeButton_->setEnabled(true);
}

void EmailBindPop::okBtnCallback() {
  const std::string code = code_.box->code();
  if (code.empty()) return code_.tell(texts::setting("bindEmailcode"), false);
  request_.send(this, &EmailBindPop::bindEmialCb, &SettingModel::getBindEmail, code);
}

void EmailBindPop::bindEmialCb(SettingModel& model) {
  if (model.getCode() != code::kSuccess) return code_.tell(model.getMsg(), false);
  code_.tell(texts::setting("Emailbindsuccess"), true);
  notifications::post("SettingLayer", make<Box<std::string>>(model.getEmail()));
  ok_->setVisible(false);
  closeAfter(1);
}
