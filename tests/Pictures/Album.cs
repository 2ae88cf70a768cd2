using Brevane.Engine.Desktop;
using Brevane.Engine.Interface;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Ui;

namespace Brevane.Tarnwick.Pictures;

/// <summary>All pictures by name, each with what draws it into a file.</summary>
internal sealed class Album : IDisposable
{
    private readonly Gallery _gallery;
    private readonly GameWindow _window;
    private readonly ScreenLibrary _screens;

    public Album(Order order)
    {
        _gallery = new(order.Language);
        _window = new("Pictures", _gallery, (int)order.Size.X, (int)order.Size.Y, hidden: true);
        _screens = _gallery.Game.Get<ScreenLibrary>();
    }

    public IEnumerable<(string Name, Action<string> Draw)> Pictures =>
    [
        .. _screens.Screens.Select(name => (name, new Action<string>(file => DrawScreen(name, file)))),
        .. SamplePopups.All.Select(popup => ("popup-" + popup.Key, new Action<string>(file => DrawPopup(popup.Value, file)))),
        .. Kinds.Select(kind => ("all-" + kind.Key, new Action<string>(file => DrawSheet(file, stage => Sheets.DrawAll(stage, _gallery.Art, [.. kind]))))),
        .. _gallery.Art.Rigs.Select(rig => ("rig-" + rig, new Action<string>(file => DrawSheet(file, stage => Sheets.DrawRig(stage, _gallery.Art, rig))))),
        .. _gallery.Art.Effects.Select(effect =>
            ("effect-" + effect, new Action<string>(file => DrawSheet(file, stage => Sheets.DrawEffect(stage, _gallery.Art, effect))))),
    ];

    /// <summary>All figures, and all drawings by their folder.</summary>
    private IEnumerable<IGrouping<string, string>> Kinds =>
        from name in _gallery.Art.Names.Order()
        where name.StartsWith("Prefabs/Enemies/") || char.IsLower(name[0]) && name.Contains('/') && _gallery.Art.HasSprite(name)
        let folders = name.Split('/')
        group name by folders[0] switch { "Prefabs" => "enemies", "tiles" => "tiles-" + folders[1], var folder => folder };

    public void Dispose()
    {
        _window.Dispose();
        _gallery.Dispose();
    }

    private void DrawScreen(string name, string file)
    {
        var layers = new List<string> { name };
        while (_screens.ScreenBelow(layers[0]) is { } below) layers.Insert(0, below);
        _gallery.Enter(layers[0].StartsWith('3') || layers[0].StartsWith('4') ? GameScenes.Level : GameScenes.Start);
        var screens = layers.ConvertAll(Open);
        Save(file);
        foreach (var screen in screens) screen.Destroy();
        _gallery.Step();
    }

    private SceneObject Open(string name)
    {
        var screen = _gallery.Game.Scene.Root.ScreenLayer().Create("Screens/" + name);
        Samples.Fill(name, new(screen, _gallery.Art));
        return screen;
    }

    private void DrawPopup(Func<Scene, SceneObject> show, string file)
    {
        _gallery.Enter(GameScenes.Start);
        var popup = show(_gallery.Game.Scene);
        Save(file);
        popup.Destroy();
        _gallery.Step();
    }

    private void DrawSheet(string file, Action<Brevane.Engine.Drawing.Stage> draw)
    {
        _gallery.Sheet = draw;
        _window.Save(file);
        _gallery.Sheet = null;
    }

    private void Save(string file)
    {
        _gallery.Game.Run(.4);
        _window.Save(file);
    }
}
