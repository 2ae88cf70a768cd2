using Brevane.Engine.Drawing;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Localization;
using Brevane.Tarnwick.Data.Models;

namespace Brevane.Tarnwick.IngameTexts;

/// <summary>Shows numbers in the world: what hurts, what heals and what a chest gives. Hits that follow each other at once add up.</summary>
internal sealed class IngameTextService(Scene scene, ArtLibrary art, IColorsProvider colours, Random chance)
{
    // Later numbers lie over earlier ones, and all of them over the sparks of their hits.
    private const int AboveSparks = 20000;

    private const int Tries = 8, Anybody = -1;

    private static readonly Vector2 BesideHero = new(-.95f, -.6f);

    private static readonly Colour Green = Colour.Parse("#4CFF5A"), Gold = Colour.Parse("#FFB01E");

    // Or what the hero loses could be taken for a hit on the enemy beside him.
    private static readonly Colour HeroRim = Colour.Parse("#8E0F26");

    // Numbers are wider than high.
    private static readonly Vector2 Shape = new(.55f, 1);

    private readonly Dictionary<(int Source, int Target, DamageType? Type), IngameTextView> _open = [];
    private readonly List<IngameTextView> _shown = [];
    private readonly Typeface _typeface = art.Typeface("Black");
    private int _order = AboveSparks;

    /// <param name="sourceId">Who has dealt it, or -1.</param>
    public void ShowDamageText(
        float damageValue, int sourceId, int targetId, DamageType damageType, Vector2 place, bool isCrit, bool isHero = false)
    {
        var colour = colours.GetColor(damageType.GetColorKey());
        if (isHero) ShowLoss(damageValue, (Anybody, targetId, null), place + BesideHero, colour);
        else ShowOrAdd((sourceId, targetId, damageType), damageValue, isCrit ? IngameTextKind.CriticalDamage : IngameTextKind.Damage, place, colour);
    }

    public void ShowHealText(float healValue, int sourceId, Vector2 place) =>
        ShowOrAdd((sourceId, sourceId, null), healValue, IngameTextKind.Heal, place, Green);

    public void ShowChestGoldText(uint goldValue, Vector2 place) => Show(goldValue, IngameTextKind.ChestGold, place, Gold);

    /// <summary>One number for all who hurt the hero at once, whatever with: four beside each other cannot be read.</summary>
    private void ShowLoss(float value, (int, int, DamageType?) key, Vector2 place, Colour colour) =>
        ShowOrAdd(key, value, IngameTextKind.HeroDamage, place, colour, HeroRim);

    private void ShowOrAdd((int, int, DamageType?) key, float value, IngameTextKind kind, Vector2 place, Colour colour, Colour? rim = null)
    {
        if (_open.TryGetValue(key, out var open) && open.IsOpen) open.Add(value);
        else _open[key] = Show(value, kind, place, colour, rim);
    }

    private IngameTextView Show(float value, IngameTextKind kind, Vector2 place, Colour colour, Colour? rim = null)
    {
        Close();
        var style = new TextStyle(_typeface, kind.Size, colour, kind.Size / 8, Align.Centre) { OutlineColour = rim ?? TextStyle.Ink };
        var free = FreePlace(place, kind.Spread);
        var view = scene.Root.CreateAt(free, IngameTextView.Template).Get<IngameTextView>();
        view.Begin(value, kind, style, goesLeft: free.X < place.X, ++_order);   // or two numbers would cross
        _shown.Add(view);
        return view;
    }

    /// <summary>Forgets the numbers that take no more, before their objects show others.</summary>
    private void Close()
    {
        foreach (var (key, view) in _open)
            if (!view.IsOpen) _open.Remove(key);
    }

    /// <summary>Of some places near this one, that which is farthest from all other numbers, so that each can be read.</summary>
    private Vector2 FreePlace(Vector2 place, Vector2 spread)
    {
        _shown.RemoveAll(static view => view.IsDestroyed);
        var (best, bestRoom) = (place, -1f);
        for (var i = 0; i < Tries; i++)
        {
            var candidate = place + spread * new Vector2(chance.NextSingle() * 2 - 1, chance.NextSingle());
            var room = float.MaxValue;
            foreach (var view in _shown) room = MathF.Min(room, ((view.SceneObject.Position - candidate) * Shape).LengthSquared());
            if (room > bestRoom) (best, bestRoom) = (candidate, room);
        }
        return best;
    }
}
