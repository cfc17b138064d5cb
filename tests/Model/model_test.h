#pragma once
#include "Data/Record.h"
#include "Util/Team/UserData.h"
#include "engine/base/text.h"
#include "engine/scene/taps.h"
#include "tests/driver/game_test.h"

// Sends requests without a screen, as if a tap had caused them:
//   const auto model = ask(&EquipSaleModel::lockEquip, id);
class ModelTest : public GameTest {
 protected:
  struct Calls : Object {
    void add() { ++count; }
    Call<> call() { return {this, &Calls::add}; }
    int count = 0;
  };

  void SetUp() override { show(make<Layer>()); }

  template <class M, class... P, class... A>
  Ref<M> ask(bool (M::*operation)(P...), A&&... arguments) {
    const auto model = make<M>();
    const auto done = make<Calls>();
    {
      const taps::CausedByTap byTap(true);
      ((*model).*operation)(std::forward<A>(arguments)..., done->call());
    }
    step(0.1f);
    EXPECT_EQ(done->count, 1);
    return model;
  }
  // Like ask(), but the request has to succeed.
  template <class M, class... P, class... A>
  Ref<M> carryOut(bool (M::*operation)(P...), A&&... arguments) {
    const Ref<M> model = ask(operation, std::forward<A>(arguments)...);
    EXPECT_EQ(model->getCode(), 200) << net().sent().back().name << ": " << model->getMsg();
    return model;
  }
};
