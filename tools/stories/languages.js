// A chapter in another language: the English ink file, each line that people read followed by its translation.
//
//     //: Zola: Stop smiling.             the English line
//     Zola: Arrête de sourire.            its translation
//     //? Zola: Give me the other face.   not translated yet
//     Zola: Give me the other face.

// What stands before the words that people read, the words, and what follows them.
const forms = [
	/^(\s*[A-Z]\w*: )(.+?)((?:\s+#\w+)*)$/,
	/^(\s*[*+ ]+\[(?:FREE \w+|PRICE_TIER \d+ ID \w+) )(.+)(\])$/,
	/^(\s*CMD EnterName \w+ )(.+)()$/,
	/^([^/"]*")([^"]+)("[^"]*)$/
];

function split(line) {
	const parts = forms.map(form => form.exec(line)).find(Boolean);
	if (!parts) return null;
	const [, before, words, after] = parts;
	const speaker = /^\s*(\w+): $/.exec(before)?.[1];
	return {before, words, after, speaker, english: speaker ? `${speaker}: ${words}` : words};
}

// Ids are written in lower case, so what has other letters is read by people.
function readByPeople(line) {
	const text = split(line);
	return text && !/^([a-z0-9_]+|VAR \w+)$/.test(text.words) ? text : null;
}

function readTranslation(source) {
	const lines = source.split("\n"), translation = [];
	for (let i = 0; i < lines.length; i++) {
		const mark = /^\s*\/\/([:?]) (.+)$/.exec(lines[i]);
		if (!mark) continue;
		const earlier = /^\s*\/\/ +before: (.+)$/.exec(lines[i + 1])?.[1];
		const words = split(lines[i + (earlier ? 2 : 1)] ?? "")?.words;
		if (!words) throw new Error(`no translation can be read below "${mark[2]}"`);
		translation.push({english: mark[2], words, earlier, isOpen: mark[1] == "?" && mark[2].endsWith(words)});
	}
	return translation;
}

// Brings a translation up to date with the English chapter. A line that has changed is marked as not translated, with
// its earlier translation above it.
function update(english, translated) {
	const known = readTranslation(translated);
	const texts = english.split("\n").map(readByPeople);
	const wanted = new Set(texts.map(text => text?.english));
	const open = [];
	let next = 0;
	const source = english.split("\n").flatMap((line, i) => {
		const text = texts[i];
		if (!text) return line;

		const found = known.findIndex((old, at) => at >= next && old.english == text.english);
		const old = known[found] ?? known.find(old => old.english == text.english);
		const replaced = !old && known[next] && !wanted.has(known[next].english) ? known[next] : null;
		next = found >= 0 ? found + 1 : replaced ? next + 1 : next;

		const indent = /^\s*/.exec(line)[0];
		if (old && !old.isOpen) return [`${indent}//: ${text.english}`, text.before + old.words + text.after];
		open.push(text.english);
		const earlier = old?.earlier ?? replaced?.earlier ?? (replaced?.isOpen === false ? replaced.words : null);
		return [`${indent}//? ${text.english}`, ...(earlier ? [`${indent}//  before: ${earlier}`] : []), line];
	});
	return {source: source.join("\n"), open};
}

module.exports = {split, readByPeople, update};
