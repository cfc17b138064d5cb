/*
 * Runs a frame from begin() to end(), and opens and closes the modules that share the graphics
 * hardware. begin() stores the frame's place and clears it. After drawing, again() tells whether
 * noted pictures were read; if so, the frame has been started afresh and must be drawn once more.
 * end() sends what still waits and then lets the stores tidy up. Without hardware the same steps
 * run, but the OpenGL calls here are left out.
 */
#include <GLES2/gl2.h>
#include <SDL2/SDL_image.h>

#include "engine/draw/batch.h"
#include "engine/draw/canvas.h"
#include "engine/draw/font.h"
#include "engine/draw/pages.h"
#include "engine/draw/store.h"

namespace {

bool hardware = false;
// Kept after begin(), since start() can run twice in a frame and readFrame() needs them later.
int frameLeft = 0, frameLow = 0, frameWide = 0, frameHigh = 0;
int callsBefore = 0, quadsBefore = 0, loadsBefore = 0;

}  // namespace

void Canvas::begin(int left, int low, int frameWidth, int frameHeight, Size window) {
  frameLeft = left, frameLow = low;
  frameWide = frameWidth, frameHigh = frameHeight;
  window_ = {0, 0, window.width, window.height};
  // Taken here and not in start(), so loads from a dropped attempt still count, while draw calls
  // and quads are counted anew.
  loadsBefore = pages::loads();
  PictureStore::noteNew(true);
  start();
}

void Canvas::start() {
  transform_ = base_ = {}, based_ = false, shapes_ = false, masks_ = 0;
  batch::setMode({});
  pixelsPerPoint_ = static_cast<float>(frameWide) / window_.width;
  clips_.clear();
  clip_ = window_;
  // Maps points to the range from -1 to 1: in a window 800 wide, x = 400 becomes 400 * 2 / 800 - 1
  // = 0.
  batch::setView(2 / window_.width, 2 / window_.height, -1, -1);
  callsBefore = batch::drawCalls(), quadsBefore = batch::quads();
  if (!hardware) return;
  glViewport(frameLeft, frameLow, frameWide, frameHigh);
  glDisable(GL_DEPTH_TEST);
  glDisable(GL_CULL_FACE);
  // glClear() obeys the scissor, so a leftover one would leave parts of the old frame.
  glDisable(GL_SCISSOR_TEST);
  glClearColor(0, 0, 0, 1);
  glClear(GL_COLOR_BUFFER_BIT | GL_STENCIL_BUFFER_BIT);
}

bool Canvas::again() {
  if (!PictureStore::readNoted()) return false;
  batch::dropWaiting();
  start();
  return true;
}

void Canvas::end() {
  PictureStore::noteNew(false);
  // Must come before the clean-up: font::afterFrame() can release places on the pages that waiting
  // quads still use.
  batch::flush();
  PictureStore::afterFrame();
  font::afterFrame();
  pages::afterFrame();
}

Canvas::Counts Canvas::counts() const {
  return {batch::drawCalls() - callsBefore, batch::quads() - quadsBefore, pages::loads() - loadsBefore};
}

namespace graphics {

Canvas& canvas() {
  static Canvas one;
  return one;
}

void open(Device device) {
  close();
  // By default the library loads its decoders at their first use, which is not safe in several threads at once.
  IMG_Init(IMG_INIT_PNG | IMG_INIT_JPG);
  hardware = device == Device::OpenGl;
  pages::open(hardware);
  batch::open(hardware);
}

void keepDrawn() { PictureStore::keepDrawn(); }

// The textures went with the context, so the places on the pages are forgotten rather than
// released. Characters are painted again when they are next needed.
void contextLost() {
  PictureStore::forgetSpots();
  font::forgetSpots();
  pages::lost();
  batch::lost();
  batch::open(hardware);
}

void close() {
  if (hardware) keepDrawn();
  PictureStore::forgetSpots();
  font::forgetSpots();
  pages::close();
  batch::close();
  hardware = false;
}

std::vector<uint8_t> readFrame(int& width, int& height) {
  width = frameWide, height = frameHigh;
  const size_t row = static_cast<size_t>(width) * 4;
  std::vector<uint8_t> out(row * static_cast<size_t>(height));
  // Without hardware the result is all zeros. An empty one returns here, since the swap below
  // needs at least one row.
  if (!hardware || out.empty()) return out;
  glPixelStorei(GL_PACK_ALIGNMENT, 1);
  glReadPixels(frameLeft, frameLow, width, height, GL_RGBA, GL_UNSIGNED_BYTE, out.data());
  // The hardware returns the lowest row first.
  for (uint8_t *top = out.data(), *low = top + out.size() - row; top < low; top += row, low -= row)
    std::swap_ranges(top, top + row, low);
  return out;
}

}  // namespace graphics
