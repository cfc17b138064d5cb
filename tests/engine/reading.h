/*
 * Runs one file through loading, drawing and removal on a 64 x 64 canvas. Sheets, animations and
 * armatures are registered globally, so each branch removes what it added before the next file is
 * read.
 */
#pragma once
#include "engine/base/files.h"
#include "engine/draw/armature.h"
#include "engine/draw/label.h"

// Reads a file of the drawing layer, chosen by its ending, and uses the contents as a screen would. Whatever the file
// holds, nothing may crash, hang or leave its memory.
inline void readAndUse(const std::string& path) {
  Canvas& canvas = graphics::canvas();
  canvas.begin(0, 0, 64, 64, {64, 64});
  if (path.ends_with(".png") || path.ends_with(".jpg")) {
    Pixels pixels;
    // A file that cannot be read is decoded as empty bytes, which must be harmless too.
    pictures::decode(files::readPath(path).value_or(""), pixels);
    if (const auto picture = pictures::load(path)) canvas.picture(*picture, {0, 0, 64, 64}, {});
  } else if (path.ends_with(".fnt")) {
    make<BitmapLabel>("12 :\n中x", path, 20.0f)->visit(canvas);
  } else if (path.ends_with(".xml")) {
    frameAnimations::addFile(path);
    const auto sprite = make<Sprite>();
    if (const auto action = frameAnimations::action("run")) {
      action->start(*sprite);
      for (const float part : {0.0f, 0.5f, 1.0f}) action->update(part);
    }
    frameAnimations::removeFile(path);
  } else if (path.ends_with(".plist")) {
    pictures::addSheet(path);
    make<Sprite>("a")->visit(canvas);
    pictures::removeSheet(path);
    const auto particles = make<Particles>(path);
    // No time, about one frame, half a second, and a jump far beyond a usual frame.
    for (const float seconds : {0.0f, 0.02f, 0.5f, 100.0f}) {
      particles->step(seconds);
      particles->visit(canvas);
    }
  } else if (path.ends_with(".ExportJson")) {
    Armature::addFile(path);
    // The file name without folder and ending: "x/hero.ExportJson" gives "hero". It also works
    // without a slash, as npos + 1 is 0.
    const auto armature = make<Armature>(path.substr(path.rfind('/') + 1, path.rfind('.') - path.rfind('/') - 1));
    // Plays three movements whether or not the file has as many.
    for (int movement = 0; movement < 3; ++movement) {
      armature->play(movement);
      for (const float seconds : {0.0f, 0.02f, 0.5f, 100.0f}) {
        armature->step(seconds);
        armature->visit(canvas);
      }
    }
    Armature::removeFile(path);
  }
  canvas.end();
}
