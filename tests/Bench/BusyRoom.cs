using System.Numerics;
using Brevane.Engine.Ecs;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.Enemies;
using Brevane.Tarnwick.Shots;
using Brevane.Tarnwick.Tests.Enemies;

namespace Brevane.Tarnwick.Bench;

/// <summary>A fight that never ends: so many enemies, and always so many shots in the air.</summary>
internal sealed class BusyRoom : IDisposable
{
    private static readonly string[] Kinds =
        ["enemy.rat", "enemy.skeleton", "enemy.slimesmall", "enemy.imp", "enemy.imp.up", "enemy.cultist.mage", "enemy.dog", "enemy.golem"];

    // As many and as tall as a room has.
    private static readonly string[] Furniture =
        ["Props/Props2X2/Oak", "Props/Props1X2/Statue", "Props/Props3X1/Bookshelf", "LightProps/Props1X1/FireBowlCastle"];

    private const float FullHealth = 1000;

    private readonly Arena _arena = new();
    private readonly Random _places = new(5);
    private readonly int _shots;
    private readonly Query _flying;
    private readonly IEnemy _shooter;

    public BusyRoom(int enemies, int shots)
    {
        _shots = shots;
        _flying = Query.All<AmmoParentEntity>().None<DisposeTag>().In(_arena.Game.Scene.World.Entities);
        _arena.Hero.Set(new Health(FullHealth));
        for (var i = 0; i < 16; i++)
        {
            var place = Vector2.Transform(new(8, 0), Matrix3x2.CreateRotation(i * MathF.Tau / 16));
            Game.Scene.Root.CreateAt(place, "Prefabs/Environment/" + Furniture[i % Furniture.Length]);
        }
        IEnemy[] spawned = [.. Enumerable.Range(0, enemies).Select(i => _arena.Spawn(Kinds[i % Kinds.Length], SomePlace()))];
        _shooter = spawned[^1];   // Last() on the query itself would spawn only this one
        Game.Step();   // only now they are in the rules
    }

    public GameHost Game => _arena.Game;

    /// <summary>Replaces the shots that are gone and the health that the hero has lost, and goes on.</summary>
    public void Step()
    {
        if (_arena.Hero.Read<Health>().Value < FullHealth / 2) _arena.Hero.Write<Health>().Value = FullHealth;
        Refill();
        Game.Step();
    }

    public void Dispose() => _arena.Dispose();

    private void Refill()
    {
        var missing = _shots;
        foreach (var _ in _flying) missing--;
        var attacks = Game.Get<IAttackService>();
        for (; missing > 0; missing--)
        {
            var way = Vector2.Transform(Vector2.UnitX, Matrix3x2.CreateRotation(_places.NextSingle() * MathF.Tau));
            attacks.SpawnAmmoOnPosition(_shooter.Entity, "FireAmmo", SomePlace(), way, "enemy.imp.up.ammo", NoSounds.All);
        }
    }

    private Vector2 SomePlace() => new(_places.NextSingle() * 18 - 9, _places.NextSingle() * 18 - 9);
}
