using Brevane.Engine.Physics;
using Brevane.Tarnwick.Contacts;

namespace Brevane.Tarnwick.Interactions;

/// <summary>Lets the hero use its object while he touches it. The object needs a body that listens.</summary>
internal sealed class InteractionArea : SceneComponent
{
    [Inject] private readonly ICurrentInteractiveObjectContainer _current = null!;

    /// <summary>Told when the hero comes.</summary>
    public event Action? Entered;

    /// <summary>Told when the player uses it.</summary>
    public event Action? Used;

    /// <summary>Key of what the hero would do. Null for what is only read.</summary>
    public string? Verb { get; init; } = "ui.label.take";

    /// <summary>What belongs into these words, such as a price.</summary>
    public string[]? Terms { get; init; }

    /// <summary>Key of what the player must know before.</summary>
    public string? Note { get; init; }

    /// <summary>Where the words about it stand, seen from the object.</summary>
    public Vector2 Above { get; init; } = new(0, 1);

    /// <summary>Key of a text without name and picture.</summary>
    public string? Text { get; set; }

    /// <summary>What is told of it: its texts are this key with ".name" and ".description".</summary>
    public string? Subject { get; set; }

    /// <summary>The picture beside these texts.</summary>
    public string? Icon { get; set; }

    public void Use() => Used?.Invoke();

    protected override void OnCreated() => SceneObject.Get<Body>().Touched += Touch;

    protected override void OnDisabled() => _current.Leave(this);

    private void Touch(Contact contact)
    {
        if (!contact.IsOfHero()) return;
        if (contact.Phase == ContactPhase.Enter) Entered?.Invoke();
        if (contact.Phase == ContactPhase.Exit) _current.Leave(this);
        else if (contact.Phase == ContactPhase.Enter || _current.CurrentRx.CurrentValue is null) _current.Enter(this);
    }
}

internal static class InteractionAreas
{
    /// <summary>Lets the hero use an object when he is as near as that.</summary>
    /// <param name="owner">Whom he touches then, if it is not the object itself.</param>
    public static void AddInteraction(this SceneObject thing, float reach, InteractionArea area, SceneObject? owner = null)
    {
        thing.Add(new Body(new() { HalfSize = new(reach), IsTrigger = true, Listens = true, Owner = owner }));
        thing.Add(area);
    }
}
