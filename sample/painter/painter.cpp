/*
 * Turns a file name into a picture file. svg looks the name up and lets the painter of its family
 * draw on a canvas, render turns that drawing into PNG or JPEG bytes, and paint joins the two and
 * writes the result. An empty string means failure at each stage, and paint then returns false
 * without writing. Font pages have their own path and skip the canvas.
 */
#include "sample/painter/painter.h"

#include <cairo.h>
#include <librsvg/rsvg.h>

#include <memory>
#include <utility>

#include "engine/base/files.h"
#include "sample/painter/families/fonts.h"
#include "sample/painter/jpeg.h"
#include "sample/painter/painters.h"
#include "sample/painter/png.h"

namespace painter {

namespace {

using Painter = void (*)(Canvas&, const Picture&);
// A new family needs a row here. Names are compared whole, so unlike in guess the order does not
// matter.
constexpr std::pair<std::string_view, Painter> kPainters[] = {{"background", paintBackground},
                                                              {"badge", paintBadge},
                                                              {"bar", paintBar},
                                                              {"button", paintButton},
                                                              {"card", paintCard},
                                                              {"crest", paintCrest},
                                                              {"digits", paintDigits},
                                                              {"entry", paintEntry},
                                                              {"equip", paintEquip},
                                                              {"figure", paintFigure},
                                                              {"flag", paintFlag},
                                                              {"glow", paintGlow},
                                                              {"head", paintHead},
                                                              {"item", paintItem},
                                                              {"kit", paintKit},
                                                              {"mark", paintMark},
                                                              {"panel", paintPanel},
                                                              {"pop", paintPop},
                                                              {"tab", paintTab},
                                                              {"town", paintTown},
                                                              {"word", paintWord}};

Painter painterOf(std::string_view family) {
  for (const auto& [name, painter] : kPainters)
    if (name == family) return painter;
  // An unknown or empty family still gets a picture, painted as an item.
  return paintItem;
}

// Paints one piece of a whole picture: with "piece:4" it has 4 x 4 pieces, numbered from the upper left.
void paintPiece(Canvas& canvas, const Picture& picture, int across) {
  // Works on a copy, enlarged to the size of all pieces. Here first is the number of the piece, so
  // the copy gets 1 instead; otherwise the painter could draw each piece from a different whole.
  Picture whole = picture;
  whole.width *= across;
  whole.height *= across;
  whole.first = whole.number = 1;
  // With across = 4, piece 6 gives (6 + 16 - 1) % 16 = 5, which is column 1 and row 1 counted from
  // 0. Adding the 16 keeps piece 0 from going negative; it becomes place 15.
  const int place = static_cast<int>(picture.first + across * across - 1) % (across * across);
  // Clips before moving, so the box is that of the piece and not a part of the whole.
  const auto cut = canvas.clip(box(0, 0, picture.width, picture.height));
  const auto moved = canvas.move(-picture.width * (place % across), -picture.height * (place / across));
  painterOf(picture.family)(canvas, whole);
}

}  // namespace

// Must accept the same names as svg below, which makes the same two tests.
bool knows(std::string_view name) { return isFontPage(name) || find(name).has_value(); }

std::string svg(std::string_view name) {
  if (isFontPage(name)) return fontPage(name);
  const auto picture = find(name);
  if (!picture) return "";
  Canvas canvas(picture->width, picture->height);
  if (const int across = static_cast<int>(picture->amount("piece")); across > 0) {
    paintPiece(canvas, *picture, across);
    // Drawn after paintPiece has returned and its shift has ended, so the edge surrounds the
    // single piece.
    const std::string edge = box(1, 1, picture->width - 2, picture->height - 2);
    const bool isChosen = picture->is("chosen");
    canvas.line(edge, isChosen ? 0xFFD061 : 0x06131D, isChosen ? 8 : 2, isChosen ? 1 : .5);
  } else {
    painterOf(picture->family)(canvas, *picture);
  }
  // Darkens everything below y, after the family has painted. For y = 100 the shade grows from
  // nothing at 100 to .85 at 124. The "edged" line follows, so it stays bright on top.
  if (const double y = picture->amount("dusk"); y > 0)
    canvas.fill(box(0, y, picture->width, picture->height - y, 8),
                canvas.down(y, y + 24, {{0, 0x06131D, 0}, {1, 0x06131D, .85}}));
  if (picture->is("edged")) canvas.line(box(1.5, 1.5, picture->width - 3, picture->height - 3), 0xA9E8FF, 3, .8);
  return canvas.svg();
}

std::string render(const std::string& drawing, std::string_view fileName) {
  const std::unique_ptr<RsvgHandle, void (*)(void*)> handle(
      rsvg_handle_new_from_data(reinterpret_cast<const guint8*>(drawing.data()), drawing.size(), nullptr),
      g_object_unref);
  double width = 0, height = 0;
  if (!handle || !rsvg_handle_get_intrinsic_size_in_pixels(handle.get(), &width, &height)) return "";
  // A size below 1 would be cut to 0 by the casts to int, leaving no pixels to encode.
  if (width < 1 || height < 1) return "";
  const std::unique_ptr<cairo_surface_t, void (*)(cairo_surface_t*)> surface(
      cairo_image_surface_create(CAIRO_FORMAT_ARGB32, static_cast<int>(width), static_cast<int>(height)),
      cairo_surface_destroy);
  const std::unique_ptr<cairo_t, void (*)(cairo_t*)> context(cairo_create(surface.get()), cairo_destroy);
  const RsvgRectangle all{0, 0, width, height};
  if (!rsvg_handle_render_document(handle.get(), context.get(), &all, nullptr)) return "";
  // Cairo requires a flush before its pixels are read directly, as the lambda below does.
  cairo_surface_flush(surface.get());
  const auto file = [&](auto format) {
    return format(cairo_image_surface_get_data(surface.get()), static_cast<int>(width), static_cast<int>(height),
                  cairo_image_surface_get_stride(surface.get()));
  };
  // A ".jpg" with transparent pixels gets "" from jpeg and is then stored as PNG data under its
  // old name. Cairo multiplies colours by alpha, which changes nothing in the opaque pixels that
  // jpeg accepts.
  const std::string photo = fileName.ends_with(".jpg") ? file(jpeg) : "";
  return photo.empty() ? file(png) : photo;
}

bool paint(std::string_view fileName, const std::string& path) {
  const std::string drawing = svg(fileName), picture = drawing.empty() ? "" : render(drawing, fileName);
  return !picture.empty() && files::writePath(path, picture);
}

}  // namespace painter
