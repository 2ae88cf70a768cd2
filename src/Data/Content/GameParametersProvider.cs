using Brevane.Tarnwick.Data.Models.Settings;
using Brevane.Toolkit.Json;

namespace Brevane.Tarnwick.Data.Content;

public interface IGameParametersProvider
{
    /// <returns>Nothing while they cannot be read, which is reported each time.</returns>
    IGameSettings? GetGameSettings();

    IReadOnlyList<IActBalance> GetActBalances();
}

public sealed class GameParametersProvider(IResourceJsonHelper tables, IExceptionHandler exceptionHandler) : IGameParametersProvider
{
    private readonly Lazy<IReadOnlyList<IActBalance>> _acts =
        new(() => new TableReader(tables, exceptionHandler).Read<ActBalance>("Json/ActBalance"));

    private IGameSettings? _settings;

    public IGameSettings? GetGameSettings() => _settings ??= ReadSettings();

    public IReadOnlyList<IActBalance> GetActBalances() => _acts.Value;

    private GameSettings? ReadSettings()
    {
        var settings = tables.TryLoadAndDeserialize<GameSettings>("Json/Settings");
        if (settings.Exception is { } fault) exceptionHandler.Handle(fault, suppress: true, fatal: true);
        return settings.Value;
    }
}
