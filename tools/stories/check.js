// Makes the chapters ready for the game and says what they lack:  content/stories/check [BOOK [CHAPTER]]
// content/README.md tells how a chapter is written.
const fs = require("fs"), path = require("path");
const {compile} = require("./ink");
const {update, split, readByPeople} = require("./languages");
const {namesIn} = require("./chapter");
const {play, examples, longestName} = require("./play");

const content = path.join(__dirname, "../../content"), stories = path.join(content, "stories");

function stop(reason) {
	console.error(reason);
	process.exit(2);
}

// Leaves out what editors on Windows add: a byte order mark, and a carriage return at the end of each line.
function read(file, parse = String) {
	try {
		return parse(new TextDecoder("utf-8", {fatal: true}).decode(fs.readFileSync(file)).replaceAll("\r", ""));
	} catch (error) {
		stop(`${path.relative(content, file)} can't be read: ${error.message}`);
	}
}

const readJson = file => read(file, JSON.parse);
const stage = readJson(path.join(stories, "stage.json"));
const languages = readJson(path.join(content, "bundles/available_languages/available_languages.json")).languages;
const texts = Object.assign({}, ...fs.readdirSync(path.join(content, "texts"))
	.filter(file => file.endsWith(".json")).map(file => readJson(path.join(content, "texts", file))));
const hours = fs.readFileSync(path.join(content, "places/backgrounds.txt"), "utf8");
const kinds = {outfits: "outfitSetMappings", haircuts: "haircutSetMappings",
	decorates: "decorateSetMappings", bags: "bagSetMappings"};
const tags = ["hidden_name", "instant_emotion", "show_closet_tip", "show_as_player", "show_as_npc"];

// How many letters a bubble holds, and a button. Other languages may need some more.
const longest = {line: {en: 110, other: 130}, answer: {en: 32, other: 38}};

let faults = 0;

function write(file, text) {
	if (fs.existsSync(file) && fs.readFileSync(file, "utf8") == text) return;
	fs.mkdirSync(path.dirname(file), {recursive: true});
	fs.writeFileSync(file, text);
}

// Writes lists and objects that hold no others on one line.
function writeJson(file, value) {
	const inOneLine = part => part.replace(/\s*\n\s*/g, " ").replace(/^([[{]) | ([\]}])$/g, "$1$2");
	write(file, JSON.stringify(value, null, "\t").replace(/[[{][^[\]{}]+[\]}]/g, inOneLine) + "\n");
}

// The width of a text in Latin letters. Marks above and below a letter don't count, a Chinese character counts twice,
// and a variable counts as the longest name.
function lengthOf(words) {
	const seen = words.replace(/\{\w+\}/g, longestName).replace(/\p{M}/gu, "");
	return [...seen].length + (seen.match(/[\u3000-\u9fff\uff00-\uffef]/g) ?? []).length;
}

