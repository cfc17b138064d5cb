#pragma once
#include "Base/Ui.h"
#include "Data/Names/Codes.h"
#include "Net/BaseModel.h"

// The one request of its kind that a screen has out. A second one is refused until the answer came; with the screen it
// goes, and the answer with it.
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
  void drop() { model_ = {}; }  // nobody wants the answer any more

 private:
  template <class B, class... P, class... A>
  bool start(Call<M&> then, bool successOnly, bool (B::*operation)(P...), A&&... arguments) {
    if (model_) return false;
    const Ref<M> model = make<M>();
    model_ = model;
    model->setAsker(then.target());
    then_ = std::move(then);
    successOnly_ = successOnly;
    if (((*model).*operation)(std::forward<A>(arguments)..., Call<>(this, &Pending::done))) return true;
    drop();
    return false;
  }
  void done() {
    const Ref<M> model = std::move(model_);
    if (successOnly_ && model->getCode() != code::kSuccess) return ::ask(ui.tip, model->getMsg());
    const Call<M&> then = then_;
    then(*model);  // the last step: the screen may be gone after it
  }

  Ref<M> model_;
  Call<M&> then_;
  bool successOnly_ = false;
};
