/*
 * Declares a row that keeps its message, chat kind and envelope callback unchanged and builds its
 * content once, in init().
 */
#pragma once
#include "Model/Home/Chat/ChatMessageVo.h"
#include "Scenes/Common/Chat/ChatKind.h"
#include "engine/ui/widgets.h"

// Shows one message: a title line with sender and time, and the text below it. Name and text are shown exactly as
// typed.
class ChatRow : public Panel {
 public:
  using EnvelopeTap = Call<const ChatMessageVo&>;
  ChatRow(const Ref<ChatMessageVo>& message, const ChatKind& kind, const EnvelopeTap& envelopeTap);
  bool init() override;
  const ChatMessageVo& message() const { return *message_; }

 private:
  void buildNotice();
  void buildMessage(bool envelope);
  void addFrame(float titleHeight, float textHeight, const std::string& icon);
  Ref<Node> makeName(const std::string& name) const;
  void addSender(const Ref<Node>& name, Color color);
  void addEnvelope(Vec place, float textHeight);
  void takeNameTaps(bool wholeRow);
  std::string senderName(bool withServer) const;
  bool hasPrivileges() const { return kind_.badges == ChatKind::Badges::Privileges; }
  // Start of title and text. It is further right with privileges, because the icon is scaled to 40
  // there instead of 28.
  float left() const { return hasPrivileges() ? 54 : 44; }

  void touchMessage();
  void jumpBtnCallback();
  void redPkgMsgTouchCallback() { envelopeTap_(*message_); }

  const Ref<ChatMessageVo> message_;
  const ChatKind kind_;
  const EnvelopeTap envelopeTap_;
  // Both are set by addFrame(); title and text can't be placed before that.
  float titleY_ = 0, textTop_ = 0;
  // Children of the row, kept for later changes and taps.
  ImageView *icon_ = nullptr, *strip_ = nullptr;
  Label* time_ = nullptr;
};
