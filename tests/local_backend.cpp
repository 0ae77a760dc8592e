/*
 * Runs the back end as a child process, with its own copy of the sample data in a temporary
 * folder. Start learns the address from the first line the program prints, and Send connects to
 * the port in it. Stop ends the process but keeps the files, so Start can follow it. Only the
 * state folder can be shared with another instance.
 */
#include "local_backend.h"

#include "platform/data/json.h"

#include <boost/asio/ip/tcp.hpp>
#include <sys/wait.h>
#include <unistd.h>

#include <ctime>
#include <fstream>
#include <stdexcept>

namespace
{
// A loopback address that no other test uses, so that no other back end answers there when this one is stopped.
std::string OwnHost()
{
	// Spreads the process id over the last three numbers: 70000 gives 127.2.17.112. The added 1
	// keeps clear of 127.0.0.1.
	const int id = getpid();
	return "127." + std::to_string(1 + (id >> 16)) + '.' + std::to_string(id >> 8 & 255) + '.' +
		   std::to_string(id & 255);
}

// Removes entries that depend on the date, because tests would fail on some days. Tests that need such entries write
// them.
void LeaveOutSeasons(const std::filesystem::path& file)
{
	std::ifstream in(file);
	const std::string text{std::istreambuf_iterator<char>(in), {}};
	json::Value::List all = json::Parse(text).Items();
	std::erase_if(all, [](const json::Value& one) {
		return one["id"].To<std::string>().find("YEAR") != std::string::npos ||
			   one["startDate"].To<std::string>().find('-') != std::string::npos;
	});
	// Opening the file for writing empties it, so it had to be read completely before.
	std::ofstream(file) << json::Write(json::Value(std::move(all)), json::Form::Full);
}
}

// With another back end given, the state lies in that one's folder, so the other has to live
// longer.
Local_Backend::Local_Backend(const Local_Backend* other) : state(other ? other->state : folder / "state")
{
	std::filesystem::copy(PROJECT_FOLDER "/backend/data", folder / "data");
	for (const char* file : {"data/broadcasts.json", "data/personal_messages.json"})
		LeaveOutSeasons(folder / file);
	std::filesystem::create_directory(folder / "content");
	Start();
}

Local_Backend::~Local_Backend()
{
	// The program must end before the folder it works in is deleted with the members.
	Stop();
}

void Local_Backend::Start()
{
	int output[2];
	if (pipe(output) != 0)
		throw std::runtime_error("no pipe");
	const std::string data = folder / "data";
	const std::string content = folder / "content";
	const std::string host = OwnHost();
	process = fork();
	if (process == 0)
	{
		dup2(output[1], STDOUT_FILENO);
		close(output[0]);
		close(output[1]);
		// Port 0 lets the system pick a free one, which is why the address must be read from the
		// output.
		execl(BACKEND_PROGRAM, "backend", "--host", host.c_str(), "--port", "0", "--control", "--settings",
			PROJECT_FOLDER "/resources/settings/environment.json", "--data", data.c_str(), "--content", content.c_str(),
			"--state", state.c_str(), nullptr);
		// Reached only if execl fails; _exit leaves the buffers and exit handlers copied from the
		// test alone.
		_exit(127);
	}
	// While this end stayed open, the loop below would wait forever for a program that died
	// without printing a line.
	close(output[1]);
	std::string line;
	for (char letter; read(output[0], &letter, 1) == 1 && letter != '\n';)
		line += letter;
	close(output[0]);
	// Takes the last word of the line. If nothing was printed it is empty, and the check below
	// throws.
	address = line.substr(line.rfind(' ') + 1);
	if (!address.starts_with("http://"))
		throw std::runtime_error("the back end didn't start");
}

void Local_Backend::Stop(int signal)
{
	// Makes a second call harmless, such as the destructor's after a test has stopped the program
	// itself.
	if (process == 0)
		return;
	kill(process, signal);
	waitpid(process, nullptr, 0);
	process = 0;
}

std::chrono::nanoseconds Local_Backend::WorkingTime() const
{
	clockid_t clock{};
	timespec time{};
	if (clock_getcpuclockid(process, &clock) != 0 || clock_gettime(clock, &time) != 0)
		throw std::runtime_error("no back end works");
	return std::chrono::seconds(time.tv_sec) + std::chrono::nanoseconds(time.tv_nsec);
}

void Local_Backend::Write(const std::string& file, const std::string& text) const
{
	std::filesystem::create_directories((folder / file).parent_path());
	std::ofstream(folder / file, std::ios::binary) << text;
}

void Local_Backend::ServeSampleContent() const
{
	// The build folder is two levels above the program.
	const std::filesystem::path build = std::filesystem::path(BACKEND_PROGRAM).parent_path().parent_path();
	std::filesystem::copy(
		build / "content/bundles", folder / "content/bundles", std::filesystem::copy_options::recursive);
}

void Local_Backend::SetFaults(const std::string& faults) const
{
	if (const Answer answer = Send("PUT", "/control/faults", faults); answer.status != 200)
		throw std::runtime_error("the faults were refused: " + answer.body);
}

Local_Backend::Answer Local_Backend::Send(
	const std::string& method, const std::string& path, const std::string& body) const
{
	const std::size_t colon = address.rfind(':');
	boost::asio::ip::tcp::iostream stream(OwnHost(), address.substr(colon + 1, address.size() - colon - 2));
	stream << method << ' ' << path
		   << " HTTP/1.1\r\nHost: localhost\r\nConnection: close\r\nContent-Length: " << body.size() << "\r\n\r\n"
		   << body << std::flush;

	Answer answer;
	std::string version;
	// Without a connection nothing is read and the status stays 0.
	stream >> version >> answer.status;
	for (std::string line; std::getline(stream, line) && line != "\r";)
		;
	// The request asked for the connection to be closed, so the body reaches to the end of the
	// stream.
	answer.body.assign(std::istreambuf_iterator<char>(stream), {});
	return answer;
}
