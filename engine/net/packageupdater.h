#pragma once
#include <atomic>
#include <memory>
#include <string>
#include <thread>

#include "engine/net/httpclient.h"
#include "engine/net/unpack.h"

// Fetches a zip package into a folder and unpacks it there. Until a new version is there whole, the installed one
// stays; the program may end at any moment. What has come of the package is kept, whatever breaks it off, and the next
// update() goes on with it. All calls back come on the main thread; it may be cancelled or dropped at any time.
class PackageUpdater : public Object {
 public:
  struct Plan {
    std::string package{};        // address; it has to name a .zip
    std::string versionFile{};    // address of "12345 2048": version, size in kB; "": there is no version to check
    std::string folder{};         // becomes the first search path
    std::string temporary{};      // name of the package file while it is there
    std::string replaced{};       // folder inside that the package brings anew as a whole
    std::string currentKey{};     // settings that remember the installed version ...
    std::string downloadedKey{};  // ... and the one that was fetched but not unpacked yet
    bool (*isSound)(const std::string& unpacked) = nullptr;  // a last look before it is put in place
    bool (*isForeign)(const std::string& name) = nullptr;    // entries that are passed over
    double connectSeconds = 30;  // https takes four ways there and back, each of seconds at worst
  };
  enum Error { File, Network, NothingNew, Unpacking, Cancelled, NoRoom };

  explicit PackageUpdater(Plan plan) : plan_(std::move(plan)) {}
  ~PackageUpdater() override;

  Call<int> onNew;       // the version file names another version; its size in kB
  Call<int> onError;     // an Error
  Call<int> onProgress;  // whole percent of the transfer, when it changes
  Call<> onSuccess;

  void check();   // ends in onNew or onError
  void update();  // fetches and unpacks, without another check
  void cancel();  // ends in the error Cancelled when something was going on; at once, or when the unpacking has stopped
  void uninstall();      // removes all that its packages have brought, and forgets their version; not while it is busy
  void dropAbandoned();  // the archive that nobody has gone on with for a week; not while it is busy
  bool busy() const { return step_ != Idle; }

 private:
  enum Step { Idle, Checking, Fetching, Unpacking_ };

  int namedSize() const;  // kB
  void onVersion(const HttpResponse& response);
  void onPackage(const HttpResponse& response);
  void startUnpacking();
  void onUnpacked(Unpacked result);
  void installed();  // notes the version
  void end(Error error, const std::string& why);
  void setDownloaded(const std::string& version);
  void dropArchive();
  Package package() const;

  Plan plan_;
  std::string version_;  // the whole text of the version file
  Step step_ = Idle;
  long long kept_ = 0;  // bytes of the archive that were there from an earlier try
  int request_ = 0;
  std::thread worker_;
  std::shared_ptr<std::atomic<bool>> stop_;
};
