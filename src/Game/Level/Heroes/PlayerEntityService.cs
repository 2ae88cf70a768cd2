using Brevane.Engine.Loop;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.LevelGeneration;

namespace Brevane.Tarnwick.Heroes;

internal interface IPlayerEntityService
{
    event Action<IHeroController>? PlayerResurrected;

    /// <summary>Gives the hero back all his health, on free ground, and keeps him from harm for a moment.</summary>
    void Resurrect();

    /// <summary>Puts the hero on the nearest free ground beside him.</summary>
    void Replace();

    /// <summary>Free ground near a place. False if one can stay there, or if it lies in no room.</summary>
    bool TryGetSafePosition(Vector2 position, out Vector2 safePosition, bool forForceReplace = false);
}

internal sealed class PlayerEntityService(
    ICharactersContainer characters, ILevelGridsContainer grids, IGridHelperService places, GameLoop loop) : IPlayerEntityService, IDisposable
{
    /// <summary>For so long nothing can hurt him after his return.</summary>
    public const float SafeSeconds = 2.5f;

    private IDisposable? _protection;

    public event Action<IHeroController>? PlayerResurrected;

    public void Resurrect()
    {
        if (characters.HeroRx.CurrentValue is not { Entity.Exists: true } hero) return;
        SetupFreePosition(hero, forceReplace: false);
        hero.Entity.RemoveInParentAndChildren<DeadTag>();
        ref var health = ref hero.Entity.Write<Health>();
        health.Value = health.Max;
        Protect(hero.Entity);
        PlayerResurrected?.Invoke(hero);
    }

    public void Replace()
    {
        if (characters.HeroRx.CurrentValue is { } hero) SetupFreePosition(hero, forceReplace: true);
    }

    public bool TryGetSafePosition(Vector2 position, out Vector2 safePosition, bool forForceReplace = false)
    {
        safePosition = default;
        var grid = places.GetNearestGrid(grids.LevelGrids.Values, position);
        if (grid?.GetNode(position) is not { } node || (node.IsWalkable && !forForceReplace)) return false;
        safePosition = places.GetStandingPlace(grid, places.GetNearestWalkableCellWorldPosition(grid, position, 1.3f), isIgnoreTraps: false);
        return true;
    }

    public void Dispose() => _protection?.Dispose();

    private void SetupFreePosition(IHeroController hero, bool forceReplace)
    {
        if (TryGetSafePosition(hero.Position, out var free, forceReplace) && hero.Entity.Object<SceneObject>() is { } body) body.Position = free;
    }

    // The tag keeps a dash that ends meanwhile from exposing him.
    private void Protect(Entity hero)
    {
        hero.Remove<CanReceiveDamage>().Add<ProtectedTag>();
        _protection?.Dispose();
        _protection = loop.GameTime.CreateTimer(_ =>
        {
            if (!hero.Exists) return;
            hero.Remove<ProtectedTag>();
            if (!hero.Has<BlockWalkOrIdleAnimationTag>()) hero.Add<CanReceiveDamage>();   // a dash under way gives it back as it ends
        }, null, TimeSpan.FromSeconds(SafeSeconds), Timeout.InfiniteTimeSpan);
    }
}
