using Brevane.Engine.Ecs;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.Data.Entities;

namespace Brevane.Tarnwick.Tests;

/// <summary>A world with all systems that need no services, and units made by the game's own tables. Nobody moves unless told to.</summary>
public sealed class Fight
{
    private readonly ArchetypeProvider _archetypes = new();
    private readonly SetupActionsProvider _setups = new();
    private double _time;

    public Fight(params EntitySystem[] more)
    {
        foreach (var type in typeof(GameHost).Assembly.GetTypes())
            if (type.IsSubclassOf(typeof(EntitySystem)) && !type.IsAbstract && type.GetConstructor(Type.EmptyTypes) is not null)
                World.Add((EntitySystem)Activator.CreateInstance(type)!);
        foreach (var system in more) World.Add(system);
        Hero = Make("archetype.player.crossbowman").Set(new Health(100)).Set(new CharacterLocalCenterOffset()).Add<Damage>();
    }

    public World World { get; } = new(FrameOrder.Level);

    public EntityManager Entities => World.Entities;

    public Entity Hero { get; }

    public Entity Make(string archetype, params string[] rows)
    {
        var entity = Entities.Create(_archetypes.GetArchetype(archetype, []));
        foreach (var row in rows)
            foreach (var action in _setups.TryGetSetupActions(row)!) action(entity);
        return entity;
    }

    public Fight Run(int frames = 1, float delta = 1 / 64f)
    {
        for (; frames > 0; frames--) World.Update(new FrameTime(_time += delta, delta));
        return this;
    }
}
