#pragma once
#include "Base/UiHooks.h"
#include "Data/Names/Codes.h"
#include "Net/QuestionRetry.h"
#include "engine/scene/taps.h"

// Sends requests for a screen, one at a time: while one is open, ask() and send() return false. If the screen is
// destroyed, the response is ignored. A question that was not sent by a tap is repeated after a failure
// (Net/QuestionRetry.h); the screen is then called back again.
//   Pending<ClothModel> bag_;
//   bag_.ask(this, &ClothBagLayer::onInfo, &ClothModel::bag);            // void onInfo(ClothModel& model)
//   use_.ask(this, &ClothBagLayer::onUse, &ClothModel::use, debrisId);   // void onUse(ClothModel& model)
template <class M>
class Pending : public Object {
 public:
  // Calls back after a success only. After a failure a toast shows the model's message.
  template <class T, std::derived_from<T> U, class... R, class B, class... P, class... A>
  bool ask(U* to, void (T::*then)(R...), bool (B::*operation)(P...), A&&... arguments) {
    return start({to, then}, true, operation, std::forward<A>(arguments)...);
  }
  // Calls back after a success and after a failure, for screens that handle failures themselves.
  template <class T, std::derived_from<T> U, class... R, class B, class... P, class... A>
  bool send(U* to, void (T::*then)(R...), bool (B::*operation)(P...), A&&... arguments) {
    return start({to, then}, false, operation, std::forward<A>(arguments)...);
  }

  bool waiting() const { return bool(model_); }
  void drop() {  // ignores the response, and stops repeating failed questions
    model_ = {};
    retries_.clear();
  }

 private:
  struct Question : QuestionRetry {
    Question(const Ref<BaseModel>& question, const Call<M&>& to, bool only)
        : QuestionRetry(question, to.target()), then(to), successOnly(only) {}
    void deliver(BaseModel& question) override { Pending::deliver(static_cast<M&>(question), then, successOnly); }
    const Call<M&> then;
    const bool successOnly;
  };

  // Returns whether a new request replaces the open one. This is so if the open one is a silent question, and the new
  // one is neither silent nor sent by a tap. The new one blocks the page if it fails. The silent one may never get a
  // response, and until then the player could use a page with old data.
  bool isOutdated() const {
    const bool isSilent = model_->isRepeatable() && model_->isAwaited() && !model_->showsLoading();
    return isSilent && !SilentRequests::now && !taps::CausedByTap::now;
  }

  template <class B, class... P, class... A>
  bool start(Call<M&> then, bool successOnly, bool (B::*operation)(P...), A&&... arguments) {
    // An order that the game itself has refused (isHeldBack) was never sent, so a new request may replace it.
    if (model_ && !model_->isHeldBack() && !isOutdated()) return false;
    const Ref<M> model = make<M>();
    model_ = model;
    then_ = std::move(then);
    successOnly_ = successOnly;
    const bool isSent = ((*model).*operation)(std::forward<A>(arguments)..., Call<>(this, &Pending::done));
    if (!isSent)
      model_ = {};
    else if (model->showsLoading())
      retries_.remove(model->address());
    return isSent;
  }
  void done() {
    const Ref<M> model = std::move(model_);
    const Call<M&> then = then_;
    const std::string& address = model->address();
    // The object that repeats the same question since an earlier failure, or null. While it still does, no second one
    // is created.
    const Question* before = retries_.at(address);
    if (model->getCode() == code::kSuccess)
      retries_.remove(address);
    else if (model->isRepeatable() && (!before || !before->isWaiting()))
      retries_.set(address, make<Question>(model, then, successOnly_));
    deliver(*model, then, successOnly_);
  }
  static void deliver(M& model, const Call<M&>& then, bool successOnly) {
    if (successOnly && model.getCode() != code::kSuccess) return ::ask(uiHooks.tip, model.getMsg());
    then(model);  // comes last, since it may destroy the screen
  }

  Ref<M> model_;
  Call<M&> then_;
  TextDictionary<Question> retries_;  // by the address of the request
  bool successOnly_ = false;
};
