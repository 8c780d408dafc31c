using LanternStreet.Tests.Content.Checks;

// Checks the folder content/, or the one that is given, and prints each fault with its file, its line and the remedy.
var folder = args is [var given] ? given : ContentFolder.Folder;
var faults = ContentChecks.FindAll(folder);
foreach (var fault in faults) Console.WriteLine(fault);
Console.WriteLine(faults.Count == 0 ? "The content has no faults." : $"{faults.Count} faults in {folder}");
return faults.Count == 0 ? 0 : 1;
