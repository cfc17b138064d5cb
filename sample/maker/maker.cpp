/*
 * Merges the source files of the world folder and of the feature folders into one output tree.
 * collect() lists them in a fixed order and sums up a state that covers their paths, sizes and
 * times; if ".made" holds the same state, make() ends there. Otherwise each step picks its sources
 * from the list by name, writes its outputs and records their names in written_. Problems with the
 * content gather in faults_, so one run can report several. Only a run without faults removes
 * outputs that written_ lacks and stores the new state.
 */
#include "sample/maker/maker.h"

#include <fcntl.h>
#include <sys/file.h>
#include <unistd.h>

#include <algorithm>
#include <filesystem>
#include <set>

#include "Base/Keys.h"
#include "engine/base/files.h"
#include "engine/base/json.h"
#include "engine/base/text.h"
#include "engine/ui/shortlayout.h"
#include "sample/maker/content.h"
#include "sample/server/answers.h"

namespace fs = std::filesystem;

namespace sample {

std::string readSource(const Source& source) { return files::readPath(source.path).value_or(""); }

// Mixes in each byte by XOR and then a multiplication that wraps around, as FNV-1a does. Passing
// an earlier result as "before" continues that print, and empty bytes return it unchanged.
unsigned long long fingerprint(std::string_view bytes, unsigned long long before) {
  for (const char byte : bytes) before = (before ^ static_cast<unsigned char>(byte)) * 1099511628211ull;
  return before;
}

// Keeps leading zeros, so the length is fixed: 1200042 gives "00042".
std::string fiveDigits(unsigned long long fingerprint) { return formatted("%05d", fingerprint % 100000); }

// Leaves a file with equal content untouched, so its modification time stays. A missing file
// differs even from empty bytes, so an empty file is still created.
bool writeIfNew(const std::string& path, std::string_view bytes) {
  if (files::readPath(path) == bytes) return true;
  files::makeFolder(fs::path(path).parent_path());
  return files::writePath(path, bytes);
}

namespace {

constexpr const char* kDatabaseFiles[] = {"cache.db", "equip.db", "player.db"};
constexpr std::string_view kForm = "2";  // must be raised when the same content gives other files than before

// Tests and the game may run makeWorld() at the same time, so one waits for the other.
class Lock {
 public:
  explicit Lock(const std::string& path) : file_(open(path.c_str(), O_CREAT | O_RDWR | O_CLOEXEC, 0644)) {
    flock(file_, LOCK_EX);
  }
  // Closing the descriptor gives up the lock, also on the early returns of make(). The lock file
  // itself stays.
  ~Lock() { close(file_); }
  Lock(const Lock&) = delete;
  Lock& operator=(const Lock&) = delete;

 private:
  int file_;
};

class World {
 public:
  World(const std::string& from, const std::string& to, const std::string& own)
      : from_(from + "/"), to_(to + "/"), own_(own) {}

  Faults make() {
    collect();
    // The lock file lies in this folder, so the folder has to exist first.
    files::makeFolder(to_);
    const Lock lock(to_ + ".lock");
    const std::string state = formatted("%s %llu", kForm, state_);
    if (files::readPath(to_ + ".made") == state) return {};
    std::error_code ignored;
    // Removed before the first output changes: a run that breaks off or finds faults leaves no
    // ".made", so the next call does the work again.
    fs::remove(to_ + ".made", ignored);
    for (const auto& [name, list] : mergeTexts(pick("texts.tsv"), faults_)) put("files/" + name, list, "texts.tsv");
    put("pictures.tsv", mergePictures(pick("pictures.tsv"), faults_), "pictures.tsv");
    copyFiles();
    answers();
    data();
    scripts();
    story();
    releaseNotes();
    // After a fault written_ may lack names, so nothing may be removed on its word.
    if (!faults_.empty()) return faults_;
    removeOld();
    if (written_.contains("answers/world/club/server.lua")) faults_ = Answers(to_, "").faults();
    if (!faults_.empty()) return faults_;
    files::writePath(to_ + ".made", state);
    return {};
  }

