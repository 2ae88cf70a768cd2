using Brevane.Engine.Interface;
using Brevane.Tarnwick.Errors;

namespace Brevane.Tarnwick.Loading;

/// <summary>Shows what goes wrong while loading, and where. Of use to those who make the game, so it is off for players.</summary>
internal sealed class LoadScreenExceptionHandler : SceneComponent
{
    /// <summary>To be switched on while working on the game.</summary>
    private readonly bool _isEnabled = false;

    [Required] private readonly Label _text = null!;

    [Inject] private readonly FaultLog _faults = null!;

    private string _written = "";

    protected override void OnEnabled()
    {
        Write("");
        if (_isEnabled) _faults.Escaped += Add;
    }

    protected override void OnDisabled() => _faults.Escaped -= Add;

    private void Add(Exception fault) => Write($"{_written}\n\t{fault.Message}\n{fault.StackTrace ?? Environment.StackTrace}");

    private void Write(string text) => _text.Write(_written = text);
}
