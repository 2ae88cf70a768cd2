using Brevane.Engine.Interface;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Ui.Popups;

namespace Brevane.Tarnwick.Ui;

/// <summary>The interface that each scene begins with: screens, popups above them, and above all what must never be covered.</summary>
internal static class InterfaceLayers
{
    private const string Root = "ViewsContainer", Screens = "Screens", Popups = "PopupShower", Top = "Top";

    /// <summary>Where screens and the controls of a fight belong.</summary>
    /// <param name="scene">The scene's root.</param>
    public static SceneObject ScreenLayer(this SceneObject scene) => Find(scene, Screens);

    /// <summary>Where tutorials and the loading screen belong.</summary>
    public static SceneObject TopLayer(this SceneObject scene) => Find(scene, Top);

    [PutInto(GameScenes.Start, GameScenes.Hub, GameScenes.Level, Order = -100)]
    private static void Put(SceneObject scene)
    {
        var canvas = scene.AddChild(Root);
        canvas.Add(new Canvas { IsWindow = scene.Name == GameScenes.Hub });   // elsewhere the keys lead the hero, or into the game
        AddLayer(canvas, Screens);
        var popups = AddLayer(canvas, Popups);
        var closed = canvas.AddChild("Closed popups").Add<Afterimage>();
        closed.Fill();
        popups.SceneObject.Add(new PopupShower(AddLayer(popups.SceneObject, "Content").SceneObject, popups, closed));
        popups.SceneObject.IsActive = false;
        AddLayer(canvas, Top);
    }

    private static Element AddLayer(SceneObject parent, string name)
    {
        var layer = parent.AddChild(name).Add<Element>();
        layer.Fill();
        return layer;
    }

    private static SceneObject Find(SceneObject scene, string layer) =>
        scene.FindChild(Root)?.FindChild(layer) ?? throw new InvalidOperationException($"{scene} has no interface yet.");
}