 private:
  // Returns the folder of the world, and those of all features: content/<Area>/<Feature>.
  std::vector<fs::path> features() const {
    std::vector<fs::path> folders{from_ + "world"};
    std::error_code none;
    // The error code turns a missing folder, or a plain file among the areas, into an empty loop
    // instead of an exception.
    for (const auto& area : fs::directory_iterator(from_ + "content", none))
      for (const auto& feature : fs::directory_iterator(area, none)) folders.push_back(feature.path());
    std::erase_if(folders, [](const fs::path& folder) { return !fs::is_directory(folder); });
    return folders;
  }

  // The own files come after those of the features, since collectOwn() removes the sources that
  // they replace. Sorting then gives an order that does not depend on the file system, which
  // contentOf() needs for stable versions.
  void collect() {
    for (const fs::path& feature : features()) {
      const std::string name = feature.filename();
      for (const auto& file : fs::recursive_directory_iterator(feature)) {
        const std::string extension = file.path().extension();
        if (!file.is_regular_file() || extension == ".cpp" || extension == ".h" || extension == ".md") continue;
        collect(name, file.path().lexically_relative(feature), file);
      }
    }
    if (!own_.empty()) collectOwn();
    std::sort(sources_.begin(), sources_.end(), [](const Source& a, const Source& b) {
      return std::tie(a.feature, a.name) < std::tie(b.feature, b.name);
    });
  }

  // Size and time stand for the content in state_, so finding out that nothing has changed needs
  // no reading of the sources.
  void collect(const std::string& feature, const std::string& name, const fs::directory_entry& file) {
    sources_.push_back({feature, name, file.path()});
    // A sum, since the order of the files in a folder is not fixed.
    state_ += fingerprint(formatted("%s %lld %lld", file.path().native(), file.file_size(),
                                    file.last_write_time().time_since_epoch().count()));
  }

  // Replaces by relative name: "Script/a.lua" in the own folder drops that name from the features.
  // The dropped files are already part of state_, so a change in them still starts a new run.
  void collectOwn() {
    std::error_code none;
    const auto take = [&](const fs::directory_entry& file) {
      if (!file.is_regular_file(none)) return;
      const std::string name = file.path().lexically_relative(own_);
      std::erase_if(sources_, [&](const Source& source) { return source.name == name; });
      collect("resources", name, file);
    };
    for (const char* name : kDatabaseFiles) take(fs::directory_entry(own_ / name, none));
    for (const auto& file : fs::recursive_directory_iterator(own_ / "Script", none)) take(file);
  }

  Sources pick(std::string_view name) const {
    return pick([&](const Source& s) { return s.name == name; });
  }
  // Without the constraint, pick("texts.tsv") would choose this template, as a char pointer fits
  // it better than a conversion to string_view.
  template <class F>
  requires std::is_invocable_v<F, const Source&> Sources pick(F wanted)
  const {
    Sources found;
    std::copy_if(sources_.begin(), sources_.end(), std::back_inserter(found), wanted);
    return found;
  }
  Sources below(const std::string& folder) const {
    return pick([&](const Source& s) { return s.name.starts_with(folder); });
  }

  // The first to give a name wins: a second one is reported and its bytes are not written.
  void put(const std::string& name, std::string_view bytes, const std::string& source) {
    if (!written_.insert(name).second)
      faults_.push_back(source + ": another feature gives " + name + " too");
    else if (!writeIfNew(to_ + name, bytes))
      faults_.push_back("cannot write " + to_ + name);
  }

