using Brevane.Engine.Interface;

namespace Brevane.Tarnwick.Ui;

/// <summary>Stands on every button. Its sound is named in screens.json.</summary>
internal sealed class PlayClickSound : SceneComponent
{
    [Inject] private readonly InterfaceSounds _sounds = null!;
    [Inject] private readonly Lazy<IExceptionHandler> _exceptionHandler = null!;

    public string ClickSoundEventName { get; set; } = "Click";

    protected override void OnCreated() => SceneObject.Get<Button>().Clicked += Play;

    private void Play()
    {
        if (ClickSoundEventName.Length > 0) _sounds.Click(ClickSoundEventName);
        else _exceptionHandler.Value.Handle(new ArgumentException("Empty click event name"));
    }
}
