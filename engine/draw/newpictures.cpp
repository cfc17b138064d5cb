/*
 * Loads the pictures that a frame finds missing together, on several threads, instead of one by
 * one while drawing. After noteNew(true), note() puts a picture without a place on the hardware on
 * a list, and the picture stays without one for now. readNoted() then adds other parts of the same
 * sheets, ends noting, decodes the files and places the pixels. The list has no lock, so noting
 * belongs to one thread.
 */
#include <algorithm>
#include <atomic>
#include <condition_variable>
#include <mutex>
#include <thread>
#include <unordered_map>

#include "engine/base/files.h"
#include "engine/draw/batch.h"
#include "engine/draw/store.h"

namespace {

constexpr unsigned kMostThreads = 4;  // a phone has about as many fast cores

struct Wanted {
  Ref<const Picture> picture;
  Rect frame;  // empty: the whole file
  int level;
  Pixels pixels;
  bool opaque = false;
};
struct NewFile {
  // Empty while noting, since the map has it as key; readNoted() fills it in.
  std::string path;
  std::vector<Wanted> wanted;
  float size = 0;
};

bool notes = false;
std::unordered_map<std::string, NewFile> noted;

// Runs on several threads at once, so it changes nothing but its own file. If the file can't be
// read or decoded, the pixels stay empty and Picture::place() takes the picture as broken.
void read(NewFile& file) {
  Pixels whole;
  if (const auto bytes = files::readPath(file.path)) pictures::decode(*bytes, whole);
  // Only the last one may take over the decoded pixels, as those before it leave them for the
  // next.
  for (Wanted& one : file.wanted) {
    if (one.frame.width > 0)
      one.pixels = PictureStore::part(whole, one.frame);
    else if (&one == &file.wanted.back())
      one.pixels = std::move(whole);
    else
      one.pixels = whole;
    one.opaque = PictureStore::isOpaque(one.pixels);
  }
}

}  // namespace

void PictureStore::noteNew(bool on) {
  notes = on;
  noted.clear();
  batch::setSilent(false);
}

// False tells Picture::place() to read the picture itself at once.
bool PictureStore::note(const Picture& picture, int level) {
  const Picture::Source& source = *picture.source_;
  if (!notes || source.path.empty()) return false;
  NewFile& file = noted[source.path];
  const auto known = std::find_if(file.wanted.begin(), file.wanted.end(),
                                  [&](const Wanted& one) { return one.picture.get() == &picture; });
  if (known != file.wanted.end()) {
    known->level = std::max(known->level, level);
  } else {
    file.wanted.push_back({Ref(&picture), source.frame, level, {}});
    file.size += picture.size().width * picture.size().height;
  }
  batch::setSilent(true);
  return true;
}

// Other pictures of the same sheet that are in use will soon be shown, too, like those of an animation. So they are
// read together with the first one.
void PictureStore::noteHeldParts() {
  const auto isSheet = [](const auto& file) { return file.second.wanted.front().frame.width > 0; };
  if (std::ranges::none_of(noted, isSheet)) return;
  size_t left = room();
  for (const Picture* part : heldParts()) {
    const auto sheet = noted.find(part->source_->path);
    const size_t bytes = static_cast<size_t>(part->width()) * part->height() * 4;
    if (sheet == noted.end() || bytes > left) continue;
    left -= bytes;
    note(*part, sheet->second.wanted.front().level);
  }
}

// Reads all noted files in several threads. This thread reads, too, and copies to the hardware what is ready.
bool PictureStore::readNoted() {
  if (noted.empty()) return false;
  // Noting must still be on here, or note() would refuse the parts.
  noteHeldParts();
  std::vector<NewFile> files;
  for (auto& [path, file] : noted) {
    file.path = path;
    files.push_back(std::move(file));
  }
  noteNew(false);
  // Largest first, so that no long file is begun when the others are nearly done.
  std::sort(files.begin(), files.end(), [](const NewFile& a, const NewFile& b) { return a.size > b.size; });

  std::atomic<size_t> next = 0;
  std::mutex guard;
  std::condition_variable changed;
  std::vector<NewFile*> ready;
  const auto readNext = [&] {
    const size_t i = next++;
    if (i >= files.size()) return false;
    read(files[i]);
    const std::lock_guard lock(guard);
    ready.push_back(&files[i]);
    changed.notify_one();
    return true;
  };
  // With 3 files and 8 cores there are 3 readers: this thread and 2 more. hardware_concurrency()
  // may return 0.
  const size_t readers =
      std::min<size_t>({files.size(), kMostThreads, std::max(1u, std::thread::hardware_concurrency())});
  std::vector<std::thread> threads(readers - 1);
  for (std::thread& thread : threads)
    thread = std::thread([&] {
      while (readNext()) {
      }
    });
  for (size_t placed = 0; placed < files.size();) {
    std::unique_lock lock(guard);
    if (ready.empty()) {
      // With nothing ready, this thread decodes a file itself. It sleeps only when all files are
      // taken, and then another reader is still busy or has just finished.
      lock.unlock();
      if (readNext()) continue;
      lock.lock();
      changed.wait(lock, [&] { return !ready.empty(); });
    }
    const std::vector<NewFile*> now = std::exchange(ready, {});
    lock.unlock();
    // Done without the lock, so that readers can hand over files meanwhile, and on this thread,
    // since an OpenGL context is current on one thread only.
    for (NewFile* file : now)
      for (const Wanted& one : std::exchange(file->wanted, {})) one.picture->place(one.pixels, one.opaque, one.level);
    placed += now.size();
  }
  for (std::thread& thread : threads) thread.join();
  return true;
}
