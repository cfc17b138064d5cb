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
  for (size_t i = 0; i < all.size(); ++i)  // purging one object may create others, which get their turn, too
    if (const One one = all[i]; one.purge) one.purge(*one.object);
}

// The destructor of one object may use another one. That is then created again, and destroyed later in this loop.
void drop() {
  while (!all.empty()) {
    One last = std::move(all.back());
    all.pop_back();
    last.object = {};
    last.forget();
  }
}

}  // namespace singles
