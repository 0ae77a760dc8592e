// The ink compiler: the npm package inkjs, fetched once into a folder of the user.
const fs = require("fs"), os = require("os"), path = require("path"), {execFileSync} = require("child_process");
const {createRequire} = require("module");

const folder = path.join(os.homedir(), ".cache", "ink-compiler");
if (!fs.existsSync(path.join(folder, "node_modules", "inkjs"))) {
	fs.mkdirSync(folder, {recursive: true});
	execFileSync("npm", ["install", "--silent", "--prefix", folder, "inkjs@2.4"], {stdio: "inherit"});
}
const {Story, Compiler} = createRequire(path.join(folder, "package.json"))("inkjs/full");

// Returns the compiled story, which starts with the lines in `beginning`. Calls complain() with each mistake.
function compile(source, beginning, complain) {
	const files = {
		ResolveInkFilename: name => path.join(__dirname, "../../content/stories", path.basename(name)),
		// Added to the included file, `beginning` doesn't change the line numbers in the source's mistakes.
		LoadInkFileContents: file => fs.readFileSync(file, "utf8") + beginning
	};
	const options = {errorHandler: complain, fileHandler: files, pluginNames: [],
		countAllVisits: false, sourceFilename: null};
	try {
		return new Compiler(source, options).Compile()?.ToJson();
	} catch (error) {
		complain(error.message);
	}
}

module.exports = {Story, compile};
