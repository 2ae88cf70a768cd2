// Lists the game's content and proves that it fits together.
using System.Collections;
using Brevane.ContentCheck;
using Brevane.Tarnwick.Data.Content;

var content = new GameContent();
List(content.Hub, typeof(IHubGameEntities));
List(content.Level, typeof(ILevelGameEntities));
Console.WriteLine($"{content.English.Count,6} texts, {content.Rooms.Count} rooms, {content.Sounds.Count} sounds, {content.Art.Names.Count()} pictures");

var faults = ContentRules.All.SelectMany(rule => rule.FindFaults(content).Select(fault => $"{rule.Name}: {fault}")).ToArray();
foreach (var fault in faults) Console.WriteLine(fault);
Console.WriteLine($"{ContentRules.All.Count} rules, {faults.Length} faults");
return faults.Length == 0 ? 0 : 1;

static void List(object entities, Type tables)
{
    foreach (var table in tables.GetInterfaces().Append(tables).SelectMany(part => part.GetProperties()).OrderBy(table => table.Name))
        Console.WriteLine($"{((IEnumerable)table.GetValue(entities)!).Cast<object>().Count(),6} {table.Name}");
    Console.WriteLine();
}
