using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.Sounds;
using Brevane.Tarnwick.Vfx;

namespace Brevane.Tarnwick.Enemies.Parties;

/// <summary>Where the enemies of a wave appear: never on top of the hero.</summary>
internal sealed class ArrivalPlaces(ICharactersContainer characters, ISpawnVfxService vfx, ISoundEffectPlayer sounds)
{
    private const string Circle = "enemy.comes", Sound = "EnemyComes";

    private const float ClearOfHero = 3;

    /// <summary>How much farther away a place may be that lies a quarter of a turn nearer to the hero's back.</summary>
    private const float Detour = 6;

    private Vector2? Hero => characters.HeroRx.CurrentValue?.Position;

    /// <summary>The room's points in their own order, which spreads a wave; those around the hero last.</summary>
    public IEnumerable<Vector2> AllOver(IRoomSpawnHelper room) => PointsOf(room).OrderByDescending(place => MathF.Min(FromHero(place), ClearOfHero));

    /// <summary>Those at the other end of the room first, so that a wave comes from there. Only a boss keeps the place that is made for it.</summary>
    public IEnumerable<Vector2> Ahead(IRoomSpawnHelper room)
    {
        var made = room.CurrentTemplate.EnemiesSpawnPoints.Count(point => point.EnemyType == EnemyType.Boss);
        return PointsOf(room).Take(made).Concat(PointsOf(room).Skip(made).OrderByDescending(FromHero));
    }

    /// <summary>Shows, and lets hear, where so many will come from behind a hero who faces those from another side.</summary>
    public IReadOnlyList<Vector2> AnnounceBehind(IRoomSpawnHelper room, Vector2 others, int quantity)
    {
        var hero = Hero ?? default;
        var ahead = Vector2.Normalize(others - hero);
        Vector2[] places = [.. PointsOf(room).Where(IsClear).OrderBy(place => Vector2.Dot(Vector2.Normalize(place - hero), ahead) * Detour + FromHero(place)).Take(quantity)];
        foreach (var place in places) vfx.ShowBurst(Circle, place);
        if (places.Length > 0) sounds.PlayEvent(Sound, places[0]);
        return places;
    }

    /// <summary>The announced places, and others for those upon which the hero stands by now.</summary>
    public IEnumerable<Vector2> StillClear(IReadOnlyList<Vector2> announced, IRoomSpawnHelper room) =>
        announced.Where(IsClear).Union(AllOver(room));

    private static IEnumerable<Vector2> PointsOf(IRoomSpawnHelper room) =>
        room.CurrentTemplate.EnemiesSpawnPoints.Select(point => room.SpawnPosition + point.Position);

    private bool IsClear(Vector2 place) => FromHero(place) >= ClearOfHero;

    private float FromHero(Vector2 place) => Hero is { } hero ? Vector2.Distance(hero, place) : ClearOfHero;
}
