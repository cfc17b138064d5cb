#include "engine/base/single.h"

#include <vector>

namespace singles {
namespace {

struct One {
  Ref<Object> object;
  void (*forget)();
};
std::vector<One>& all = *new std::vector<One>;

}  // namespace

void keep(Ref<Object> object, void (*forget)()) { all.push_back({std::move(object), forget}); }

// One that goes may still ask for another, which is then made anew and goes after it.
void drop() {
  while (!all.empty()) {
    One last = std::move(all.back());
    all.pop_back();
    last.object = {};
    last.forget();
  }
}

}  // namespace singles
