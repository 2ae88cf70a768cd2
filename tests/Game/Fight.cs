using Brevane.Engine.Ecs;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.Data.Entities;
using Brevane.Toolkit;

namespace Brevane.Tarnwick.Tests;

/// <summary>
/// A world with units made by the game's own tables, and with all systems that need no services but those given. Nobody moves unless told to.
/// </summary>
public sealed class Fight
{
    private readonly ArchetypeProvider _archetypes = new();
    private readonly SetupActionsProvider _setups = new();
    private double _time;

    public Fight(params object[] services)
    {
        services = [.. services, new Random(1), new Faults()];
        foreach (var type in typeof(GameHost).Assembly.GetTypes())
            if (type.IsSubclassOf(typeof(EntitySystem)) && !type.IsAbstract && Make(type, services) is { } system) World.Add(system);
        Hero = Make("archetype.player.crossbowman").Set(new Health(100)).Set(new CharacterLocalCenterOffset()).Add<Damage>();
    }

    public World World { get; } = new(FrameOrder.Level);

    public EntityManager Entities => World.Entities;

    public Entity Hero { get; }

    public Entity Make(string archetype, params string[] rows)
    {
        var entity = Entities.Create(_archetypes.GetArchetype(archetype, []));
        if (entity.Has<EnemyTag>() && entity.Has<Health>()) entity.Set(new Health(20)).Set(new MoveSpeed(3)).Set(new MoveSpeedMultiplier(1, .2f, 2.5f));
        foreach (var row in rows)
            foreach (var action in _setups.TryGetSetupActions(row)!) action(entity);
        return entity;
    }

    public Fight Run(int frames = 1, float delta = 1 / 64f)
    {
        for (; frames > 0; frames--) World.Update(new FrameTime(_time += delta, delta));
        return this;
    }

    private sealed class Faults : IExceptionHandler
    {
        public void Handle(Exception exception, bool suppress, bool fatal) => throw exception;
    }

    private static EntitySystem? Make(Type system, object[] services)
    {
        var needs = system.GetConstructors()[0].GetParameters();
        object?[] found = [.. needs.Select(need => services.FirstOrDefault(need.ParameterType.IsInstanceOfType))];
        return found.Contains(null) ? null : (EntitySystem)Activator.CreateInstance(system, found)!;
    }
}
