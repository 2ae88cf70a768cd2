using Brevane.Engine.Interface;

namespace Brevane.Tarnwick.Ui;

/// <summary>Opens an address when its button is pressed.</summary>
internal sealed class OpenUrlButton : SceneComponent
{
    [Inject] private readonly OpenUrlService _urls = null!;

    public string? Url { get; set; }

    protected override void OnCreated() => SceneObject.Get<Button>().Clicked += () => _urls.OpenUrl(Url);
}