  // Whatever is not excluded here goes to "files/". A new kind of source with a step of its own
  // must be added to the exceptions, or it would be copied as well.
  void copyFiles() {
    for (const Source& source : sources_) {
      if (source.name.ends_with(".sql") || source.name.ends_with(".db") || isAnswer(source) ||
          source.name.starts_with("Script/") || source.name.starts_with("story/") ||
          source.name.starts_with("notes/") || source.name == "texts.tsv" || source.name == "pictures.tsv")
        continue;
      if (source.name.starts_with("layouts/")) {
        layout(source);
        continue;
      }
      put("files/" + source.name, readSource(source), source.label());
    }
  }

  void layout(const Source& source) {
    const bool isShort = source.name.ends_with(".txt");
    const std::string bytes =
        isShort ? compactJson(readShortLayout(readSource(source), source.label(), faults_)) : readSource(source);
    if (!parseJson(bytes).isObject()) faults_.push_back(source.label() + ": is no JSON object");
    // Cuts off "layouts/" and turns ".txt" into ".json", so "layouts/shop.txt" becomes
    // "files/shop.json". A "layouts/shop.json" beside it would claim the same name, which put()
    // reports.
    const std::string name = source.name.substr(8);
    put("files/" + (isShort ? name.substr(0, name.size() - 4) + ".json" : name), bytes, source.label());
  }

  static bool isAnswer(const Source& source) {
    return source.name == "answers.lua" || source.name.starts_with("answers/") ||
           source.label().starts_with("world/club/");
  }

  void answers() {
    for (const Source& source : pick(isAnswer)) {
      const std::string bytes = readSource(source);
      // A file that holds just null is refused as well, since it cannot be told from a failure
      // here.
      if (!source.name.ends_with(".lua") && parseJson(bytes).isNull())
        faults_.push_back(source.label() + ": is no JSON");
      put("answers/" + source.label(), bytes, source.label());
    }
  }

  // Makes a package in a folder named after its version. The file "version" beside it contains the version, too,
  // followed by the text that make() returns.
  template <class F>
  void package(const std::string& place, const std::string& version, F make) {
    const std::string folder = "serve/" + place + version + "/";
    // Recorded even if the package is up to date, since removeOld() would delete it otherwise.
    written_.insert({folder + "1.zip", folder + "version"});
    // This file is written last, so its presence means that the package of this version is
    // complete.
    if (!files::isFile(to_ + folder + "version")) {
      fs::remove_all(to_ + "serve/" + place);  // databases belong to one version only
      files::makeFolder(to_ + folder);
      const std::string tail = make(to_ + folder + "1.zip");
      // Any fault so far, also from an earlier step, leaves the file out, so the next run makes
      // the package again.
      if (faults_.empty()) files::writePath(to_ + folder + "version", version + tail);
    }
    put("serve/" + place + "version", version, place);
  }

  // Runs one print through names and contents in turn, so a renamed file or another order changes
  // the result too.
  unsigned long long contentOf(const Sources& sources) const {
    unsigned long long print = fingerprint(kForm);
    for (const Source& source : sources) print = fingerprint(readSource(source), fingerprint(source.name, print));
    return print;
  }

  void data() {
    Sources statements = pick([](const Source& s) { return s.name.ends_with(".sql"); });
    // Features come last, since their rows may refer to rows of the world.
    std::stable_sort(statements.begin(), statements.end(), [](const Source& a, const Source& b) {
      const auto rank = [](const Source& s) { return s.name == "schema.sql" ? 0 : s.feature == "world" ? 1 : 2; };
      return rank(a) < rank(b);
    });
    std::vector<Packed> databases;
    for (const std::string name : kDatabaseFiles) databases.push_back({name, to_ + "db/" + name});
    for (const Packed& database : databases) written_.insert("db/" + database.name);
    const Sources own = pick([](const Source& s) { return s.name.ends_with(".db"); });
    // The key and the own databases take part in the version, so a change in them counts even if
    // the statements are the same.
    const unsigned long long content = databaseKey_ + contentOf(statements) + (own.empty() ? 0 : contentOf(own));
    package("kq/db/android/", fiveDigits(content), [&](const std::string& zip) -> std::string {
      if (!makeDatabases(statements, to_ + "db/", faults_)) return "";
      // Comes after makeDatabases(), so that an own database takes the place of the one made
      // there.
      for (const Source& database : own) writeIfNew(to_ + "db/" + database.name, readSource(database));
      if (!makeZip(zip, databases)) return "";
      // The size in units of 1024 bytes, rounded up: 2048 bytes give 2, and 2049 give 3.
      return formatted(" %d", (fs::file_size(zip) + 1023) / 1024);
    });
  }

