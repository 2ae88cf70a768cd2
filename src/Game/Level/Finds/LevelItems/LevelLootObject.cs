using Brevane.Tarnwick.Data.Entities;
using Brevane.Tarnwick.Depth;
using Brevane.Tarnwick.Entities;
using Brevane.Tarnwick.Props;

namespace Brevane.Tarnwick.LevelItems;

/// <summary>Something that lies in a room until the hero comes near.</summary>
internal sealed class LevelLootObject : SceneComponent, IEntityConverter
{
    /// <summary>The art of each item, by the name of its template.</summary>
    private static readonly Dictionary<string, LevelItemKind> Kinds = new()
    {
        ["Heal"] = new("level.item.heal", "archetype.level.item.heal", Height: .35f),
        ["CultistBomb"] = new("level.item.cultist.bomb", "archetype.level.item.cultist.bomb", End: () => new("BombFuse", "BombBlast", "explosion")),
        ["FireTrap"] = new("level.item.fire.trap", "archetype.level.item.slime.fire.trap", Burns: true, End: () => new(null, "FlameBurst", "hit.fire")),
    };

    private const float FlameHeight = .4f, FlameSize = .6f;

    [Inject] private readonly IEntitySetupManager _manager = null!;
    [Inject] private readonly ISetupActionsProvider _setups = null!;

    public required LevelItemKind Kind { get; init; }

    /// <summary>The damage of the enemy who has left it, which it keeps when he falls.</summary>
    public float? Strength { get; set; }

    /// <summary>Its id in the content.</summary>
    public string ModelId => Kind.Id;

    [Template("Prefabs/LevelItems/{0}", Rows = nameof(Kinds))]
    private static void Build(SceneObject item, LevelItemKind kind)
    {
        item.AddChild("Shadow").Add(new SpriteRenderer { Picture = "fx/shadow", Plane = Plane.Ground, Layer = Layers.UnitShadows });
        var picture = $"Assets/AddressedResources/Prefabs/LevelItems/{item.Name}/{item.Name}.prefab";
        item.AddChild("Picture", new(0, kind.Height)).Add(new SpriteRenderer { Picture = picture, Layer = Layers.Units });
        item.Add(new PositionRendererSorter());
        item.Add(new LevelLootObject { Kind = kind });
        if (kind.Burns) Light(item.AddChild("Fire", new(0, FlameHeight)));
        if (kind.End is { } end) item.Add(end());
    }

    public void Convert(Entity entity)
    {
        _manager.Setup(entity, SceneObject, Kind.Archetype, _setups.TryGetSetupActions(Kind.Id) ?? []);
        if (Kind.Burns) entity.Set(new InstanceId(SceneObject.Parent!.InstanceId));   // as one caster they set nobody on fire twice where they overlap
    }

    private static void Light(SceneObject fire)
    {
        fire.Add(new LampLight { Size = FlameSize, Glow = .25f });
        fire.Add(new ParticleRenderer { EffectName = "torch.fire", Layer = Layers.AboveUnits });
    }
}

/// <param name="Height">How high it floats.</param>
/// <param name="Burns">It throws light and sparks.</param>
/// <param name="End">Shows how it goes off.</param>
internal sealed record LevelItemKind(string Id, string Archetype, float Height = 0, bool Burns = false, Func<LevelItemPresenter>? End = null);
