using Brevane.Engine.Interface;
using Brevane.Tarnwick.Errors;

namespace Brevane.Tarnwick.Loading;

/// <summary>Shows what goes wrong while loading.</summary>
internal sealed class LoadScreenExceptionHandler : SceneComponent
{
    [Required] private readonly Label _text = null!;

    [Inject] private readonly FaultLog _faults = null!;

    private string _written = "";

    protected override void OnEnabled()
    {
        Write("");
        _faults.Escaped += Add;
    }

    protected override void OnDisabled() => _faults.Escaped -= Add;

    private void Add(Exception fault) => Write($"{_written}\n{fault.Message}".TrimStart());

    private void Write(string text) => _text.Write(_written = text);
}
