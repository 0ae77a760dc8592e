/*
 * Answers questions about the device through Qt, the C library and the files under /proc and /sys,
 * and passes addresses and text on to the system. Nearly all of it is stateless. What is kept is a
 * fixed answer about the network, the last opened address and one random generator, which both
 * Random functions draw from, so a seed fixes the results only if the calls come in the same
 * order.
 */
#include "platform/app/device.h"

#include "platform/data/enum_name.h"
#include "platform/data/storage.h"
#include "platform/qt/qt_values.h"
#include "platform/services/crash_report.h"

#include <QClipboard>
#include <QCryptographicHash>
#include <QDesktopServices>
#include <QFile>
#include <QGuiApplication>
#include <QLocale>
#include <QNetworkInformation>
#include <QNetworkInterface>
#include <QSysInfo>
#include <QUrl>
#include <QUuid>
#include <filesystem>
#include <fstream>
#include <random>
#include <unistd.h>

namespace device
{
namespace
{
#if defined(Q_OS_IOS)
constexpr Platform platform = Platform::iphone;
#else
constexpr Platform platform = Platform::android;
#endif

// While empty, the system is asked.
std::optional<bool> fixedReachability;
std::string openedAddress;

std::mt19937_64& Chance()
{
	static std::mt19937_64 chance(std::random_device{}());
	return chance;
}
}

std::string AppVersion()
{
	return APP_VERSION;
}

std::string PackageName()
{
	return PACKAGE_NAME;
}

Platform GetPlatform()
{
	return platform;
}

std::string PlatformName()
{
	switch (platform)
	{
	case Platform::android:
		return "Android";
	case Platform::iphone:
		return "iPhone";
	case Platform::other:
		break;
	}
	return QSysInfo::productType().toStdString();
}

// The system's own id must not leave the device, so this is a hash of it. On a desktop, each folder with a player's
// files counts as a phone of its own.
std::string Id()
{
	// The host name stands in where the system has no id of its own. A change to any of these
	// steps would give every device a new id.
	QByteArray id = QSysInfo::machineUniqueId();
	if (id.isEmpty())
		id = QSysInfo::machineHostName().toUtf8();
	// The canonical path makes different spellings of one folder give one id, and the folder need
	// not exist yet.
	id += PACKAGE_NAME + std::filesystem::weakly_canonical(DataFolder()).string();
	// 32 hexadecimal digits are the first 128 bits of the hash.
	return QCryptographicHash::hash(id, QCryptographicHash::Sha256).toHex().left(32).toStdString();
}

std::string Name()
{
	return QSysInfo::machineHostName().toStdString();
}

std::string Model()
{
	QFile product("/sys/class/dmi/id/product_name");
	// Where this file is missing or empty, the processor's architecture is the answer.
	const QByteArray name = product.open(QFile::ReadOnly) ? product.readAll().trimmed() : QByteArray();
	return name.isEmpty() ? QSysInfo::currentCpuArchitecture().toStdString() : name.toStdString();
}

std::string OperatingSystem()
{
	return QSysInfo::prettyProductName().toStdString();
}

int MemoryInMegabytes()
{
	// Dividing in between keeps the numbers small: 2097152 pages / 1024 = 2048, times 4096 bytes =
	// 8388608, / 1024 = 8192 megabytes.
	return int(sysconf(_SC_PHYS_PAGES) / 1024 * sysconf(_SC_PAGESIZE) / 1024);
}

int UsedMemoryInMegabytes()
{
	// The second number counts the pages in memory.
	std::int64_t all = 0;
	// Stays 0 if the file can't be read.
	std::int64_t resident = 0;
	std::ifstream("/proc/self/statm") >> all >> resident;
	return int(resident * sysconf(_SC_PAGESIZE) / (1024 * 1024));
}

std::string RegionName()
{
	return QLocale::territoryToString(QLocale::system().territory()).toStdString();
}

Language SystemLanguage()
{
	return LanguageOf(QLocale::system().name().toStdString());
}

Language LanguageOf(std::string_view name)
{
	const QLocale locale(ToQt(name));
	switch (locale.language())
	{
	case QLocale::Chinese:
		// Qt derives the script from the region if the name has none: "zh_TW" is traditional,
		// "zh_CN" simplified. The plain Chinese of the enum is never returned.
		return locale.script() == QLocale::TraditionalHanScript ? Language::ChineseTraditional
																: Language::ChineseSimplified;
	case QLocale::NorwegianBokmal:
	case QLocale::NorwegianNynorsk:
		return Language::Norwegian;
	case QLocale::Bosnian:
	case QLocale::Croatian:
	case QLocale::Serbian:
		return Language::SerboCroatian;
	default:
		// Relies on the enum's names being Qt's English names: "pt_BR" gives Portuguese. The cases
		// above are those where the names differ.
		return EnumValue<Language>(QLocale::languageToString(locale.language()).toStdString())
			.value_or(Language::Unknown);
	}
}

bool IsNetworkReachable()
{
	if (fixedReachability)
		return *fixedReachability;
	// Loaded once, at the first question that has no fixed answer. Without a back end, and also
	// when the state is unknown, the network counts as reachable.
	static const bool isKnown = QNetworkInformation::loadBackendByFeatures(QNetworkInformation::Feature::Reachability);
	return !isKnown ||
		   QNetworkInformation::instance()->reachability() != QNetworkInformation::Reachability::Disconnected;
}

void SetNetworkReachable(std::optional<bool> reachable)
{
	fixedReachability = reachable;
}

std::vector<Network_Interface> NetworkInterfaces()
{
	std::vector<Network_Interface> interfaces;
	for (const QNetworkInterface& found : QNetworkInterface::allInterfaces())
	{
		interfaces.push_back({
			.name = found.name().toStdString(),
			.description = found.humanReadableName().toStdString(),
			.isUp = found.flags().testFlag(QNetworkInterface::IsUp),
			.isLoopback = found.flags().testFlag(QNetworkInterface::IsLoopBack),
			.isTunnel = found.type() == QNetworkInterface::Virtual,
		});
		if (!interfaces.back().isLoopback)
			interfaces.back().address = found.hardwareAddress().toStdString();
		std::int64_t megabits = 0;
		// The file gives megabits per second, so 1000 becomes 1000000000 bits. An unreadable file
		// or a number that isn't positive leaves the speed empty.
		if (std::ifstream("/sys/class/net/" + interfaces.back().name + "/speed") >> megabits && megabits > 0)
			interfaces.back().speed = megabits * 1'000'000;
	}
	return interfaces;
}

void OpenAddress(std::string_view address)
{
	const QUrl url(ToQt(address), QUrl::StrictMode);
	// QUrl turns the scheme into lower case, so "HTTPS:" is accepted too. OpenStorePage also
	// passes through this list and needs "market" in it.
	const QStringList allowed{"https", "http", "mailto", "market", "itms-apps"};
	if (!url.isValid() || !allowed.contains(url.scheme()))
		return EngineWarning("an address is not opened: " + std::string(address));
	// Noted before the check of the platform, so that it can be read even where no window exists
	// and nothing is opened.
	openedAddress = address;
	if (QGuiApplication::platformName() != "offscreen")
		QDesktopServices::openUrl(url);
}

std::string OpenedAddress()
{
	return openedAddress;
}

void OpenStorePage()
{
	OpenAddress(std::string("market://details?id=") + PACKAGE_NAME);
}

void CopyToClipboard(std::string_view text)
{
	QGuiApplication::clipboard()->setText(ToQt(text));
}

std::string NewGuid()
{
	return QUuid::createUuid().toString(QUuid::WithoutBraces).toStdString();
}

int Random(int from, int below)
{
	// The distribution includes both its bounds, hence the - 1: from 2 below 5 gives 2, 3 or 4. An
	// empty range gives its lower bound and uses up no random number.
	return from >= below ? from : std::uniform_int_distribution(from, below - 1)(Chance());
}

float Random(float from, float to)
{
	// Picks one of 16777216 evenly spaced values, the first being from and the last to. It is
	// computed in double and rounded to float only at the end.
	constexpr double steps = 0xffffff;
	return float(from + (double(to) - from) * std::uniform_int_distribution(0, int(steps))(Chance()) / steps);
}

void SeedRandom(std::uint64_t seed)
{
	Chance().seed(seed);
}
}