function checkWords(source, language, complain) {
	for (const line of source.split("\n")) {
		const text = line.trim().startsWith("//") ? null : readByPeople(line);
		if (!text) continue;
		if (/ {2}|'|"|\.{4}|^\s|\s$/.test(text.words))
			complain(`two blanks, or a straight quotation mark: ${text.words}`);
		if (text.speaker && /CMD|PanToBG|PlayMusic|OpenFaceCloset|\bfe_/.test(text.words))
			complain(`reads like a command or a tag: ${text.words}`);
		const limits = /\[(FREE|PRICE)/.test(text.before) ? longest.answer : longest.line;
		const most = limits[language] ?? limits.other;
		if (lengthOf(text.words) > most) complain(`${lengthOf(text.words)} letters, of at most ${most}: ${text.words}`);
	}
}

// A player who reads a chapter again may answer differently, so the chapter first sets its own variables to their
// initial values. Those of earlier chapters and the player's name stay as they are.
function beginningOf(source, known) {
	const variables = [...source.matchAll(/^VAR (\w+) = ("[^"]*"|\S+)/gm)].filter(([, name]) => !known.includes(name));
	return variables.map(([, name, value]) => `~ ${name} = ${value}\n`).join("");
}

// The chapter in each language: its file of translations is brought up to date, then compiled.
function writeLanguages(chapter, complain) {
	const names = /^CONST (\w+) = "(.+)"/gm;
	for (const language of languages) {
		const file = path.join(chapter.folder, `${chapter.number}.${language}.ink`);
		let source = chapter.source;
		if (language != "en") {
			const translated = fs.existsSync(file) ? read(file, text => update(source, text)) : update(source, "");
			write(file, translated.source);
			source = translated.source;
			const [first] = translated.open;
			if (first)
				complain(`${path.basename(file)}: ${translated.open.length} still in English, the first is: ${first}`);
		}
		const inLanguage = fault => complain(`${language}: ${fault}`);
		checkWords(source, language, inLanguage);

		// If the English chapter doesn't compile, its mistakes would be reported again for each language.
		if (language != "en" && !chapter.story) continue;
		const story = compile(source, beginningOf(source, chapter.known), inLanguage);
		const bundles = path.join(chapter.bundles, "localized", language);
		if (story)
			write(path.join(bundles, "chapters", `${chapter.number}`, "story.json"),
				story.replace(/,"\^/g, ',\n"^') + "\n");
		const shown = [...source.matchAll(names)];
		writeJson(path.join(bundles, "names", `${chapter.number}`, "names.json"),
			{stageNameIds: shown.map(name => name[1]), displayNames: shown.map(name => name[2])});
		if (language == "en") chapter.story = story;
	}
}

function playAll(chapter, starts, complain) {
	const met = new Set();
	const endings = play(chapter.story, starts, chapter, {
		see(line, lines) {
			met.add(line);
			const hasBody = chapter.number > 1 || lines.some(line => /OpenFaceCloset|ForceWearPhenotype/.test(line));
			if (line.startsWith("Player: ") && !hasBody) complain(`the player has no body yet: ${line}`);
			if (!/^(CMD |[A-Z]\w*: )/.test(line)) complain(`nobody says this: ${line}`);
		},
		choose(choices, lines) {
			if (choices.length > 3) complain(`more than three choices: ${choices[0]}`);
			if (!choices.some(choice => choice.startsWith("FREE"))) complain(`nothing is free: ${choices[0]}`);
			const [before, question] = lines.slice(-2);
			if (/^CMD (?!StartChooseItem )/.test(question))
				complain(`whoever comes back here sees no question, for this stands below it: ${question}`);
			const timer = /^CMD TimerStart \d+ (\d+)$/.exec(before);
			if (timer && !choices[timer[1] - 1]?.startsWith("FREE"))
				complain(`when time is up, no free choice counts: ${choices[0]}`);
		},
		end(lines) {
			for (const mode of ["Recall", "Phone", "InnerMonologue"])
				if (lines.findLast(line => line.startsWith(`CMD Change${mode}Mode`))?.endsWith("1"))
					complain(`${mode} mode is still on at the end`);
		}
	});
	for (const line of chapter.source.split("\n").map(split))
		if (line?.speaker && !line.words.includes("{") && !met.has(line.english))
			complain(`no way leads here: ${line.english}`);
	if (!endings.length) throw new Error("no way leads to an end");
	return examples(endings);
}

function checkNames(names, chapter, complain) {
	const need = (found, what) => found || complain(what);
	const isText = key => need(texts[key], `no text ${key} in content/texts`);
	for (const speaker of names.speaker)
		need(speaker == "Player" || RegExp(`^CONST ${speaker} = `, "m").test(chapter.source),
			`nobody is called ${speaker}: CONST ${speaker} = "..." says the name that is shown`);
	for (const tag of names.tag ?? [])
		need(tag.startsWith("fe_") ? stage.faces.includes(tag.slice(3)) : tags.includes(tag),
			`no such face or tag: #${tag}`);
	for (const track of names.track ?? [])
		need(fs.existsSync(path.join(content, "music", track + ".abc")), `no music ${track}`);
	for (const view of names.view ?? []) need(setOf(view), `no place shows the view ${view}`);
	for (const place of placesIn(names))
		need(hours.includes(`\n${chapter.series} ${place} `),
			`content/places/backgrounds.txt has no hour for ${chapter.series} ${place}`);
	for (const variable of names.variable ?? []) need(chapter.variables.includes(variable), `no variable ${variable}`);
	for (const call of names.call ?? [])
		need(callLanguages(call, chapter).length,
			`nobody has written what is said in the call: ${chapter.number}.${call}.en.txt`);
	for (const notice of names.notice ?? []) isText("#" + notice);
	for (const item of names.choosableItem ?? []) isText(`#${chapter.book}_item_${item}`);
	for (const id of names.phenotype ?? [])
		need(chapter.looks.phenotypes.includes(id), `looks.json has no phenotype ${id}`);
	for (const kind in kinds) {
		const looks = chapter.looks[kind];
		for (const id of names[kind] ?? [])
			need(looks[id] || id == "default", `looks.json has no ${id} among the ${kind}`);
		for (const set of names[kind + "Set"] ?? [])
			need(Object.values(looks).flat().includes(set), `looks.json has no set ${set} among the ${kind}`);
	}
}

const setOf = view => Object.keys(stage.views).find(set => stage.views[set].includes(view));
const placesIn = names => unique((names.view ?? []).map(setOf).filter(Boolean));
const callLanguages = (call, chapter) =>
	languages.filter(language => fs.existsSync(path.join(chapter.folder, `${chapter.number}.${call}.${language}.txt`)));
const unique = list => [...new Set(list)];

// The looks that a chapter needs: the first outfit and haircut, what its closets offer, what the story puts on the
// heroine, and what she may still wear from the chapters before.
function looksFor(kind, names, chapter, earlier) {
	const all = chapter.looks[kind], ids = Object.keys(all);
	const first = kind == "outfits" || kind == "haircuts" ? ids.slice(0, 1) : [];
	const offered = ids.filter(id => all[id].some(set => names[kind + "Set"]?.includes(set)));
	const used = unique([...(earlier?.[kind] ?? []), ...first, ...offered, ...(names[kind] ?? [])]);
	return used.filter(id => id != "default");
}

function writeManifest(names, chapter, earlier) {
	const file = path.join(content, "bundles/lobby_book_lists/{language}",
		`${chapter.series}_book${chapter.inSeries}_manifest_${chapter.number}.json`);
	const manifest = {
		bookId: chapter.series,
		bookInSeries: chapter.inSeries,
		chapterNumber: chapter.number,
		version: fs.existsSync(file) ? readJson(file).version : {major: 1, minor: 0, patch: 0},
		characterStoryIdNames: names.speaker.filter(name => name != "Player"),
		backgrounds: placesIn(names),
		musicTracks: names.track ?? [],
		showItems: unique([...(names.item ?? []), ...(names.choosableItem ?? [])]),
		phenotypes: chapter.looks.phenotypes,
		...Object.fromEntries(Object.keys(kinds).map(kind => [kind, looksFor(kind, names, chapter, earlier)])),
		audioCalls: (names.call ?? []).map(call => ({bundle: call, languages: callLanguages(call, chapter)}))
	};
	writeJson(file, manifest);
	return manifest;
}

// A look without a set is special: only the story can put it on the heroine. The first outfit and haircut are what she
// wears at first.
function writeLooks(book) {
	for (const [kind, list] of Object.entries(kinds)) {
		const mappings = Object.entries(book.looks[kind]).map(([id, sets], i) => {
			const isFirst = i == 0 && (kind == "outfits" || kind == "haircuts");
			return {id, isDefault: isFirst, isSpecial: !isFirst && !sets.length,
				isInStarterPack: isFirst && kind == "outfits", belongsToSets: sets};
		});
		writeJson(path.join(book.bundles, kind, "manifest", "manifest.json"), {bookId: book.series, [list]: mappings});
	}
}

function checkBook(name, only) {
	const folder = path.join(stories, name);
	const [, series, inSeries] = /^([a-z]+)(\d+)$/.exec(name) ?? stop(`${name} isn't named as in "waltz1"`);
	const book = {
		book: name, folder, series, inSeries: +inSeries,
		bundles: path.join(content, "bundles", series, `book${inSeries}`),
		looks: readJson(path.join(folder, "looks.json"))
	};
	for (const kind of ["phenotypes", ...Object.keys(kinds)])
		if (!book.looks[kind]) stop(`${name}/looks.json has no ${kind}`);
	writeLooks(book);
	let starts = [{}], earlier, known = ["player_name"];
	for (let number = 1; fs.existsSync(path.join(folder, `${number}.ink`)); number++) {
		const found = new Set();
		const complain = fault => found.add(fault);
		const source = read(path.join(folder, `${number}.ink`));
		const declared = fs.readFileSync(path.join(stories, "player.ink"), "utf8") + source;
		const chapter = {...book, number, source, known,
			variables: [...declared.matchAll(/^VAR (\w+)/gm)].map(match => match[1])};
		known = [...known, ...chapter.variables];
		const names = namesIn(source, complain);
		checkNames(names, chapter, complain);
		writeLanguages(chapter, complain);
		earlier = writeManifest(names, chapter, earlier);
		try {
			if (chapter.story) starts = playAll(chapter, starts, complain);
		} catch (error) {
			complain(error.message);
		}
		if (only && only != number) continue;
		console.log(`${name}, chapter ${number}${found.size ? ":" : " is complete"}`);
		for (const fault of found) console.log(`  ${fault}`);
		faults += found.size;
	}
}

const [book, chapter] = process.argv.slice(2);
const books = fs.readdirSync(stories).filter(name => fs.existsSync(path.join(stories, name, "1.ink")));
if (book && !books.includes(book)) stop(`There is no book ${book}. There are: ${books.join(", ")}`);
if (chapter && !fs.existsSync(path.join(stories, book, `${chapter}.ink`))) stop(`${book} has no chapter ${chapter}`);
(book ? [book] : books).forEach(name => checkBook(name, chapter));
process.exitCode = faults ? 1 : 0;
