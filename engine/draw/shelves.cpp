/*
 * Divides a rectangle into shelves, and each shelf into spans, to find room for small areas. take
 * cuts the room it needs from a free span, and giveBack joins free neighbours again so that larger
 * areas fit later. Shelves stay in order of y and spans in order of x, without gaps, which is what
 * makes joining neighbours by index correct.
 */
#include "engine/draw/pages.h"

Shelves::Shelves(int width, int height) : width_(width) {
  if (width > 0) shelves_.push_back({0, height, {{0, width, true}}});
}

bool Shelves::take(int width, int height, int& x, int& y) {
  if (width > width_) return false;
  // Multiples of 8 let areas of similar height share a shelf: 13 becomes 16. A shelf in use may
  // then be at most 24 high.
  const int rounded = (height + 7) / 8 * 8;
  // Takes the lowest shelf that is high enough. One that is much too high is only used if it is empty, since it can
  // then be divided.
  size_t best = shelves_.size(), bestSpan = 0;
  for (size_t i = 0; i < shelves_.size(); ++i) {
    const Shelf& shelf = shelves_[i];
    if (shelf.height < height || (best < shelves_.size() && shelf.height >= shelves_[best].height)) continue;
    if (!shelf.empty() && shelf.height > rounded * 3 / 2) continue;
    for (size_t s = 0; s < shelf.spans.size(); ++s)
      if (shelf.spans[s].free && shelf.spans[s].width >= width) {
        best = i, bestSpan = s;
        break;
      }
  }
  if (best == shelves_.size()) return false;
  if (shelves_[best].empty() && shelves_[best].height > rounded) {
    const Shelf& whole = shelves_[best];
    Shelf rest{whole.y + rounded, whole.height - rounded, {{0, width_, true}}};
    shelves_[best].height = rounded;
    shelves_.insert(shelves_.begin() + static_cast<long>(best) + 1, std::move(rest));
  }
  // This reference is taken only now, since the insertion above can move the shelves in memory.
  Shelf& shelf = shelves_[best];
  Span& span = shelf.spans[bestSpan];
  x = span.x, y = shelf.y;
  // The rest is worked out before the span shrinks: 100 wide at x 0, less 30, leaves 70 at x 30.
  const Span rest{span.x + width, span.width - width, true};
  span.width = width, span.free = false;
  if (rest.width > 0) shelf.spans.insert(shelf.spans.begin() + static_cast<long>(bestSpan) + 1, rest);
  ++taken_;
  return true;
}

// The values must be those that take returned and was given; without an exact match in use,
// nothing changes.
void Shelves::giveBack(int x, int y, int width) {
  for (size_t i = 0; i < shelves_.size(); ++i) {
    if (shelves_[i].y != y) continue;
    auto& spans = shelves_[i].spans;
    for (size_t s = 0; s < spans.size(); ++s) {
      if (spans[s].x != x || spans[s].width != width || spans[s].free) continue;
      spans[s].free = true;
      --taken_;
      // The following span is joined first, so that s still points to this one when the span
      // before it is checked.
      if (s + 1 < spans.size() && spans[s + 1].free) {
        spans[s].width += spans[s + 1].width;
        spans.erase(spans.begin() + static_cast<long>(s) + 1);
      }
      if (s > 0 && spans[s - 1].free) {
        spans[s - 1].width += spans[s].width;
        spans.erase(spans.begin() + static_cast<long>(s));
      }
      break;
    }
    if (!shelves_[i].empty()) return;
    const auto join = [&](size_t low) {
      shelves_[low].height += shelves_[low + 1].height;
      shelves_.erase(shelves_.begin() + static_cast<long>(low) + 1);
    };
    if (i + 1 < shelves_.size() && shelves_[i + 1].empty()) join(i);
    if (i > 0 && shelves_[i - 1].empty()) join(i - 1);
    return;
  }
}
