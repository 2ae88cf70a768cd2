// Makes the tables that follow a rule from the numbers in Numbers/. content/BALANCE.md tells the intent.
//   dotnet run --project tools/Balance             write the tables
//   dotnet run --project tools/Balance -- check    write nothing, only prove the numbers, and that no table was edited by hand
//   dotnet run --project tools/Balance -- purse    also list what players have when they come to each mission
using Brevane.Balance;

var folder = TableFolder.Find();
var purses = Purse.OfEachMission(folder);
var tables = GameTables.Make();
tables["Campaign"] = Purse.Table(purses);
var texts = tables.ToDictionary(table => table.Key, table => JsonText.Of(table.Value));
if (!args.Contains("check"))
{
    foreach (var (table, text) in texts) folder.Write(table, text);
    Console.WriteLine($"{texts.Count} tables written");
}

var faults = Rules.FindFaults(folder, texts).ToArray();
foreach (var fault in faults) Console.WriteLine(fault);
Console.WriteLine($"{faults.Length} faults");
if (args.Contains("purse"))
    foreach (var purse in purses) Console.WriteLine(purse);
return faults.Length > 0 ? 1 : 0;
