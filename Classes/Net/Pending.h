#pragma once
#include "Base/UiHooks.h"
#include "Data/Names/Codes.h"
#include "Net/QuestionRetry.h"

// The one request of its kind that a screen has out. A second one is refused until the answer came; with the screen it
// goes, and the answer with it. A question that no tap has sent and that fails waits beside it: the screen is called
// back now, and once more when the answer has come.
//   Pending<ClothModel> bag_;
//   bag_.ask(this, &ClothBagLayer::onInfo, &ClothModel::bag);            // void onInfo(ClothModel& model)
//   use_.ask(this, &ClothBagLayer::onUse, &ClothModel::use, debrisId);   // void onUse(ClothModel& model)
template <class M>
class Pending : public Object {
 public:
  // Calls back after a success only; what the server says of a failure stands in the game's toast.
  template <class T, std::derived_from<T> U, class... R, class B, class... P, class... A>
  bool ask(U* to, void (T::*then)(R...), bool (B::*operation)(P...), A&&... arguments) {
    return start({to, then}, true, operation, std::forward<A>(arguments)...);
  }
  // Calls back with every answer, for who does more after a failure than to show its text.
  template <class T, std::derived_from<T> U, class... R, class B, class... P, class... A>
  bool send(U* to, void (T::*then)(R...), bool (B::*operation)(P...), A&&... arguments) {
    return start({to, then}, false, operation, std::forward<A>(arguments)...);
  }

  bool waiting() const { return bool(model_); }
  void drop() {  // nobody wants the answer any more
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

  template <class B, class... P, class... A>
  bool start(Call<M&> then, bool successOnly, bool (B::*operation)(P...), A&&... arguments) {
    if (model_) return false;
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
    const Question* before = retries_.at(address);  // it waits while a poll asks the same
    if (model->getCode() == code::kSuccess)
      retries_.remove(address);
    else if (model->isQuestion() && (!before || !before->isWaiting()))
      retries_.set(address, make<Question>(model, then, successOnly_));
    deliver(*model, then, successOnly_);
  }
  static void deliver(M& model, const Call<M&>& then, bool successOnly) {
    if (successOnly && model.getCode() != code::kSuccess) return ::ask(uiHooks.tip, model.getMsg());
    then(model);  // the last step: the screen may be gone after it
  }

  Ref<M> model_;
  Call<M&> then_;
  TextDictionary<Question> retries_;  // by operation
  bool successOnly_ = false;
};
