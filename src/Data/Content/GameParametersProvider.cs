/*
 * Reads the game's settings and the balance of the acts from JSON. Settings are kept after the
 * first success; act balances are asked of the TableReader on each call.
 */
using Brevane.Tarnwick.Data.Models.Settings;
using Brevane.Toolkit.Json;

namespace Brevane.Tarnwick.Data.Content;

public interface IGameParametersProvider
{
    /// <returns>Nothing while they cannot be read, which is reported each time.</returns>
    IGameSettings? GetGameSettings();

    IReadOnlyList<IActBalance> GetActBalances();
}

public sealed class GameParametersProvider(IResourceJsonHelper tables, TableReader rows, IExceptionHandler exceptionHandler) : IGameParametersProvider
{
    /// <summary>
    /// Null until a read succeeds, so a failed read is tried again on the next call.
    /// </summary>
    private IGameSettings? _settings;

    public IGameSettings? GetGameSettings() => _settings ??= ReadSettings();

    public IReadOnlyList<IActBalance> GetActBalances() => rows.Read<ActBalance>("Json/ActBalance");

    private GameSettings? ReadSettings()
    {
        var settings = tables.TryLoadAndDeserialize<GameSettings>("Json/Settings");
        // Reported but not thrown from here: the caller gets null and has to cope with it.
        if (settings.Exception is { } fault) exceptionHandler.Handle(fault, suppress: true, fatal: true);
        return settings.Value;
    }
}
