/*
 * Registers tasks with Google Benchmark and makes the varied texts that they work on. main lets
 * MeasureEncode and MeasureEvents register their tasks first, and only then runs them. A task must
 * therefore not refer to locals of the function that added it.
 */
#include "measure.h"

#include <benchmark/benchmark.h>
#include <valgrind/callgrind.h>

#include <algorithm>
#include <cstdio>
#include <random>

void Measure(const char* name, size_t bytes, std::function<bool()> task) {
  benchmark::RegisterBenchmark(name, [=](benchmark::State& state) {
    if (!task()) return state.SkipWithError("failed");
    CALLGRIND_START_INSTRUMENTATION;
    // Only the run before this one is checked for failure; it also keeps one-time setup out of the
    // counted instructions.
    task();
    CALLGRIND_DUMP_STATS_AT(name);
    CALLGRIND_STOP_INSTRUMENTATION;
    for (auto _ : state) task();
    state.SetBytesProcessed(int64_t(state.iterations() * bytes));
  });
}

std::string Vary(const std::string& pattern) {
  // Keeps its default seed and is shared by all calls, so a text depends on the calls made before
  // it.
  static std::minstd_rand random;
  std::string text;
  const char* const end = pattern.c_str() + pattern.size();
  for (const char* at = pattern.c_str(); at != end; ++at) {
    unsigned low, high;
    if (*at == '\n') {
      while (at[1] == ' ') ++at;
      text += ' ';
    } else if (*at != '<') {
      text += *at;
    } else if (const char* const close = std::find(at, end, '>'); std::sscanf(at, "<%u-%u>", &low, &high) == 2) {
      text += std::to_string(low + random() % (high - low + 1));
      at = close;
    } else {
      // The bars separate the words: "<CBR|VBR>" has one bar, so `skipped` is 0 or 1, and 1 moves
      // `at` to the bar before VBR.
      for (auto skipped = random() % unsigned(1 + std::count(at, close, '|')); skipped; --skipped)
        at = std::find(at + 1, close, '|');
      text.append(at + 1, std::find(at + 1, close, '|'));
      at = close;
    }
  }
  return text;
}

int main(int argc, char** argv) {
  benchmark::Initialize(&argc, argv);
  MeasureEncode();
  MeasureEvents();
  benchmark::RunSpecifiedBenchmarks();
}
