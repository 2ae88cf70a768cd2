namespace Brevane.Tarnwick.Shots;

/// <summary>Ends shots that have dealt all their damage.</summary>
internal sealed class DestroyBlankAmmoSystem : EntitySystem
{
    private readonly Query _shots = Query.All<Ammo, AmmoBlankDestroyTag, Damage>().None<DisposeTag, AmmoTimeDurationTag>();

    protected override void Update()
    {
        foreach (var shot in _shots)
            if (shot.Buffer<Damage>().IsEmpty) AtFrameEnd.Add<DisposeTag>(shot);
    }
}
