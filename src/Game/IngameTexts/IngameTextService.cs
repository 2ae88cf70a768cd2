using System.Numerics;
using Brevane.Engine.Drawing;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Localization;
using Brevane.Tarnwick.Data.Models;

namespace Brevane.Tarnwick.IngameTexts;

/// <summary>Shows numbers in the world: what hurts, what heals and what a chest gives. Hits that follow each other at once add up.</summary>
public sealed class IngameTextService(Scene scene, ArtLibrary art, IColorsProvider colours, Random chance)
{
    private const float Size = .42f, CritSize = 1.5f * Size;

    // Later numbers lie over earlier ones, and all of them over the sparks of their hits.
    private const int AboveSparks = 20000;

    private const int Tries = 8;

    // How far from its place a number may appear, to both sides and upwards.
    private static readonly Vector2 Spread = new(.8f, .5f);
    private static readonly Colour Green = Colour.Parse("#4CFF5A"), Gold = Colour.Parse("#FFB01E");

    private readonly NumberTexts _plain = new(""), _healed = new("+");
    private readonly Dictionary<(int Source, int Target, DamageType? Type), IngameTextView> _open = [];
    private readonly List<IngameTextView> _shown = [];
    private readonly Typeface _typeface = art.Typeface("Black");
    private int _order = AboveSparks;

    /// <param name="sourceId">Who has dealt it, or -1.</param>
    public void ShowDamageText(float damageValue, int sourceId, int targetId, DamageType damageType, Vector2 place, bool isCrit) =>
        ShowOrAdd((sourceId, targetId, damageType), damageValue, _plain, place, isCrit ? CritSize : Size, colours.GetColor(damageType.GetColorKey()));

    public void ShowHealText(float healValue, int sourceId, Vector2 place) =>
        ShowOrAdd((sourceId, sourceId, null), healValue, _healed, place, Size, Green);

    public void ShowChestGoldText(uint goldValue, Vector2 place) => Show(goldValue, _plain, place, Size, Gold);

    private void ShowOrAdd((int, int, DamageType?) key, float value, NumberTexts texts, Vector2 place, float size, Colour colour)
    {
        if (_open.TryGetValue(key, out var open) && open.IsOpen) open.Add(value);
        else _open[key] = Show(value, texts, place, size, colour);
    }

    private IngameTextView Show(float value, NumberTexts texts, Vector2 place, float size, Colour colour)
    {
        Close();
        var view = scene.Root.CreateAt(FreePlace(place), IngameTextView.Template).Get<IngameTextView>();
        view.Begin(value, texts, new(_typeface, size, colour, size / 8, Align.Centre), ++_order);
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
    private Vector2 FreePlace(Vector2 place)
    {
        _shown.RemoveAll(static view => view.IsDestroyed);
        var (best, bestRoom) = (place, -1f);
        for (var i = 0; i < Tries; i++)
        {
            var candidate = place + Spread * new Vector2(chance.NextSingle() * 2 - 1, chance.NextSingle());
            var room = float.MaxValue;
            foreach (var view in _shown) room = MathF.Min(room, Vector2.DistanceSquared(view.SceneObject.Position, candidate));
            if (room > bestRoom) (best, bestRoom) = (candidate, room);
        }
        return best;
    }
}
