using Brevane.Engine.Composition;
using Brevane.Engine.Interface;
using Brevane.Engine.Scenes;

namespace Brevane.Tarnwick.Ui;

/// <summary>Lets a button be heard.</summary>
public sealed class PlayClickSound : SceneComponent
{
    [Inject] private readonly Brevane.Engine.Audio.ISoundPlayer _sounds = null!;

    public string ClickSoundEventName { get; set; } = "Click";

    protected override void OnCreated() => SceneObject.Get<Button>().Clicked += () => _sounds.Play(ClickSoundEventName);
}
