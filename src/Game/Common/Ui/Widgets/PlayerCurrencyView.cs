using System.Collections;
using Brevane.Engine.Interface;
using Brevane.Engine.Loop;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Wallet;
using R3;

namespace Brevane.Tarnwick.Ui;

/// <summary>A purse. It begins with what the player owns, counts when that changes, and swells when it grows.</summary>
internal sealed class PlayerCurrencyView : SceneComponent
{
    private const uint MinValueBeforeConvertToReadable = 100000;
    private const float ChangeValueDuration = 1, Swelling = .12f, Swells = 3;
    private const string CustomFormat = "{0:0}{1}";

    [Required] private readonly Label _text = null!;

    private ICurrencyInfoProvider? _provider;
    private IDisposable? _subscription;
    private Routine? _running;
    private uint? _currentValue;

    protected override void OnEnabled()
    {
        if (_provider?.Quantity < _currentValue) _currentValue = null;   // it was spent on a page, and seen to go there
        _subscription = _provider?.QuantityRx.Subscribe(Show);
    }

    protected override void OnDisabled()
    {
        _subscription?.Dispose();
        _running?.Stop();
        SceneObject.LocalScale = Vector2.One;
    }

    [Template("Prefabs/UI/General/PlayerCurrencyView")]
    private static void Build(SceneObject purse) => purse.BuildAs("Pieces/currency").AddView<PlayerCurrencyView>();

    [Inject]
    private void Construct(IReadOnlyList<ICurrencyInfoProvider> providers)
    {
        var type = Enum.Parse<CurrencyType>((string)SceneObject.Get<Piece>()["currency"]!);
        _provider = providers.FirstOrDefault(provider => provider.CurrencyType == type);
    }

    private void Show(uint value)
    {
        _running?.Stop();
        if (_provider!.IsFilled) _running = StartRoutine(Count(_currentValue ?? value, value));
        else _text.Write("");   // from nothing it would count up what he has had for long
    }

    private IEnumerator Count(uint from, uint value)
    {
        for (var share = 0f; share < 1; share += Time.Delta / ChangeValueDuration)
        {
            Write(from + (value - (double)from) * share);
            SceneObject.LocalScale = new(value > from ? 1 + Swelling * MathF.Sin(MathF.Min(1, share * Swells) * MathF.PI) : 1);
            yield return null;
        }
        Write(value);
    }

    private void Write(double value)
    {
        _currentValue = (uint)Math.Round(value);
        _text.Write(Math.Round(value).ToReadable(MinValueBeforeConvertToReadable, CustomFormat));
    }
}
