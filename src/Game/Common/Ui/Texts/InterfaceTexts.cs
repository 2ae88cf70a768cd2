using Brevane.Engine.Interface;
using Brevane.Tarnwick.Data.Localization;

namespace Brevane.Tarnwick.Ui;

/// <summary>Gives the interface the texts of the scene that runs, which follow the language that was chosen before it began.</summary>
internal sealed class InterfaceTexts : ITextSource
{
    private Lazy<ILocalizationProvider>? _texts;

    public int Version { get; private set; }

    public string Find(string key) => _texts?.Value.Get(key) ?? key;

    private void Use(Lazy<ILocalizationProvider> texts)
    {
        _texts = texts;
        Version++;
    }

    /// <summary>Hands over the texts as a scene begins.</summary>
    internal sealed class Feeder(ITextSource texts, Lazy<ILocalizationProvider> provider) : IInitializable
    {
        public void Initialize() => ((InterfaceTexts)texts).Use(provider);
    }
}
