#pragma once
#include <functional>
#include <string>

// Adds a task to those that are timed. It reads or writes a text of so many bytes, and says false when it fails. Under
// callgrind the instructions of one run are counted: they don't change with the machine's mood.
void Measure(const char* name, size_t bytes, std::function<bool()> task);

// A text like those of a device, in which no two parts are alike: each "<8-64>" of the pattern becomes a number from
// there, each "<Blue|White>" one of the words, and lines are joined. It is the same in every run.
std::string Vary(const std::string& pattern);

void MeasureEncode();
void MeasureEvents();
