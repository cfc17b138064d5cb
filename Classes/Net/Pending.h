#pragma once
#include "Net/BaseModel.h"

// The one request of its kind that a screen has out. A second one is refused until the answer came; with the screen it
// goes, and the answer with it.
//   Pending<ClothModel> bag_;
//   bag_.send(this, &ClothBagLayer::onInfo, &ClothModel::bag);              // void onInfo(ClothModel& model)
//   use_.send(this, &ClothBagLayer::onUse, &ClothModel::use, debrisId);     // void onUse(ClothModel& model)
template <class M>
class Pending : public Object {
 public:
  template <class T, std::derived_from<T> U, class... R, class B, class... P, class... A>
  bool send(U* to, void (T::*then)(R...), bool (B::*operation)(P...), A&&... arguments) {
    if (model_) return false;
    const Ref<M> model = make<M>();
    model_ = model;
    then_ = {to, then};
    if (((*model).*operation)(std::forward<A>(arguments)..., Call<>(this, &Pending::done))) return true;
    drop();
    return false;
  }

  bool waiting() const { return bool(model_); }
  void drop() { model_ = {}; }  // nobody wants the answer any more

 private:
  void done() {
    const Ref<M> model = std::move(model_);
    const Call<M&> then = then_;
    then(*model);  // the last step: the screen may be gone after it
  }

  Ref<M> model_;
  Call<M&> then_;
};
