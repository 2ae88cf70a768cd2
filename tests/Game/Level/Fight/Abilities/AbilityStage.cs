/*
 * Builds a small scene that holds the ability services and no game around them, for tests of
 * abilities alone. Put places units, Make turns a model into an ability, Cast uses it and Run lets
 * time pass. The effect action defined here, Note, writes the name of its target into Deeds when
 * it is done and undone, so a test can read the whole course of an effect from one list.
 */
using System.Numerics;
using Brevane.Engine.Composition;
using Brevane.Engine.Loop;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Abilities;

namespace Brevane.Tarnwick.Tests.Abilities;

/// <summary>An empty scene with the ability library, on which units stand as wanted.</summary>
internal sealed class AbilityStage : IDisposable
{
    private readonly GameLoop _loop = new();
    private readonly SceneRunner _runner;

    public AbilityStage()
    {
        var project = new Container();
        project.BindInstance(_loop);
        project.BindInstance(new TemplateLibrary());
        // A fixed seed gives the same random numbers in every run.
        project.BindInstance(new Random(1));
        _runner = new(project);
        _runner.Switch(new("Stage", Services: Bind));
        _runner.RunFrame();
    }

    /// <summary>What the test's own action has done, as "who+" and "who-".</summary>
    public List<string> Deeds { get; } = [];

    public IAbilityInteractor Make(AbilityModel ability) => Get<IAbilityInteractorFactory>().Create(ability);

    /// <summary>
    /// The attack points to the right, so a cone opens toward positive x.
    /// </summary>
    public void Cast(IAbilityInteractor ability, ICastEntity source, params ICastEntity[] targets) =>
        Get<IAbilityCastService>().CastAbility(ability, new(source, targets) { AttackDirection = Vector2.UnitX });

    /// <summary>
    /// The body reaches .3 units to each side, which matters for tests at the edge of an area. The
    /// entity is linked before the unit is added.
    /// </summary>
    public Unit Put(string name, BattleTeam team, float x, float y = 0)
    {
        var place = _runner.Scene.Root.AddChild(name, new(x, y));
        place.Add(new Body(new() { HalfSize = new(.3f), Owner = place }));
        place.LinkTo(_runner.Scene.World.Entities.Create());
        return place.Add(new Unit(team, Get<IEntityEffectManagerFactory>()));
    }

    public void Run(double seconds)
    {
        // Time is counted in frames of a sixtieth: 1.9 seconds are 114 frames. Rounding keeps a
        // product just below a whole number from losing one.
        for (var steps = (int)Math.Round(seconds * 60); steps > 0; steps--) _runner.RunFrame();
    }

    public void Dispose()
    {
        _runner.Dispose();
        _loop.Dispose();
    }

    private T Get<T>() => _runner.Scene.Services.Resolve<T>();

    private void Bind(Scene scene)
    {
        new AbilitySystemInstaller().Install(scene.Services, scene.Signals);
        new CastingInstaller().Install(scene.Services, scene.Signals);
        scene.Services.Bind<IBattleTeamResolver, BattleTeamResolver>();
        // The controllers receive this very list, so what they add shows in Deeds at once.
        scene.Services.BindInstance(Deeds);
        scene.Services.BindEffectActionController<NoteController, Note>();
    }
}

/// <summary>
/// RevertOnEnd is true unless stated, so the end of an effect leads to Undo and a "who-".
/// </summary>
internal sealed record Note(ITargetModel TargetModel, bool RevertOnEnd = true) : IEffectActionModel;

internal sealed class NoteController(List<string> deeds) : BaseEffectLogicActionController<Note>
{
    protected override void Do() => deeds.Add(Target.SceneObject.Name + "+");

    protected override void Undo() => deeds.Add(Target.SceneObject.Name + "-");
}
