using LanternStreet.Tests.Content.Checks;

// Prints each fault of the game's content with its file, its line and the remedy.
var sourceFolder = ContentFolder.PathOf("../src");
string[] folders = [ContentFolder.PathOf("DataAssets"), ContentFolder.Folder, sourceFolder];

var faults = ContentChecks.FindAll(ContentFolder.Folder, sourceFolder);
foreach (var fault in faults) Console.WriteLine(fault with { File = FindPath(fault.File) });
Console.WriteLine(faults.Count == 0 ? "The content has no faults." : $"Faults: {faults.Count}");
return faults.Count == 0 ? 0 : 1;

// Terminals open a path that begins in the current folder.
string FindPath(string file) =>
    folders.Select(folder => Path.Combine(folder, file)).FirstOrDefault(Path.Exists) is { } path
        ? Path.GetRelativePath(Environment.CurrentDirectory, path)
        : file;
