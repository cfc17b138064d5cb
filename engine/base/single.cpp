#include "engine/base/single.h"

#include <cstddef>
#include <vector>

namespace singles {
namespace {

struct One {
  Ref<Object> object;
  void (*forget)();
  Purge purge;
};
std::vector<One>& all = *new std::vector<One>;

}  // namespace

void keep(Ref<Object> object, void (*forget)(), Purge purge) { all.push_back({std::move(object), forget, purge}); }

void purge() {
  for (size_t i = 0; i < all.size(); ++i)  // one may ask for another, which is then made
    if (const One one = all[i]; one.purge) one.purge(*one.object);
}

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
