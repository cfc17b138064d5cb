#pragma once
#include <signal.h>
#include <sys/ptrace.h>
#include <sys/syscall.h>
#include <sys/wait.h>
#include <unistd.h>

#include <algorithm>
#include <functional>
#include <initializer_list>

// Whether a process that has stopped is about to open, change, move or remove a file.
inline bool isAtFileChange(pid_t process) {
  __ptrace_syscall_info info{};
  ptrace(PTRACE_GET_SYSCALL_INFO, process, sizeof info, &info);
  if (info.op != PTRACE_SYSCALL_INFO_ENTRY) return false;
  for (const long change : {SYS_openat, SYS_write, SYS_writev, SYS_mkdirat, SYS_unlinkat, SYS_renameat,
#ifdef SYS_rename
                            SYS_open, SYS_mkdir, SYS_rmdir, SYS_unlink, SYS_rename
#endif
       })
    if (info.entry.nr == static_cast<unsigned long long>(change)) return true;
  return false;
}

// Some machines forbid one process to watch another.
inline bool mayWatch() {
  const pid_t child = fork();
  if (child == 0) _exit(ptrace(PTRACE_TRACEME, 0, nullptr, nullptr) == 0 ? 0 : 1);
  int status = 0;
  waitpid(child, &status, 0);
  return WIFEXITED(status) && WEXITSTATUS(status) == 0;
}

// Starts a process that does some work. It stops at its start and at each system call until sendOn() continues it.
inline pid_t watched(const std::function<void()>& work) {
  const pid_t child = fork();
  if (child == 0) {
    ptrace(PTRACE_TRACEME, 0, nullptr, nullptr);
    raise(SIGSTOP);
    work();
    _exit(0);
  }
  waitpid(child, nullptr, 0);
  ptrace(PTRACE_SETOPTIONS, child, nullptr, PTRACE_O_TRACESYSGOOD);
  return child;
}

// Lets the process run until its next stop. Returns false if it has ended. "signal" is delivered to it first.
inline bool sendOn(pid_t child, long& signal) {
  int status = 0;
  ptrace(PTRACE_SYSCALL, child, nullptr, signal);
  waitpid(child, &status, 0);
  if (!WIFSTOPPED(status)) return false;
  const int stop = WSTOPSIG(status);
  signal = stop == SIGTRAP || stop == (SIGTRAP | 0x80) ? 0 : stop;
  return true;
}

// Does some work in a process of its own, and kills the process before its n-th change of a file. Returns false if the
// work was done by then.
inline bool killedAt(int change, const std::function<void()>& work) {
  const pid_t child = watched(work);
  for (long signal = 0; change > 0;) {
    if (!sendOn(child, signal)) return false;
    if (signal == 0 && isAtFileChange(child)) --change;
  }
  kill(child, SIGKILL);
  waitpid(child, nullptr, 0);
  return true;
}

// Whether the thread that does some work waits until the written data is on the disk.
inline bool waitsForDisk(const std::function<void()>& work) {
  const pid_t child = watched(work);
  bool waits = false;
  for (long signal = 0; sendOn(child, signal);) {
    __ptrace_syscall_info info{};
    ptrace(PTRACE_GET_SYSCALL_INFO, child, sizeof info, &info);
    waits = waits || (info.op == PTRACE_SYSCALL_INFO_ENTRY && info.entry.nr == SYS_fsync);
  }
  return waits;
}

// Whether some work renames files only when all written data is on the disk.
inline bool renamesOnlyWhatIsOnDisk(const std::function<void()>& work) {
  const pid_t child = watched(work);
  bool isOnDisk = true, good = true;
  for (long signal = 0; sendOn(child, signal);) {
    __ptrace_syscall_info info{};
    ptrace(PTRACE_GET_SYSCALL_INFO, child, sizeof info, &info);
    if (info.op != PTRACE_SYSCALL_INFO_ENTRY) continue;
    const auto isOne = [&](std::initializer_list<unsigned long long> calls) {
      return std::ranges::find(calls, info.entry.nr) != calls.end();
    };
    if (isOne({SYS_write, SYS_writev})) isOnDisk = false;
    if (isOne({SYS_sync, SYS_fsync})) isOnDisk = true;
    if (isOne({SYS_renameat, SYS_renameat2,
#ifdef SYS_rename
               SYS_rename
#endif
        }))
      good = good && isOnDisk;
  }
  return good;
}
