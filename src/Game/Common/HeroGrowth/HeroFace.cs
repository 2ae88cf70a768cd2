/*
 * Draws the head of the active hero from the sprites of a portrait rig. Draw gathers the parts
 * anew only when the active hero has changed, and otherwise reuses them with their middle and
 * size.
 */
using Brevane.Engine.Animation;
using Brevane.Engine.Drawing;

namespace Brevane.Tarnwick.HeroGrowth;

/// <summary>The head of the hero who plays, as large as wanted.</summary>
internal sealed class HeroFace(ArtLibrary art, IUserHeroesProvider heroes)
{
    private string? _hero;
    private Sprite[] _parts = [];
    private Vector2 _middle;
    private float _size;

    /// <param name="size">The length of its longer side.</param>
    public void Draw(QuadList quads, Vector2 centre, float size, float alpha = 1)
    {
        if (heroes.ActiveHeroId.CurrentValue != _hero) Portray(heroes.ActiveHeroId.CurrentValue);
        // The middle goes to the origin before scaling, so that it lands on the centre. A head of
        // 200 by 100 drawn at size 50 is scaled by 0.25, to 50 by 25.
        var turned = Matrix3x2.CreateTranslation(-_middle) * Matrix3x2.CreateScale(size / _size) * Matrix3x2.CreateTranslation(centre);
        foreach (var part in _parts) quads.Add(part, turned, Paint.Plain.Fade(alpha));
    }

    private void Portray(string hero)
    {
        var rig = art.Rig("portrait." + hero);
        _hero = hero;
        _parts = [.. rig.Parts.Where(part => BelongsToHead(rig, part)).Select(part => part.Sprite).OfType<Sprite>()];
        var from = new Vector2(_parts.Min(part => part.Bounds.X), _parts.Min(part => part.Bounds.Y));
        var to = new Vector2(_parts.Max(part => part.Bounds.Right), _parts.Max(part => part.Bounds.Bottom));
        (_middle, _size) = ((from + to) / 2, MathF.Max(to.X - from.X, to.Y - from.Y));
    }

    /// <summary>
    /// Climbs from parent to parent until it meets the head. A part that gets to the root without
    /// meeting it is left out.
    /// </summary>
    private static bool BelongsToHead(Rig rig, RigPart part) =>
        part.Id == "head" || part.Parent != Rig.Root && BelongsToHead(rig, rig.Parts[part.Parent]);
}
