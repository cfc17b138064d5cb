#pragma once
#include "Scenes/Common/Goods/GoodsList.h"
#include "Scenes/Common/Pops/Pop.h"
#include "Scenes/Common/Pops/PopCallback.h"

struct FrameEvent;
struct MovementEvent;

// A mail's text, or the question before a whole tab is ignored.
//   EmailPop::show(EmailPop::kClaimed, {this, &EmailListLayer::deleteEmail, id})->setGetContent(text, goods);
class EmailPop : public Pop {
 public:
  enum Tag { kOpened = 1, kClaimed = 2, kQuestion = 5, kLongText = 106, kClaimedShared = 2000 };
  static Ref<EmailPop> show(Tag tag, const PopCallback& ok);
  explicit EmailPop(Tag tag, const PopCallback& ok = {}) : popTag_(tag), ok_(ok) {}
  bool init() override;
  void setViewContent(const std::string& text);
  void setGetContent(const std::string& text, const GoodsList& goods);  // also adds claimed goods to the club

 private:
  Label* addLetter(const std::string& text, float room);
  void addLongText(const std::string& text);
  bool addGoods(const GoodsList& goods, float textBottom);
  void reveal();
  void onFrame(const FrameEvent& event);
  void onMovement(const MovementEvent& event);
  void grow();
  void okBtnCallback();

  const Tag popTag_;
  const PopCallback ok_;
  bool isGrown_ = true;
};