  void scripts() {
    const Sources scripts = below("Script/");
    std::vector<Packed> packed;
    for (const Source& source : scripts) packed.push_back({source.name, source.path});
    package("app/kq/lua/android/", fiveDigits(contentOf(scripts)), [&](const std::string& zip) -> std::string {
      if (!makeZip(zip, packed)) faults_.push_back("cannot write " + zip);
      return "";
    });
  }

  void story() {
    const Sources files = below("story/");
    std::vector<Packed> packed;
    std::string names;
    for (const Source& source : files) {
      // Cuts off the six characters of "story/", so the paths in the package begin below that
      // folder.
      packed.push_back({source.name.substr(6), source.path});
      names += "<string>" + fs::path(source.name).filename().native() + "</string>\n";
    }
    written_.insert("serve/kq/story/story.zip");
    files::makeFolder(to_ + "serve/kq/story");
    const std::string zip = to_ + "serve/kq/story/story.zip";
    // The package has to be finished before the list, which states its size.
    if (!makeZip(zip, packed)) faults_.push_back("cannot write " + zip);
    put("serve/kq/story/filelist.xml",
        formatted("<?xml version=\"1.0\" encoding=\"UTF-8\"?>\n<plist version=\"1.0\">\n<dict>\n"
                  "<key>version</key><string>%s</string>\n<key>packge_size</key><string>%d</string>\n"
                  "<key>story</key><array>\n%s</array>\n</dict>\n</plist>\n",
                  fiveDigits(contentOf(files)), (fs::file_size(zip) + 1023) / 1024, names),
        "story");
  }

  void releaseNotes() {
    std::vector<Packed> packed;
    for (const Source& source : below("notes/")) packed.push_back({fs::path(source.name).filename(), source.path});
    // Without notes the name is not recorded, so removeOld() takes away a package from an earlier
    // run.
    if (packed.empty()) return;
    const std::string zip = "serve/app/kq/update/versionInfo.zip";
    written_.insert(zip);
    files::makeFolder(fs::path(to_ + zip).parent_path());
    if (!makeZip(to_ + zip, packed)) faults_.push_back("cannot write " + to_ + zip);
  }

  // Collects first and deletes afterwards, since it is unspecified whether a running iteration
  // notices deleted files. Only these four folders are searched, so ".made", ".lock" and
  // "pictures.tsv" are out of reach.
  void removeOld() {
    std::vector<fs::path> old;
    for (const char* folder : {"files", "answers", "serve", "db"}) {
      if (!fs::exists(to_ + folder)) continue;
      for (const auto& file : fs::recursive_directory_iterator(to_ + folder))
        if (file.is_regular_file() && !written_.contains(file.path().lexically_relative(to_)))
          old.push_back(file.path());
    }
    for (const fs::path& path : old) fs::remove(path);
  }

  std::string from_, to_;
  fs::path own_;
  Sources sources_;
  // Must stay above state_, which starts from it: members are initialised in the order of their
  // declaration.
  const unsigned long long databaseKey_ = fingerprint(keys().database);
  unsigned long long state_ = databaseKey_;
  std::set<std::string> written_;
  Faults faults_;
};

}  // namespace

std::vector<std::string> makeWorld(const std::string& from, const std::string& to, const std::string& own) {
  return World(from, to, own).make();
}

}  // namespace sample
