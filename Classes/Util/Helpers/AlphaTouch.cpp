/*
 * Decides whether a touch hits a visible pixel of a view's picture, by decoding the file and
 * looking up the pixel under the finger.
 */
#include "Util/Helpers/Util.h"
#include "engine/base/files.h"
#include "engine/draw/picture.h"
#include "engine/scene/node.h"

namespace {

// A pixel counts as empty if neither a colour nor its opacity is above these values
constexpr int kFaint = 24, kFaintBlue = 4;

}  // namespace

bool Util::alphaTouchCheck(const Node& view, Vec window, const std::string& picture) {
  Pixels pixels;
  const auto bytes = files::read(picture);
  // A picture that cannot be read counts as touched, so the view still reacts.
  if (!bytes || !pictures::decode(*bytes, pixels)) return true;
  const Vec own = view.toOwn(window) - view.size().middle();
  const int column = static_cast<int>(static_cast<float>(pixels.width / 2) + own.x);
  // Rows run downwards while y runs upwards. In a picture of 100 by 40, a touch 10 right of and 5
  // above the middle is column 60, row 15.
  const int row = static_cast<int>(static_cast<float>(pixels.height / 2) - own.y);
  if (column < 0 || row < 0 || column >= pixels.width || row >= pixels.height) return false;
  const auto at = [&](int c, int r) {
    return pixels.bytes.data() +
           (static_cast<size_t>(r) * static_cast<size_t>(pixels.width) + static_cast<size_t>(c)) * 4;
  };
  bool hasAlpha = false;
  // In a fully opaque picture opacity tells nothing, so only the colours count.
  for (size_t i = 3; i < pixels.bytes.size() && !hasAlpha; i += 4) hasAlpha = pixels.bytes[i] < 255;
  const uint8_t* pixel = at(column, row);
  return pixel[0] > kFaint || pixel[1] > kFaint || pixel[2] > kFaintBlue || (hasAlpha && pixel[3] > kFaint);
}
