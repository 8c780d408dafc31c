using LanternStreet.Tests.Content.Checks;

// Checks the folder content/, or the one that is given, and prints each fault with its file, its line and the remedy.
var sourceFolder = ContentFolder.PathOf("../src");
if (args is [var given]) ContentFolder.Folder = given;
string[] folders = [ContentFolder.PathOf("DataAssets"), ContentFolder.Folder, sourceFolder];

var faults = ContentChecks.FindAll(ContentFolder.Folder, sourceFolder);
foreach (var fault in faults) Console.WriteLine(fault with { File = FindPath(fault.File) });
Console.WriteLine(faults.Count == 0 ? "The content has no faults." : $"{faults.Count} faults");
return faults.Count == 0 ? 0 : 1;

// Terminals open a path that begins in the current folder.
string FindPath(string file) =>
    folders.Select(folder => Path.Combine(folder, file)).FirstOrDefault(File.Exists) is { } path
        ? Path.GetRelativePath(Environment.CurrentDirectory, path)
        : file;
